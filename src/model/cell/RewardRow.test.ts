import { expect, test } from 'vitest';
import { component } from '#engine/scene/ClassRegistry';
import { useSampleTables } from '#test/useTables';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import '../reward/parsers';
import { rewardRow } from './pieces';

@component('TwoRows')
class TwoRows extends bind(CBaseView, {
  placedBox: rewardRow({ x: 0, y: 0, w: 464 }),
  grownBox: rewardRow({ w: 464 }),
}) {}

test('many rewards take more lines, or get smaller where the layout has room for only one', async () => {
  await useSampleTables();
  const { placedBox, grownBox } = createView(TwoRows);
  const linesAndEnds = [placedBox, grownBox].map((box) => {
    box.array = Array.from({ length: 40 }, () => ({ type: 'CURRENCY', code: 0, amount: 1 }));
    const cells = box.node.children;
    const end = Math.max(...cells.map(({ x, w, scaleX }) => x + (w * scaleX) / 2));
    return [new Set(cells.map(({ y }) => y)).size, Math.round(end)];
  });
  expect(linesAndEnds).toEqual([
    [1, 232],
    [14, 181],
  ]);
});
