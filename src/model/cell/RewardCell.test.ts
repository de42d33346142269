import { beforeEach, expect, test } from 'vitest';
import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { useSampleTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import '../reward/parsers';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { RewardModel } from '../reward/RewardModel';
import { loadCellPart } from './loadCellPart';
import { PooledIcon } from './PooledIcon';
import { RewardBoxMartialArtsTagItem } from './RewardBoxMartialArtsTagItem';
import { RewardCell } from './RewardCell';

const thing = (type: string, code: number, amount = 1) => ({ type, code, amount });

beforeEach(useSampleTables);

test('a cell keeps the parsers that it took itself, and drops others when their owner gives them back', () => {
  const cell = createView(RewardCell);
  cell.setData(thing('CURRENCY', 0, 12345));
  const own = cell.rewardParser;
  expect([cell.amountTF.text, cell.amountTF.visible]).toEqual(['1.2万', true]);
  cell.setData(thing('CURRENCY', 1));
  // The cell had given its first parser back before it took the next, so it got the same one.
  expect(cell.rewardParser).toBe(own);
  expect(cell.amountTF.visible).toBe(false);

  const parser = RewardModel.ins.getClientParser(thing('EXP', 0), false);
  cell.setData(parser);
  expect(cell.rewardParser).toBe(parser);
  App.pool.recover(parser);
  const again = RewardModel.ins.getClientParser(thing('EXP', 1), false);
  expect([again, cell.rewardParser]).toEqual([parser, null]);
});

test('a tag that loads late is not put on the next thing', async () => {
  const cell = createView(RewardCell);
  const arrivals: ((tag: Component) => void)[] = [];
  const parser = RewardModel.ins.getClientParser(thing('EXP', 0), false) as BaseRewardParser;
  parser.getCustomRewardComponent = () => new Promise((resolve) => arrivals.push(resolve));
  cell.setData(parser);
  cell.setData(parser);
  const [late, wanted] = [PooledIcon.Get(''), PooledIcon.Get('')];
  for (const tag of [late, wanted]) cell.addChildLast(tag);
  arrivals[1]?.(wanted);
  arrivals[0]?.(late);
  await new Promise((resolve) => setImmediate(resolve));
  expect(late.parent).toBeNull();
  // The tag lies above the icon and below the cell's texts.
  const placeOf = (part: Component) => cell.node.children.indexOf(part.node);
  expect(placeOf(cell.skinImg)).toBeLessThan(placeOf(wanted));
  expect(placeOf(wanted)).toBeLessThan(placeOf(cell.frameImg));
});

test('glow and marks of a greyed cell are in colour on the next ones', async () => {
  const isGrey = (part: Node): boolean => part.gray || part.children.some(isGrey);
  const cells = [1, 2, 3].map(() => createView(RewardCell));
  const [locked, ...others] = cells as [RewardCell, RewardCell, RewardCell];
  // A fragment of high quality.
  const fill = (cell: RewardCell) => cell.setData(thing('ITEM', 1211));
  // Filled twice in one go, it gives its first mark back late.
  for (let i = 0; i < 2; i++) {
    fill(locked);
    locked.node.setGray(true);
  }
  await new Promise((resolve) => setImmediate(resolve));
  locked.setData(null);
  others.forEach(fill);
  await new Promise((resolve) => setImmediate(resolve));
  expect(others.map(({ node }) => isGrey(node))).toEqual([false, false]);
});

test('a reward type without a parser leaves the cell empty', () => {
  const cell = createView(RewardCell);
  cell.setData(thing('CURRENCY', 0, 5));
  cell.setData(thing('NINJUTSU', 1));
  expect([cell.rewardParser, cell.skinImg.__nx_skin, cell.amountTF.text]).toEqual([null, '', '']);
});

test('a cell that is destroyed while its tag loads gets none', async () => {
  const cell = createView(RewardCell);
  const loading = loadCellPart(RewardBoxMartialArtsTagItem, cell.node);
  cell.node.destroy();
  expect(await loading).toBeUndefined();
});
