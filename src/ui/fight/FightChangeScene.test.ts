import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { frames, ms, startGui } from '#test/startGui';
import { CBaseScene } from '../base/CBaseScene';
import { CBaseWin } from '../base/CBaseWin';
import { LayerType } from '../layers/LayerType';
import { NEWS_HEIGHT } from '../layers/newsTop';
import { WindowMgr } from '../layers/WindowMgr';
import { bind } from '../layout/bind';
import { title } from '../layout/pieces';
import { UIHooks } from '../UIHooks';
import { FightChangeScene } from './FightChangeScene';

const LOGIN = 1000;

@component('FightTestStory')
class FightTestStory extends bind(CBaseScene, { titleTF: title('试') }) {
  override useSceneStack = false;
}

@component('FightTestWin')
class FightTestWin extends bind(CBaseWin, { titleTF: title('试') }, { h: 800 }) {}

@component('FightTestHome')
class FightTestHome extends bind(CBaseScene, { nameTF: title('试', { wtop: 100, h: 40 }) }) {
  override get newsBelow() {
    return this.nameTF.node;
  }
}

beforeEach(() => {
  startGui();
  vi.spyOn(ModuleMgr, 'find').mockReturnValue({ loginTime: LOGIN } as never);
});

afterEach(() => vi.restoreAllMocks());

const show = (total: number, change: number, afterLoginMs = 3500) => {
  vi.spyOn(hostSources, 'now').mockReturnValue(LOGIN + afterLoginMs);
  FightChangeScene.showEffectWin(total, change);
  frames(3);
  return App.gui.getUI(FightChangeScene) as FightChangeScene | null;
};

test.each([
  [125000, 5000, '12万', '+5000', '#7BFF71'],
  [98000, -12000, '11万', '-1.2万', '#FF7B7B'],
])('of %i with a change of %i it shows the power before and the change', (total, change, before, text, color) => {
  const scene = show(total, change) as FightChangeScene;
  expect([scene.fightTF.text, scene.addFightTF.text, scene.addFightTF.fontColor]).toEqual([before, text, color]);
  expect(scene.addFightTF.x).toBe(scene.fightTF.x + scene.fightTF.w + 10);
});

test('the ribbon stays for two seconds after the last change, and is not shown right after the login', () => {
  expect(show(10, 1, 3000)).toBeNull();
  const scene = show(1000, 1) as FightChangeScene;
  const play = vi.spyOn(scene.aniBox, 'playAni');
  ms(1500);
  play.mockClear();
  show(1010, 10);
  ms(1900);
  expect([FightChangeScene.showing(), scene.addFightTF.text, play.mock.calls.length]).toEqual([true, '+10', 0]);
  ms(200);
  expect(FightChangeScene.showing()).toBe(false);
});

test('all changes during a draw are shown together after its result', () => {
  let isInSuspense = true;
  UIHooks.suspenses.add(() => isInSuspense);
  expect([show(1010, 10), show(1030, 20)]).toEqual([null, null]);
  ms(1000);
  isInSuspense = false;
  ms(300);
  const scene = App.gui.getUI(FightChangeScene) as FightChangeScene;
  expect([scene.fightTF.text, scene.addFightTF.text]).toEqual(['1000', '+30']);
});

test('a battle that begins while the ribbon is visible hides it, and it is back afterwards', () => {
  let isFighting = false;
  UIHooks.suspenses.add(() => isFighting);
  show(1010, 10);
  isFighting = true;
  ms(500);
  expect(FightChangeScene.showing()).toBe(false);
  isFighting = false;
  ms(500);
  const scene = App.gui.getUI(FightChangeScene) as FightChangeScene;
  expect([FightChangeScene.showing(), scene.addFightTF.text]).toEqual([true, '+10']);
});

test('a draw that begins just after another change counts from the power before both', () => {
  let isDrawing = false;
  UIHooks.suspenses.add(() => isDrawing);
  show(1010, 10);
  ms(300);
  isDrawing = true;
  show(1030, 20);
  ms(600);
  isDrawing = false;
  ms(600);
  const scene = App.gui.getUI(FightChangeScene) as FightChangeScene;
  expect([scene.fightTF.text, scene.addFightTF.text]).toEqual(['1000', '+30']);
});

test('a change that was visible long enough is not shown again after a draw', () => {
  let isDrawing = false;
  UIHooks.suspenses.add(() => isDrawing);
  show(1010, 10);
  ms(1500);
  isDrawing = true;
  ms(500);
  isDrawing = false;
  ms(500);
  expect(FightChangeScene.showing()).toBe(false);
});

test('the ribbon hides during a celebration, and shows everything when that has closed', () => {
  const change = () => (FightChangeScene.showing() ? (App.gui.getUI(FightChangeScene) as FightChangeScene) : null);
  show(1010, 10);
  App.gui.openUI(FightTestStory);
  ms(500);
  show(1030, 20);
  expect(change()).toBeNull();
  App.gui.closeUI(FightTestStory);
  ms(500);
  expect([change()?.fightTF.text, change()?.addFightTF.text]).toEqual(['1000', '+30']);

  FightChangeScene.closeUI();
  FightChangeScene.showEffectWin(1040, 10);
  App.gui.openUI(FightTestStory);
  frames(3);
  expect(change()).toBeNull();
});

test.each([0, 1, 3])('a further change %i frames after the first keeps ribbon and number visible', (count) => {
  vi.spyOn(hostSources, 'now').mockReturnValue(LOGIN + 3500);
  for (const _round of ['first', 'again']) {
    FightChangeScene.showEffectWin(1000, 1);
    frames(count);
    const scene = show(1010, 10) as FightChangeScene;
    ms(1500);
    const { alpha, aniBox, fightTF, addFightTF } = scene;
    expect([alpha, aniBox.visible, fightTF.alpha, addFightTF.text]).toEqual([1, true, 1, '+10']);
    ms(1000);
    // Once a change had the ribbon for itself, the ribbon opens transparent.
    show(1020, 10);
    ms(2500);
  }
});

test.each([300, 800, 1150])('over a window %i high it does not cover the title', (height) => {
  const home = (show(1000, 1) as FightChangeScene).bannerBox.y;
  App.gui.openUI(FightTestWin);
  ms(500);
  const { node } = App.gui.getUI(FightTestWin) as FightTestWin;
  node.h = height;
  const { bannerBox } = show(1010, 10) as FightChangeScene;
  const distance = Math.abs(bannerBox.y - height / 2);
  expect(distance).toBeGreaterThanOrEqual(28 + NEWS_HEIGHT / 2);
  expect(bannerBox.y + NEWS_HEIGHT / 2).toBeLessThanOrEqual(640);
  App.gui.closeUI(FightTestWin);
  ms(500);
  expect(bannerBox.y).toBe(home);
});

test('the ribbon makes room for the title of a scene that opens', () => {
  const { bannerBox } = show(1000, 1) as FightChangeScene;
  App.gui.openUI(FightTestHome);
  ms(500);
  expect(bannerBox.y + NEWS_HEIGHT / 2).toBeLessThan(640 - 100 - 40);
});

test('a window that is hidden by a battle does not move the ribbon', () => {
  const { bannerBox } = show(1000, 1) as FightChangeScene;
  const home = bannerBox.y;
  App.gui.openUI(FightTestWin);
  ms(500);
  expect(bannerBox.y).not.toBe(home);
  Object.assign(App.gui.getLayerByName(LayerType.UI) ?? {}, { visible: false });
  WindowMgr.ins.eventTopChanged();
  frames(2);
  expect(bannerBox.y).toBe(home);
});
