import { UiId } from '#framework/UiId';
import { ActivityTypeConfigLO } from '#tables/activity/ActivityTypeConfigLO';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';

/** The tabs of the fund window. */
export const FUND_TABS = [
  UiId.FUND_GROWTH,
  UiId.FUND_TRAIN_TOWER,
  UiId.FUND_LOTTERY,
  UiId.FUND_ARENA,
  UiId.FUND_ADVENTURE,
  UiId.FUND_EQUIPMENT,
  UiId.FUND_TEAM_TOWER,
];

/** The tab of the fund whose levels ask for that condition: the names of the tabs don't tell. */
export function fundTabOf(conditionType: string, otherwise: UiId): UiId {
  const funds = FundBaseConfigLO.getMulti(['conditionType'], [conditionType]);
  const uiIds = funds.map(({ activityId }) => ActivityTypeConfigLO.get(activityId)?.clientType);
  return FUND_TABS.find((tab) => uiIds.includes(tab)) ?? otherwise;
}
