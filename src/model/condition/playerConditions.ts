import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { ClientDataModule } from '../clientData/ClientDataModule';
import { PlayerMsg } from '../player/PlayerMsg';
import { IntegralModule } from '../wallet/IntegralModule';
import { IntegralMsg } from '../wallet/IntegralMsg';
import { type ConditionParsers, conditionParser, inColor, numberOf, pairOf, present, told } from './ConditionParser';

const player = () => ModuleMgr.find('PlayerModule');
const system = () => ModuleMgr.find('SystemModule');
const level = () => player()?.level ?? 0;
const afterPoints = () => ({ [IntegralMsg.INTEGER_CHANGE]: IntegralModule.ins });

/** The number of the day since the server's opening, from 1. Each day is 24 hours long. */
function openDay(): number {
  return Math.floor((TimerMgr.time - (system()?.systemOpen ?? TimerMgr.time)) / DateUtil.ONE_DAY) + 1;
}

/** Parsed times, kept because the same few texts are tested again and again. */
const instants = new Map<string, number>();

function instantOf(content: string): number {
  let instant = instants.get(content);
  if (instant === undefined) {
    // With slashes every host reads the text as local time.
    instant = new Date(content.replaceAll('-', '/')).getTime();
    instants.set(content, instant);
  }
  return instant;
}

const NOT_HERE = '不在指定服务器中';

function seasonParts(content: string): { code: number; amount: number; name: string } {
  const [code, amount] = pairOf(content);
  return { code, amount, name: IntegralConfigLO.get(code)?.name ?? '' };
}

/** Conditions on the player and on the server. Conditions on a feature stand in that feature. */
export const playerConditions: ConditionParsers = {
  LEVEL: conditionParser({
    passes: (content) => level() >= numberOf(content),
    tip: (content) => `主角等级${content}后开放`,
    short: (content) => `${content}级`,
    value: (content) => [level(), numberOf(content)],
    events: () => ({ [PlayerMsg.PLAYER_LEVEL_CHANGE]: player() }),
  }),
  OPEN_SERVER: conditionParser({
    passes: (content) => openDay() >= numberOf(content),
    tip: (content) => `开服时间需要大于${content}天`,
    desc: (content) => `开服${content}天`,
    value: (content) => [openDay(), numberOf(content)],
    events: () => ({ ZERO_EVENT: system() }),
  }),
  OPEN_SERVER_SPECIFY_TIME: conditionParser({
    passes: (content) => (system()?.systemOpen ?? Number.NaN) < instantOf(content),
    tip: () => NOT_HERE,
  }),
  INTEGRAL_COUNT: conditionParser({
    passes(content) {
      const [code, amount] = pairOf(content);
      return IntegralModule.ins.getAmount(code) >= amount;
    },
    tip: (content) => `积分达到${content}后可领取`,
    short: (content) => `${pairOf(content)[1]}`,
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
  CLIENT: present(
    (content) => !!ClientDataModule.ins.getValue(content),
    '条件未达成',
    told(() => ClientDataModule.ins, ClientDataModule.VALUE_CHANGE),
  ),
  /** The content is the key of a red point that is lit while a reward waits. */
  HAS_REWARD: present(
    (content) => RedPointMgr.ins.getRedPointVod(content).checkLight(),
    '暂无可领取的奖励',
    told(() => RedPointMgr.ins, RedPointMgr.RED_POINT_CHANGE),
  ),
};
