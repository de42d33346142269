import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { BossResultConfig } from './BossResultConfig';
import { CorpsBossEnterScene } from './CorpsBossEnterScene';
import { CorpsBossGuildRankData } from './CorpsBossGuildRankData';
import { CorpsBossModule } from './CorpsBossModule';
import './CorpsBossNetCmd';
import { CorpsBossRankData } from './CorpsBossRankData';
import { CorpsBossRewardData } from './CorpsBossRewardData';
import { CorpsBossGuide } from './guides';

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.CORPS_BOSS.name, new BossResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CORPS_BOSS, CorpsBossEnterScene),
  guildBuildings(registry) {
    const model = CorpsBossModule.ins;
    registry.reg(UiId.CORPS_BOSS, {
      isOpen: (showTips) => model.checkIsOpen(showTips),
      conditionTimer: () => model.endTime,
      conditionDescTimer: () => (model.checkIsOpen() ? '$1' : '$1后开启'),
      models: [model],
    });
  },
  guides: (registry) => registry.reg({ CorpsBossGuide }),
  ranks(registry) {
    registry.reg(new CorpsBossRankData());
    registry.reg(new CorpsBossGuildRankData());
  },
  rankRewards: (registry) => registry.reg(new CorpsBossRewardData()),
};
