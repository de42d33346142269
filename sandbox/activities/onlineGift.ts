import type { OnlineGiftContent } from '#features/gifts/records';
import { hasId, withIds } from '#framework/tally';
import { OnlineGiftBaseConfigLO } from '#tables/gifts/OnlineGiftBaseConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { MINUTE_MS } from '../game/WorldClock';

export default activityType<OnlineGiftContent>({
  type: 'ONLINE_GIFT',
  runs: () => ({ days: 30, repeats: true }),
  content: (_id, player) => ({ loginTime: player.world.now() }),
  /** What lies between two visits doesn't count. */
  sent({ content }, { leftAt, loggedInAt }) {
    const { onlineTime = 0, loginTime } = content;
    if (loginTime < loggedInAt) {
      content.onlineTime = onlineTime + Math.max(0, leftAt - loginTime);
      content.loginTime = loggedInAt;
    }
    return content;
  },
  veteran({ content }) {
    content.onlineTime = 6 * MINUTE_MS;
  },
  draw({ content }, { itemId }, player) {
    const gift = OnlineGiftBaseConfigLO.get(itemId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
    if (hasId(content.draws, gift.id)) refuse(ErrorCode.FAILED);
    Object.assign(content, { draws: withIds(content.draws, gift.id), onlineTime: 0, loginTime: player.world.now() });
    return { rewardResults: player.give(gift.rewards) };
  },
  newDay({ content }, player) {
    Object.assign(content, { draws: [], onlineTime: 0, loginTime: player.world.now() });
  },
});
