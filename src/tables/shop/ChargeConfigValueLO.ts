import { Cost, constants, Text } from '../core/table';

export const ChargeConfigValueLO = constants('ChargeConfigValueLO', {
  /** One voucher pays one yuan. */
  Charge_voucherCostItem: Cost,
  /** While this condition holds, the player is asked before vouchers are spent. */
  Charge_CHECK_CHARGE: Text,
});
