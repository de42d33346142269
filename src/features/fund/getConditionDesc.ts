import { ConditionMgr } from '#model/condition/ConditionMgr';

/** What a level asks for, short enough for its plate: "30级", "第3天". */
export function getConditionDesc(conditionType: string, content: string): string {
  const condition = ConditionMgr.getConditionParser(conditionType);
  return condition ? (condition.getShortDesc?.(content) ?? '') : content;
}
