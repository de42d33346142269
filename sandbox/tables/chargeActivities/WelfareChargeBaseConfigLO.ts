import { WelfareChargeBaseConfigLO } from '#tables/chargeActivities/WelfareChargeBaseConfigLO';
import { rows } from '#tables/core/TableWriter';
import { WELFARE_CHARGE } from './activities';

export default rows(WelfareChargeBaseConfigLO, [
  { id: WELFARE_CHARGE, uiids: { CHARGE: 'menu_gold-stack', PERIOD_GIFT: '', CHARGE_CARD: '', FUND: '' } },
]);
