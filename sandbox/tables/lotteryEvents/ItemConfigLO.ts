import { rows } from '#tables/core/TableWriter';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { tokenWorth } from '../activity/tokens';
import { INSIGHT, JADE_SLIP } from './activities';

export default rows(ItemConfigLO, [
  {
    id: INSIGHT,
    name: '参悟符',
    desc: `朱砂写就的符箓。可在绝学现世中参悟一次。${tokenWorth(INSIGHT)}`,
    url: 'ware_charm_gold_悟',
    quality: 4,
    sort: 9,
    gainType: [
      { type: 'THEME_TASK', actionName: '前往' },
      { type: 'THEME_TRIAL', actionName: '前往' },
    ],
  },
  {
    id: JADE_SLIP,
    name: '玲珑牌',
    desc: `刻着莲纹的玉牌。可在玲珑牌局中翻开一张牌。${tokenWorth(JADE_SLIP)}`,
    url: 'lotus',
    quality: 3,
    sort: 10,
    gainType: [{ type: 'LOTTERY_SELECT_TASK', actionName: '前往' }],
  },
]);
