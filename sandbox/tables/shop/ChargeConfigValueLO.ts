import { values } from '#tables/core/TableWriter';
import { ChargeConfigValueLO } from '#tables/shop/ChargeConfigValueLO';
import { VOUCHER } from './prices';

export default values(ChargeConfigValueLO, {
  Charge_voucherCostItem: `2_${VOUCHER}_1`,
  Charge_CHECK_CHARGE: 'LEVEL_1',
});
