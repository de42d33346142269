import { Costs, constants, Int } from '../core/table';

/** What one feeding of the wing costs, and the experience that it brings. */
export const WingValueConfigLO = constants('WingValueConfigLO', { WING_EXP_COST_TEMPLATE: Costs, UP_LVE_EXP: Int });
