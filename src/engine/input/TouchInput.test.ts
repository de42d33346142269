import { expect, test } from 'vitest';
import { Camera } from '../camera/Camera';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { NodeEvent, RenderLayer } from '../scene/NodeEvent';
import { BlockInput } from './BlockInput';
import { TouchInput } from './TouchInput';
import type { UITouch } from './UITouch';

const input = TouchInput.ins;
const PHASES = [NodeEvent.TOUCH_START, NodeEvent.TOUCH_MOVE, NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL];

function add(parent: Node, name: string, size = 100, x = 0): Node {
  const node = new Node(name).size(size, size).pos(x, 0);
  parent.addChildLast(node);
  return node;
}

/** Notes "name:phase" for each touch event that reaches one of the nodes. */
function record(...nodes: Node[]): string[] {
  const log: string[] = [];
  for (const node of nodes) {
    for (const type of PHASES) {
      node.on(type, node, () => log.push(`${node.name}:${type.slice(6)}`));
    }
  }
  return log;
}

test('the topmost listening node takes the finger; its parents get the events, too, but nothing below it', () => {
  const window = add(Director.ins.root, 'window', 400);
  const beneath = add(window, 'beneath');
  const button = add(window, 'button');
  add(button, 'deaf');
  const log = record(window, beneath, button);
  input.start(0, 0);
  input.move(500, 0);
  input.move(600, 0);
  Director.ins.step(0.016);
  input.end(600, 0);
  expect(log).toEqual([
    'button:start',
    'window:start',
    // There is one move per frame, also outside of the node. A finger that lifts there is no tap.
    'button:move',
    'window:move',
    'button:cancel',
    'window:cancel',
  ]);
});

test.each([
  ['hidden', (node: Node) => (node.visible = false)],
  ['transparent', (node: Node) => (node.alpha = 0)],
  ['inactive', (node: Node) => (node.active = false)],
  ['paused', (node: Node) => (node.isTouchPaused = true)],
])('a touch goes through a node that is %s, and everything in it', (_, hide) => {
  const list = add(Director.ins.root, 'list', 400);
  const cell = add(list, 'cell');
  const icon = add(cell, 'icon');
  hide(cell);
  const log = record(list, cell, icon);
  input.start(0, 0);
  expect(log).toEqual(['list:start']);
});

test('a tap at the edge counts, although the node has shrunk away from the finger', () => {
  const button = add(Director.ins.root, 'button');
  const log = record(button);
  button.on(NodeEvent.TOUCH_START, null, () => button.scaleXY(0.9, 0.9));
  input.start(49, 0);
  input.end(52, 0);
  input.start(44, 0);
  input.end(60, 0);
  expect(log).toEqual(['button:start', 'button:end', 'button:start', 'button:cancel']);
});

test('a parent that captures an event can keep it from the node that was hit', () => {
  const card = add(Director.ins.root, 'card', 400);
  const button = add(card, 'button');
  const log = record(button);
  card.on(NodeEvent.TOUCH_END_CAPTURE, null, (touch: UITouch) => {
    if (touch.x - touch.startX > 20) touch.stopPropagation();
  });
  input.start(0, 0);
  input.end(10, 0);
  input.start(0, 0);
  input.end(30, 0);
  expect(log).toEqual(['button:start', 'button:end', 'button:start']);
});

test('a layer that lets touches through passes every phase; a lost end becomes a cancel', () => {
  const button = add(Director.ins.root, 'button');
  const layer = add(Director.ins.root, 'layer', 400);
  const log = record(button, layer);
  const pass = (touch: UITouch) => {
    touch.preventSwallow = true;
  };
  for (const type of PHASES) layer.on(type, layer, pass);
  input.start(0, 0);
  input.end(0, 0);
  expect(log.splice(0)).toEqual(['layer:start', 'button:start', 'layer:end', 'button:end']);

  layer.off(NodeEvent.TOUCH_END, layer, pass);
  input.start(0, 0);
  input.end(0, 0);
  expect(log).toEqual(['layer:start', 'button:start', 'layer:end', 'button:cancel']);
});

test('a parent that claims the finger cancels the press below it and gets the rest', () => {
  const outer = add(Director.ins.root, 'outer', 800);
  const scroll = add(outer, 'scroll', 400);
  const button = add(scroll, 'button');
  const log = record(outer, scroll, button);
  scroll.on(NodeEvent.TOUCH_MOVE, null, (touch: UITouch) => touch.claim(scroll));
  input.start(0, 0);
  log.length = 0;
  input.move(20, 0);
  input.flushMoves();
  input.end(20, 0);
  expect(log).toEqual(['button:move', 'scroll:move', 'button:cancel', 'scroll:end', 'outer:end']);
});

test('fingers are independent, and a pressed node that is removed gets no more events', () => {
  const left = add(Director.ins.root, 'left', 100, -200);
  const right = add(Director.ins.root, 'right', 100, 200);
  const log = record(left, right);
  input.start(-200, 0, 1);
  input.start(200, 0, 2);
  left.destroy();
  input.end(-200, 0, 1);
  input.end(200, 0, 2);
  expect(log).toEqual(['left:start', 'right:start', 'right:end']);
});

test('the camera that draws last is touched first, each in its own space', () => {
  const map = add(Director.ins.root, 'map', 5000);
  map.layer = RenderLayer.DEFAULT;
  const button = add(Director.ins.root, 'button', 100, 1000);
  const log = record(map, button);
  const addCamera = (priority: number, visibility: number, x: number) => {
    const camera = add(Director.ins.root, 'camera').pos(x, 0).addComponent(Camera);
    Object.assign(camera, { priority, visibility });
  };
  addCamera(16, RenderLayer.DEFAULT, 0);
  addCamera(64, RenderLayer.UI_2D, 1000);
  const seen: number[] = [];
  map.on(NodeEvent.TOUCH_START, null, (touch: UITouch) => seen.push(touch.x));
  // The middle of the screen is x 0 of the map and x 1000 of the UI, where the UI's button stands.
  input.start(360, 640);
  input.start(660, 640, 1);
  expect(log).toEqual(['button:start', 'map:start']);
  expect(seen).toEqual([1300]);
});

test('a node with `BlockInput` keeps touches from what is below and around it', () => {
  const mask = add(Director.ins.root, 'mask', 800);
  const window = add(mask, 'window', 400);
  const button = add(window, 'button');
  window.addComponent(BlockInput);
  const log = record(mask, window, button);
  input.start(0, 0);
  input.start(150, 0, 1);
  expect(log).toEqual(['button:start', 'window:start', 'window:start']);
});
