import { afterEach, expect, test, vi } from 'vitest';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture2D } from '#engine/assets/Texture2D';
import { HostPage, pageGlobals } from '#engine/host/HostPage';
import { TouchInput } from '#engine/input/TouchInput';
import { Sprite } from '#engine/render/Sprite';
import { Director } from '#engine/scene/Director';
import { Node } from '#engine/scene/Node';
import { Timer } from '#framework/core/Timer';
import { CacheClearHelper } from '#framework/device/CacheClearHelper';
import { SwitchStateMgr } from '#framework/modules/SwitchStateMgr';
import { ScreenMetrics } from '../layers/ScreenMetrics';
import { createView } from '../layout/bind';
import { UIHooks } from '../UIHooks';
import { AdaptiveContainerSize } from './AdaptiveContainerSize';
import { AutoBGAdapScript, BgAlign } from './AutoBGAdapScript';
import { FollowVisible } from './FollowVisible';
import { SelectCheckItem } from './SelectCheckItem';
import { SwitchButtonScript } from './SwitchButtonScript';

const metrics = { ...ScreenMetrics };
afterEach(() => {
  Object.assign(ScreenMetrics, metrics);
  vi.useRealTimers();
  delete pageGlobals.wx;
});

function background(width: number, height: number): AutoBGAdapScript {
  const node = new Node('bg');
  node.addComponent(Sprite).spriteFrame = new SpriteFrame(new Texture2D(width, height));
  return node.addComponent(AutoBGAdapScript);
}

test.each([
  ['the middle', BgAlign.center, 16],
  ['the top', BgAlign.top, 20],
  ['the bottom', BgAlign.bottom, 12],
  ['no part', null, 40],
])('a background that keeps %s covers the whole screen', (_, align, y) => {
  Object.assign(ScreenMetrics, { relStageW: 750, relStageH: 1624, uiHeight: 1504, UISafeTop: 80, UISafeBottom: 48 });
  const fit = background(1080, 1920);
  fit.align = align;
  fit.updateSize();
  expect([fit.w, fit.h, fit.x, fit.y]).toEqual([913.5, 1624, 0, y]);
});

test('another picture fills the strip beside a notch, unless the background is centred', () => {
  Object.assign(ScreenMetrics, { relStageW: 720, relStageH: 1440, uiWidth: 720, uiHeight: 1280, UISafeTop: 80 });
  const fit = background(720, 1440);
  const strip = new Node('strip').addComponent(Sprite);
  strip.spriteFrame = new SpriteFrame(new Texture2D(720, 40));
  fit.fillSprite = strip;
  fit.align = BgAlign.top;
  fit.updateSize();
  expect([fit.h, fit.y, strip.w, strip.h]).toEqual([1440, -80, 720, 120]);
  fit.align = BgAlign.center;
  fit.updateSize();
  expect(strip.visible).toBe(false);
});

test('a container reaches to its farthest child, also to one that grows later', () => {
  const node = new Node();
  const child = new Node().size(20, 50).pos(0, -100);
  node.addChildLast(child);
  const fit = node.addComponent(AdaptiveContainerSize);
  fit.isAutoResize = true;
  Director.ins.root.addChildLast(node);
  expect([node.w, node.h]).toEqual([30, 175]);
  child.h = 100;
  expect(node.h).toBe(250);
});

test('a check box reports every tap, and drops its handler when it is hidden', () => {
  const item = createView(SelectCheckItem);
  Director.ins.root.addChildLast(item);
  const heard: boolean[] = [];
  item.setHandler(heard, heard.push);
  const tap = () => {
    TouchInput.ins.start(0, 0);
    TouchInput.ins.end(0, 0);
  };
  item.isDefault = true;
  tap();
  tap();
  expect([heard, item.selectImg.visible]).toEqual([[false, true], true]);
  item.node.active = false;
  item.node.active = true;
  tap();
  expect([heard.length, item.status]).toEqual([2, true]);
});

test('a switch is stored for the player, who has to meet its condition', () => {
  const item = Object.assign(createView(SwitchButtonScript), { key: 'ONEKEY_PLANT', conditionId: '7' });
  Director.ins.root.addChildLast(item);
  const tap = () => {
    TouchInput.ins.start(0, 0);
    TouchInput.ins.end(0, 0);
    Timer.gSysTimer.step(16);
  };
  UIHooks.checkCondition = () => false;
  tap();
  expect([SwitchStateMgr.get('ONEKEY_PLANT'), item.selectImg.visible]).toEqual([false, false]);
  UIHooks.checkCondition = () => true;
  tap();
  expect([SwitchStateMgr.get('ONEKEY_PLANT'), item.selectImg.visible]).toEqual([true, true]);
});

test('nodes follow the visibility of another one', () => {
  const [leader, follower] = [new Node(), new Node()];
  leader.addComponent(FollowVisible).followNodes = [follower];
  Director.ins.root.addChildLast(leader);
  leader.visible = false;
  Timer.gSysTimer.step(16);
  expect(follower.visible).toBe(false);
});

test('a mini game’s storage is cleared after a question, and the game restarts', () => {
  vi.useFakeTimers();
  const told: string[] = [];
  const reload = vi.spyOn(HostPage, 'reload').mockImplementation(() => {});
  pageGlobals.wx = {
    showModal: (options: { success(answer: object): void }) => options.success({ confirm: true }),
    showToast: ({ title }: { title: string }) => told.push(title),
    clearStorageSync: () => told.push('cleared'),
  };
  CacheClearHelper.ins.clearCacheAlert();
  vi.advanceTimersByTime(5000);
  expect(told).toEqual(['清理缓存中...', 'cleared', '清理完成']);
  expect(reload).toHaveBeenCalledTimes(1);
  reload.mockRestore();
});
