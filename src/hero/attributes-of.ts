import { AttributeComponent, type BaseFloatAttribute } from '../data/stats/attributes';
import type { ComponentHolder } from '../data/stats/component-holder';

/** What a hero, an item or a suit shows of its attributes. */
export const attributesOf = (holder: ComponentHolder | undefined): BaseFloatAttribute[] =>
  holder?.GetComponent(AttributeComponent)?.GetShowAtrribute() ?? [];

export const attributeTexts = (holder: ComponentHolder | undefined): string[] =>
  attributesOf(holder).map((attribute) => attribute.GetString());
