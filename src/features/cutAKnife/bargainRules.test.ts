import { beforeEach, expect, test } from 'vitest';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rows } from '#tables/core/TableWriter';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import { useTables } from '#test/useTables';
import { stageTargetArr } from './bargainRules';
import { CardState } from './CardState';
import { CutAKnifeModule } from './CutAKnifeModule';

const NOW = 1_800_000_000_000;
const card = { id: 7, ownerId: 1, activityId: 1, endTime: NOW + 1000, date: NOW };

beforeEach(() => {
  const cutItems = [{ discount: 0.9 }, { discount: 0.95 }];
  useTables(rows(CutAKnifeConfigLO, [{ id: 1, originalPrice: '0_1_1000', cutItems, duration: 1 }]));
  TimerMgr.initTime(NOW);
});

test('stages rise, and their targets have no binary noise', () => {
  expect(stageTargetArr(1).map(({ targetPrice }) => targetPrice)).toEqual([50, 100]);
});

test.each([
  { codes: [], other: {}, state: CardState.CAN_HELP },
  { codes: [], other: { date: NOW - 61_000 }, state: CardState.CARD_EXPIRED },
  { codes: [], other: { endTime: NOW - 1 }, state: CardState.BARGAIN_OVER },
  { codes: [], other: { activityId: 2 }, state: CardState.BARGAIN_OVER },
  { codes: [-92004, -92009], other: { id: 8 }, state: CardState.LOWEST_PRICE },
  { codes: [-92005, 0], other: {}, state: CardState.HELPED },
  { codes: [0], other: { id: 8, endTime: NOW + 2000 }, state: CardState.CAN_HELP },
])('after the replies $codes a card with $other has the state $state', ({ codes, other, state }) => {
  for (const code of codes) CutAKnifeModule.ins.helpCutHandler(card, code);
  expect(CutAKnifeModule.ins.getState({ ...card, ...other })).toBe(state);
});
