import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { CorpsTrialBossRankData } from './CorpsTrialBossRankData';
import './CorpsTrialModule';
import './CorpsTrialNetCmd';
import { CorpsTrialRankRewardData } from './CorpsTrialRankRewardData';
import { CorpsTrialScene } from './CorpsTrialScene';
import { CorpsTrialGuide } from './guides';
import { TrialResultConfig } from './TrialResultConfig';

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.CORPS_TRIAL.name, new TrialResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CORPS_TRIAL, CorpsTrialScene),
  guides: (registry) => registry.regMainOnly({ CorpsTrialGuide }),
  ranks: (registry) => registry.reg(new CorpsTrialBossRankData()),
  rankRewards: (registry) => registry.reg(new CorpsTrialRankRewardData()),
};
