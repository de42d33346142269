import { PostLO } from '#tables/chat/PostLO';
import { rows } from '#tables/core/TableWriter';
import { KILL_NOTICES } from './convoys';

/** These notices are shown on the road, and in no channel. */
export default rows(PostLO, [
  { id: KILL_NOTICES[0], template: '击败$player[1]$，初露锋芒！' },
  { id: KILL_NOTICES[1], template: '连斩<color=#ffd76a>$number$人</color>，$player[1]$也败下阵来！' },
]);
