import { constants, Int } from '../core/table';

export const MartialArtsEquipValueConfigLO = constants('MartialArtsEquipValueConfigLO', {
  /** The most extra attributes of one piece. */
  MARTIAL_ARTS_EQUIP_ATTRS_LIMIT: Int,
});
