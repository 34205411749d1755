import type { HeroModelComponent } from '../../../rules/entity/components/hero-model-component';

/** Name of the model in a fighter's hand; nothing when he needs none. */
export function weaponModelOf({ weaponSkinInfo, weaponConfig }: HeroModelComponent): string {
  const model = (weaponSkinInfo?.config ?? weaponConfig)?.Res;
  return model && model !== 'null' ? model : '';
}
