import { constants, Int } from '../core/table';

export const EquipValueConfigLO = constants('EquipValueConfigLO', { EQUIP_REFINE_INIT_LEVEL: Int });
