import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { DAY_MS } from '#framework/core/durations';
import { hostSources } from '#framework/core/hostSources';
import { Timer } from '#framework/core/Timer';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rows, values } from '#tables/core/TableWriter';
import { CharmConfigLO } from '#tables/player/CharmConfigLO';
import { PlayerConfigValueLO } from '#tables/player/PlayerConfigValueLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { useTables } from '#test/useTables';
import { ClientDataModule } from '../clientData/ClientDataModule';
import * as models from '../lateModel';
import { PlayerDressType } from './PlayerDressType';
import { PlayerModule } from './PlayerModule';
import { PlayerMsg } from './PlayerMsg';

const NOW = Date.UTC(2026, 5, 10);
const exp = (level: number, exp: number) => ({
  type: 'EXP',
  code: 0,
  amount: 1,
  contents: { level, exp, oldLevel: 1 },
});

beforeEach(() => {
  hostSources.now = () => NOW;
  useTables(
    values(PlayerConfigValueLO, { TEMP_SERVER_NAME: '江湖' }),
    rows(CharmConfigLO, [
      { id: 50, charmAttrs: [{ type: 'HP', value: 5 }] },
      { id: 100, charmAttrs: [{ type: 'HP', value: 9 }] },
    ]),
  );
});

test('the server is read even from ids with more digits than a number holds', () => {
  const id = String((1n << 60n) + (77n << 40n) + 5n);
  expect(PlayerModule.getPlayerSever(id)).toBe(77);
  const servers = { getServerVoById: (number: number) => (number === 77 ? { id: 77, name: '青云' } : { name: '' }) };
  vi.spyOn(models, 'lateModel').mockReturnValue(servers as never);
  const { ins } = PlayerModule;
  const ids = [id, String(1n << 41n), 0, '0', undefined, 5];
  expect(ids.map((each) => ins.serverName(each))).toEqual(['【青云】', '2', '江湖', '江湖', '江湖', '【江湖】']);
  expect(ins.serverName(id, '$1服')).toBe('青云服');
  vi.restoreAllMocks();
});

test('a title that ends is taken off, also while the player is away; open lists are told of each', () => {
  const { ins } = PlayerModule;
  ins.onInit({ playerVo: { ...ins.vo, title: 3, titles: { 2: NOW + 3000, 3: NOW + 5000, 4: NOW, 5: -1 } } });
  expect([3, 4, 5, 6].map((id) => ins.hasRole(id, PlayerDressType.TITLE))).toEqual([true, false, true, false]);
  const worn: unknown[] = [];
  ins.on(PlayerMsg.PLAYER_FIGURE_CHANGE, null, () => worn.push(ins.vo.title));
  for (const passed of [4000, 6000, 6100]) {
    hostSources.now = () => NOW + passed;
    Timer.gSysTimer.step(4000);
  }
  expect([worn, ins.hasTitleTime(3)]).toEqual([[3, null], 0]);
  ins.onInit({ playerVo: { ...ins.vo, title: 4 } });
  expect(ins.vo.title).toBeNull();
});

test.each([
  ['a title that it ended too early is worn again', 8000, 3],
  ['one that had ended stays off, also when it has been renewed', 2000, null],
])('when the clock is set back, %s', (_, backMs, worn) => {
  const { ins } = PlayerModule;
  TimerMgr.initTime(NOW);
  ins.onInit({ playerVo: { ...ins.vo, title: 3, titles: { 3: NOW + 5000 } } });
  TimerMgr.upTime(NOW + 8000);
  Timer.gSysTimer.step(4000);
  expect(ins.vo.title).toBeNull();
  ins.titles[3] = NOW + DAY_MS;
  TimerMgr.upTime(NOW + 8000 - backMs);
  expect(ins.vo.title).toBe(worn);
});

test('experience that comes late is ignored, and only a new level is announced as one', () => {
  const { ins } = PlayerModule;
  ins.onInit({ playerVo: { ...ins.vo, level: 10, exp: 50 } });
  const heard: string[] = [];
  for (const type of [PlayerMsg.PLAYER_LEVEL_CHANGE, PlayerMsg.PLAYER_EXP_CHANGE]) {
    ins.on(type, null, () => heard.push(`${type} ${ins.level}/${ins.exe}`));
  }
  for (const record of [exp(9, 90), exp(10, 49), exp(10, 50), exp(11, 0)]) {
    ins.writeReward(record);
    Timer.gSysTimer.step(16);
  }
  expect(heard).toEqual(['PLAYER_EXP_CHANGE 10/50', 'PLAYER_LEVEL_CHANGE 11/0', 'PLAYER_EXP_CHANGE 11/0']);
});

test('views of the player are refreshed after a reconnection, as the reply to a change may be lost', () => {
  const { ins } = PlayerModule;
  const record = { ...ins.vo, id: 7, title: 1, titles: { 1: -1, 2: -1 } };
  ins.onInit({ playerVo: { ...record } });
  const heard = vi.fn();
  ins.on(PlayerMsg.PLAYER_FIGURE_CHANGE, null, () => heard(ins.vo.title));
  ins.onInit({ playerVo: { ...record, title: 2 } });
  Timer.gSysTimer.step(16);
  expect(heard.mock.calls).toEqual([[2]]);
});

test('charm has to exceed a row for its bonus', () => {
  const { ins } = PlayerModule;
  ins.onInit({ playerVo: { ...ins.vo, charmValue: 100 } });
  expect(ins.getAttr()).toEqual([{ type: 'HP', value: 5 }]);
});

test('a new figure counts once, even if it is reported twice', () => {
  useTables(rows(PlayerRoleConfigLO, [{ id: 7, charmValue: 20 }]));
  const { ins } = PlayerModule;
  ins.onInit({ playerVo: { ...ins.vo, charmValue: 5 }, hadRoles: [1] });
  for (let report = 0; report < 2; report++) ins.onUnlockRole(7, false);
  expect([ins.hadRoles, ins.vo.charmValue]).toEqual([[1, 7], 25]);
});

test('a damaged list of unseen dress counts as empty', () => {
  App.net = { send: vi.fn() };
  const { ins } = PlayerModule;
  ClientDataModule.ins.onInit({ clientData: { __DRESS_RED_POINT_DATA: '{"ICON":5,"TITLE":[3]}' } });
  ins.onInit({ playerVo: ins.vo });
  ins.setDressRedPointInfo('ICON', 7);
  expect(['ICON', 'TITLE', 'CHAT_BUBBLE'].map((type) => ins.hasDressRedPointInfo(type))).toEqual([true, true, false]);
});
