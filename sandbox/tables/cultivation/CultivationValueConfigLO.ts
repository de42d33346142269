import { values } from '#tables/core/TableWriter';
import { CultivationValueConfigLO } from '#tables/cultivation/CultivationValueConfigLO';

export default values(CultivationValueConfigLO, { CULTIVATE_STAR_CONDITION: 6 });
