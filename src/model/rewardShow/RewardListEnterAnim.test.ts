import { beforeEach, expect, test, vi } from 'vitest';
import { ScrollView } from '#engine/controls/ScrollView';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { Timer } from '#framework/core/Timer';
import { useSampleTables } from '#test/useTables';
import { createView } from '#ui/layout/bind';
import '../reward/parsers';
import { RewardCell } from '../cell/RewardCell';
import type { BaseRewardParser } from '../reward/BaseRewardParser';
import { RewardModel } from '../reward/RewardModel';
import { RewardListEnterAnim } from './RewardListEnterAnim';

beforeEach(useSampleTables);

/** A scroll view with one column of cells, 330 high. */
function listOf(...things: [type: string, code: number][]) {
  const node = new Node('list').size(110, 330);
  const view = node.addComponent(ScrollView);
  view.content = new Node('content').anchor(0.5, 1).size(110, things.length * 110);
  node.addChildLast(view.content);
  const parsers: BaseRewardParser[] = [];
  things.forEach(([type, code], index) => {
    const cell = createView(RewardCell);
    const parser = RewardModel.ins.getClientParser({ type, code, amount: 1 }, false) as BaseRewardParser;
    cell.setData(parser);
    parsers.push(parser);
    view.content?.addChildLast(cell.pos(0, -55 - index * 110));
  });
  Director.ins.root.addChildLast(node);
  const anim = node.addComponent(RewardListEnterAnim);
  const events: string[] = [];
  const seen = new Set<Node>();
  /** Plays and notes the millisecond at which each cell begins to show, and that of the end. */
  const play = (totalMs: number) => {
    for (let now = 1; now <= totalMs; now++) {
      Timer.gSysTimer.step(1);
      view.content?.children.forEach((cell, index) => {
        if (cell.alpha === 0 || seen.has(cell)) return;
        seen.add(cell);
        events.push(`${index}@${now}`);
      });
    }
  };
  const start = (shake: (() => void) | null = null) =>
    anim.forcePlayAni(null, shake, 1000, () => events.push(`end@${Math.round(Timer.gSysTimer.currTimer)}`));
  return { view, anim, parsers, events, play, start };
}

const ITEM = ['ITEM', 1001] as [string, number];

test('ordinary cells start one after another, while the one before is still moving', () => {
  const { view, events, play, start } = listOf(ITEM, ITEM, ITEM);
  const flash = vi.spyOn(RewardCell.prototype, 'showGetEffect');
  start();
  play(230);
  // A cell is visible from the first step of its slide on.
  expect(events).toEqual(['0@2', '1@69', '2@136', 'end@201']);
  const last = view.content?.children[2];
  expect(last?.alpha).toBeLessThan(1);
  play(100);
  expect([last?.y, last?.alpha, flash.mock.calls.length]).toEqual([-275, 1, 3]);
});

test('a highlight shakes the window, and the next cell starts after that', () => {
  const shakes: number[] = [];
  const { events, play, start } = listOf(['ITEM', 1602], ITEM);
  start(() => shakes.push(Timer.gSysTimer.currTimer));
  play(1010);
  expect([events, shakes]).toEqual([['0@1', '1@1003'], [61]]);
});

test('a cell below the visible part starts when the list has scrolled to it', () => {
  const { view, events, play, start } = listOf(ITEM, ITEM, ITEM, ITEM);
  start();
  play(201 + 296);
  expect(events.at(-1)).toBe(`3@${201 + 296}`);
  expect(view.isScrolling).toBe(true);
});

test('when the player skips the animation, all cells are shown, and those that were left may be celebrated', () => {
  const { view, anim, parsers, events, play, start } = listOf(ITEM, ITEM, ITEM);
  const celebrated: number[] = [];
  parsers.forEach((parser, index) => {
    parser.celebrate = (_onDone, isCutShort) => void (isCutShort && celebrated.push(index));
  });
  start();
  play(10);
  anim.forcePlayComAni(parsers);
  expect(celebrated).toEqual([1, 2]);
  expect(view.content?.children.map((cell) => [cell.y, cell.alpha])).toEqual([
    [-55, 1],
    [-165, 1],
    [-275, 1],
  ]);
  play(300);
  expect(events.filter((event) => event.startsWith('end'))).toEqual(['end@10']);
});
