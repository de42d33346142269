import { expect, test } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import { frames, startGui } from '#test/startGui';
import { LayerType } from '../layers/LayerType';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { BACKDROP } from '../layout/look';
import { GrowingBackdrop } from './GrowingBackdrop';

test('a backdrop keeps its size up to a 20:9 screen, and covers a higher one', () => {
  startGui();
  const { node } = new Node('backdrop').addComponent(GrowingBackdrop);
  App.gui.getLayerByName(LayerType.UI)?.addChildLast(node);
  frames(1);
  const scaleOn = (width: number, height: number) => {
    GameScreen.setWindow(width, height);
    App.appInfo.event(AppInfo.ONSCREENRESIZE);
    return node.scaleY;
  };
  expect(scaleOn(1080, 2400)).toBe(1);
  // The layers, and the backdrop with them, lie below the middle of the screen.
  const upperEdge = (scaleOn(904, 2316) * BACKDROP.h) / 2 - ScreenMetrics.startY;
  expect(upperEdge).toBeGreaterThanOrEqual(ScreenMetrics.relStageH / 2);
});
