import { afterEach, beforeEach, expect, test } from 'vitest';
import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { resetSingletons } from '#framework/modules/singletons';
import { ms, startGui } from '#test/startGui';
import { CBaseScene } from '../base/CBaseScene';
import { CBaseWin } from '../base/CBaseWin';
import { bind } from '../layout/bind';
import { LayerType } from './LayerType';
import { ModalLayer } from './ModalLayer';
import { WindowMgr } from './WindowMgr';
import { WindowUtil } from './WindowUtil';

let isInMain: boolean;
let shown: unknown[];

@component('DelayedTestWin')
class DelayedWin extends bind(CBaseWin, {}) {
  override onShow(...params: unknown[]): void {
    shown.push(...params);
  }
}

@component('DelayedTestOther')
class OtherWin extends bind(CBaseWin, {}) {}

@component('DelayedTestScene')
class OpenScene extends bind(CBaseScene, {}) {
  override stopPropagation = false;
}

class MainUI extends MainUIMgr {
  openFun(): void {}
  checkFun(): boolean {
    return true;
  }
  isInMain(): boolean {
    return isInMain;
  }
  closeAllWinReturnToMainScene(): void {}
}

const { CLS } = MainUIMgr;

beforeEach(() => {
  isInMain = false;
  shown = [];
  MainUIMgr.CLS = MainUI;
  resetSingletons();
  startGui();
});

afterEach(() => {
  MainUIMgr.CLS = CLS;
});

test('a window waits until the main scene is open and another window closes there, and opens once', () => {
  const ask = (text: string) => WindowUtil.ins.addDelayWindow(DelayedWin, false, LayerType.UI, false, true, null, text);
  ask('first');
  ask('second');
  OtherWin.openUI();
  ms(400);
  OtherWin.closeUI();
  ms(400);
  expect(shown).toEqual([]);
  isInMain = true;
  OtherWin.openUI();
  ms(400);
  OtherWin.closeUI();
  ms(400);
  expect(shown).toEqual(['first']);
});

test('on the main scene a function runs at once, and so does one that it adds', () => {
  isInMain = true;
  WindowUtil.ins.addDelayWindow(() => {
    shown.push(1);
    WindowUtil.ins.addDelayWindow(() => void shown.push(2));
  });
  expect(shown).toEqual([1, 2]);
});

test('the mask follows the topmost view, and a scene that lets touches pass has none', () => {
  const layerOfMask = () => ModalLayer.ins.parent?.name;
  WindowMgr.addPopUp(DelayedWin, null, LayerType.UI);
  WindowMgr.addPopUp(OtherWin, null, LayerType.MSG);
  WindowMgr.addPopUp(OpenScene, null, LayerType.TOP);
  ms(400);
  expect(layerOfMask()).toBe('MSG');
  OtherWin.closeUI();
  ms(400);
  expect(layerOfMask()).toBe('UI');
  DelayedWin.closeUI();
  ms(400);
  expect(layerOfMask()).toBeUndefined();
});
