import { expect, test } from 'vitest';
import { Host } from '#engine/host/Host';
import { Logger } from './Logger';
import { LogTag } from './LogTag';

test('a release build writes login, error and network lines only', () => {
  const lines: unknown[][] = [];
  Logger.sysLog = (...args) => lines.push(args);
  Logger.init(false);
  Logger.setTags(0);
  Logger.model('hidden');
  Logger.nx('hidden');
  Logger.login('x');
  Logger.net('answer', 1);
  expect(lines.map(([line, ...more]) => [String(line).slice(10), ...more])).toEqual([
    [' - [Login] x'],
    [' - [Net] answer', 1],
  ]);
  expect([Logger.isOpen(LogTag.Error), Logger.isOpen(LogTag.Log)]).toEqual([true, false]);
});

test('native devices get the style, and the time has two digits everywhere', () => {
  Host.onNative = true;
  const lines: unknown[][] = [];
  Logger.sysLog = (...args) => lines.push(args);
  Logger.init(true);
  Logger.view('open');
  expect(lines[0]?.[1]).toBe('color:#ffffff;background:#342929;font-size:12px;');
  expect(Logger.getDateString(new Date(2024, 0, 1, 7, 4, 9))).toBe('[07:04:09]');
});
