import { rows } from '#tables/core/TableWriter';
import { SHInitEffectConfigLO } from '#tables/SHInitEffectConfigLO';

export default rows(SHInitEffectConfigLO, []);
