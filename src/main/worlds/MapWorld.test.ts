import { expect, test } from 'vitest';
import { Camera } from '#engine/camera/Camera';
import { CameraMgr } from '#engine/camera/CameraMgr';
import { TouchInput } from '#engine/input/TouchInput';
import { Node } from '#engine/scene/Node';
import { NodeEvent, RenderLayer } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { startGui } from '#test/startGui';
import { MapWorld } from './MapWorld';

test('a map is active only while its scene is visible and no battle covers the screen', () => {
  startGui();
  const root = new Node('map');
  const camera = new Node('camera').addComponent(Camera);
  const house = new Node('house').size(100, 100);
  root.addChild(camera.node).addChild(house);
  let taps = 0;
  house.on(NodeEvent.TOUCH_END, house, () => taps++);
  const world = new MapWorld(root, camera, RenderLayer.HOMESTEAD);
  const tap = () => {
    const { x, y } = camera.worldToScreen({ x: 0, y: 0 });
    TouchInput.ins.start(x, y);
    TouchInput.ins.end(x, y);
    return [taps, CameraMgr.getCamera(RenderLayer.HOMESTEAD) === camera];
  };

  expect(tap()).toEqual([0, false]);
  world.setSeen(true);
  expect(tap()).toEqual([1, true]);
  world.setFree(false);
  world.setSeen(true);
  expect(tap()).toEqual([1, false]);
  world.setFree(true);
  expect(tap()).toEqual([2, true]);
});

test('a map that is made while the screen sleeps is there when it wakes', () => {
  startGui();
  App.gui.hideLayers();
  const world = new MapWorld(new Node('map'), new Node('camera').addComponent(Camera), RenderLayer.HOMESTEAD);
  world.setSeen(true);
  expect(world.isRunning).toBe(true);
});
