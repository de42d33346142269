import { ConditionMgr } from '#model/condition/ConditionMgr';
import { numberOf, pairOf } from '#model/condition/ConditionParser';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';

const counted = (unit: string) => (content: string) => content + unit;
const day = (content: string) => `第${pairOf(content)[1]}天`;

const TEXTS: Readonly<Record<string, (content: string) => string | undefined>> = {
  ENDLESS_PASS: counted('关'),
  DARK_SINGLE: counted('关'),
  TOWER: (content) => `${TowerLevelConfigLO.get(content)?.level ?? content}层`,
  TOWER_LEVEL: counted('层'),
  LEVEL: counted('级'),
  MAIN_LINE: (content) => HangBlocksSettingLO.get(content)?.lvName,
  ARENA_CHALLENGE: counted('次'),
  INTEGRAL_COUNT: (content) => `${pairOf(content)[1]}`,
  HANG_LEVEL: (content) => HangBlocksSettingLO.getMultiOne(['level'], [numberOf(content)])?.lvName,
  RICH_MAN_DAY: day,
  ACTIVITY_DAY: day,
  DHARMA: counted('波'),
};

/** What a level asks for, short enough for its plate: "30级", "第3天". */
export function getConditionDesc(conditionType: string, content: string): string {
  if (!ConditionMgr.getConditionParser(conditionType)) return content;
  return TEXTS[conditionType]?.(content) ?? '';
}
