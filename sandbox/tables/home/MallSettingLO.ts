import { rows } from '#tables/core/TableWriter';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { PLANT_MALL } from './crops';

export default rows(MallSettingLO, [
  // Only the field's window leads to this mall.
  {
    id: PLANT_MALL,
    mallType: 'PLANT',
    abType: 'A',
    tabName: '行商',
    uiType: 'DEFAULT',
    currencyTypes: ['0_0', '0_1_true'],
  },
]);
