import { rows } from '#tables/core/TableWriter';
import { PlayTimeConfigLO } from '#tables/main/PlayTimeConfigLO';

export default rows(PlayTimeConfigLO, [{ id: 'GUARD', gapMinute: 24 * 60 }]);
