import { expect, test } from 'vitest';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Texture2D } from '../assets/Texture2D';
import { Camera } from '../camera/Camera';
import { CameraMgr } from '../camera/CameraMgr';
import { GameScreen } from '../camera/GameScreen';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { DrawList, VERTEX_WORDS } from './DrawList';
import { Mask } from './Mask';
import { Painter } from './Painter';
import { Sprite } from './Sprite';

const frame = new SpriteFrame(new Texture2D(40, 40), { insets: { left: 10, right: 10, top: 10, bottom: 10 } });

function add(parent: Node, place: Partial<Node> = {}): Node {
  const node = new Node();
  parent.addChildLast(node);
  node.addComponent(Sprite).spriteFrame = frame;
  return Object.assign(node, place);
}

function addCamera(place: Partial<Camera> = {}): Camera {
  const node = new Node('camera');
  Director.ins.root.addChildLast(node);
  return Object.assign(node.addComponent(Camera), place);
}

/** For each drawn quad, the pixels that it covers: left, bottom, right, top. */
function paint(): number[][] {
  const list = new DrawList();
  new Painter().paint(Director.ins.root, CameraMgr.sorted(), list);
  const boxes: number[][] = [];
  for (let vertex = 0; vertex < list.vertexCount; vertex += 4) {
    const at = (corner: number, axis: number) => Math.round(list.floats[(vertex + corner) * VERTEX_WORDS + axis]);
    boxes.push([at(0, 0), at(0, 1), at(2, 0), at(2, 1)]);
  }
  return boxes;
}

test('a node is drawn where its parents put it, in pixels of the screen', () => {
  GameScreen.setWindow(1440, 2560, 2);
  addCamera();
  const parent = new Node();
  Director.ins.root.addChildLast(parent.pos(100, 0).scaleXY(2, 1));
  add(parent).pos(10, 100);
  expect(paint()).toEqual([[720 + 2 * (120 - 40), 1280 + 2 * 80, 720 + 2 * (120 + 40), 1280 + 2 * 120]]);
});

test('nodes that are hidden, transparent or without scale are not drawn, nor are their children', () => {
  addCamera();
  for (const place of [{ visible: false }, { alpha: 0 }, { scaleX: 0 }, { active: false }]) {
    add(add(Director.ins.root, place));
  }
  expect(paint()).toEqual([]);
});

test('each camera draws its own layers, the higher priority on top', () => {
  addCamera({ priority: 64 });
  addCamera({ priority: 16, visibility: 256 }).node.pos(50, 0);
  add(Director.ins.root);
  add(Director.ins.root, { layer: 256 });
  add(Director.ins.root, { layer: 512 });
  expect(paint()).toEqual([
    [290, 620, 330, 660],
    [340, 620, 380, 660],
  ]);
});

test('a sliced sprite keeps its corners, and shrinks them if the box is too small', () => {
  addCamera();
  const node = add(Director.ins.root);
  Object.assign(node.getComponent(Sprite)!, { type: 'sliced', sizeMode: 'custom' });
  node.size(100, 40);
  const widths = () => paint().map(([left, , right]) => right - left);
  expect(widths().slice(0, 3)).toEqual([10, 80, 10]);
  node.size(10, 40);
  expect(widths().slice(0, 2)).toEqual([5, 5]);
});

test('a mask clips its children, and one inside of another clips to the part that both show', () => {
  addCamera();
  const outer = new Node().size(100, 100);
  const inner = new Node().size(100, 100).pos(60, 0);
  Director.ins.root.addChildLast(outer);
  outer.addChildLast(inner);
  outer.addComponent(Mask);
  inner.addComponent(Mask);
  add(inner);
  add(inner).pos(200, 0);
  add(Director.ins.root);
  const list = new DrawList();
  new Painter().paint(Director.ins.root, CameraMgr.sorted(), list);
  expect(list.calls.slice(0, list.callCount).map((call) => call.clip)).toEqual([
    { left: 370, right: 410, bottom: 590, top: 690 },
    null,
  ]);
  // Nothing beside the mask is painted.
  expect(list.vertexCount).toBe(2 * 4);
});
