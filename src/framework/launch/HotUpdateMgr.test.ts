import { md5 } from 'js-md5';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AppUpdater, UpdateCode, UpdateEvent } from '#engine/host/AppUpdater';
import { Host } from '#engine/host/Host';
import { HostStorage } from '#engine/host/HostStorage';
import { HttpRequest } from '#engine/host/HttpRequest';
import { App } from '../App';
import { HotUpdateMgr } from './HotUpdateMgr';
import { HOT_UPDATE_SEARCH_PATHS_KEY, HOT_UPDATE_VERSION_KEY } from './hotUpdateKeys';

const SCRIPT = new TextEncoder().encode('play()');
let updater: AppUpdater;
let told: string[];

const callbacks = {
  onCheckToUpdate: (hasUpdate: boolean) => told.push(`check ${hasUpdate}`),
  onUpdateFailed: () => told.push('failed'),
  onUpdateSucceed: () => told.push('succeed'),
};
const tell = (code: UpdateCode) => updater.onEvent?.({ code, message: '' } as UpdateEvent);
const update = async () => {
  HotUpdateMgr.ins.hotUpdate(callbacks);
  await vi.waitFor(() => expect(told.length > 0 || updater.onEvent !== null).toBe(true));
};

beforeEach(() => {
  told = [];
  vi.spyOn(App.log, 'log').mockImplementation(() => {});
  updater = {
    localSearchPaths: ['new/', 'app/'],
    state: 'need-update',
    verify: () => true,
    onEvent: null,
    acceptManifest: (text) => text.startsWith('{'),
    update: vi.fn(),
  };
  Host.onNative = true;
  Host.appFiles = {
    writablePath: 'data/',
    searchPaths: ['app/'],
    read: (path) => (path === 'main.js' ? SCRIPT : null),
    createUpdater: () => updater,
  };
  App.config.setVerObj({ project: '1.0.10' });
  HttpRequest.fetch = async () => new Response('{"version":"1.0.10"}');
  HotUpdateMgr.ins.init('project.manifest');
});

test.each([
  ['1.0.9', '1.0.10', -1],
  ['1.2', '1.1.5', 0],
  ['1.0', '1.0.1', -1],
  ['1.0.1', '1.0.1', 0],
])('version %s against %s', (local, published, result) => {
  expect(HotUpdateMgr.versionCompareHandle(local, published)).toBe(result);
});

test('after an update the next start looks for files in the new folder first, with each path once', async () => {
  await update();
  HotUpdateMgr.ins.hotUpdate(callbacks);
  expect(updater.update).toHaveBeenCalledOnce();
  tell('finished');
  await vi.waitFor(() => expect(told).toEqual(['succeed']));
  expect(HostStorage.get(HOT_UPDATE_SEARCH_PATHS_KEY)).toBe('["new/","app/"]');
  expect([HostStorage.get(HOT_UPDATE_VERSION_KEY), HotUpdateMgr.ins.checkNeedUpdate()]).toEqual(['1.0.10', false]);
});

test('only files that equal the published ones are accepted', () => {
  const right = { size: SCRIPT.byteLength, md5: md5(SCRIPT) };
  expect(updater.verify('main.js', right)).toBe(true);
  expect(updater.verify('main.js', { size: right.size })).toBe(true);
  expect(updater.verify('main.js', { ...right, md5: md5('other') })).toBe(false);
  expect(updater.verify('main.js', { size: 1 })).toBe(false);
  expect(updater.verify('missing.js', right)).toBe(false);
});

test.each([
  ['the published version cannot be read', () => (HttpRequest.fetch = async () => new Response('<html>')), 'failed'],
  ['nothing is newer', () => Object.assign(updater, { state: 'up-to-date' }), 'check false'],
  ['the updater does not know', () => Object.assign(updater, { state: 'unknown' }), 'failed'],
])('when %s, the caller is told and can try again', async (_name, prepare, word) => {
  prepare();
  await update();
  expect([told, HotUpdateMgr.ins.state]).toEqual([[word], 'None']);
});

test('a lost connection ends the update with one message', async () => {
  await update();
  tell('file-failed');
  tell('failed');
  expect([told, HotUpdateMgr.ins.state]).toEqual([['failed'], 'None']);
});
