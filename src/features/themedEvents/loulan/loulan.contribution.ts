import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { CommonResultConfig } from '#battle/view/results/CommonResultConfig';
import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import type { StorageView } from '#main/storage/StorageData';
import { regEventTabs } from '../shared/EventTab';
import { LotteryGrandParser } from './hunt/LotteryGrandParser';
import './hunt/LoulanLotteryModule';
import { LoulanBoostWin } from './hunt/view/LoulanBoostWin';
import { LoulanTreasureHuntView } from './hunt/view/LoulanTreasureHuntView';
import { lookOf } from './looks';
import { LoulanAccumulateChargeView } from './tabs/LoulanAccumulateChargeView';
import { LoulanLimitExchangeView } from './tabs/LoulanLimitExchangeView';
import { LoulanSignView } from './tabs/LoulanSignView';
import { HeroTrialParser } from './trials/HeroTrialParser';
import { LoulanHeroTrialsView } from './trials/LoulanHeroTrialsView';

/** The event may run several times at once: the tabs of further editions have a number after their UI id. */
const editionsOf = (uiId: string) => Object.values(UiId).filter((id) => id.replace(/_\d$/, '') === uiId);

const TABS: readonly (readonly [uiId: string, view: new () => StorageView])[] = [
  [UiId.LOULAN_LOTTERY_GRAND, LoulanTreasureHuntView],
  [UiId.LOULAN_HERO_TRIALS, LoulanHeroTrialsView],
  [UiId.LOULAN_SIGN, LoulanSignView],
  [UiId.LOULAN_LIMIT_EXCHANGE, LoulanLimitExchangeView],
  [UiId.LOULAN_ACCUMULATE_CHARGE, LoulanAccumulateChargeView],
];

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.HERO_TRIAL.name, new CommonResultConfig());
}

export const entry: FeatureEntry = {
  parsers(registry) {
    registry.reg(ActivityType.LOTTERY_GRAND, LotteryGrandParser);
    registry.reg(ActivityType.HERO_TRIAL, HeroTrialParser);
  },
  opens(registry) {
    for (const uiId of editionsOf('LOULAN_BOOST')) registry.regOpenView(uiId, LoulanBoostWin, undefined, uiId);
  },
  tabs(registry) {
    for (const [tab, view] of TABS) {
      for (const uiId of editionsOf(tab)) regEventTabs(registry, lookOf(uiId), { [uiId]: view });
    }
  },
};
