import { FeaturesPreviewModuleIdx } from '#net/protocol/FeaturesPreviewModuleIdx';
import { FeaturesPreviewConfigLO } from '#tables/main/FeaturesPreviewConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';

export default feature({
  module: FeaturesPreviewModuleIdx.MODULE,
  state: (): { drawIds: number[] } => ({ drawIds: [] }),
  answers: {
    [FeaturesPreviewModuleIdx.DRAW_REWARD]({ drawIds }, { id }, player) {
      const row = FeaturesPreviewConfigLO.get(id);
      if (!row || drawIds.includes(id)) return refuse(ErrorCode.NOT_FOUND);
      drawIds.push(id);
      return player.give(row.rewards);
    },
  },
});
