import { expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { frames, startGui } from '#test/startGui';
import { LayerType } from '#ui/layers/LayerType';
import { createView } from '#ui/layout/bind';
import { ClaimableCell } from './ClaimableCell';
import { ClaimState } from './ClaimState';
import { fillBetween } from './milestoneFill';
import { TaskRow } from './TaskRow';
import { Thresholds } from './Thresholds';

test.each([
  [-5, [10, 30], 0],
  [5, [10, 30], 0.5],
  [20, [10, 30], 1.5],
  [99, [10, 30], 2],
  [0, [0, 10], 1],
  [10, [10, 10, 20], 2],
  [3, [], 0],
])('%d on a bar of %j has passed %d milestones', (value, thresholds, passed) => {
  expect(fillBetween(value, thresholds)).toBe(passed);
});

test.each([
  [ClaimState.LOCKED, 'preview'],
  [ClaimState.CLAIMABLE, 'claim'],
  [ClaimState.CLAIMED, 'preview'],
])('a tap on a cell in state %d leads to: %s', (state, expected) => {
  const cell = createView(ClaimableCell);
  startGui().getLayerByName(LayerType.UI)?.addChildLast(cell);
  const done = vi.fn();
  cell.setData({ reward: 'chest', state, onClaim: () => done('claim'), onPreview: () => done('preview') });
  frames(2);
  const { x, y } = middleOnScreen(cell.node);
  TouchInput.ins.start(x, y);
  TouchInput.ins.end(x, y);
  expect(done).toHaveBeenCalledExactlyOnceWith(expected);
});

test('a task that is nearly done doesn’t look done', () => {
  const row = createView(TaskRow);
  row.setData({ text: '', progress: 12400, total: 12500, rewards: [], state: ClaimState.UNREACHED, onClaim() {} });
  expect(row.progressTF.text).toBe('12400/12500');
});

test('one tap claims what is reached and not yet claimed, whether ids are numbers or texts', () => {
  const record: { score?: number; drawIds?: (number | string)[] } = {};
  const rows = [10, 20, 30].map((need, index) => ({ id: index + 1, need }));
  const thresholds = new Thresholds({
    rows: () => rows,
    needOf: ({ need }) => need,
    value: () => record.score,
    drawn: () => record.drawIds,
  });
  expect(thresholds.dueIds).toEqual([]);
  record.score = 20;
  expect(thresholds.dueIds).toEqual([1, 2]);
  record.drawIds = ['1'];
  expect(rows.map((row) => thresholds.stateOf(row))).toEqual([
    ClaimState.CLAIMED,
    ClaimState.CLAIMABLE,
    ClaimState.UNREACHED,
  ]);
});
