import { expect, test } from 'vitest';
import { Timer } from '#framework/core/Timer';
import { Component } from './Component';
import { Director } from './Director';
import { Node } from './Node';
import { NodeEvent } from './NodeEvent';

class Watcher extends Component {
  readonly heard: unknown[] = [];
  override onDisable(): void {
    this.heard.push('disabled');
  }
  override onVisible(isVisible: boolean): void {
    this.heard.push(isVisible);
  }
}

function nodeInScene(): Node {
  const node = new Node();
  Director.ins.root.addChildLast(node);
  return node;
}

test('a hidden node keeps running, and shows its new content later', () => {
  const node = nodeInScene();
  const watcher = node.addComponent(Watcher);
  const announced: string[] = [];
  node.on(NodeEvent.SIZE_CHANGED, null, () => announced.push('size'));
  node.visible = false;
  node.visible = false;
  node.alpha = 0.5;
  node.scaleX = 2;
  expect([node.visible, node.active, node.alpha, node.scaleX, announced]).toEqual([false, true, 0.5, 2, []]);
  // Layouts are told on the next frame.
  Timer.gSysTimer.step(16);
  node.visible = true;
  expect([node.visible, watcher.heard, announced]).toEqual([true, [false, true], ['size']]);
});

test('setting `visible` activates a node, and makes one visible that was only transparent', () => {
  const node = nodeInScene();
  node.active = false;
  node.alpha = 0;
  node.visible = true;
  expect([node.active, node.alpha]).toEqual([true, 1]);
});

test('margins exist only once they are set, and a centre replaces those of the edges', () => {
  const node = nodeInScene();
  expect([node.wleft, node.sidedAlign]).toEqual([Number.NaN, Number.NaN]);
  node.parent?.size(100, 80);
  node.size(20, 20).wleft = 8;
  Director.ins.step(1 / 60);
  expect(node.x).toBe(-32);
  node.wcenterX = 5;
  Director.ins.step(1 / 60);
  expect([node.x, node.w]).toEqual([5, 20]);
});

test('points are converted between spaces that are rotated and scaled', () => {
  const parent = nodeInScene().pos(10, 0);
  parent.angle = 90;
  const child = new Node().pos(4, 0).scaleXY(2, 2);
  parent.addChildLast(child);
  const world = child.localToGlobal({ x: 1, y: 0 });
  expect([world.x, world.y].map(Math.round)).toEqual([10, 6]);
  const back = child.globalToLocal(world, Director.ins.root);
  expect([back.x, back.y].map(Math.round)).toEqual([1, 0]);
});
