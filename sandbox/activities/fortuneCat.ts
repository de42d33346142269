import type { CatContent, CatDraw } from '#features/fortuneCat/records';
import type { Id } from '#framework/requests/Commands';
import { hasId } from '#framework/tally';
import { FortuneCatRewardConfigLO } from '#tables/smallEvents/FortuneCatRewardConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';

const OFFERED = 3;

/** The rewards that are offered next: all take turns. */
function offerAfter(lastId: Id = 0): number[] {
  const count = FortuneCatRewardConfigLO.getAll().length;
  return Array.from({ length: OFFERED }, (_, index) => ((Number(lastId) + index) % count) + 1);
}

export default activityType<CatContent>({
  type: 'FORTUNE_CAT',
  runs: () => ({ days: 14, repeats: true }),
  content: () => ({ preDrawTime: 0, rewardIds: offerAfter() }),
  draw({ content }, { itemId }, player): CatDraw {
    if (!hasId(content.rewardIds, itemId ?? 0)) refuse(ErrorCode.NOT_FOUND);
    content.preDrawTime = player.world.now();
    content.drawTimes = (content.drawTimes ?? 0) + 1;
    content.rewardIds = offerAfter(content.rewardIds?.at(-1));
    return { rewardResults: player.give(FortuneCatRewardConfigLO.get(itemId ?? 0)?.rewards), additional: content };
  },
  operate({ content }) {
    content.adDrawTimes = (content.adDrawTimes ?? 0) + 1;
    content.rewardIds = offerAfter(content.rewardIds?.at(-1));
    return content.rewardIds;
  },
});
