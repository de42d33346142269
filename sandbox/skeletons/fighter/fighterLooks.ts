import type { FighterLook } from './fighterLook';

const COMMON = { hair: '#2a2730', skin: '#f3d3b5', metal: '#c9a24b', inner: '#f6f1e6' };

/** Robes of the game's palette; each fighter wears one of them. */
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

/** Those who stand side by side, by the number of their look; everybody else wears what their name gives. */
export const KNOWN_FIGHTERS: Readonly<Record<string, number>> = {
  // The figures of the role creation.
  role_qiangke_nan: 3,
  role_quanshi_nv: 2,
  role_jianxia_nan: 0,
  role_daoke_nv: 5,
  // The first companion, who is said to wear white.
  role_xiake_jian_nan: 0,
  // The story comic.
  npc_heiyi_dao_nan: 7,
  npc_mengzhu_jian_nan: 4,
  npc_shifu_jian_nan: 1,
  npc_xinshi_quan_nv: 6,
};
