import { nextMidnight } from '#framework/time/midnights';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { CorpsSceretModule } from './CorpsSceretModule';
import './CorpsSceretNetCmd';
import { CorpsSecretRankData } from './CorpsSecretRankData';
import { CorpsSecretRewardData } from './CorpsSecretRewardData';
import { CorpsSecretScene } from './CorpsSecretScene';

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CORPS_SECRET, CorpsSecretScene),
  guildBuildings(registry) {
    const model = CorpsSceretModule.ins;
    registry.reg(UiId.CORPS_SECRET, {
      conditionTimer: () => (model.isBossAlive ? nextMidnight() : 0),
      conditionDescTimer: () => '$1后沉睡',
      models: [model],
    });
  },
  ranks: (registry) => registry.reg(new CorpsSecretRankData()),
  rankRewards: (registry) => registry.reg(new CorpsSecretRewardData()),
};
