import { expect, test } from 'vitest';
import { TouchInput } from '../input/TouchInput';
import type { UITouch } from '../input/UITouch';
import { Layout } from '../layout/Layout';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { NodeEvent } from '../scene/NodeEvent';
import { Button } from './Button';
import { ControlEvent } from './ControlEvent';
import { ScrollView } from './ScrollView';

const frame = () => Director.ins.step(1 / 60);

/** A view of 200 × 400 with a content of 200 × 1000, which has one button at its upper end. */
function open(members: Partial<ScrollView> = {}) {
  const node = new Node('scroll').size(200, 400);
  const content = new Node('content').size(200, 1000);
  const button = new Node('button').size(100, 100).pos(0, 450);
  content.addChildLast(button);
  node.addChildLast(content);
  const scroll = Object.assign(node.addComponent(ScrollView), members);
  scroll.content = content;
  Director.ins.root.addChildLast(node);
  const clicks: unknown[] = [];
  button.addComponent(Button);
  button.on(ControlEvent.CLICK, null, (control) => clicks.push(control));
  return { scroll, content, button, clicks, y: () => Math.round(scroll.getScrollOffset().y) };
}

/** Moves a finger by `step` in each of `frames` frames, and lifts it. */
function swipe(step: number, frames: number, fromY = 150): void {
  TouchInput.ins.start(0, fromY);
  for (let i = 1; i <= frames; i++) {
    TouchInput.ins.move(0, fromY + step * i);
    frame();
  }
  TouchInput.ins.end(0, fromY + step * frames);
}

test('the content begins at its upper end, a tap presses it and a drag scrolls it', () => {
  const { content, clicks, y } = open();
  expect([content.y, y()]).toEqual([-300, 0]);
  swipe(10, 1);
  expect([clicks.length, y()]).toEqual([1, 0]);
  // The first step of a drag doesn't move the content yet.
  swipe(20, 4);
  expect([clicks.length, y()]).toEqual([1, 60]);
});

test('the player counts as browsing from a drag until seconds after it, but not after a tap', () => {
  const { scroll } = open();
  swipe(10, 1);
  expect(scroll.isBrowsed).toBe(false);
  swipe(20, 4);
  expect(scroll.isBrowsed).toBe(true);
  for (let i = 0; i < 301; i++) frame();
  expect(scroll.isBrowsed).toBe(false);
});

test('a button that stops the end of a tap does not stop the scrolling', () => {
  const { button, y } = open();
  button.on(NodeEvent.TOUCH_END, null, (touch: UITouch) => touch.stopPropagation());
  swipe(0, 1);
  swipe(20, 4);
  expect(y()).toBe(60);
});

test('after a quick release the content glides on; a finger that stops it presses nothing', () => {
  const { scroll, clicks, y } = open();
  const log: string[] = [];
  scroll.node.on(ControlEvent.SCROLL_ENDED, null, () => log.push('ended'));
  swipe(10, 5);
  const released = y();
  frame();
  expect(y()).toBeGreaterThan(released);
  swipe(0, 1);
  const caught = y();
  frame();
  expect([y(), clicks.length]).toEqual([caught, 0]);
  swipe(20, 6);
  for (let i = 0; i < 300 && scroll.isScrolling; i++) frame();
  expect(scroll.isScrolling).toBe(false);
  expect(log.at(-1)).toBe('ended');
});

test('beyond an end the content can be pulled and springs back; without `elastic` it stops there', () => {
  const soft = open();
  swipe(-20, 4);
  expect(soft.y()).toBeLessThan(-20);
  for (let i = 0; i < 30; i++) frame();
  expect(soft.y()).toBe(0);
  soft.scroll.node.destroy();
  const hard = open({ elastic: false });
  swipe(-20, 4);
  expect(hard.y()).toBe(0);
});

test.each<[string, (scroll: ScrollView) => void, number]>([
  ['to the bottom', (s) => s.scrollToBottom(), 600],
  ['to a share counted from the bottom', (s) => s.scrollToPercentVertical(0.75), 150],
  ['to an anchor', (s) => s.scrollTo({ x: 0, y: 0.5 }), 300],
  ['beyond the end', (s) => s.scrollToOffset({ x: 0, y: 5000 }), 600],
  ['over a time', (s) => s.scrollToBottom(0.2), 0],
])('code scrolls %s', (_, run, expected) => {
  const { scroll, y } = open();
  run(scroll);
  expect(y()).toBe(expected);
});

test.each<[string, (scroll: ScrollView, last: Node) => void, number]>([
  ['a share', (s) => s.scrollToPercentVertical(0.5), 300],
  ['an offset', (s) => s.scrollToOffset({ x: 0, y: 250 }), 250],
  ['an element', (s, last) => s.centreOn(last), 600],
])('content that is filled and scrolled to %s in one frame is there in the same frame', (_, run, expected) => {
  const { scroll, content, button, y } = open();
  button.removeSelf();
  frame();
  Object.assign(content.addComponent(Layout), { type: 'vertical', resizeMode: 'length' });
  frame();
  const rows = Array.from({ length: 10 }, () => new Node('row').size(200, 100));
  for (const row of rows) content.addChildLast(row);
  run(scroll, rows[9] as Node);
  frame();
  expect(y()).toBe(expected);
});

test('an element is scrolled into view by the shortest way, and growing content keeps its place', () => {
  const { scroll, content, button, y } = open();
  scroll.scrollToOffset({ x: 0, y: 300 });
  scroll.scrollIntoView(button);
  expect(y()).toBe(0);
  button.y = -300;
  scroll.scrollIntoView(button, 0.1);
  for (let i = 0; i < 10; i++) frame();
  expect(y()).toBe(450);
  button.y = -100;
  scroll.centreOn(button);
  expect(y()).toBe(400);
  scroll.scrollIntoView(button);
  expect(y()).toBe(400);
  content.h = 2000;
  expect(y()).toBe(400);
  content.h = 300;
  expect(y()).toBe(0);
});

test('a row inside of a scrolling column takes horizontal drags, and the column vertical ones', () => {
  const { content, scroll, y } = open();
  const row = new Node('row').size(200, 100).pos(0, 450);
  const inner = new Node('inner').size(600, 100);
  row.addChildLast(inner);
  const rowScroll = Object.assign(row.addComponent(ScrollView), { horizontal: true, vertical: false });
  rowScroll.content = inner;
  content.addChildLast(row);
  const stroke = (x: number, dy: number) => {
    TouchInput.ins.start(0, 150);
    for (const share of [0.5, 1]) {
      TouchInput.ins.move(x * share, 150 + dy * share);
      frame();
    }
    TouchInput.ins.end(x, 150 + dy);
    rowScroll.stopAutoScroll();
    scroll.stopAutoScroll();
  };
  stroke(-60, 20);
  expect([rowScroll.getScrollOffset().x, y()]).toEqual([30, 0]);
  stroke(-20, 60);
  expect([rowScroll.getScrollOffset().x, y()]).toEqual([30, 30]);
});
