import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';

const standIn = (id: number, name: string, quality: number, useContent: string, what: string) => ({
  id,
  name,
  desc: `升星时可代替一门${what}。`,
  url: 'inner-self',
  quality,
  sort: 63,
  useType: 'MARTIAL_ARTS_UPGRADE_STAR_MATERIALS',
  useContent,
});

export default rows(ItemConfigLO, [
  standIn(1902, '四星武学通悟', 3, '4', '四星武学'),
  standIn(1903, '五星武学通悟', 4, '5', '五星武学'),
  standIn(1904, '五星剑法通悟', 4, '5,JIAN', '五星剑法'),
  standIn(1905, '六星武学通悟', 5, '6', '六星武学'),
]);
