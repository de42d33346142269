import { ConditionMgr } from '#model/condition/ConditionMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';

/** The UI id has a setting whose condition holds. Unlike `checkFun` it asks no activity, so parsers may call it. */
export function passesSetting(uiId: string, showTips = false): boolean {
  const setting = UiSettingLO.get(uiId);
  return !!setting && ConditionMgr.checkCondition(setting.conditionID, showTips);
}
