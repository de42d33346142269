import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { FamousBossModule } from './FamousBossModule';
import { FamousBossMsg } from './FamousBossMsg';
import './FamousBossNetCmd';

export const entry: FeatureEntry = {
  menuEvents: (registry) =>
    registry.reg(
      FamousBossModule.ins,
      FamousBossMsg.OnFamousBossStateChange,
      FamousBossMsg.OnFamousBossInfoChange,
      FamousBossMsg.OnFamousBossMainBtnShowChange,
    ),
  guildBuildings(registry) {
    const { ins } = FamousBossModule;
    registry.reg(UiId.FAMOUS_BOSS, {
      isOpen: (showTips) => ins.checkMainOpen(showTips ?? false),
      endTime: () => (ins.isOpen ? ins.schedule.endTime : ins.schedule.changeTime),
      endText: () => ins.stateText,
      models: [ins],
    });
  },
  guildCalls: (registry) =>
    registry.reg(UiId.FAMOUS_BOSS, {
      gathering: (beforeMs) => FamousBossModule.ins.gathering(beforeMs),
      models: [FamousBossModule.ins],
    }),
};
