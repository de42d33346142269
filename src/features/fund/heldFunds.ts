import { ActivityModule } from '#features/activity/ActivityModule';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { FundParser } from './FundParser';

export function heldFunds(): FundParser[] {
  return ActivityModule.ins.parsers.filter((parser) => parser instanceof FundParser);
}

export function fundOfActivity(activityId: number): FundParser | undefined {
  return ActivityModule.ins.getActivityVoById(activityId, FundParser);
}

export function fundOfBase(baseId: number): FundParser | undefined {
  const base = FundBaseConfigLO.get(baseId);
  return base && fundOfActivity(base.activityId);
}

/** The last open one of the funds behind a UI id: in a chain the one whose turn it is. */
export function openFundOf(uiId: string): FundParser | undefined {
  return heldFunds()
    .filter((fund) => fund.clientType === uiId && fund.isOpen())
    .at(-1);
}
