import { expect, it, vi } from 'vitest';
import { App } from '#framework/App';
import { ClientDataModule } from './ClientDataModule';
import { storedJson } from './storedJson';

it.each([
  ['what was kept', '{"a":[1]}', { a: [1] }, 0],
  ['nothing kept', undefined, undefined, 0],
  ['a value that was taken back', 0, undefined, 0],
  ['a damaged text, which the log names', '{"a":[', undefined, 1],
])('reads %s', (_what, kept, expected, warnings) => {
  const warn = vi.spyOn(App.log, 'warn').mockImplementation(() => {});
  vi.spyOn(ClientDataModule.ins, 'getValue').mockReturnValue(kept);
  expect(storedJson('KEY')).toEqual(expected);
  expect(warn).toHaveBeenCalledTimes(warnings);
  vi.restoreAllMocks();
});
