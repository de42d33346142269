import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { DAY_MS } from '#framework/core/durations';
import { hostSources } from '#framework/core/hostSources';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ms, startGui } from '#test/startGui';
import { age } from '../layout/pieces';

test('a label stays up to date, also after it was hidden, until it gets another text', () => {
  startGui();
  hostSources.now = () => 1_000_000 + App.timer.currTimer;
  const label = age().make('timeTF');
  App.persist.addChildLast(label);
  label.set(TimerMgr.time);
  expect(label.text).toBe('刚刚');
  ms(61_000);
  expect(label.text).toBe('1分钟前');

  label.node.removeSelf();
  ms(120_000);
  App.persist.addChildLast(label);
  expect(label.text).toBe('3分钟前');

  const { now } = hostSources;
  hostSources.now = () => now() + 2 * DAY_MS;
  ms(1100);
  expect(label.text, 'after the device has slept').toBe('2天前');

  label.set(undefined, '在线');
  ms(61_000);
  expect(label.text).toBe('在线');
});
