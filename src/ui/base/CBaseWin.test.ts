import { expect, test } from 'vitest';
import { GameScreen } from '#engine/camera/GameScreen';
import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { AppInfo } from '#framework/device/AppInfo';
import { frames, ms, startGui } from '#test/startGui';
import { bind } from '../layout/bind';
import { box } from '../layout/pieces';
import { CBaseWin } from './CBaseWin';

/** A window with room for the view of a tab. */
@component('HighTestWin')
class HighWin extends bind(CBaseWin, { viewBox: box({ grow: true, fill: true }) }, { h: 960, frame: 'none' }) {
  override onInit(): void {
    this.viewBox.addChildLast(new Node());
  }
}

test('a window is higher on a high screen, and fits a lower one, whether it is open already or opened again', () => {
  startGui();
  const unfold = (width: number, height: number) => {
    GameScreen.setWindow(width, height);
    App.appInfo.event(AppInfo.ONSCREENRESIZE);
  };
  const heightWhenOpened = () => {
    HighWin.openUI();
    frames(3);
    return App.gui.getUI(HighWin)?.node.h;
  };
  unfold(1812, 2176);
  expect(heightWhenOpened()).toBe(960);
  unfold(904, 2316);
  expect(App.gui.getUI(HighWin)?.node.h).toBeGreaterThan(1280);
  unfold(1812, 2176);
  expect(App.gui.getUI(HighWin)?.node.h).toBe(960);
  HighWin.closeUI();
  ms(500);
  unfold(904, 2316);
  expect(heightWhenOpened()).toBeGreaterThan(1280);
  // The view has shown one more line meanwhile.
  Object.assign(App.gui.getUI(HighWin)?.node ?? {}, { h: 1459 });
  unfold(1812, 2176);
  expect(App.gui.getUI(HighWin)?.node.h).toBe(1000);
  HighWin.closeUI();
  ms(500);
  unfold(1812, 2176);
  expect(heightWhenOpened()).toBe(1000);
});
