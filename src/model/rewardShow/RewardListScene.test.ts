import { expect, test } from 'vitest';
import { App } from '#framework/App';
import { ms, startGui } from '#test/startGui';
import { useSampleTables } from '#test/useTables';
import { UIHooks } from '#ui/UIHooks';
import '../reward/parsers';
import { RewardListScene } from './RewardListScene';
import { RewardShowModule } from './RewardShowModule';

const rewards = (count: number) =>
  Array.from({ length: count }, () => ({ type: 'ITEM', code: 1001, amount: 2, mail: false }));

test('the callback of each content runs once: when the next content replaces it, or the window closes', async () => {
  await useSampleTables();
  startGui();
  UIHooks.canHidePanel = RewardShowModule.isCanHidePanel;
  const ended: string[] = [];
  const window = () => App.gui.getUI(RewardListScene) as RewardListScene;

  RewardListScene.openTips([]);
  expect(window()).toBeNull();
  // All of these are opened before the first has been drawn.
  RewardListScene.openTips(rewards(3), { onClose: () => ended.push('first') });
  const onClose = () => {
    ended.push('second');
    RewardListScene.openTips(rewards(1), { onClose: () => ended.push('from second') });
  };
  RewardListScene.openTips(rewards(7), { onClose });
  ms(100);
  expect([ended, window()._data.length, window()._isCanClose]).toEqual([['first'], 7, false]);
  const buttons = { closeFun: () => ended.push('closed') };
  ms(1000);
  RewardListScene.openTips(rewards(2), { onClose: () => ended.push('third'), buttons });
  ms(300);
  // The cells are there, but the player has had no time to read them.
  expect(window()._isCanClose).toBe(false);
  ms(700);
  expect([ended, window()._data.length, window()._isCanClose]).toEqual([['first', 'second', 'from second'], 2, true]);
  window().closeSelf();
  ms(100);
  expect([ended.slice(3), window()]).toEqual([['third', 'closed'], null]);
});
