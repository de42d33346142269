import { afterEach, expect, test, vi } from 'vitest';
import { Host } from '#engine/host/Host';
import { pageGlobals } from '#engine/host/HostPage';
import { App } from '../App';
import { AppInfo } from './AppInfo';

const tierOf = (info: AppInfo) =>
  info.checkLowPhone() ? 'low' : info.checkHightPhone() ? 'high' : info.checkMidPhone() ? 'middle' : '?';

afterEach(() => {
  delete pageGlobals.__$nx_deviceInfo;
  delete pageGlobals.__$nx_deviceBenchmarkInfo;
  vi.unstubAllGlobals();
});

test.each([
  [2071, 'strict', 'low'],
  [2072, 'normal', 'middle'],
  [7192, 'relax', 'high'],
  [0, 'normal', 'middle'],
])('a mini game on a device with %i MB has the memory model %s and is a %s phone', (memorySize, memory, tier) => {
  Host.onMiniGame = true;
  pageGlobals.__$nx_deviceInfo = { memorySize, model: 'X' };
  const info = new AppInfo();
  expect([info.MemoryModel, tierOf(info)]).toEqual([memory, tier]);
});

test.each([
  [2, 'strict', 'low'],
  [4, 'normal', 'middle'],
  [8, 'relax', 'high'],
  [undefined, 'relax', 'high'],
])('a browser that reports %s GB has the memory model %s and is a %s phone', (deviceMemory, memory, tier) => {
  Host.HTML5 = true;
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (Linux; Android 15) Mobile', deviceMemory });
  const info = new AppInfo();
  expect([info.MemoryModel, tierOf(info)]).toEqual([memory, tier]);
});

test('the native app uses the finest textures, whatever the channel says', () => {
  Host.onNative = true;
  const info = new AppInfo();
  expect([info.textureFormat, info.getTextureFormatIndex(), tierOf(info)]).toEqual(['astc6x6', 0, 'middle']);
});

test('an unknown phone in the browser counts as a middle one and uses the textures that it can draw', () => {
  Host.HTML5 = true;
  Host.textureFormats = new Set(['astc6x6', 'astc8x8']);
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X) Mobile' });
  App.config.setChanelConfig({ default: { flags: ['TEXTURE_ON'] } });
  const info = new AppInfo();
  expect([info.ModelLevel, info.MemoryModel, info.textureFormat]).toEqual(['mid', 'normal', 'astc8x8']);
});

test('the frame rate is 30 or 60', () => {
  const warn = vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  const info = new AppInfo();
  const rates: number[] = [];
  info.on(AppInfo.FRAME_RATE_CHANGE, null, (rate: number) => rates.push(rate));
  info.setFrameRate(30);
  info.setFrameRate(45);
  expect([rates, info.frameRate, warn.mock.calls.length]).toEqual([[30], 30, 1]);
  warn.mockRestore();
});
