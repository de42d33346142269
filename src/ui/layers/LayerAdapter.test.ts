import { expect, test } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import { startGui } from '#test/startGui';
import { LayerType } from './LayerType';
import { ScreenMetrics } from './ScreenMetrics';

test.each([
  // Window, wide, fringe, policy, stage height, insets at the top and bottom.
  ['the design itself', 720, 1280, false, false, 'fixed-width', 1280, [0, 0]],
  ['just not wide', 1150, 2000, false, false, 'fixed-width', 1253, [0, 0]],
  ['just wide', 1152, 2000, true, false, 'fixed-width', 1280, [0, 0]],
  ['just no fringe', 1000, 1835, false, false, 'fixed-width', 1322, [0, 0]],
  ["a tall phone with a browser's bars", 1080, 2050, false, true, 'fixed-width', 1367, [54, 33]],
  ['a tall phone', 1080, 2400, false, true, 'fixed-width', 1600, [100, 60]],
  ['just fixed by its width', 1000, 1700, true, false, 'fixed-width', 1280, [0, 0]],
  ['a tablet', 768, 1024, true, false, 'fixed-height', 1280, [0, 0]],
])('the stage on %s', (_, width, height, isWide, isFringe, policy, stageHeight, insets) => {
  startGui();
  GameScreen.setWindow(width, height);
  App.appInfo.event(AppInfo.ONSCREENRESIZE);
  expect([ScreenMetrics.isWideScreen, ScreenMetrics.isScreenFringe, GameScreen.policy]).toEqual([
    isWide,
    isFringe,
    policy,
  ]);
  expect([ScreenMetrics.relStageH, ScreenMetrics.UISafeTop, ScreenMetrics.UISafeBottom]).toEqual([
    stageHeight,
    ...insets,
  ]);
  // The layers lie between the insets, and the camera shows the stage at the height of the screen.
  const layer = App.gui.getLayerByName(LayerType.UI);
  const [top, bottom] = insets as [number, number];
  expect([layer?.h, layer?.y]).toEqual([stageHeight - top - bottom, (bottom - top) / 2]);
  expect(Math.abs(App.gui.camera.zoom - 1)).toBeLessThan(0.001);
});
