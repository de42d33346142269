import { type Disguise, dressedIn, type FighterLook } from './fighterLook';
import type { WeaponName } from './stances';

const COMMON = { isLady: false, hair: '#2a2730', skin: '#dfb48e', metal: '#8d8478', inner: '#d9cdb4' };

function foe(weapon: WeaponName, disguise: Disguise[], colors: string, more: Partial<FighterLook> = {}) {
  const look: FighterLook = { ...COMMON, ...dressedIn(colors), mien: 'fierce', disguise, size: 0.94, ...more };
  return { weapon, look };
}

const BOSS = { size: 1.12, metal: '#c9a24b' };
const GHOST = { skin: '#b9dfe2', hair: '#dbe8f0' };

const LADY = { isLady: true, skin: '#f3d3b5', size: 1 } as const;

const BRONZE = {
  skin: '#c89048',
  hair: '#8a5a28',
  metal: '#ecc070',
  inner: '#a06c2c',
  hairdo: 'bald',
  size: 1,
} as const;

/** A lord of demons; they are told apart by weapon and robe. */
const demon = (weapon: WeaponName, colors: string, more: Partial<FighterLook>) =>
  foe(weapon, ['demonFace'], colors, {
    ...BOSS,
    girth: 1.12,
    skin: '#a98a9c',
    hairdo: 'mane',
    mantle: 'armour',
    ...more,
  });

const OLD = { size: 1, hair: '#e6e4e0', mien: 'calm' } as const;

/** Robbers, pirates and ghosts, and the people of the story, by the name of their skeleton. */
export const FOES: Readonly<Record<string, { weapon: WeaponName; look: FighterLook }>> = {
  role_bandit: foe('dao', ['headband'], '#86664a #56402f #3a2c24 #a53a31 #e8a070', { hairdo: 'shaggy' }),
  role_bandit_chief: foe('dao', ['beard', 'eyePatch', 'headband'], '#7a2f28 #47201f #c9a24b #2b2622 #f0704c', {
    ...BOSS,
    hairdo: 'mane',
  }),
  role_pirate: foe('changbing', ['strawHat'], '#4a6272 #2c3d4a #b9c4cf #8c6d3a #8fc4e0'),
  role_one_eyed_pirate: foe('changbing', ['eyePatch', 'strawHat'], '#4a6272 #2c3d4a #b9c4cf #8c6d3a #8fc4e0'),
  role_assassin: foe('jian', ['mask'], '#33313a #1b1a21 #5a5468 #7d2f28 #b48cf0'),
  role_pirate_chief: foe('changbing', ['beard', 'strawHat'], '#24505a #15303a #c9a24b #b23a2e #5fd6d0', BOSS),
  role_raider: foe('dao', ['mask', 'turban'], '#4f3a52 #2f2436 #c9a24b #2f8f8a #f0b860', { inner: '#efe6d0' }),
  role_lancer: foe('changbing', ['beard', 'turban'], '#7d3328 #4a2020 #e2c890 #2b2622 #f09a5c'),
  role_hunter: foe('changbing', ['beard', 'furCap'], '#6b5646 #40322c #efe8dc #3f5f7d #a8d8f8', { inner: '#efe8dc' }),
  role_sword_demon: foe('jian', ['demonFace'], '#232a44 #12162a #9fd4f4 #a82a34 #8fe4ff', { ...BOSS, hair: '#eef2f8' }),
  role_exile: foe('dao', ['veil'], '#2f4a2c #1a2c1c #b4e06a #6a4a8c #b8f06a', {
    ...LADY,
    hairdo: 'braid',
    hair: '#4a3a62',
  }),
  role_nether_lady: foe('jian', ['crescent'], '#20243e #0e1022 #8ff0ea #6a4a8c #9cf0ff', {
    ...LADY,
    ...GHOST,
    hairdo: 'rings',
  }),
  role_wild_sabre: foe('dao', ['moustache', 'scar'], '#2f5d73 #1c3a4a #e2d2b4 #b23a2e #8fd8f0', {
    ...BOSS,
    hairdo: 'mane',
    hair: '#8f4526',
  }),
  role_palace_envoy: foe('jian', ['mask', 'scholarCap'], '#4a2a5c #28163a #e0b84c #1a1216 #d8a0ff', BOSS),
  role_dancer: foe('kongshou', ['veil', 'blossom'], '#c8402e #7c2030 #f5d06a #2f8f8a #ffc070', {
    ...LADY,
    hairdo: 'highBun',
    hair: '#5e3b28',
  }),
  role_general: foe('changbing', ['helmet', 'beard'], '#7a2f28 #47201f #c9a24b #2b2622 #f0b860', {
    ...BOSS,
    hairdo: 'tucked',
    mantle: 'armour',
  }),
  role_sword_slave: foe('jian', ['mask'], '#5a7c94 #344c66 #c9f4f0 #22304a #8ff0ea', GHOST),
  role_tomb_guard: foe('dao', ['strawHat'], '#46506e #272e48 #8ff0ea #6a4a8c #b49cf8', GHOST),
  role_sword_spirit: foe('jian', ['demonFace'], '#dfe8ee #8ea6bc #2f8f8a #2a6f7c #a8fff4', { ...BOSS, ...GHOST }),
  role_tongren_quan: foe('kongshou', [], '#b07a34 #7d5020 #e8c478 #8c4a2a #f0c060', BRONZE),
  role_tongren_gun: foe('changbing', ['headband'], '#a87030 #6e481e #e8c478 #a53a31 #f0c060', BRONZE),
  role_tongren_dao: foe('dao', ['scar'], '#8f6a34 #5c3f1c #e8c478 #2b2622 #f0a050', BRONZE),
  role_tongren_shouzuo: foe('changbing', ['beard', 'wrinkles'], '#c89848 #8a5a28 #7a2f28 #a53a31 #ffd880', {
    ...BRONZE,
    ...BOSS,
  }),
  role_tianmo_xuehe: demon('dao', '#5c1420 #2a0a14 #e0a63c #1a1216 #ff5a3c', { hair: '#c23a2c', blade: '#e8503c' }),
  role_tianmo_wuxiang: demon('kongshou', '#d9d4e4 #8d86a6 #6a4a8c #2b2338 #c79af0', { hair: '#f0ecf6' }),
  role_tianmo_jiuyou: demon('changbing', '#16383c #0a1c24 #5fd6d0 #3a2450 #6ff0e0', { hair: '#bfe8e4' }),
  role_tianmo_fentian: demon('dao', '#8c3212 #43160c #ffc04a #2b1612 #ffa03c', { hair: '#ff9a3c', blade: '#ffb84a' }),
  role_tianmo_shiyue: demon('jian', '#1c2450 #0c1030 #c9d8f8 #5a2a6c #9cb8ff', { hair: '#e4ecff', blade: '#b8ccff' }),
  role_tianmo_qianmian: demon('kongshou', '#5a2a5c #2c1232 #e4a0c8 #1f4a44 #f08ad0', { hair: '#3a1838' }),
  role_tianmo_wanjie: demon('changbing', '#2a2226 #120c10 #f0c24a #8c1a20 #ff4a3c', {
    hair: '#0f0c10',
    hasStaff: true,
  }),
  npc_heiyi_dao_nan: foe('dao', ['mask'], '#33313a #1b1a21 #7d2f28 #a53a31 #f0704c', { size: 1 }),
  npc_mengzhu_jian_nan: foe('jian', ['beard'], '#c9a868 #8f7240 #7a2f28 #3f7d68 #f0d890', { size: 1 }),
  npc_shifu_jian_nan: foe('jian', ['wrinkles', 'goatee'], '#4a6272 #2c3d4a #d9cdb4 #8c6d3a #a8d8f8', OLD),
  role_zhanglao_nan: foe('kongshou', ['wrinkles', 'beard'], '#86664a #56402f #e2c890 #3f7d68 #f0d890', {
    ...OLD,
    hairdo: 'bald',
  }),
};
