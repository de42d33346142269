import type { FeaturesPreviewCommands, FeaturesPreviewVo } from '#main/preview/records';
import { FeaturesPreviewModuleIdx } from '#net/protocol/FeaturesPreviewModuleIdx';
import { FeaturesPreviewConfigLO } from '#tables/main/FeaturesPreviewConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';

export default feature<Required<FeaturesPreviewVo>, FeaturesPreviewCommands>({
  module: FeaturesPreviewModuleIdx.MODULE,
  state: () => ({ drawIds: [] }),
  stages: {
    veteran({ drawIds }) {
      drawIds.push(2, 3, 4);
    },
  },
  answers: {
    [FeaturesPreviewModuleIdx.DRAW_REWARD]({ drawIds }, { id }, player) {
      const row = FeaturesPreviewConfigLO.get(id);
      if (!row || drawIds.includes(id)) return refuse(ErrorCode.NOT_FOUND);
      drawIds.push(id);
      return player.give(row.rewards);
    },
  },
});
