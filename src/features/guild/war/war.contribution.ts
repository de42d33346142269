import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { CorpsMatchModule } from './CorpsMatchModule';
import { CorpsMatchMsg } from './CorpsMatchMsg';
import './CorpsMatchNetCmd';
import { MatchNoticeCard } from './MatchNoticeCard';
import { MatchResultConfig } from './MatchResultConfig';
import { MATCH_CALL } from './matchCall';
import { CorpsMatchDuelWin } from './view/CorpsMatchDuelWin';
import { WarRankData } from './WarRankData';
import { WarRankRewardData } from './WarRankRewardData';

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.CORPS_MATCH.name, new MatchResultConfig());
}

export const entry: FeatureEntry = {
  opens: (registry) => registry.regOpenView(UiId.CORPS_MATCH, CorpsMatchDuelWin),
  cards(registry) {
    const { ins } = CorpsMatchModule;
    registry.reg(UiId.CORPS_MATCH, {
      isOpen: () => ins.isOpen() && ins.qualification === 'qualified' && ins.calendar.activityState !== 'noSeason',
      getEndTime: () => ins.calendar.activityStateTime,
      getTemplate: () => (ins.calendar.activityState === 'attack' ? ins.conditionDescTimer : ins.calendar.shortEndText),
    });
  },
  menuEvents(registry) {
    registry.reg(CorpsMatchModule.ins, CorpsMatchMsg.CORPS_MATCH_ACTIVITY_UPDATE);
    registry.reg(CorpsMatchModule.ins, CorpsMatchMsg.CORPS_MATCH_MODULE_UPDATE);
  },
  guildBuildings(registry) {
    const { ins } = CorpsMatchModule;
    registry.reg(UiId.CORPS_MATCH, {
      isOpen: (showTips) => ins.isOpen(showTips),
      conditionTimer: () => (ins.isOpen() ? ins.calendar.activityStateTime : 0),
      conditionDescTimer: () => ins.conditionDescTimer,
      models: [ins],
    });
  },
  guildCalls(registry) {
    const { ins } = CorpsMatchModule;
    registry.reg(UiId.CORPS_MATCH, { gathering: (beforeMs) => ins.gathering(beforeMs), models: [ins] });
  },
  chat: (registry) => registry.regFlagCard(MATCH_CALL.flag, MatchNoticeCard),
  ranks: (registry) => registry.reg(new WarRankData()),
  rankRewards: (registry) => registry.reg(new WarRankRewardData()),
};
