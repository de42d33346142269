import { expect, test } from 'vitest';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { ms, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { UIHooks } from '#ui/UIHooks';
import '../reward/parsers';
import { RewardListScene } from './RewardListScene';
import { RewardShowModule } from './RewardShowModule';

const rewards = (count: number) =>
  Array.from({ length: count }, () => ({ type: 'ITEM', code: 1001, amount: 2, mail: false }));

test('every content can be read, and its callback runs once: when the next one replaces it, or the window closes', async () => {
  await useSampleTables();
  startGui();
  UIHooks.canHidePanel = RewardShowModule.isCanHidePanel;
  const ended: string[] = [];
  const window = () => App.gui.getUI(RewardListScene) as RewardListScene;
  const state = () => [ended.splice(0), window()?._data.length, window()?._isCanClose];

  RewardListScene.openTips([]);
  expect(window()).toBeNull();
  // The second comes before the first has been drawn.
  RewardListScene.openTips(rewards(3), { onClose: () => ended.push('first') });
  const onClose = () => {
    ended.push('second');
    RewardListScene.openTips(rewards(1), { onClose: () => ended.push('from second') });
  };
  RewardListScene.openTips(rewards(7), { onClose });
  ms(100);
  expect(state()).toEqual([[], 3, false]);
  ms(1000);
  window().closeSelf();
  ms(100);
  expect(state()).toEqual([['first'], 7, false]);

  const buttons = { closeFun: () => ended.push('closed') };
  ms(1000);
  RewardListScene.openTips(rewards(2), { onClose: () => ended.push('third'), buttons });
  ms(300);
  // The cells are there, but the player has had no time to read them.
  expect(state()).toEqual([['second'], 2, false]);
  ms(700);
  window().closeSelf();
  ms(1000);
  // What comes while a battle hides the window waits, too.
  App.gui.hideLayers();
  RewardListScene.openTips(rewards(4));
  App.gui.showLayers();
  expect(state()).toEqual([['third', 'closed'], 1, true]);
  window().closeSelf();
  ms(1000);
  expect(state()).toEqual([['from second'], 4, true]);
  window().closeSelf();
  ms(100);
  expect(window()).toBeNull();
});

test('a window whose content changes before it was drawn can be tapped away', async () => {
  await useSampleTables();
  startGui();
  RewardListScene.openTipsNow(rewards(3), { onClose: () => {} });
  RewardListScene.openTipsNow(rewards(1), { onClose: () => {} });
  ms(1000);
  const { closeBox } = App.gui.getUI(RewardListScene) as RewardListScene;
  closeBox.event(NodeEvent.TOUCH_END, {});
  ms(100);
  expect(App.gui.getUI(RewardListScene)).toBeNull();
});
