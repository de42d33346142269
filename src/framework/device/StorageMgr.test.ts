import { expect, test, vi } from 'vitest';
import { HostStorage } from '#engine/host/HostStorage';
import { Logger } from '../Logger';
import { StorageMgr } from './StorageMgr';

test('values are stored as text and read back with their type', () => {
  const storage = new StorageMgr();
  storage.set('count', 5);
  expect(HostStorage.get('count')).toBe('5');
  expect(storage.getNumber('count')).toBe(5);
  for (const [text, read] of [
    ['0', 0],
    ['abc', 7],
    ['', 7],
    [null, 7],
  ] as const) {
    storage.set('count', text);
    expect(storage.getNumber('count', 7), String(text)).toBe(read);
  }
  storage.set('empty', '');
  expect([storage.get('empty', 'x'), storage.get('absent', 'x')]).toEqual(['', 'x']);
  storage.set('on', 'TRUE');
  expect([storage.getBoolean('on'), storage.getBoolean('absent')]).toEqual([true, false]);
});

test('when the player is known, entries belong to them unless the caller says otherwise', () => {
  const storage = new StorageMgr();
  storage.set('server', 1);
  storage.setUser('77');
  storage.set('server', 2);
  expect([HostStorage.get('server'), HostStorage.get('77_server')]).toEqual(['1', '2']);
  storage.set('server', null, false);
  expect([storage.getNumber('server', -1, false), storage.getNumber('server')]).toEqual([-1, 2]);
});

test('a damaged record is read as the default, with one line in the log', () => {
  const error = vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const storage = new StorageMgr();
  HostStorage.set('audio', '{"volume_music":0.');
  expect(storage.getJson('audio', { volume_music: 0.7 })).toEqual({ volume_music: 0.7 });
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});

test('values that a full device refuses are remembered for this run', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const storage = new StorageMgr();
  storage.set('skip', false);
  const refuse = vi.spyOn(HostStorage.store, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  storage.set('skip', true);
  expect(storage.getBoolean('skip')).toBe(true);
  refuse.mockRestore();
  storage.set('skip', false);
  expect([storage.getBoolean('skip'), HostStorage.store.getItem('skip')]).toEqual([false, 'false']);
});
