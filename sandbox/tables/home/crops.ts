/** What grows on the field: each is a seed and the fruit that it bears. */
export const CROPS = [
  {
    name: '青菜',
    icon: 'ware_cabbage_leaf',
    quality: 1,
    level: 1,
    minutes: 5,
    yields: 4,
    desc: '寻常菜蔬，人人会种。',
  },
  {
    name: '忘忧草',
    icon: 'ware_spoted-flower_amber',
    quality: 2,
    level: 2,
    minutes: 30,
    yields: 4,
    desc: '入茶可解百愁。',
  },
  {
    name: '紫芝',
    icon: 'ware_mushroom_violet',
    quality: 3,
    level: 4,
    minutes: 120,
    yields: 3,
    desc: '生于朽木，采于晨露。',
  },
  {
    name: '老山参',
    icon: 'ware_beet_wood',
    quality: 4,
    level: 7,
    minutes: 240,
    yields: 3,
    desc: '须发俱全，已近人形。',
  },
  {
    name: '天山雪莲',
    icon: 'ware_lotus_ice',
    quality: 4,
    level: 10,
    minutes: 480,
    yields: 2,
    desc: '移自雪线之上，开得格外矜贵。',
  },
  {
    name: '丹霞果',
    icon: 'shiny-apple',
    quality: 5,
    level: 14,
    minutes: 720,
    yields: 2,
    desc: '六十年一熟，灵田里只需半日。',
  },
] as const;

/** The first crop needs no seeds that are bought. */
export const isFree = (crop: number) => crop === 1;
/** The item of the seeds, and the goods that brings it. */
export const seedItemOf = (crop: number) => 62_100 + crop;
export const fruits = (crop: number, amount: number) => `1010_${crop}_${amount}`;

export const PLANT_MALL = 'MALL_PLANT';
export const PLANT_PRIVILEGE = 62_021;

/** How many soils there are from each level of the field's house on. */
export const SOILS = [
  { level: 1, soils: 4 },
  { level: 3, soils: 6 },
  { level: 6, soils: 8 },
  { level: 10, soils: 10 },
  { level: 15, soils: 12 },
] as const;
