import { type Disguise, dressedIn, type FighterLook, type Hairdo, type Mien } from './fighterLook';

export const Hair = {
  black: '#2a2730',
  raven: '#232c48',
  brown: '#5e3b28',
  auburn: '#8f4526',
  red: '#b8402a',
  plum: '#4d2c52',
  grey: '#8b8890',
  white: '#e9ebf0',
} as const;

export const Skin = { pale: '#fae6d6', fair: '#f3d3b5', tanned: '#dfae84', dark: '#c48c60' } as const;

type Head = readonly [hairdo: Hairdo, hair: keyof typeof Hair, skin: keyof typeof Skin, mien: Mien, ...Disguise[]];

const person =
  (isLady: boolean) =>
  ([hairdo, hair, skin, mien, ...disguise]: Head, colors: string, more?: Partial<FighterLook>): FighterLook => ({
    isLady,
    hairdo,
    hair: Hair[hair],
    skin: Skin[skin],
    mien,
    disguise,
    metal: '#c9a24b',
    inner: '#f6f1e6',
    ...dressedIn(colors),
    ...more,
  });
const man = person(false);
const lady = person(true);

const SILVER = '#cfd8e0';

/** Heroes, companions and immortals, by the name of their skeleton. No two have the same head. */
export const PEOPLE: Readonly<Record<string, FighterLook>> = {
  // The figures of the player.
  role_qiangke_nan: man(['ponytail', 'black', 'fair', 'calm', 'headband'], '#3c4763 #242c45 #b9c4cf #b23a2e #8fb4f0'),
  role_quanshi_nv: lady(['buns', 'black', 'fair', 'fierce'], '#a53a31 #6a242b #2b2622 #e0b048 #f09a5c'),
  role_jianxia_nan: man(['topKnot', 'black', 'fair', 'calm'], '#e9e4da #a9b3bf #2f5d73 #b23a2e #6fc3d6'),
  role_daoke_nv: lady(['ponytail', 'plum', 'fair', 'cold'], '#7a6590 #4c3d63 #e4d6ee #c9a24b #c79af0'),
  role_jianxia_2: man(['ponytail', 'grey', 'fair', 'merry'], '#3d5c58 #243a3b #c9a24b #7fb8a0 #7fd1a8'),
  role_quanshi_2: lady(['loops', 'brown', 'pale', 'calm'], '#b8cfc4 #7c9d96 #3f7d68 #d98a70 #9be0c4'),

  // 沈青衣, in white, who comes and goes unseen.
  role_xiake_jian_nan: man(['loose', 'raven', 'fair', 'calm', 'strawHat'], '#f1efe6 #a9c2bc #2f8f8a #2a6f7c #6fd6c8'),
  // 铁断江, with the gold-backed sabre.
  role_xiake_dao_nan: man(
    ['mane', 'black', 'tanned', 'fierce', 'scar', 'beard'],
    '#4a4448 #29252b #c9a24b #a53a31 #f0c060',
    {
      blade: '#ecc866',
      size: 1.04,
      girth: 1.14,
    },
  ),
  // 凌破军, a general's son.
  role_xiake_qiang_nan: man(
    ['tucked', 'black', 'fair', 'fierce', 'helmet'],
    '#35504a #1f322f #c9a24b #c8402e #f09a5c',
    {
      mantle: 'armour',
      metal: SILVER,
      size: 1.04,
    },
  ),
  // 苏晚晴, the sword dancer.
  role_xiake_nv_jian: lady(
    ['highBun', 'black', 'pale', 'calm', 'phoenixCrown'],
    '#c8453f #8a2a38 #f3dca0 #f3ead8 #ffb0a0',
  ),
  // 柳轻寒, soft as mist.
  role_xiake_nv_quan: lady(['sideBun', 'raven', 'pale', 'cold', 'veil'], '#a9c79a #6c9472 #f3ead8 #3f7d68 #b8f0b0', {
    girth: 0.94,
  }),
  // 石敢当, with the staff of copper.
  role_xiake_gun_nan: man(['bald', 'black', 'dark', 'fierce', 'moustache'], '#d08a34 #93561f #5b3a2e #5b3a2e #f0cf7a', {
    mantle: 'beads',
    hasStaff: true,
    metal: '#c9803f',
    size: 1.08,
    girth: 1.24,
  }),
  // 阿牛, the woodcutter.
  role_qiaofu_quan_nan: man(
    ['shaggy', 'brown', 'dark', 'merry', 'headband'],
    '#a08660 #6b5638 #4a3a2a #e6dcc0 #e8c080',
    {
      inner: Skin.dark,
      girth: 1.2,
    },
  ),
  // 小荷, who picks lotus on the lake.
  role_cailian_quan_nv: lady(
    ['braid', 'black', 'fair', 'merry', 'lotusLeaf'],
    '#f0bcc0 #c4848f #5f9a6a #5f9a6a #ffc0d0',
    {
      size: 0.88,
    },
  ),
  // 燕九郎, of the streets.
  role_youxia_dao_nan: man(
    ['ponytail', 'auburn', 'tanned', 'merry', 'scar'],
    '#3f6688 #28405c #e2d2b4 #e0a030 #8fc4f0',
    {
      mantle: 'scarf',
      size: 0.95,
      girth: 0.95,
    },
  ),
  // 唐雨棠, the runaway daughter.
  role_tangmen_dao_nv: lady(['buns', 'plum', 'pale', 'merry', 'blossom'], '#6a4c9c #40306a #f0c8e0 #e8608c #d0a0ff', {
    metal: SILVER,
    size: 0.91,
  }),
  // 顾长风, who was a scholar.
  role_shusheng_jian_nan: man(
    ['tucked', 'black', 'fair', 'calm', 'goatee', 'scholarCap'],
    '#8fb0cc #56789c #f3ead8 #2c3d5a #a8d8f8',
    {
      girth: 0.94,
    },
  ),
  // 叶寒汀, alone in the snow.
  role_yinshi_jian_nan: man(
    ['loose', 'white', 'tanned', 'cold', 'moustache'],
    '#2c3450 #171c30 #9fd4f4 #7fa8c8 #bfeaff',
    {
      mantle: 'fur',
      blade: '#b4e6ff',
      metal: SILVER,
      size: 1.04,
    },
  ),

  // The immortals.
  role_luoshui_jian_nv: lady(['rings', 'raven', 'pale', 'calm'], '#a8d4dc #5f98b0 #f6f1e6 #e89aa8 #9fe8f0'),
  role_yunzhong_quan_nv: lady(['ponytail', 'white', 'fair', 'fierce'], '#4c4488 #2c2858 #f0d060 #f0d060 #d8c8ff', {
    mantle: 'scarf',
  }),
  role_qinglian_jian_nan: man(
    ['loose', 'black', 'fair', 'merry', 'goatee'],
    '#e4eee0 #94b8a4 #3f7d68 #3f7d68 #9be0c4',
    {
      blade: '#b8f0d4',
    },
  ),
  role_caiyao_quan_nv: lady(['braid', 'brown', 'tanned', 'calm', 'turban'], '#7c9a58 #4e6a3c #e2d2b4 #3f6688 #c0e890', {
    size: 0.94,
  }),
  role_xiangjiang_dao_nv: lady(
    ['sideBun', 'black', 'fair', 'calm', 'blossom'],
    '#2f8f8a #1e5c60 #e4d6ee #d8c0f0 #8ff0ea',
  ),
  role_chisong_qiang_nan: man(
    ['mane', 'red', 'tanned', 'fierce', 'wrinkles', 'goatee'],
    '#39353b #1f1c22 #e07030 #e07030 #ff8a50',
    {
      girth: 1.1,
    },
  ),
  role_guanghan_jian_nv: lady(
    ['highBun', 'white', 'pale', 'cold', 'crescent'],
    '#e6ecf6 #a0b0d0 #6f86b8 #6f86b8 #d8ecff',
    {
      mantle: 'fur',
    },
  ),
  role_xuantian_qiang_nv: lady(
    ['rings', 'black', 'fair', 'fierce', 'phoenixCrown'],
    '#2b2630 #17141c #e0b84c #b23a2e #ffd870',
    {
      mantle: 'armour',
      size: 1.05,
    },
  ),

  // The messenger of the story comic.
  npc_xinshi_quan_nv: lady(['braid', 'black', 'fair', 'calm'], '#b8cfc4 #7c9d96 #3f7d68 #d98a70 #9be0c4', {
    mantle: 'scarf',
  }),
};
