import { beforeEach, expect, test, vi } from 'vitest';
import { Asset } from '#engine/assets/Asset';
import { TouchInput } from '#engine/input/TouchInput';
import { ClassRegistry, component } from '#engine/scene/ClassRegistry';
import { Director } from '#engine/scene/Director';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { UpdateList } from '#engine/scene/UpdateList';
import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { frames, ms, startGui } from '#test/startGui';
import type { CBasePanel } from '../base/CBasePanel';
import { CBaseScene } from '../base/CBaseScene';
import { CBaseWin } from '../base/CBaseWin';
import { ViewBundle } from '../base/ViewBundle';
import { bind } from '../layout/bind';
import { button, title } from '../layout/pieces';
import { LayerMgr } from './LayerMgr';
import { LayerType } from './LayerType';
import { ModalLayer } from './ModalLayer';
import { UIOpenResult } from './UIOpenResult';
import { WindowMgr } from './WindowMgr';

let calls: string[];

const TestWinH = bind(CBaseWin, { titleTF: title('试'), okBtn: button('确定') });

@component('LayerTestWin')
class LayerTestWin extends TestWinH {
  override onOpen(...params: unknown[]): void {
    calls.push(`onOpen ${params}`);
  }
  override onInit(): void {
    calls.push('onInit');
  }
  override regView(): void {
    calls.push('regView');
  }
  override onShow(...params: unknown[]): void {
    calls.push(`onShow ${params}`);
    this.addClick(this.okBtn, this.closeSelf);
  }
  override onRefresh(...params: unknown[]): void {
    calls.push(`onRefresh ${params}`);
  }
  override onClose(): void {
    calls.push('onClose');
  }
  override onHide(): void {
    calls.push('onHide');
  }
}

@component('LayerTestQuickWin')
class QuickWin extends LayerTestWin {
  override anim = false;
}

@component('LayerTestOtherWin')
class OtherWin extends bind(CBaseWin, {}) {}

@component('LayerTestNews')
class NewsScene extends bind(CBaseScene, {}) {
  override useSceneStack = false;
}

const sceneOf = (name: string) => {
  class Scene extends bind(CBaseScene, {}) {}
  component(name)(Scene);
  return Scene;
};
const [SceneA, SceneB, SceneC] = ['LayerTestA', 'LayerTestB', 'LayerTestC'].map(sceneOf) as [
  typeof CBaseScene,
  typeof CBaseScene,
  typeof CBaseScene,
];
const shown = () => [SceneA, SceneB, SceneC].filter((cls) => cls.showing()).length;

beforeEach(() => {
  calls = [];
  startGui();
  frames();
});

test('a window goes through its life cycle in the right order', () => {
  const results: number[] = [];
  App.gui.openUI(LayerTestWin, LayerType.UI, false, true, (result) => results.push(result), 1);
  expect(calls).toEqual(['onOpen 1']);
  frames();
  expect(calls.splice(0)).toEqual(['onOpen 1', 'onInit', 'regView', 'onShow 1', 'onRefresh 1']);
  ms(400);
  const { node } = App.gui.getUI(LayerTestWin)!;
  expect([node.scaleX, LayerTestWin.showing(), results]).toEqual([1, true, [UIOpenResult.success]]);

  App.gui.openUI(LayerTestWin, LayerType.UI, false, true, (result) => results.push(result), 2);
  expect(calls.splice(0)).toEqual(['onOpen 2', 'onRefresh 2']);

  LayerTestWin.closeUI();
  ms(200);
  expect(calls.splice(0)).toEqual(['onClose', 'onHide']);
  expect([LayerTestWin.showing(), results]).toEqual([false, [UIOpenResult.success, UIOpenResult.already]]);

  LayerTestWin.openUI(3);
  ms(400);
  expect(calls).toEqual(['onOpen 3', 'regView', 'onShow 3', 'onRefresh 3']);
  expect(App.gui.getUI(LayerTestWin)?.node).toBe(node);
});

test.each<[string, typeof CBasePanel]>([
  ['window', QuickWin],
  ['scene over others', NewsScene],
])('a %s that is opened again from a timer is seen only when it is filled', (_, cls) => {
  const seen: (number | undefined)[] = [];
  for (const _round of ['first', 'again']) {
    App.timer.frameOnce(1, cls, () => cls.openUI());
    frames();
    seen.push(App.gui.getUI(cls)?.node.alpha);
    frames();
    seen.push(App.gui.getUI(cls)?.node.alpha);
    cls.closeUI();
    frames();
  }
  expect(seen).toEqual([1, 1, 0, 1]);
});

test('a view that is opened twice before its first frame is filled once, with the latest data', () => {
  QuickWin.openUI(1);
  QuickWin.openUI(2);
  frames();
  expect(calls).toEqual(['onOpen 1', 'onOpen 2', 'onInit', 'regView', 'onShow 2', 'onRefresh 2']);
});

test.each([
  ['closes a window that is open for the same again', 1, 'a', false],
  ['leaves one that is open for something else', 2, 'a', true],
  ['leaves one in which the player has chosen anew', 1, 'b', true],
])('a late answer %s', (_, id, choice, isOpen) => {
  let chosen = 'a';
  QuickWin.openUI(1);
  frames(2);
  const close = App.gui.getUI(QuickWin)?.closer(() => chosen);
  QuickWin.closeUI();
  QuickWin.openUI(id);
  chosen = choice;
  close?.();
  expect(QuickWin.showing()).toBe(isOpen);
});

test('only the latest scene is visible, and closing it shows the one before', () => {
  const [a, b, c] = [SceneA, SceneB, SceneC];
  for (const scene of [a, b, c]) {
    scene.openUI();
    frames(2);
  }
  expect([shown(), c.showing()]).toEqual([1, true]);
  const onSeen = vi.fn();
  WindowMgr.ins.on(WindowMgr.OPEN_FULL, null, onSeen);
  a.openUI();
  frames(2);
  expect([shown(), a.showing(), onSeen.mock.calls.length]).toEqual([1, true, 1]);
  a.closeUI();
  frames(2);
  expect([shown(), App.gui.nowScene]).toEqual([1, c]);
  App.gui.closeAll();
  frames(2);
  expect(b.showing()).toBe(true);
});

test('closing all views leaves out a window with `ignoreClose`', () => {
  LayerTestWin.openUI();
  OtherWin.openUI();
  ms(400);
  Object.assign(App.gui.getUI(OtherWin) ?? {}, { ignoreClose: true });
  App.gui.closeAll();
  ms(400);
  expect([LayerTestWin.showing(), OtherWin.showing()]).toEqual([false, true]);
});

test('a window that is closed during its opening is gone, and its opening is not announced', () => {
  const events: string[] = [];
  const listener = { opened: () => events.push('open'), closed: () => events.push('close') };
  WindowMgr.ins.on(WindowMgr.OPEN_DIALOG, listener, listener.opened);
  WindowMgr.ins.on(WindowMgr.CLOSE_DIALOG, listener, listener.closed);
  LayerTestWin.openUI();
  ms(100);
  LayerTestWin.closeUI();
  ms(1000);
  expect([LayerTestWin.showing(), events]).toEqual([false, ['close']]);
});

/** Opens a window with a button, and counts the taps on the button. */
function buttonWithTaps() {
  LayerTestWin.openUI();
  ms(400);
  const { okBtn } = App.gui.getUI(LayerTestWin)!;
  const { x, y } = App.gui.camera.worldToScreen({ x: okBtn.node.worldX, y: okBtn.node.worldY });
  const taps = vi.fn();
  okBtn.node.on(NodeEvent.TOUCH_END, null, taps);
  const press = () => TouchInput.ins.start(x, y);
  const lift = () => TouchInput.ins.end(x, y);
  return { taps, press, lift, tap: () => [press(), lift()] };
}

test('a closing window takes no second tap', () => {
  const { taps, tap } = buttonWithTaps();
  tap();
  ms(30);
  tap();
  ms(400);
  LayerTestWin.openUI();
  ms(400);
  tap();
  expect(taps).toHaveBeenCalledTimes(2);
});

test.each<[what: string, cls: typeof CBasePanel]>([
  ['a window', OtherWin],
  ['news', NewsScene],
])('if %s opens or closes by itself, the next tap presses nothing below', (_, cls) => {
  const { taps, press, lift, tap } = buttonWithTaps();
  press();
  cls.openUI();
  ms(400);
  lift();
  ms(800);
  cls.closeUI();
  ms(200);
  tap();
  expect(taps).not.toHaveBeenCalled();
  ms(400);
  tap();
  expect(taps).toHaveBeenCalledTimes(1);
});

test('the second of two quick taps that open a full scene presses nothing there', () => {
  const taps = vi.fn();
  const tap = () => {
    TouchInput.ins.start(360, 640);
    TouchInput.ins.end(360, 640);
  };
  tap();
  SceneA.openUI();
  frames();
  App.gui.getUI(SceneA)!.node.on(NodeEvent.TOUCH_END, null, taps);
  tap();
  expect(taps).not.toHaveBeenCalled();
  ms(400);
  tap();
  expect(taps).toHaveBeenCalledOnce();
});

test('a view that closes itself while it opens leaves nothing on the screen', () => {
  for (const cls of [LayerTestWin, SceneA] as (typeof CBasePanel)[]) {
    cls.openUI();
    ms(400);
    const panel = App.gui.getUI(cls)!;
    cls.closeUI();
    ms(400);
    panel.onOpen = () => panel.closeSelf();
    cls.openUI();
    ms(400);
    expect([App.gui.getUI(cls), panel.node.parent, ModalLayer.ins.parent]).toEqual([null, null, null]);
  }
});

test('while a view is loading, the latest call to open or close it counts', () => {
  const log = vi.spyOn(App.log, 'log').mockImplementation(() => {});
  const load = vi.spyOn(ViewBundle.ins, 'load');
  const answer: (() => void)[] = [];
  load.mockImplementation((...args) => answer.push(() => ViewBundle.prototype.load.apply(ViewBundle.ins, args)));
  LayerTestWin.openUI(1);
  LayerTestWin.closeUI();
  answer[0]?.();
  expect(log.mock.lastCall).toEqual(['【界面】pages/LayerTestWin没加载完就被关闭了']);
  expect(calls).toEqual([]);

  SceneA.openUI(1);
  SceneA.closeUI();
  SceneA.openUI(2);
  answer[1]?.();
  frames();
  expect([SceneA.showing(), answer.length]).toEqual([true, 2]);
  vi.restoreAllMocks();
});

test('the mask lies under the topmost view, and a tap on it closes a window that allows it', () => {
  LayerTestWin.openUI();
  ms(100);
  // The window is still opening, so this is the second tap on the button that has opened it.
  ModalLayer.ins.onClickHandler();
  ms(400);
  const { node } = App.gui.getUI(LayerTestWin)!;
  const under = () => {
    const { parent } = ModalLayer.ins;
    return parent?.children[ModalLayer.ins.getSiblingIndex() + 1];
  };
  expect(under()).toBe(node);
  ModalLayer.ins.onClickHandler();
  ms(400);
  expect([LayerTestWin.showing(), ModalLayer.ins.parent]).toEqual([false, null]);
});

test('the shade fades with the only window, and stays if there is another one below', () => {
  const shade = ModalLayer.ins;
  LayerTestWin.openUI();
  ms(50);
  expect(shade.alpha).toBeLessThan(0.9);
  ms(400);
  OtherWin.openUI();
  ms(50);
  expect(shade.alpha).toBe(1);
  ms(400);
  LayerTestWin.closeUI();
  ms(400);
  OtherWin.closeUI();
  ms(130);
  expect([shade.alpha < 0.9, shade.parent !== null]).toEqual([true, true]);
});

test('opening fails for a class that is no panel, and for an unknown layer', () => {
  App.gui.openUI(LayerTestWin, 99 as never);
  App.gui.openUI(ClassRegistry.byName('Sprite') as never);
  expect(App.gui.hasOpenUI()).toBe(false);
  expect(LayerMgr.ins).toBe(App.gui);
});

test('opening a hundred windows leaves nothing behind', () => {
  const count = (node: Node): number => node.children.reduce((sum, child) => sum + count(child), 1);
  const look = () => [
    count(Director.ins.root),
    App.timer._handlers.length,
    UpdateList.size,
    Asset.loaded.size,
    App.loader.getResPrefab(LayerTestWin)?.refCount,
  ];
  const open = () => {
    LayerTestWin.openUI();
    ms(400);
    LayerTestWin.closeUI();
    ms(400);
  };
  open();
  const before = look();
  for (let i = 0; i < 100; i++) open();
  expect(look()).toEqual(before);
  expect(LoaderConfig.hasAsset('LayerTestWin')).toBe(true);
});
