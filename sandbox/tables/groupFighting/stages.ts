/** The tiers of group fighting, from the lowest. */
const TIERS = [
  { name: '武徒', stars: 3, first: '0_1_50,0_0_10000', end: '3_1_100' },
  { name: '武师', stars: 3, first: '0_1_80,0_0_20000', end: '3_1_200' },
  { name: '豪侠', stars: 4, first: '0_1_120,3_1_100', end: '3_1_300,0_1_100' },
  { name: '宗师', stars: 4, first: '0_1_200,3_1_200', end: '3_1_500,0_1_200' },
  { name: '武圣', stars: 5, first: '0_1_300,2_1401_1', end: '3_1_800,0_1_300,2_1401_1' },
  { name: '武神', stars: 1, first: '0_1_500,2_1401_3', end: '3_1_1200,0_1_500,2_1401_3' },
];
const NUMERALS = '一二三四五';
const COLORS = ['#9a8f7f', '#5f8a5a', '#4a78a4', '#7d5a9e', '#cb752c', '#b23a2e'];

export const STAGES = TIERS.flatMap(({ name, stars, first, end }, tier) =>
  Array.from({ length: stars }, (_, index) => ({
    id: 100 * (tier + 1) + index + 1,
    bigStage: tier + 1,
    star: index + 1,
    name: stars > 1 ? `${name}${NUMERALS[index]}重` : name,
    icon: `fighting_stage_${tier + 1}`,
    icon1: stars > 1 ? '' : 'title_登峰造极',
    spineName: 'animation1',
    color: COLORS[tier],
    strokeColor: '#f3ead8',
    // The first step of a tier is celebrated, its last one is paid.
    ...(index === 0 && { rewardList: first }),
    ...(index === stars - 1 && { endRewardList: end }),
  })),
).map((row, index) => ({ ...row, level: index + 1 }));
