import { expect, test } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { component } from '#engine/scene/ClassRegistry';
import { Component } from '#engine/scene/Component';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { bind, prefabOf } from '../layout/bind';
import { label } from '../layout/pieces';
import type { CellRect } from './CellRect';
import { itemInSight } from './itemInSight';
import { VirtualListAlign, VirtualListLayoutType } from './VirtualListLayoutType';
import { VList } from './VList';

class SampleBase extends Component {
  dataSource: unknown;
}
@component('SampleRow')
class SampleRow extends bind(SampleBase, { nameTF: label() }, { w: 200, h: 50 }) {}

const frame = () => Director.ins.step(1 / 60);

/** A list of 200 × 400 with rows of 50. */
function open(count: number, members: Partial<VList> = {}): VList {
  const list = new Node('list').size(200, 400).addComponent(VList);
  Object.assign(list, { template: prefabOf(SampleRow), componentType: SampleRow, ...members });
  list.renderHandler ??= (item: SampleRow, index: number) => (item.nameTF.text = `${index}:${item.dataSource}`);
  Director.ins.root.addChildLast(list);
  list.array = Array.from({ length: count }, (_, index) => `row${index}`);
  frame();
  return list;
}

function shownRows(list: VList): string[] {
  const rows = list.node.children[0]?.children ?? [];
  return rows
    .map((node) => node.getComponent(SampleRow)?.nameTF.text ?? '')
    .sort((a, b) => Number.parseInt(a, 10) - Number.parseInt(b, 10));
}

/** Moves a finger through these heights, one per frame, and lifts it. */
function stroke(...ys: number[]): void {
  TouchInput.ins.start(0, ys[0]);
  for (const y of ys.slice(1)) {
    TouchInput.ins.move(0, y);
    frame();
  }
  TouchInput.ins.end(0, ys.at(-1) as number);
}

test('ten thousand rows need only as many nodes as fit, and those are used again', () => {
  const list = open(10_000);
  expect(shownRows(list)).toHaveLength(8);
  const before = new Set(list.node.children[0]?.children);
  list.scrollToIndex(7000, VirtualListAlign.Start, null);
  frame();
  expect(shownRows(list)[0]).toBe('7000:row7000');
  expect(list.node.children[0]?.children.every((node) => before.has(node))).toBe(true);
  expect([list.getCell(0), list.getCellIndex(list.getCell(7003) as Node)]).toEqual([null, 7003]);
  list.array = null;
  frame();
  expect([shownRows(list), list.scrollMaxOffset.y]).toEqual([[], 0]);
});

test('a finger that has moved ten units still presses a row; farther, it scrolls', () => {
  const taps: number[] = [];
  const list = open(20, { selectHandler: (index: number) => taps.push(index) } as Partial<VList>);
  stroke(120, 130);
  expect([taps, list.scrollOffset.y]).toEqual([[1], 0]);
  stroke(120, 131, 151);
  expect([taps, list.scrollOffset.y]).toEqual([[1], 20]);
  frame();
  expect(list.scrollOffset.y).toBeGreaterThan(35);
  for (let i = 0; i < 70; i++) frame();
  const rest = list.scrollOffset.y;
  frame();
  expect(list.scrollOffset.y).toBe(rest);
});

test('after a rest of the finger the list does not run on, and both ends stop every movement', () => {
  const list = open(20);
  stroke(120, 140, 160, ...Array(7).fill(160));
  frame();
  expect(list.scrollOffset.y).toBe(20);
  stroke(0, -20, -100);
  frame();
  expect(list.scrollOffset.y).toBe(0);
});

test.each([
  ['the first to the start', 0, VirtualListAlign.Start, 0],
  ['one to the start', 10, VirtualListAlign.Start, 595],
  ['one to the centre', 10, VirtualListAlign.Center, 425],
  ['one to the end', 10, VirtualListAlign.End, 255],
  ['the last to the start', 19, VirtualListAlign.Start, 790],
])('scrolling to a row brings %s', (_, index, align, y) => {
  const list = open(20, { spacingY: 10 });
  list.scrollToIndex(index, align, null);
  expect(list.scrollOffset.y).toBe(y);
});

test.each([
  ['a grid of rows', VirtualListLayoutType.GridVertical, 4, [60, 50], [200, 350]],
  ['a grid of columns', VirtualListLayoutType.GridHorizontal, 9, [60, 50], [180, 400]],
  ['a row', VirtualListLayoutType.ListHorizontal, 1, [60, 175], [1200, 400]],
])('%s places its cells', (_, layoutType, index, place, content) => {
  const list = open(20, { layoutType, sizeHandler: (rect: CellRect) => (rect.width = 60) } as Partial<VList>);
  const cell = list.getCell(index) as Node;
  expect([cell.x - 30, -cell.y - 25]).toEqual(place);
  expect([list.contentSize.width, list.contentSize.height]).toEqual(content);
});

test('a list with a new size adapts its rows and its end at once', () => {
  const list = open(20);
  list.scrollToBottom(null);
  list.node.size(300, 500);
  expect([list.scrollMaxOffset.y, shownRows(list).length]).toEqual([500, 10]);
  list.node.active = false;
  list.node.size(300, 600);
  list.node.active = true;
  expect([list.scrollMaxOffset.y, shownRows(list).length]).toEqual([400, 12]);
});

test('a shortened list shows its end; one that is emptied and filled again keeps its offset', () => {
  const list = open(20);
  list.scrollToBottom(null);
  const { array } = list;
  list.array = [];
  frame();
  list.array = array;
  frame();
  expect(shownRows(list).at(-1)).toBe('19:row19');
  list.array = array.slice(0, 10);
  frame();
  expect([list.scrollOffset.y, shownRows(list)[0]]).toEqual([100, '2:row2']);
});

test('the next page is requested once for each length, near the end of the array', () => {
  const pages: number[] = [];
  const loadHandler = (page: number) => pages.push(page);
  const list = open(5, { loadHandler } as Partial<VList>);
  expect(pages).toEqual([]);
  const show = (count: number) => {
    list.array = Array(count).fill('');
    frame();
  };
  show(6);
  show(6);
  expect(pages).toEqual([2]);
  show(30);
  expect(pages).toEqual([2]);
  list.scrollTo(29);
  frame();
  expect(pages).toEqual([2, 3]);
});

test('the empty state is visible only while there is nothing to show', () => {
  const emptyStateView = new Node();
  const list = open(0, { emptyStateView });
  expect(emptyStateView.visible).toBe(true);
  list.array = [1];
  expect(emptyStateView.visible).toBe(false);
});

test('a list that runs on continues after new data with as many rows, and stops at its end with fewer', () => {
  const list = open(40);
  const { array } = list;
  stroke(0, 20, 60);
  frame();
  const { y } = list.scrollOffset;
  list.array = [...array];
  frame();
  expect(list.scrollOffset.y).toBeGreaterThan(y);
  list.array = array.slice(0, 8);
  frame();
  expect([list.scrollOffset.y, shownRows(list).length]).toEqual([0, 8]);
});

test.each([
  ['a row that stays', ['a', 'b', 'c'], ['a', 'b', 'c', 'new'], [1]],
  ['a row that moves away', ['a', 'b', 'c'], ['b', 'a', 'c'], []],
  ['a row above which one comes', ['a', 'b', 'c'], ['new', 'a', 'b', 'c'], []],
  ['a row that is gone', ['a', 'b', 'c'], ['a', 'c'], []],
  ['a row with other data', ['a', 'b', 'c'], ['a', 'new', 'c'], [1]],
])('a finger on %s taps that one or none', (_, before, after, tapped) => {
  const taps: number[] = [];
  // New objects each time, as with most data.
  const rowsOf = (names: string[]) => names.map((id) => ({ id }));
  const list = open(0, { selectHandler: (index: number) => taps.push(index) } as Partial<VList>);
  list.array = rowsOf(before);
  frame();
  TouchInput.ins.start(0, 120);
  list.array = rowsOf(after);
  TouchInput.ins.move(0, 122);
  frame();
  TouchInput.ins.end(0, 122);
  expect(taps).toEqual(tapped);
});

test.each([1, 2])('a finger goes on scrolling when a row is added after its step %i', (step) => {
  const list = open(40);
  TouchInput.ins.start(0, 20);
  for (const [index, y] of [25, 60, 100, 150].entries()) {
    TouchInput.ins.move(0, y);
    frame();
    if (index === step - 1) list.array = [...list.array, 'new'];
  }
  expect(list.scrollOffset.y).toBe(90);
});

test('with new data for as many rows, after a reload and despite a guide, the finger keeps its row', () => {
  const taps: number[] = [];
  const list = open(2, { selectHandler: (index: number) => taps.push(index) } as Partial<VList>);
  TouchInput.ins.start(0, 120);
  list.array = ['one', 'two'];
  list.reload();
  frame();
  expect(itemInSight(list, 1)).toBe(list.getCell(1));
  TouchInput.ins.end(0, 120);
  expect([taps, shownRows(list)]).toEqual([[1], ['0:one', '1:two']]);
});

test('a guide scrolls to its row, but not if the player has just scrolled', () => {
  const list = open(40);
  itemInSight(list, 10);
  expect(list.scrollOffset.y).toBe(500);
  stroke(0, 20, 60, ...Array(7).fill(60));
  expect([itemInSight(list, 0), list.scrollOffset.y]).toEqual([undefined, 540]);
  for (let i = 0; i < 300; i++) frame();
  itemInSight(list, 0);
  expect(list.scrollOffset.y).toBe(0);
});
