import type { Color, Material } from 'three';
import { ToonMaterial } from './look';

export interface Tint {
  r: number;
  g: number;
  b: number;
  a: number;
}

type Coloured = Material & { color: Color };

/** The colour that a material's own paint is multiplied with. */
export function getTint(material: Material): Tint {
  const { r, g, b } = (material as Coloured).color;
  return { r, g, b, a: material.opacity };
}

/** A material is drawn see-through when its alpha is below 1, or when asked for. */
export function setTint(material: Material, { r, g, b, a }: Tint, isTransparent = a < 1): void {
  (material as Coloured).color.setRGB(r, g, b);
  material.opacity = a;
  material.visible = a > 0;
  material.transparent = isTransparent;
  if (material instanceof ToonMaterial && material.hull) material.hull.visible = a >= 1;
}
