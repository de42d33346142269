import { beforeEach, expect, test, vi } from 'vitest';
import { MonsterLineups } from '#battle/net/MonsterLineups';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import { rows, values } from '#tables/core/TableWriter';
import { TowerDiffConfigLO } from '#tables/tower/TowerDiffConfigLO';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { TowerValueConfigLO } from '#tables/tower/TowerValueConfigLO';
import { useTables } from '#test/useTables';
import { getLayerInfos } from './storeys';
import { DiffState, TowerModule } from './TowerModule';
import { TowerNetCmd } from './TowerNetCmd';

// Five floors and three; the third and the fifth have a box.
const floor = (id: number, difficulty: number, level: number) => ({
  id,
  difficulty,
  level,
  monsterId: id,
  ...(level % 2 && level > 1 && { nodeRewards: '0_1_5' }),
});
const FLOORS = [1, 2, 3, 4, 5]
  .map((level) => floor(level, 1, level))
  .concat([6, 7, 8].map((id) => floor(id, 2, id - 5)));

const send = vi.fn();
const model = () => TowerModule.ins;

beforeEach(() => {
  send.mockClear();
  App.net = { send };
  ModuleMgr.ins.isInit = true;
  useTables(
    rows(TowerLevelConfigLO, FLOORS),
    rows(TowerDiffConfigLO, [
      { id: 1, name: '初登' },
      { id: 2, name: '险峰' },
    ]),
    rows(BattleConfigLO, [{ id: 'TOWER', overwhelmingly: 50 }]),
    values(TowerValueConfigLO, { DAILY_SWEEP_TIMES: 2 }),
  );
});

test.each([
  ['nothing is passed', undefined, [], 1, undefined, '0/3', '2 3 3* 4 | 1 |'],
  ['a box waits', 3, [], 4, 3, '3/3', '4 5 5* 6 | 3* | 3 2'],
  ['a box is opened', 3, [3], 4, undefined, '0/2', '5 5* 6 7 | 4 | 3* 3'],
  ['all is cleared', 8, [8], undefined, undefined, undefined, '|  | 8* 8'],
])('when %s', (_, levelId, drawNodeIds, current, boxFloor, progress, seen) => {
  model().onInit({ ...(levelId && { levelId }), drawNodeIds });
  const { nodeTotalPro } = model();
  expect([model().current?.id, model().nodeRewardLo?.id]).toEqual([current, boxFloor]);
  expect(nodeTotalPro && `${nodeTotalPro.pro}/${nodeTotalPro.totalPro}`).toBe(progress);
  const { above, centre, below } = getLayerInfos(model(), 4, 2);
  const names = (storeys: typeof above) =>
    storeys.map(({ floor: { id }, isBox }) => `${id}${isBox ? '*' : ''}`).join(' ');
  expect(`${names(above)} | ${names(centre ? [centre] : [])} | ${names(below)}`.trim()).toBe(seen);
});

test('a new difficulty is fought when the player has gone on to it', () => {
  const toast = vi.spyOn(App.tips, 'toast').mockImplementation(() => {});
  model().onInit({ levelId: 4 });
  expect([model().updateDiff(true), ClientDataModule.ins.getValue('tower_0')]).toEqual([false, 1]);
  model().onInit({ levelId: 5, drawNodeIds: [5] });
  send.mockClear();
  TowerNetCmd.ins.climb();
  expect([send.mock.calls, toast.mock.calls]).toEqual([[], [['难度已更新，请先选择！']]]);

  expect([1, 2].map((id) => model().isDiffState(id))).toEqual([DiffState.CLEARED, DiffState.WAITING]);
  expect([model().updateDiff(true), model().updateDiff(), model().isDiffState(2)]).toEqual([
    false,
    true,
    DiffState.CLIMBING,
  ]);
  expect(model().diffLosSort.map(({ id }) => id)).toEqual([2, 1]);
  TowerNetCmd.ins.climb();
  expect(send.mock.lastCall?.slice(1, 3)).toEqual([1, { levelId: 6 }]);
});

test.each([
  ['as strong as that', 150, 1, 'ATTACK', 1],
  ['stronger', 151, 1, 'OVERWHELMINGLY', 3],
  ['stronger, before the floor of a box', 151, 3, 'ATTACK', 3],
  ['stronger than an unknown guard', 999, 2, 'ATTACK', 2],
])('who is %s passes without a battle, up to the next box', (_, fight, current, command, target) => {
  model().onInit({ levelId: current - 1 });
  vi.spyOn(PlayerModule.ins, 'fight', 'get').mockReturnValue(fight);
  vi.spyOn(MonsterLineups.ins, 'peek').mockImplementation((id) =>
    id !== 2 ? { fighterModelInfo: { fight: 100, modelId: 1 } } : undefined,
  );
  TowerNetCmd.ins.climb();
  const args = command === 'ATTACK' ? [1, { levelId: target }] : [6, { toLevelId: target }];
  expect(send.mock.lastCall?.slice(1, 3)).toEqual(args);
});

test('a win that the server has not confirmed is asked for', () => {
  model().onInit({ levelId: 1 });
  model().attackEnd(true, {});
  expect([model().passlevel, send.mock.lastCall?.[1]]).toEqual([1, 4]);
  model().attackEnd(true, { levelId: 2 });
  expect(model().passlevel).toBe(2);
});

test('midnight makes the highest floor that of yesterday, whose reward can be claimed again', () => {
  model().onInit({ levelId: 4, preHighestLevelId: 2, dailySweepTimes: 2 });
  expect(model().daily.isUsedUp).toBe(true);
  model().onZeroHour();
  expect([model().daily.preHighestLevelLo?.id, model().daily.isUsedUp]).toEqual([4, false]);
});
