import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { CHARMS, DreamItem } from './dreams';

const gainType = [{ type: 'DARK_SINGLE', actionName: '前往' }];

export default rows(ItemConfigLO, [
  { id: DreamItem.ENERGY, name: '梦魇之息', desc: '聚满之后，梦境的首领便会现身。', url: 'dream_spark', quality: 4 },
  {
    id: DreamItem.TICKET,
    name: '入梦符',
    desc: '进入浮光掠影所需，每日可领三张。',
    url: 'ware_charm_violet_梦',
    quality: 4,
    sort: 70,
    gainType,
  },
  ...CHARMS.map(({ id, name, url, quality, brings }) => ({
    id,
    name,
    url,
    quality,
    desc: `梦中精怪遗落的灵符，可助卜运。带入浮光掠影，每过一处梦境额外获得${brings}。`,
    sort: 71,
    gainType,
  })),
]);
