import { expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { Widget } from './Widget';

function screen(): { parent: Node; child: Node } {
  const parent = new Node('parent').size(720, 1280);
  const child = new Node('child').size(100, 50);
  parent.addChildLast(child);
  return { parent, child };
}

const place = (node: Node) => [node.x, node.y, node.w, node.h];

test.each<[string, (node: Node) => void, number[]]>([
  ['the upper right corner', (n) => Object.assign(n, { wright: 10, wtop: 20 }), [300, 595, 100, 50]],
  ['the last of edge and centre', (n) => Object.assign(n, { wleft: 10, wcenterX: 30 }), [30, 0, 100, 50]],
  ['two edges, by its size', (n) => Object.assign(n, { wleft: 10, wright: 30 }), [-10, 0, 680, 50]],
  ['all edges, scaled and anchored', (n) => (n.anchor(0, 1).scaleXY(2, 2).sidedAlign = 0), [-360, 640, 360, 640]],
])('a widget aligns to %s in the frame in which it appears', (_, align, expected) => {
  const { parent, child } = screen();
  align(child);
  Director.ins.root.addChildLast(parent);
  Director.ins.step(0.016);
  expect(place(child)).toEqual(expected);
});

test('a widget follows the window, and every change of its parent only with the mode `always`', () => {
  const { parent, child } = screen();
  child.wbottom = 0;
  Director.ins.root.addChildLast(parent);
  Director.ins.step(0.016);
  parent.h = 1600;
  Director.ins.step(0.016);
  expect(child.y).toBe(-615);
  Director.ins.event(Director.EVENT_RESIZE);
  Director.ins.step(0.016);
  expect(child.y).toBe(-775);
  (child.getComponent(Widget) as Widget).alignMode = 'always';
  parent.h = 1280;
  Director.ins.step(0.016);
  expect(child.y).toBe(-615);
});

test('a widget on a hidden node aligns on the frame after the node is shown', () => {
  const { parent, child } = screen();
  child.wleft = 0;
  child.visible = false;
  Director.ins.root.addChildLast(parent);
  Director.ins.step(0.016);
  expect(child.x).toBe(0);
  child.visible = true;
  Timer.gSysTimer.step(16);
  Director.ins.step(0.016);
  expect(child.x).toBe(-310);
});

test('a picture that loads late is placed by its size', () => {
  const { parent, child } = screen();
  child.size(0, 0).wbottom = 0;
  Director.ins.root.addChildLast(parent);
  Director.ins.step(0.016);
  child.size(100, 50);
  Director.ins.step(0.016);
  expect(child.y).toBe(-615);
});
