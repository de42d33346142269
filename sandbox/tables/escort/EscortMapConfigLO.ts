import { rows } from '#tables/core/TableWriter';
import { EscortMapConfigLO } from '#tables/escort/EscortMapConfigLO';

/** The strongholds on the way from the south to the north. */
const NAMES = [
  '临安府',
  '杏花村',
  '悦来客栈',
  '铸剑谷',
  '摘星塔',
  '福缘寺',
  '落雁关',
  '黑风洞',
  '云雾茶庄',
  '聚宝山庄',
];

export default rows(
  EscortMapConfigLO,
  NAMES.map((name, index) => ({ id: index + 1, name })),
);
