import { beforeEach, expect, test, vi } from 'vitest';
import { Camera } from '#engine/camera/Camera';
import { GameScreen } from '#engine/camera/GameScreen';
import { TouchInput } from '#engine/input/TouchInput';
import { Node } from '#engine/scene/Node';
import { NodeEvent, RenderLayer } from '#engine/scene/NodeEvent';
import { MapWorld } from '#main/worlds/MapWorld';
import { frames, ms, startGui } from '#test/startGui';
import { InstallationCameraController } from './InstallationCameraController';

const MAP = { w: 2000, h: 2400 };
/** Half of what is seen from the nearest height. */
const NEAR = 576;
const RIGHT_END = 1000 - NEAR * (720 / 1280);

const { ins: touch } = TouchInput;
let control: InstallationCameraController;
let tapped: ReturnType<typeof vi.fn<() => void>>;
const place = () => [Math.round(control.camera.node.x), Math.round(control.camera.node.y)];

beforeEach(() => {
  startGui();
  const root = new Node('world');
  const map = new Node('map').size(MAP.w, MAP.h);
  const house = new Node('house').size(200, 200);
  control = new InstallationCameraController();
  control.camera = new Node('camera').addComponent(Camera);
  map.attachComponent(control);
  root.addChild(control.camera.node).addChild(map.addChild(house));
  tapped = vi.fn<() => void>();
  house.on(NodeEvent.TOUCH_END, house, tapped);
  new MapWorld(root, control.camera, RenderLayer.HOMESTEAD).setSeen(true);
  control.focusOn(0, 0);
  frames();
});

/** From the middle of the screen, this many units a frame. */
function drag(x: number, y: number, steps: number): void {
  touch.start(360, 640);
  for (let i = 1; i <= steps; i++) {
    touch.move(360 + x * i, 640 + y * i);
    frames();
  }
}

test('the map follows the finger, which then taps nothing; a still finger taps', () => {
  drag(2, 0, 3);
  touch.end(366, 640);
  expect([place(), tapped.mock.calls.length]).toEqual([[0, 0], 1]);

  drag(-40, 20, 5);
  ms(200);
  touch.end(160, 740);
  ms(500);
  // Nearer than one for one: the map moves less than the finger.
  expect([place(), tapped.mock.calls.length]).toEqual([[144, -72], 1]);
});

test('a quick release flings the map, no faster than it should, to its edge and no further', () => {
  drag(-60, 0, 4);
  touch.end(120, 640);
  const [from = 0] = place();
  frames(6);
  expect(place()[0]).toBeLessThan(from + 200);
  expect(place()[0]).toBeGreaterThan(from + 100);
  // A finger that catches the moving map doesn't tap the house.
  touch.start(360, 640);
  touch.end(360, 640);
  expect(tapped).not.toHaveBeenCalled();
  drag(-300, 0, 8);
  touch.end(0, 640);
  ms(3000);
  expect(place()).toEqual([Math.round(RIGHT_END), 0]);
});

test('two fingers zoom around the place between them, never beyond the map', () => {
  const { camera } = control;
  control.focusOn(200, 300);
  touch.start(260, 900, 1);
  touch.start(460, 900, 2);
  const between = () => camera.screenToWorld({ x: 360, y: 900 });
  const before = between();
  touch.move(320, 900, 1);
  touch.move(400, 900, 2);
  ms(3000);
  expect(camera.orthoHeight).toBe(1200);
  expect(place()).toEqual([200, 0]);
  touch.move(260, 900, 1);
  touch.move(460, 900, 2);
  ms(3000);
  expect(camera.orthoHeight).toBe(NEAR);
  expect(between().x).toBeCloseTo(before.x);
  touch.end(260, 900, 1);
  touch.end(460, 900, 2);
  // One point for both fingers is no distance.
  touch.start(300, 300, 1);
  touch.start(300, 300, 2);
  touch.move(300, 300, 2);
  ms(100);
  expect(camera.orthoHeight).toBe(NEAR);
});

test('it glides to a place while fingers do nothing, and comes nearer on the way', () => {
  const done = vi.fn();
  control.scrollBy(0, 400);
  ms(2000);
  expect(control.camera.orthoHeight).toBeGreaterThan(NEAR);
  control.moveTo(0, 624, done);
  drag(100, 100, 2);
  expect(done).not.toHaveBeenCalled();
  ms(60);
  expect([place(), control.camera.orthoHeight, done.mock.calls.length]).toEqual([[0, 624], NEAR, 1]);
});

test('above a window that hides the lower half of the screen, the map can be seen to its lower edge', () => {
  control.focusOn(0, -5000, true);
  expect(place()).toEqual([0, -1200]);
  control.focusOn(0, -5000);
  expect(place()).toEqual([0, -1200 + NEAR]);
});

test.each([
  ['a tall phone', 720, 1600],
  ['a tablet', 1536, 2048],
  ['a wide window', 2400, 1280],
])('on %s nothing beyond the map is seen from any height', (_, width, height) => {
  GameScreen.setWindow(width, height);
  control.scrollBy(0, 100_000);
  control.focusOn(5000, 5000);
  frames();
  control.scrollBy(0, 100_000);
  ms(3000);
  const { x, y } = control.camera.screenToWorld({ x: GameScreen.visibleWidth, y: GameScreen.visibleHeight });
  expect(x).toBeLessThanOrEqual(MAP.w / 2 + 0.1);
  expect(y).toBeLessThanOrEqual(MAP.h / 2 + 0.1);
});
