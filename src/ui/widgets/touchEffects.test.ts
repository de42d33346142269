import { expect, test, vi } from 'vitest';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { ShakeComp } from './ShakeComp';
import { TouchScaleComp } from './TouchScaleComp';

const inScene = () => {
  const node = new Node();
  Director.ins.root.addChildLast(node);
  return node;
};

test('a pressed node shrinks to nine tenths of its scale and returns, even if it is disabled meanwhile', () => {
  const node = inScene().scaleXY(2, 2);
  const press = node.addComponent(TouchScaleComp);
  node.event(NodeEvent.TOUCH_START);
  expect(node.scaleX).toBe(1.8);
  node.event(NodeEvent.TOUCH_CANCEL);
  expect(node.scaleX).toBe(2);
  node.event(NodeEvent.TOUCH_START);
  press.enabled = false;
  expect(node.scaleX).toBe(2);
});

test('a shake moves through its places by the clock and ends where it began', () => {
  const node = inScene().pos(100, 50);
  const shake = node.addComponent(ShakeComp);
  const onEnd = vi.fn();
  shake.initBase(1, 10, 1, 20);
  shake.launch(onEnd);
  const seen = [20, 20, 20].map((ms) => {
    App.timer.step(ms);
    App.timer.step(0);
    return node.x;
  });
  expect(seen).toEqual([110, 100, 100]);
  expect(onEnd).toHaveBeenCalledOnce();
});

test('a shake without places does not move the node, and still ends', () => {
  const node = inScene().pos(100, 50);
  const shake = node.addComponent(ShakeComp);
  const onEnd = vi.fn();
  shake.clear();
  shake.launch(onEnd);
  for (let i = 0; i < 4; i++) App.timer.step(20);
  expect([node.x, node.y, onEnd.mock.calls.length]).toEqual([100, 50, 1]);
});
