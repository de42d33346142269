import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { TimerMgr } from '#framework/time/TimerMgr';
import { AccountModule } from '#login/account/AccountModule';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ImageQuality, LocalSettings, SettingFlag } from '#model/settings/LocalSettings';
import { values } from '#tables/core/TableWriter';
import { PowerSavingValueConfigLO } from '#tables/main/PowerSavingValueConfigLO';
import { frames, ms, startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import { PowerSavingMgr } from './PowerSavingMgr';
import { PowerSavingScene } from './view/PowerSavingScene';

const NOW = 1_700_000_000_000;

beforeEach(() => {
  vi.stubGlobal('navigator', { userAgent: 'Android Mobile' });
  useTables(values(PowerSavingValueConfigLO, { FIRST_NOT_TRIGGER_TIME: 100, TIME_BY_TRIGGER_COUNT: [60, 120] }));
  startGui();
  TimerMgr.initTime(NOW);
  ModuleMgr.ins.isInit = true;
  AccountModule.ins.vo = { loginOn: NOW, createdOn: NOW - 100_000 };
  PowerSavingMgr.lockScreen = null;
});

afterEach(() => vi.unstubAllGlobals());

/** Lets whole seconds pass for the game's timer alone. */
const wait = (seconds: number) => App.timer.step(seconds * 1000);

test('the screen falls asleep after a wait without touches, each time after a longer one', () => {
  PowerSavingMgr.init();
  wait(59);
  PowerSavingMgr.refreshTimer();
  wait(59);
  expect(PowerSavingMgr.isShowing).toBe(false);
  wait(1);
  expect([PowerSavingMgr.isShowing, App.gui.topLayer.visible]).toEqual([true, false]);
  for (const _ of [2, 3]) {
    PowerSavingMgr.close();
    wait(119);
    expect(PowerSavingMgr.isShowing).toBe(false);
    wait(1);
    expect(PowerSavingMgr.isShowing).toBe(true);
  }
  PowerSavingMgr.setLock(true);
  wait(999);
  expect([PowerSavingMgr.isShowing, App.gui.topLayer.visible]).toEqual([false, true]);
});

test('a new role stays awake until its time has come', () => {
  AccountModule.ins.vo = { loginOn: NOW, createdOn: NOW - 40_000 };
  PowerSavingMgr.init();
  expect(PowerSavingMgr.isUnlock()).toBe(false);
  vi.spyOn(TimerMgr, 'time', 'get').mockReturnValue(NOW + 60_000);
  wait(60);
  wait(59);
  expect(PowerSavingMgr.isShowing).toBe(false);
  wait(1);
  expect(PowerSavingMgr.isShowing).toBe(true);
  vi.restoreAllMocks();
});

test('the lock opens for a hold of three seconds or a slide to its end, and stands ready again', () => {
  PowerSavingScene.openUI();
  frames(3);
  const scene = App.gui.getUI(PowerSavingScene) as PowerSavingScene;
  const unlock = vi.spyOn(PowerSavingMgr, 'close');
  const [restX, restW] = [scene.touchBarImg.x, scene.maskBox.w];
  const touch = (type: string, x = 0) => scene.touchBarImg.node.event(type, { x, startX: 100 });
  scene.longPressBox.event(NodeEvent.TOUCH_START);
  ms(2900);
  scene.longPressBox.event(NodeEvent.TOUCH_END);
  ms(500);
  expect(unlock).not.toHaveBeenCalled();

  touch(NodeEvent.TOUCH_START);
  touch(NodeEvent.TOUCH_MOVE, 50);
  expect(scene.touchBarImg.x).toBe(restX);
  touch(NodeEvent.TOUCH_MOVE, 200);
  expect([scene.touchBarImg.x, scene.maskBox.w]).toEqual([restX + 100, restW - 100]);
  touch(NodeEvent.TOUCH_END, 200);
  expect([scene.touchBarImg.x, scene.maskBox.w]).toEqual([restX, restW]);

  touch(NodeEvent.TOUCH_START);
  touch(NodeEvent.TOUCH_MOVE, 900);
  touch(NodeEvent.TOUCH_MOVE, 901);
  expect([unlock.mock.calls.length, scene.touchBarImg.x, scene.maskBox.w]).toEqual([1, restX, restW]);
  scene.longPressBox.event(NodeEvent.TOUCH_START);
  ms(3050);
  expect(unlock).toHaveBeenCalledTimes(2);
  vi.restoreAllMocks();
});

test('settings follow the player; a damaged record reads as the usual one', () => {
  LocalSettings.setFlag(SettingFlag.POWER, true);
  LocalSettings.setFlag(SettingFlag.POWER, true);
  LocalSettings.setImageQuality(ImageQuality.LOW);
  const save = vi.spyOn(ClientDataModule.ins, 'setValue').mockImplementation(() => {});
  LocalSettings.save();
  const text = save.mock.calls[0]?.[1] as string;
  expect(text.match(/POWER/g)).toHaveLength(1);
  LocalSettings.reset();

  const stored = vi.spyOn(ClientDataModule.ins, 'getValue').mockReturnValue(text);
  LocalSettings.init();
  expect([ImageQuality.LOW, ImageQuality.HIGH, SettingFlag.POWER].map(LocalSettings.hasFlag)).toEqual([
    true,
    false,
    true,
  ]);
  vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  stored.mockReturnValue('{"imageQua');
  LocalSettings.init();
  expect([LocalSettings.hasFlag(ImageQuality.HIGH), LocalSettings.isFastFrame]).toEqual([true, true]);
  vi.restoreAllMocks();
});
