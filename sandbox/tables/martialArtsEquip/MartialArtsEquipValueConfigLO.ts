import { values } from '#tables/core/TableWriter';
import { MartialArtsEquipValueConfigLO } from '#tables/martialArts/MartialArtsEquipValueConfigLO';

export default values(MartialArtsEquipValueConfigLO, { MARTIAL_ARTS_EQUIP_ATTRS_LIMIT: 4 });
