import { numberOf } from '../looks';
import type { FighterLook } from './fighterLook';
import { Hair, Skin } from './people';

const COMMON = { hair: Hair.black, skin: Skin.fair, metal: '#c9a24b', inner: '#f6f1e6' };

/** Robes of the game's palette; a stranger wears one of them. */
export const FIGHTER_LOOKS: readonly Omit<FighterLook, 'isLady'>[] = [
  { ...COMMON, robe: '#e9e4da', robeShade: '#a9b3bf', trim: '#2f5d73', sash: '#b23a2e', light: '#6fc3d6' },
  { ...COMMON, robe: '#3d5c58', robeShade: '#243a3b', trim: '#c9a24b', sash: '#7d2f28', light: '#7fd1a8' },
  { ...COMMON, robe: '#a53a31', robeShade: '#6a242b', trim: '#2b2622', sash: '#2b2622', light: '#f09a5c' },
  { ...COMMON, robe: '#3c4763', robeShade: '#242c45', trim: '#b9c4cf', sash: '#8c6d3a', light: '#8fb4f0' },
  { ...COMMON, robe: '#cfae84', robeShade: '#94724e', trim: '#5b3a2e', sash: '#3f7d68', light: '#f0cf7a' },
  { ...COMMON, robe: '#7a6590', robeShade: '#4c3d63', trim: '#e4d6ee', sash: '#c9a24b', light: '#c79af0' },
  { ...COMMON, robe: '#b8cfc4', robeShade: '#7c9d96', trim: '#3f7d68', sash: '#d98a70', light: '#9be0c4' },
  { ...COMMON, robe: '#39353b', robeShade: '#1f1c22', trim: '#b23a2e', sash: '#b23a2e', light: '#f07a6a' },
];

const HAIR_COLORS = [Hair.black, Hair.brown, Hair.raven, Hair.black, Hair.grey];
const MIENS = ['calm', 'merry', 'cold', 'fierce'] as const;
const MEN = {
  hairdos: ['topKnot', 'ponytail', 'loose', 'shaggy', 'mane'],
  disguises: [[], ['goatee'], ['headband'], ['moustache'], ['strawHat'], ['scar'], ['beard']],
} as const;
const LADIES = {
  hairdos: ['loops', 'buns', 'highBun', 'sideBun', 'braid'],
  disguises: [[], ['blossom'], ['veil']],
} as const;

/** The look of somebody whom no table knows: robe and head follow from the name. */
export function strangerLook(name: string, isLady: boolean): FighterLook {
  let rest = numberOf(name);
  const next = <T>(list: readonly T[]): T => {
    const picked = list[rest % list.length];
    // Names that differ in their last letter shall differ in every trait.
    rest = Math.floor(rest / list.length) + numberOf(name);
    return picked;
  };
  const { hairdos, disguises } = isLady ? LADIES : MEN;
  return {
    ...next(FIGHTER_LOOKS),
    isLady,
    hairdo: next(hairdos),
    hair: next(HAIR_COLORS),
    mien: next(MIENS),
    disguise: next<FighterLook['disguise']>(disguises),
  };
}
