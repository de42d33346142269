export const KITCHEN = 1141;

/** What the dishes are made of. They are found on the dice board. */
export const INGREDIENTS = {
  chicken: 4751,
  lotusLeaf: 4752,
  wine: 4753,
  fish: 4754,
  mushroom: 4755,
  spices: 4756,
} as const;

type Ingredient = keyof typeof INGREDIENTS;

export const ingredients = (amounts: Partial<Record<Ingredient, number>>): string =>
  Object.entries(amounts)
    .map(([name, amount]) => `2_${INGREDIENTS[name as Ingredient]}_${amount}`)
    .join(',');

/** The item of a dish is 4761 and on, in this order; eating it gives what is in it. */
export const DISHES = [
  {
    name: '清炖菌汤',
    emblem: 'hot-meal',
    quality: 2,
    costItems: ingredients({ mushroom: 2, spices: 1 }),
    contents: '2_1102_20,0_0_20000',
    dailyLimit: 5,
  },
  {
    name: '荷香糯鸡',
    emblem: 'roast-chicken',
    quality: 3,
    costItems: ingredients({ chicken: 1, lotusLeaf: 2, spices: 1 }),
    contents: '2_1401_1,2_1102_30,0_1_50',
    dailyLimit: 3,
  },
  {
    name: '太湖醉鱼',
    emblem: 'fish-cooked',
    quality: 3,
    costItems: ingredients({ fish: 2, wine: 1, spices: 1 }),
    contents: '2_1103_10,2_1501_2,0_1_50',
    dailyLimit: 3,
  },
  {
    name: '泥炉叫花鸡',
    emblem: 'chicken-leg',
    quality: 4,
    costItems: ingredients({ chicken: 2, lotusLeaf: 3, wine: 1, mushroom: 2 }),
    contents: '2_1302_1,2_1401_2,0_1_120',
    dailyLimit: 2,
  },
  {
    name: '四方全宴',
    emblem: 'camp-cooking-pot',
    quality: 5,
    costItems: ingredients({ chicken: 3, fish: 3, mushroom: 3, wine: 3, spices: 3 }),
    contents: '2_1302_2,2_1003_3,2_1401_5,0_1_500',
    totalLimit: 3,
  },
];

export const FIRST_DISH = 4761;
