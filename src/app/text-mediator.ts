import type { HtmlLabel, TextNode, UINode } from '../engine/ui';
import { BaseMediator } from './base-mediator';
import type { AnySystem } from './base-system';
import { GetLangStr, LANGUAGE_CHANGE, language } from './language';

/** A node that shows a text, or a picture that can differ from language to language. */
type TextHolder = UINode & ({ text: string } | { skin: string });

type Renderer<Node, Data extends unknown[]> = (node: Node, key: string, ...data: Data) => void;

/** Keeps a node filled with the text of a language key. A handler can build the text from the key and other data. */
export class TextMediator<Node extends TextHolder, Data extends unknown[] = []> extends BaseMediator {
  data: Data | [] = [];

  constructor(
    readonly node: Node,
    readonly key: string,
    private readonly handler?: Renderer<Node, Data>,
  ) {
    super();
    this.render();
  }

  override doInit(): Promise<void> {
    if (language.current) this.listen(language.current, LANGUAGE_CHANGE, this.OnLanguageChange);
    return super.doInit();
  }

  setData(...data: Data): void {
    this.data = data;
    this.render();
  }

  OnLanguageChange(): void {
    this.render();
  }

  private render(): void {
    if (this.handler && this.data.length > 0) this.handler(this.node, this.key, ...(this.data as Data));
    else fill(this.node, this.key);
  }

  static CreateUnChangeTextAndAdd<Node extends TextHolder>(
    node: Node,
    key: string,
    system: AnySystem,
  ): TextMediator<Node> {
    const text = new TextMediator(node, key);
    system.addMediator(text);
    return text;
  }

  /** For a text whose key is chosen later, with `setData`. */
  static CreateChangeKeyText<Node extends TextHolder>(node: Node): TextMediator<Node, [key: string]> {
    return new TextMediator(node, '', (_node, _key, key: string) => fill(node, key));
  }

  static CreateChangeKeyTextAndAdd<Node extends TextHolder>(
    node: Node,
    system: AnySystem,
  ): TextMediator<Node, [key: string]> {
    const text = TextMediator.CreateChangeKeyText(node);
    system.addMediator(text);
    return text;
  }

  static setParams(
    node: TextNode,
    font: string,
    size: number,
    italic = false,
    stroke = 2,
    color = '#ffffff',
    strokeColor = '#000000',
  ): void {
    Object.assign(node, { font, size, italic, stroke, color, strokeColor });
  }

  static setHtmlStyle(
    node: HtmlLabel,
    italic = false,
    stroke = 2,
    strokeColor = '#000000',
    align: HtmlLabel['align'] = 'center',
  ): void {
    Object.assign(node, { italic, stroke, strokeColor, align });
  }

  /** Centres an HTML text by the width that it really has. */
  static setHtmlLayOut(node: HtmlLabel, parentWidth: number): void {
    node.x = (parentWidth - node.contentWidth) / 2;
  }
}

function fill(node: TextHolder, key: string): void {
  const text = GetLangStr(key);
  if ('text' in node) node.text = text;
  else node.skin = text;
}
