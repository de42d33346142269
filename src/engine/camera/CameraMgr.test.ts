import { expect, test } from 'vitest';
import { Director } from '../scene/Director';
import { Node } from '../scene/Node';
import { RenderLayer } from '../scene/NodeEvent';
import { Camera } from './Camera';
import { CameraMgr } from './CameraMgr';

function addCamera(priority: number, x = 0): Camera {
  const node = new Node('camera').pos(x, 0);
  Director.ins.root.addChildLast(node);
  return Object.assign(node.addComponent(Camera), { priority });
}

test('only the camera that draws first clears the picture', () => {
  const ui = addCamera(64);
  const battle = addCamera(16);
  expect([battle.clearFlag, ui.clearFlag]).toEqual(['solid-color', 'depth-only']);
  battle.node.active = false;
  expect(ui.clearFlag).toBe('solid-color');
});

test('each kind of battle keeps its own layer; when all are taken, those without a camera are used again', () => {
  const base = 1 << 8;
  const cameras = Array.from({ length: 23 }, () => addCamera(32));
  const masks = cameras.map((camera, kind) => CameraMgr.setCameraLayer(kind, camera, base));
  expect([masks[0], masks[1], masks[22]]).toEqual([base, base * 2, 1 << 30]);
  expect(CameraMgr.setCameraLayer(1, addCamera(32), base)).toBe(base * 2);

  expect(() => CameraMgr.setCameraLayer('another', addCamera(32), base)).toThrow(/every render layer/);
  cameras[5].node.destroy();
  expect(CameraMgr.setCameraLayer('another', addCamera(32), base)).toBe(masks[5]);
});

test('a point of a zoomed battle is converted to the place in the UI where the player sees it', () => {
  addCamera(64);
  const battle = Object.assign(addCamera(16, 1000), {
    visibility: 256,
    projection: 'perspective',
    fov: Camera.NEAR_FOV,
  });
  const fighter = Object.assign(new Node(), { layer: 256 }).pos(1100, 50);
  const label = Object.assign(new Node(), { layer: RenderLayer.UI_2D }).pos(10, 10);
  for (const node of [fighter, label]) Director.ins.root.addChildLast(node);
  expect(fighter.localToGlobal({ x: 0, y: 0 }, label)).toEqual({ x: 90, y: 40 });

  battle.fov = (Math.atan(Math.tan((Camera.NEAR_FOV * Math.PI) / 360) / 2) * 360) / Math.PI;
  const near = fighter.localToGlobal({ x: 0, y: 0 }, label);
  expect([Math.round(near.x), Math.round(near.y)]).toEqual([190, 90]);
});
