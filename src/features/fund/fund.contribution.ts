import { ActivityType } from '#features/activity/ActivityType';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { FundModule } from './FundModule';
import { FundMsg } from './FundMsg';
import './FundNetCmd';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { fundConditions } from './conditions';
import { FundParser } from './FundParser';
import { FUND_TABS } from './fundTabOf';
import { FundClimbWin } from './view/FundClimbWin';
import { FundListView } from './view/FundListView';
import { FundWin } from './view/FundWin';
import {
  LevelFundView,
  LoulanFundView,
  PearlFundView,
  RichManFundView,
  SummerFundView,
  ThemeFundView,
  UniverseFundView,
} from './view/fundTabs';

const LOULAN_FUNDS = Object.values(UiId).filter((uiId) => uiId.startsWith(UiId.LOULAN_FUND));

const tabsOfFundBox = () => UiSettingLO.get(UiId.FUND)?.storageBoxData ?? [];

export function register(): void {
  ConditionMgr.register(fundConditions);
}

export const entry: FeatureEntry = {
  parsers: (registry) => registry.reg(ActivityType.FUND_SYS, FundParser),
  opens(registry) {
    registry.regOpenView(UiId.FUND, FundWin);
    registry.regOpenView(UiId.FUND_CLIMB, FundClimbWin);
    for (const uiId of FUND_TABS) registry.regOpenView(uiId, FundWin, undefined, uiId);
  },
  tabs(registry) {
    // These go first: the box may also list funds that have a tab of their own, which takes the place of this one.
    for (const uiId of tabsOfFundBox()) registry.regView(uiId, LevelFundView);
    registry.regView(UiId.FUND_LIST, FundListView);
    registry.regView(UiId.PEARL_FUND, PearlFundView);
    registry.regView(UiId.RICH_MAN_FUND, RichManFundView);
    registry.regView(UiId.SUMMER_FUND, SummerFundView);
    registry.regView(UiId.UNIVERSE_PLATE_FUND, UniverseFundView);
    registry.regView(UiId.THEME_FUND, ThemeFundView);
    for (const uiId of LOULAN_FUNDS) registry.regView(uiId, LoulanFundView);
  },
  menuEvents: (registry) => registry.reg(FundModule.ins, FundMsg.GET_REWARD),
};
