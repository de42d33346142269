import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HostPage, pageGlobals } from '#engine/host/HostPage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { Director } from '#engine/scene/Director';
import { register } from '#ui/ui.contribution';
import { App } from '../App';
import { AppInfo } from '../device/AppInfo';
import { createFirstScene } from './firstScene';
import { GameLaunch } from './GameLaunch';
import { LaunchHooks } from './LaunchHooks';

const realFetch = HttpRequest.fetch;
const realPause = HttpRequest.retryPauseMs;
const files: Record<string, unknown> = {
  'ver.json': {},
  'config/channel.json': { default: { flags: [] } },
  'config/gameConfig.json': {},
  'config/ABConfig.json': [],
};
let steps: string[];

const launch = () => {
  const scene = createFirstScene();
  Director.ins.runScene(scene);
  return scene.getComponent(GameLaunch) as GameLaunch;
};

beforeEach(() => {
  steps = [];
  register();
  HttpRequest.retryPauseMs = 0;
  HttpRequest.fetch = async (address) => Response.json(files[address.split('?')[0]]);
  LaunchHooks.openSplash = () => steps.push('splash');
  LaunchHooks.loadingPush = (step) => steps.push(step);
  LaunchHooks.startLogin = () => steps.push('login');
  vi.spyOn(App.log, 'login').mockImplementation(() => {});
  vi.spyOn(HostPage, 'alert').mockImplementation((text) => steps.push(text));
});

afterEach(() => {
  HttpRequest.fetch = realFetch;
  HttpRequest.retryPauseMs = realPause;
  vi.restoreAllMocks();
});

test('the launch shows the splash, reads its configuration and starts the login, each once', async () => {
  const first = launch();
  expect(Director.ins.frameRate).toBe(30);
  expect(await first.launched).toBe(true);
  const all = ['subpackage_success', 'splash', 'config_success', 'loadEnd_HotUpdate', 'login'];
  expect(steps).toEqual(all);
  const { gui } = App;
  expect(await launch().launched).toBe(false);
  expect([steps, App.gui]).toEqual([all, gui]);
});

test.each([
  ['nothing is answered', () => (HttpRequest.fetch = () => Promise.reject(new TypeError('no connection')))],
  ['the screen cannot be made', () => (LaunchHooks.createGui = null)],
])('when %s the player is told so, once, and no login starts', async (_name, breakIt) => {
  vi.spyOn(App.log, 'error').mockImplementation(() => {});
  breakIt();
  expect(await launch().launched).toBe(false);
  expect(steps.filter((step) => step.includes('失败'))).toEqual(['请检查网络，初始化失败，请重新进入游戏']);
  expect(steps).not.toContain('login');
});

test('when the app is hidden, sound and frames stop before the event is announced', async () => {
  await launch().launched;
  vi.spyOn(App.audio, 'pauseAll').mockImplementation(() => steps.push('pause'));
  vi.spyOn(App.audio, 'resumeAll').mockImplementation(() => steps.push('resume'));
  steps = [];
  const told = (event: string) => () => steps.push(`${event} ${Director.ins.isPaused}`);
  App.appInfo.on(AppInfo.ONHIDE, null, told('hide'));
  App.appInfo.on(AppInfo.ONSHOW, null, told('show'));
  Director.ins.event(Director.EVENT_HIDE);
  pageGlobals.appOnShow?.();
  expect(steps).toEqual(['pause', 'hide true', 'resume', 'show false']);
});
