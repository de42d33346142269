import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { rows } from '#tables/core/TableWriter';
import { PetDungeonAttrConfigLO } from '#tables/petDungeon/PetDungeonAttrConfigLO';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import { PetDungeonDaysConfigLO } from '#tables/petDungeon/PetDungeonDaysConfigLO';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { PetDungeonExpConfigLO } from '#tables/petDungeon/PetDungeonExpConfigLO';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';
import { useTables } from '#test/useTables';
import { PetDungeonModule } from './PetDungeonModule';
import type { PetDungeonInfo } from './records';
import { PackChoice } from './result/PackChoice';
import { RunStatus } from './run/PetDungeonEventUpDataMgr';

const model = () => PetDungeonModule.ins;
const begin = (info: Partial<PetDungeonInfo>) => model().initLoginInfo({ seasonTime: TimerMgr.time + 1e6, ...info });

beforeEach(() => {
  App.net = { send: vi.fn() };
  ModuleMgr.ins.isInit = true;
  useTables(
    rows(PetDungeonLvConfigLO, [{ id: 1, monsterId: 99 }, { id: 2 }]),
    rows(PetDungeonDaysConfigLO, [
      { id: 1, level: 1, days: 1 },
      { id: 2, level: 1, days: 2 },
    ]),
    rows(PetDungeonEventConfigLO, [
      { id: 1, eventType: 'BOX' },
      { id: 2, eventType: 'MONSTER', exp: 5 },
    ]),
    rows(PetDungeonExpConfigLO, [
      { id: 0, exp: 100 },
      { id: 1, exp: 150 },
      { id: 2, exp: 200 },
    ]),
    rows(PetDungeonAttrConfigLO, [
      { id: 1, attrType: 'ATTACK', level: 1, value: 10, costItem: '0_1_250' },
      { id: 2, attrType: 'ATTACK', level: 2, value: 20, costItem: '0_1_100' },
      { id: 3, attrType: 'ATTACK', level: 3, value: 30 },
    ]),
    rows(PetDungeonAttrScoreConfigLO, [
      { id: 100, stage: 1, attrs: { ATTACK: 5 } },
      { id: 200, buffId: 7 },
      { id: 300, stage: 2, attrs: { ATTACK: 5 } },
      { id: 500, rewards: '0_1_1' },
    ]),
    rows(PetDungeonBuffConfigLO, [{ id: 7, attrs: { ATTACK: 100 } }]),
  );
});

const lastDay = { curHp: 5, days: 2, lvEventIds: [1, 2], eventIndex: 1, finishEvent: true };

test.each<[string, Partial<PetDungeonInfo>, keyof typeof RunStatus, canGoOn?: boolean, canBeginDay?: boolean]>([
  ['in an event', { curHp: 5, days: 1, lvEventIds: [1, 2], eventIndex: 0 }, 'UNDER_WAY'],
  [
    'between two events',
    { curHp: 5, days: 1, lvEventIds: [1, 2], eventIndex: 0, finishEvent: true },
    'UNDER_WAY',
    true,
  ],
  ['at the end of a day', { ...lastDay, days: 1 }, 'UNDER_WAY', false, true],
  ['dead in the middle', { ...lastDay, days: 1, curHp: 0 }, 'DEAD', false, true],
  ['before the boss', { ...lastDay, monsterId: 99 }, 'BOSS_AHEAD'],
  ['killed by the boss', { ...lastDay, monsterId: 99, curHp: 0 }, 'KILLED_BY_BOSS'],
  ['after the boss', lastDay, 'OVER'],
  ['all levels passed', { ...lastDay, level: 2 }, 'UNDER_WAY'],
])('where a run stands: %s', (_, info, status, canGoOn = false, canBeginDay = false) => {
  begin(info);
  const { run } = model();
  expect([RunStatus[run.checkLevelStatus()], run.isEventFinishedButNotAllFinished(), run.checkIsCanNextDay()]).toEqual([
    status,
    canGoOn,
    canBeginDay,
  ]);
});

test.each([2, '2'])('the event %j is known by its row', (eventId) => {
  begin({ curHp: 5, days: 1, lvEventIds: [1, eventId], finishEvent: true });
  model().run.updateExplore({ eventId });
  expect(model().run.currentEvent?.eventType).toBe('MONSTER');
});

test('a run that was left at the first event of its day goes on there, though the server leaves out a 0', () => {
  begin({ curHp: 5, days: 1, lvEventIds: [2, 1], monsterId: 3 });
  expect(model().run.currentEvent?.eventType).toBe('MONSTER');
});

test('a gain of experience leads up one level at most, and the last level keeps the rest', () => {
  begin({ curHp: 5, exp: 80 });
  const { run } = model();
  const levels = [30, 400, 400].map((addExp) => {
    run.gain({ addExp });
    return [run.info.expLv, run.info.exp];
  });
  expect(levels).toEqual([
    [1, 10],
    [2, 260],
    [2, 660],
  ]);
});

test('a healing may raise the most life, an absent one changes nothing, and a death asks the server', () => {
  begin({ curHp: 100, maxHp: 100 });
  const { run } = model();
  const lives = [[120], [null, null], [50, 200], [0, -1], [0]].map(([curHp, maxHp]) => {
    run.updateCurHp(curHp, maxHp);
    return [run.info.curHp, run.info.maxHp];
  });
  expect(lives).toEqual([
    [120, 120],
    [120, 120],
    [50, 200],
    [0, 200],
    [0, 200],
  ]);
  expect(App.net.send).toHaveBeenCalledOnce();
});

test('an upgrade tells which buffs and which stage it has unlocked; the first level needs no entry', () => {
  begin({});
  const { cultivation, run } = model();
  const attacks = [run.values.attackValue()];
  const unlocked = [0, 1].map(() => {
    const { buffLos, upStageData } = cultivation.updateUpgradeAttr('ATTACK', {}) ?? {};
    attacks.push(run.values.attackValue());
    return [buffLos?.map(({ id }) => id), upStageData?.preStageLo?.id, upStageData?.curStageLo.id];
  });
  expect(unlocked).toEqual([
    [[200], undefined, 100],
    [[], 100, 300],
  ]);
  expect([attacks, cultivation.isMaxLevel('ATTACK')]).toEqual([[10, 125, 140], true]);
});

test('saved places are moved back towards 0; a dead run and a broken text have none', () => {
  begin({ curHp: 5 });
  const { places } = model();
  places.saveCameraXAndEventUiPosition({
    cameraX: 2500,
    map: { bg1Layer: 1200, roadLayer: 2000 },
    eventUiMap: { '1_0': { x: 3400, y: 7 } },
  });
  const moved = { cameraX: 1300, map: { bg1Layer: 0, roadLayer: 800 }, eventUiMap: { '1_0': { x: 2200, y: 7 } } };
  expect([places.getNewCameraXAndEventUiPosition(), places.getSavedCameraXAndEventUiPosition()]).toEqual([
    moved,
    moved,
  ]);
  model().run.info.curHp = 0;
  expect(places.getSavedCameraXAndEventUiPosition()).toEqual({ map: {}, eventUiMap: {} });
  model().run.info.curHp = 5;
  ClientDataModule.ins.setValue(`PetDungeon${model().info.seasonTime}`, '{');
  expect(places.getSavedCameraXAndEventUiPosition()).toEqual({ map: {}, eventUiMap: {} });
});

test('a pack is filled with what is wanted first, and never beyond the capacity', () => {
  const pack = [1, 2, 1, 2, 3].map((code) => ({ type: 'ITEM', code, amount: 1 }));
  const choice = new PackChoice(pack, 4);
  choice.toggle(4);
  choice.fill(new Set(['2_ITEM']));
  expect([choice.chosen.slice(0, 3), choice.chosen.length, choice.isFull]).toEqual([[4, 1, 3], 4, true]);
  const left = [0, 2].find((index) => !choice.chosen.includes(index)) ?? 0;
  expect([choice.toggle(left), choice.toggle(4), choice.toggle(left)]).toEqual([false, true, true]);
});

test('after a login the log tells a defeat from a victory', () => {
  const eventRecords = [
    { eventId: 2, days: 1, exp: 5 },
    { eventId: 2, days: 1, rewards: [{ type: 'ITEM', code: 1, amount: 1 }] },
    { eventId: 2, days: 1 },
  ];
  begin({ ...lastDay, eventRecords });
  expect(model().run.eventRecord.map(({ content }) => content)).toEqual(['你胜利了', '你胜利了', '你失败了']);
});
