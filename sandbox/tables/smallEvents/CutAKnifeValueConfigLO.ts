import { values } from '#tables/core/TableWriter';
import { CutAKnifeValueConfigLO } from '#tables/smallEvents/CutAKnifeValueConfigLO';

export default values(CutAKnifeValueConfigLO, { CD_TIME_SECONDS: 60 });
