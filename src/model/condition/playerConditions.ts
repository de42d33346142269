import { App } from '#framework/App';
import { DateUtil } from '#framework/DateUtil';
import { ModuleMgr } from '#framework/ModuleMgr';
import { TimerMgr } from '#framework/TimerMgr';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { lateModel } from '../lateModel';
import { PlayerMsg } from '../player/PlayerMsg';
import { IntegralModule } from '../wallet/IntegralModule';
import { IntegralMsg } from '../wallet/IntegralMsg';
import { type ConditionParser, conditionParser, inColor, numberOf, pairOf } from './ConditionParser';
import { taskCondition } from './taskCondition';

const player = () => ModuleMgr.find('PlayerModule');
const system = () => ModuleMgr.find('SystemModule');
const hang = () => lateModel('HangModule');
const level = () => player()?.level ?? 0;
const blocksId = () => hang()?.blocksId ?? 0;
const boundary = () => lateModel('BoundaryModule')?.current ?? 0;
const afterBattle = () => ({ ATTACK_END: hang() });
const afterPoints = () => ({ [IntegralMsg.INTEGER_CHANGE]: IntegralModule.ins });

/** The first day is 1; days are spans of 24 hours from the opening. */
function openDay(): number {
  return Math.floor((TimerMgr.time - (system()?.systemOpen ?? TimerMgr.time)) / DateUtil.ONE_DAY) + 1;
}

function stageName(content: string): string {
  const row = HangBlocksSettingLO.get(content);
  if (!row) App.log.error(`主线关卡${content}不存在`);
  return row?.lvName ?? content;
}

const stageOfLevel = (content: string) => HangBlocksSettingLO.getMultiOne(['level'], [numberOf(content)]);

/** Parsed once: the same few texts are tested again and again. */
const serverIds = new Map<string, readonly number[]>();
const instants = new Map<string, number>();

function idsOf(content: string): readonly number[] {
  let ids = serverIds.get(content);
  if (!ids) {
    ids = content.split(',').map(numberOf);
    serverIds.set(content, ids);
  }
  return ids;
}

function instantOf(content: string): number {
  let instant = instants.get(content);
  if (instant === undefined) {
    // With slashes every host reads it as local time.
    instant = new Date(content.replaceAll('-', '/')).getTime();
    instants.set(content, instant);
  }
  return instant;
}

const selectedServer = () => lateModel('LoginModel')?.selectServer;
const NOT_HERE = '不在指定服务器中';

function seasonParts(content: string): { code: number; amount: number; name: string } {
  const [code, amount] = pairOf(content);
  return { code, amount, name: IntegralConfigLO.get(code)?.name ?? '' };
}

/** Conditions on the player's own progress and on the server. */
export const playerConditions: Readonly<Record<string, ConditionParser>> = {
  LEVEL: conditionParser({
    passes: (content) => level() >= numberOf(content),
    tip: (content) => `主角等级${content}后开放`,
    value: (content) => [level(), numberOf(content)],
    events: () => ({ [PlayerMsg.PLAYER_LEVEL_CHANGE]: player() }),
  }),
  TASK: taskCondition({ level, boundary }),
  MAIN_LINE: conditionParser({
    passes: (content) => blocksId() >= numberOf(content),
    tip: (content) => `主线关卡${stageName(content)}后开启`,
    value: (content) => [blocksId(), numberOf(content)],
    events: afterBattle,
  }),
  HANG_LEVEL: conditionParser({
    passes: (content) => blocksId() >= (stageOfLevel(content)?.id ?? Number.POSITIVE_INFINITY),
    tip: (content) => `主线关卡${stageOfLevel(content)?.lvName ?? ''}后开启`,
    value: (content) => [blocksId(), numberOf(content)],
    events: afterBattle,
  }),
  OPEN_SERVER: conditionParser({
    passes: (content) => openDay() >= numberOf(content),
    tip: (content) => `开服时间需要大于${content}天`,
    desc: (content) => `开服${content}天`,
    value: (content) => [openDay(), numberOf(content)],
    events: () => ({ ZERO_EVENT: system() }),
  }),
  OPEN_SERVERS: conditionParser({
    passes: (content) => idsOf(content).includes(selectedServer()?.id ?? Number.NaN),
    tip: () => (selectedServer() ? NOT_HERE : undefined),
    desc: () => NOT_HERE,
  }),
  OPEN_SERVER_SPECIFY_TIME: conditionParser({
    passes: (content) => (system()?.systemOpen ?? Number.NaN) < instantOf(content),
    tip: () => NOT_HERE,
  }),
  BOUNDARY: conditionParser({
    passes: (content) => numberOf(content) <= boundary(),
    tip: (content) => `境界达到【${BoundaryConfigLO.get(content)?.name ?? content}】开放`,
    desc: () => '',
    value: (content) => [boundary(), numberOf(content)],
    events: () => ({ BOUNDARY_UPGRADE: lateModel('BoundaryModule') }),
  }),
  INTEGRAL_COUNT: conditionParser({
    passes(content) {
      const [code, amount] = pairOf(content);
      return IntegralModule.ins.getAmount(code) >= amount;
    },
    tip: (content) => `积分达到${content}后可领取`,
    value(content) {
      const [code, amount] = pairOf(content);
      return [IntegralModule.ins.getAmount(code), amount];
    },
    events: afterPoints,
  }),
  INTEGRAL_SEASON: conditionParser({
    passes(content) {
      const [code, amount] = pairOf(content);
      return IntegralModule.ins.getHistoryAmount(code) >= amount;
    },
    tip(content) {
      const { name, amount } = seasonParts(content);
      return `${name}达到${amount}后可解锁`;
    },
    desc(content) {
      const { name, amount } = seasonParts(content);
      return `本期累计获得${name}${amount}个解锁`;
    },
    html(content) {
      const { name, amount } = seasonParts(content);
      return `本期累计获得${name}${inColor(amount)}个解锁`;
    },
    value: pairOf,
    events: afterPoints,
  }),
};
