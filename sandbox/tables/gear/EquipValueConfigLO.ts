import { values } from '#tables/core/TableWriter';
import { EquipValueConfigLO } from '#tables/gear/EquipValueConfigLO';

export default values(EquipValueConfigLO, { EQUIP_REFINE_INIT_LEVEL: 1 });
