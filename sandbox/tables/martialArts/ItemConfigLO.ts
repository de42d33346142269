import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';

const PIGMENTS: Record<number, string> = { 3: 'violet', 4: 'gold', 5: 'rose' };

const standIn = (id: number, name: string, quality: number, useContent: string, what: string) => ({
  id,
  name,
  // Steps of levels ask for cards of four stars at most.
  desc: `${useContent.startsWith('4') ? '升星或突破' : '升星'}时可代替一门${what}。`,
  url: `ware_charm_${PIGMENTS[quality]}_${what.endsWith('功法') ? what[0] : what[2]}`,
  quality,
  sort: 63,
  useType: 'MARTIAL_ARTS_UPGRADE_STAR_MATERIALS',
  useContent,
});

const TYPES = {
  ZHANG_QUAN: '拳掌',
  QUN_GUN: '枪棍',
  JIAN: '剑法',
  DAO: '刀法',
  GUANG: '奇门',
  QING_GONG: '轻功',
  XIN_FA: '心法',
};

/** A rollback pays with these for the cards of a type. */
const typed = Object.entries(TYPES).flatMap(([type, name], index) => [
  standIn(1941 + index, `四星${name}通悟`, 3, `4,${type}`, `四星${name}`),
  standIn(type === 'JIAN' ? 1904 : 1951 + index, `五星${name}通悟`, 4, `5,${type}`, `五星${name}`),
]);

export default rows(ItemConfigLO, [
  standIn(1902, '四星功法通悟', 3, '4', '四星功法'),
  standIn(1903, '五星功法通悟', 4, '5', '五星功法'),
  standIn(1905, '六星功法通悟', 5, '6', '六星功法'),
  ...typed,
]);
