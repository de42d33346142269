import { values } from '#tables/core/TableWriter';
import { WingValueConfigLO } from '#tables/wing/WingValueConfigLO';
import { WING_FOOD } from './wings';

export default values(WingValueConfigLO, { WING_EXP_COST_TEMPLATE: `2_${WING_FOOD}_1`, UP_LVE_EXP: 10 });
