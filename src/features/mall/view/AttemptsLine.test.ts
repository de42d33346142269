import { expect, test, vi } from 'vitest';
import { Director } from '#engine/scene/Director';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { startGui } from '#test/startGui';
import { createView } from '#ui/layout/bind';
import { AttemptsLine } from './AttemptsLine';

test('the button buys what the line shows now, not what it showed first', () => {
  startGui();
  const line = createView(AttemptsLine);
  Director.ins.root.addChildLast(line);
  const [first, second] = [vi.fn(), vi.fn()];
  for (const buy of [undefined, first, second]) line.show({ left: 1, buy });
  const { node } = line.addBtn;
  for (const phase of [NodeEvent.TOUCH_START, NodeEvent.TOUCH_END]) node.event(phase, { currentTarget: node });
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});
