import { App } from '#framework/App';
import { type ConditionParsers, conditionParser, numberOf, told } from '#model/condition/ConditionParser';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { HangModule } from './HangModule';
import { HangMsg } from './HangMsg';

const blocksId = () => HangModule.ins.blocksId;
const events = told(() => HangModule.ins, HangMsg.ATTACK_END);

function stageName(content: string): string {
  const row = HangBlocksSettingLO.get(content);
  if (!row) App.log.error(`主线关卡${content}不存在`);
  return row?.lvName ?? content;
}

const stageOfLevel = (content: string) => HangBlocksSettingLO.getMultiOne(['level'], [numberOf(content)]);

/** Conditions that require a beaten stage of the main line. */
export const hangConditions: ConditionParsers = {
  MAIN_LINE: conditionParser({
    passes: (content) => blocksId() >= numberOf(content),
    tip: (content) => `主线关卡${stageName(content)}后开启`,
    short: (content) => HangBlocksSettingLO.get(content)?.lvName ?? '',
    value: (content) => [blocksId(), numberOf(content)],
    events,
  }),
  HANG_LEVEL: conditionParser({
    passes: (content) => blocksId() >= (stageOfLevel(content)?.id ?? Number.POSITIVE_INFINITY),
    tip: (content) => `主线关卡${stageOfLevel(content)?.lvName ?? ''}后开启`,
    short: (content) => stageOfLevel(content)?.lvName ?? '',
    value: (content) => [HangBlocksSettingLO.get(blocksId())?.level ?? 0, numberOf(content)],
    events,
  }),
};
