import { rows } from '#tables/core/TableWriter';
import { RebornPalaceBaseConfigLO } from '#tables/rebornPalace/RebornPalaceBaseConfigLO';
import { PALACE, PALACE_GIFTS } from './palace';

export default rows(RebornPalaceBaseConfigLO, [
  {
    id: PALACE,
    roundLimit: 3,
    desc: '累计消耗元宝:元宝',
    costImg: 'icon_yuanbao',
    giftActivityId: PALACE_GIFTS,
  },
]);
