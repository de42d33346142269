import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { copiesConditions } from './conditions';
import { DailySingleModule } from './DailySingleModule';
import { DailySingleMsg } from './DailySingleMsg';
import { DailySingleResultConfig } from './DailySingleResultConfig';
import { CopiesBackGuide, CopiesGuide } from './guides';
import { CopiesScene } from './view/CopiesScene';
import { CopiesSelectWin } from './view/CopiesSelectWin';

export function register(): void {
  ConditionMgr.register(copiesConditions);
  BattleResultRegistry.ins.register(BattleType.DAILY_SINGLE.name, new DailySingleResultConfig(CopiesSelectWin));
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.COPIES, CopiesScene);
    registry.regOpenView(UiId.COPIES_BREAK, CopiesSelectWin);
  },
  guides(registry) {
    registry.reg({ CopiesGuide });
    registry.regMainOnly({ CopiesBackGuide });
  },
  standings: (registry) => registry.reg(UiId.COPIES_BREAK, () => DailySingleModule.ins.getTrainDesc()),
  // Its window opens over the list of modes, which says how many sweeps are left.
  menuEvents: (registry) => registry.reg(DailySingleModule.ins, DailySingleMsg.SWEEP_FINISH),
};
