import { expect, test, vi } from 'vitest';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { recordTips } from '#test/recordTips';
import { IntegralModule } from '../wallet/IntegralModule';
import { conditionParserOf } from './conditionParsers';

const OPENED = 1_000_000;

const passes = (type: string, content: string) => conditionParserOf(type)?.checkCondition(content, true);

test('the third day of a server begins when two full days have passed', () => {
  const { toasts } = recordTips();
  vi.spyOn(ModuleMgr, 'find').mockReturnValue({ systemOpen: OPENED } as never);
  const time = vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(OPENED + 2 * DateUtil.ONE_DAY - 1);
  expect([passes('OPEN_SERVER', '3'), toasts]).toEqual([false, ['开服时间需要大于3天']]);
  time.mockReturnValue(OPENED + 2 * DateUtil.ONE_DAY);
  expect(passes('OPEN_SERVER', '3')).toBe(true);
  vi.restoreAllMocks();
});

test('points of a season open what asks for no more than was gained, even if some are spent', () => {
  const points = (amount: number) => ({ type: 'INTEGRAL', code: 7, amount });
  IntegralModule.ins.onInit();
  IntegralModule.ins.writeReward(points(100));
  IntegralModule.ins.writeCost(points(30));
  expect(['7,99', '7,100', '7,101'].map((content) => passes('INTEGRAL_SEASON', content))).toEqual([true, true, false]);
});
