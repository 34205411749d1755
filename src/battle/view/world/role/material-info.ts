import type { Color, Material, Mesh, Object3D } from 'three';
import { type ColorFactor, Constants } from '../../../../app/constants';
import { getTint, setTint } from '../../../../engine/scene';
import type { BattleEntity } from '../../../rules/fighter/battle-entity';

/** A material of a model, and the colour that it comes back to. */
export class MaterialInfo {
  originalColor: ColorFactor;
  /** As a shadow, or a face that is painted over the head. */
  private readonly isSeeThrough: boolean;

  constructor(readonly material: Material) {
    this.originalColor = getTint(material);
    this.isSeeThrough = material.transparent;
  }

  static createMaterial(material: Material): MaterialInfo {
    return new MaterialInfo(material);
  }

  /** Those of the node itself and of what is directly below it. */
  static createChildMaterials(node: Object3D): MaterialInfo[] {
    return [node, ...node.children].flatMap((each) => {
      const { isMesh, material } = each as Mesh;
      return isMesh && each.name !== 'outline' ? [new MaterialInfo(material as Material)] : [];
    });
  }

  /** From now on it is seen as if through coloured glass. */
  dye(glass: ColorFactor): void {
    const { r, g, b, a } = this.originalColor;
    this.originalColor = { r: r * glass.r, g: g * glass.g, b: b * glass.b, a: a * glass.a };
  }

  changeColor(color: ColorFactor): void {
    setTint(this.material, color, this.isSeeThrough || color.a < 1);
  }

  /** Lets it shine white, from 0 to 1. */
  flash(strength: number): void {
    (this.material as Material & { emissive?: Color }).emissive?.setScalar(strength);
  }
}

/** How a fighter's material looks to the player. */
export function colorOf({ colorComponent }: BattleEntity, isMate: boolean, own: ColorFactor): ColorFactor {
  const { Cloaking, Color } = colorComponent;
  const { r, g, b, a } = Cloaking ? Constants.getCloakingColor(true, isMate) : Color;
  return r === 1 && g === 1 && b === 1 && a === 1 ? own : { r, g, b, a };
}
