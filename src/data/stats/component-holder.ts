import { LogicData } from '../../app/logic-data';

/** Carries components. Saved records and all that fights build on it. */
export class ComponentHolder extends LogicData {
  private readonly _entityComponents: object[] = [];

  constructor() {
    super();
    this.unSerializeList.push('_entityComponents');
  }

  AddComponent<Component extends object>(component: Component): Component {
    this._entityComponents.push(component);
    return component;
  }

  RemoveComponent(component: object): void {
    const index = this._entityComponents.indexOf(component);
    if (index >= 0) this._entityComponents.splice(index, 1);
  }

  /** The first component of that class, or of one derived from it. */
  GetComponent<Component>(type: abstract new (...args: never[]) => Component): Component | null {
    for (const component of this._entityComponents) if (component instanceof type) return component;
    return null;
  }
}
