import { levelOf } from '#sandbox/functions/levels';

/** The player level that opens the realms, and the second one with them. */
export const REALM_LEVEL = levelOf('BOUNDARY');

/** With an hour a day, a player enters a new realm on most days of the first week. */
export const REALMS = [
  { name: '初窥门径', playerLevel: 1, boundaryDesc: '气沉丹田，方知武学有门。' },
  { name: '略有小成', playerLevel: REALM_LEVEL, boundaryDesc: '招式渐熟，寻常宵小已近不得身。' },
  { name: '登堂入室', playerLevel: 20, boundaryDesc: '内外兼修，一方武林已闻其名。' },
  { name: '融会贯通', playerLevel: 35, boundaryDesc: '百家之长，信手拈来。' },
  { name: '炉火纯青', playerLevel: 50, boundaryDesc: '真气流转如意，举手投足皆是招。' },
  { name: '出神入化', playerLevel: 75, boundaryDesc: '心到之处，招式自成。' },
  { name: '登峰造极', playerLevel: 95, boundaryDesc: '举目四望，再无更高之峰。' },
  { name: '返璞归真', playerLevel: 123, boundaryDesc: '招式尽去，只余本心。' },
  { name: '超凡入圣', playerLevel: 130, boundaryDesc: '一身修为，已非凡俗可测。' },
  { name: '天人合一', playerLevel: 150, boundaryDesc: '一呼一吸，无不是剑。' },
];

/** The number of the veteran's realm, the last but one, whose level is theirs, too. */
export const VETERAN_REALM = REALMS.length - 1;
