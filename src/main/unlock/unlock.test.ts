import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { MainUIMgr } from '#framework/MainUIMgr';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { rows } from '#tables/core/TableWriter';
import { FunctionOnConfigLO } from '#tables/main/FunctionOnConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { frames, ms, startGui } from '#test/startGui';
import { useFunctions } from '#test/useFunctions';
import { useTables } from '#test/useTables';
import { CBaseWin } from '#ui/base/CBaseWin';
import { MainBottomAreaScene } from '../bottom/MainBottomAreaScene';
import { FunctionOnMgr } from './FunctionOnMgr';
import { FunctionOnScene } from './FunctionOnScene';

const VERSIONS = { CORPS: 1, PET: 2, STRAY: 1 };

let open: Set<string>;
let saved: string;
let news: Listener;

beforeEach(() => {
  open = new Set();
  saved = '';
  news = new Listener();
  startGui();
  const functions = Object.entries(VERSIONS).map(([id, version]) => ({ id, version }));
  useTables(
    rows(FunctionOnConfigLO, functions),
    rows(UiSettingLO, [...functions, { id: 'FUNCTION_ON' }, { id: 'CULTIVATE_ENTER', storageBoxData: ['PET'] }]),
  );
  useFunctions({
    opens(r) {
      for (const { id } of functions) r.regOpenView(id, CBaseWin, () => open.has(id));
    },
    menuEvents: (r) => r.reg(news, 'LEVEL'),
  });
  vi.spyOn(MainUIMgr.ins, 'isInMain').mockReturnValue(true);
  vi.spyOn(App.log, 'warn').mockReturnValue();
  vi.spyOn(ClientDataModule.ins, 'getValue').mockImplementation(() => saved);
  vi.spyOn(ClientDataModule.ins, 'setValue').mockImplementation((_, value) => {
    saved = `${value}`;
  });
});

async function arrive(): Promise<void> {
  FunctionOnMgr.ins.checkOpened();
  MainBottomAreaScene.openUI();
  await vi.waitUntil(() => MainBottomAreaScene.ins);
  frames(2);
}

function reach(...uiIds: string[]): void {
  for (const uiId of uiIds) open.add(uiId);
  news.event('LEVEL');
}

/** Plays all celebrations of the queue, and returns the functions in the order in which they were shown. */
async function celebrated(): Promise<string[]> {
  const shown = new Set<string>();
  for (let id = FunctionOnMgr.ins.functionId; id; id = FunctionOnMgr.ins.functionId) {
    if (FunctionOnScene.showing()) shown.add(id);
    ms(100);
    await new Promise(setImmediate);
  }
  return [...shown];
}

test('two functions are recorded at once and celebrated in turn, the later row first; then they unlock', async () => {
  await arrive();
  reach('CORPS', 'PET');
  expect(saved).toBe('{"CORPS":1,"PET":2}');
  expect(await celebrated()).toEqual(['PET', 'CORPS']);
  expect([MainBottomAreaScene.ins?.getComp('CORPS')?.lockImg.visible, FunctionOnScene.showing()]).toEqual([
    false,
    false,
  ]);
  reach();
  expect(await celebrated()).toEqual([]);
});

test.each([
  ['', []],
  ['{"PET":2}', []],
  ['{"PET":1}', ['PET']],
])('with the record %j a function that is open at the login plays %j', async (record, expected) => {
  saved = record;
  open.add('PET');
  await arrive();
  expect(await celebrated()).toEqual(expected);
  expect(saved).toBe('{"PET":2}');
});

test.each([
  ['a window is open', () => vi.spyOn(MainUIMgr, 'isPopUpClear').mockReturnValue(true)],
  ['the player is elsewhere', () => vi.spyOn(MainUIMgr.ins, 'isInMain').mockReturnValue(false)],
  ['the channel reviews the game', () => vi.spyOn(SdkFacade, 'checkFlag').mockReturnValue(true)],
])('nothing is queued or recorded while %s', async (_, arrange) => {
  await arrive();
  arrange();
  reach('PET');
  expect([FunctionOnMgr.ins.functionId, saved]).toEqual([undefined, '']);
});

test('for a function without an entry in the bar a toast says so, and the next one is celebrated', async () => {
  await arrive();
  const toast = vi.spyOn(App.tips, 'toast').mockReturnValue();
  vi.spyOn(App.log, 'error').mockReturnValue();
  reach('CORPS', 'STRAY');
  expect(await celebrated()).toEqual(['STRAY', 'CORPS']);
  expect(toast.mock.calls).toEqual([['功能开启错误']]);
});
