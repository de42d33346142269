import { expect, test } from 'vitest';
import { activityConditions } from '#features/activity/conditions';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { holdFunds } from '#test/holdFunds';
import { isLit } from '#test/isLit';
import { FundModule } from './FundModule';
import { getConditionDesc } from './getConditionDesc';
import { fundOfActivity } from './heldFunds';
import { LevelState } from './LevelState';

test.each([
  [{}, [LevelState.DRAWABLE, LevelState.LOCKED, LevelState.UNREACHED, LevelState.LOCKED]],
  [
    { chargeStatus: true, frees: ['101'] },
    [LevelState.DRAWN, LevelState.DRAWABLE, LevelState.UNREACHED, LevelState.UNREACHED],
  ],
])('with %j, levels that count the days of their own fund have states', (content, states) => {
  holdFunds({ funds: 1, levels: 2, day: 1, content: () => content });
  const fund = fundOfActivity(1);
  expect(fund?.rewardLos.flatMap((level) => [fund.checkState(level), fund.checkState(level, true)])).toEqual(states);
});

test('with the last reward of the last fund the dot goes out, and its levels stay drawn', () => {
  holdFunds({ funds: 1, levels: 1, day: 1, content: () => ({ chargeStatus: true }) });
  FundModule.ins.onEnterGame();
  expect(isLit('FUND_1')).toBe(true);
  FundModule.ins.updateReward({ frees: [101], charges: [101] }, 1);
  const fund = fundOfActivity(1);
  expect([isLit('FUND_1'), fund?.isOpen()]).toEqual([false, false]);
  expect(fund?.rewardLos.map((level) => fund.checkState(level))).toEqual([LevelState.DRAWN]);
});

test.each([
  ['LEVEL', '30', '30级'],
  ['INTEGRAL_COUNT', '7,200', '200'],
  ['ACTIVITY_DAY', '7,3', '第3天'],
  ['UNHEARD_OF', 'x', 'x'],
  ['CLIENT', 'seen', ''],
])('a level of %s with %s reads "%s"', (type, content, text) => {
  ConditionMgr.register(activityConditions);
  expect(getConditionDesc(type, content)).toBe(text);
});
