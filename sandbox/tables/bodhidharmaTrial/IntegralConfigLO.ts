import { rows } from '#tables/core/TableWriter';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { ZEN } from './trial';

export default rows(IntegralConfigLO, [
  {
    id: ZEN,
    name: '禅意',
    desc: '闯过铜人阵的感悟，可在达摩坊兑换。',
    url: 'ware_pendant_gold_禅',
    quality: 4,
    gainType: [{ type: 'BODBIDHARMA_TRAIL', actionName: '前往' }],
  },
]);
