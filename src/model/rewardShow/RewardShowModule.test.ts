import { beforeEach, expect, test } from 'vitest';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { frames, ms, startGui } from '#test/startGui';
import { CBaseWin } from '#ui/base/CBaseWin';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { type PanelClass, UIHooks } from '#ui/UIHooks';
import { RewardShowModule } from './RewardShowModule';

const WinH = bind(CBaseWin, {});

@component('QueueTestPlainWin')
class PlainWin extends WinH {}

@component('QueueTestFirstWin')
class FirstWin extends WinH {
  static stackSorted = 2;
}

@component('QueueTestSecondWin')
class SecondWin extends WinH {
  static stackSorted = 2;
}

const ALL: PanelClass[] = [PlainWin, FirstWin, SecondWin];
const shown = () => ALL.filter((cls) => App.gui.getUI(cls as typeof PlainWin)).map((cls) => cls.name);
const open = (cls: PanelClass, isForced = false) => RewardShowModule.Open(cls, isForced, null, LayerType.UI);

function close(cls: PanelClass): void {
  App.gui.closeUI(cls);
  ms(400);
}

beforeEach(() => {
  startGui();
  UIHooks.canHidePanel = RewardShowModule.isCanHidePanel;
});

test('windows that waited during a pause open one after another: highest priority first, then the newest', () => {
  RewardShowModule.Pause();
  for (const cls of ALL) open(cls);
  frames(2);
  expect(shown()).toEqual([]);
  RewardShowModule.Resume();
  ms(400);
  expect(shown()).toEqual(['SecondWin']);
  close(SecondWin);
  expect(shown()).toEqual(['FirstWin']);
  close(FirstWin);
  expect(shown()).toEqual(['PlainWin']);
  close(PlainWin);
  expect([shown(), RewardShowModule.isEmpty()]).toEqual([[], true]);
  open(FirstWin);
  expect(shown()).toEqual(['FirstWin']);
});

test('a forced window opens over the current one, and its closing doesn’t open the next of the queue', () => {
  open(PlainWin);
  open(FirstWin, true);
  open(SecondWin);
  ms(400);
  expect(shown()).toEqual(['PlainWin', 'FirstWin']);
  close(FirstWin);
  expect(shown()).toEqual(['PlainWin']);
});

test('in a battle a window can close, and the next one waits until the battle is over', () => {
  open(PlainWin);
  open(FirstWin);
  ms(400);
  RewardShowModule.Pause();
  close(PlainWin);
  expect(shown()).toEqual([]);
  RewardShowModule.Resume();
  expect(shown()).toEqual(['FirstWin']);
});

test('a window that is just closing opens again as soon as it can', () => {
  open(PlainWin);
  ms(400);
  App.gui.closeUI(PlainWin);
  open(PlainWin);
  expect(shown()).toEqual([]);
  ms(400);
  expect(shown()).toEqual(['PlainWin']);
});

test('a window that is replaced doesn’t close the next one of its class as well', () => {
  open(PlainWin);
  RewardShowModule.Pause();
  open(PlainWin);
  open(FirstWin);
  RewardShowModule.pause = false;
  ms(400);
  close(PlainWin);
  expect(shown()).toEqual(['FirstWin']);
  close(FirstWin);
  expect(shown()).toEqual(['PlainWin']);
});
