/** A node with children of its own kind. */
export class BTCompositeNode<Node extends BTCompositeNode<Node>> {
  parent: BTCompositeNode<Node> | null = null;
  protected readonly _children: Node[] = [];

  AddChild(child: Node): this {
    child.parent = this;
    this._children.push(child);
    return this;
  }

  /** How deep the node lies: 0 for a root. */
  GetParentCount(): number {
    return this.parent ? this.parent.GetParentCount() + 1 : 0;
  }

  GetChildCount(): number {
    return this._children.length;
  }

  IsIndexValid(index: number): boolean {
    return index >= 0 && index < this._children.length;
  }

  GetChild(index: number): Node | null {
    return this._children[index] ?? null;
  }
}
