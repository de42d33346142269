import { beforeEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { TimerMgr } from '#framework/time/TimerMgr';
import { ms, startGui } from '#test/startGui';
import { countdown } from '../layout/pieces';
import type { CountdownLabel } from './CountdownLabel';

let label: CountdownLabel;
beforeEach(() => {
  startGui();
  hostSources.now = () => 1_000_000 + App.timer.currTimer;
  label = countdown('$1后结束').make('timeTF');
  App.persist.addChildLast(label);
});

test('a countdown starts at once, ticks, and reports its end once, even if the handler sets it again', () => {
  const endTime = TimerMgr.time + 3500;
  const onEnd = vi.fn(() => label.set(endTime, onEnd));
  label.set(endTime, onEnd);
  expect(label.text).toBe('00:00:03后结束');
  ms(1200);
  expect(label.text).toBe('00:00:02后结束');
  ms(6000);
  expect(onEnd).toHaveBeenCalledOnce();
  expect(label.visible).toBe(false);
});

test.each([
  ['its view is closed', () => label.node.removeSelf()],
  ['it gets a later time', () => label.set(TimerMgr.time + 60_000)],
])('the end is not reported after %s', (_name, change) => {
  const onEnd = vi.fn();
  label.set(TimerMgr.time + 1000, onEnd);
  change();
  ms(3000);
  expect(onEnd).not.toHaveBeenCalled();
});

test('a countdown that code has hidden stays hidden', () => {
  label.endedText = '已结束';
  label.set(TimerMgr.time + 3500);
  label.visible = false;
  ms(1200);
  expect([label.visible, label.text]).toEqual([false, '00:00:02后结束']);
  ms(3000);
  expect([label.visible, label.text]).toEqual([false, '已结束']);
});
