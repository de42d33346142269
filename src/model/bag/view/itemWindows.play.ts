import { beforeEach, expect, test, vi } from 'vitest';
import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import tasks from '#sandbox/features/task';
import { game } from '#test/driver/GameDriver';
import { gain } from '#test/driver/onServer';
import { recordTips, type ShownTips } from '#test/recordTips';
import { GainWayWin } from '../../gainWay/view/GainWayWin';
import { RewardListScene } from '../../rewardShow/RewardListScene';
import { BagModule } from '../BagModule';
import { BackpackBatchHelper } from './BackpackBatchHelper';
import { ItemUseWin } from './ItemUseWin';

let tips: ShownTips;

const owned = (baseId: number) => BagModule.ins.getItemNumByBaseID(baseId);

async function use(baseId: number, window: string): Promise<void> {
  BagModule.ins.getItemByBaseID(baseId)?.openUseWin(new Node());
  await game.untilSeen(window);
  game.ms(400);
}

const rewardsShown = () => game.untilSeen('RewardListScene');

beforeEach(async () => {
  await game.login({ stages: ['veteran'] });
  tips = recordTips();
});

test('pieces are composed as often as they suffice and as the player chooses', async () => {
  await use(1201, 'ItemComposeWin');
  expect([game.text('amountTF'), game.text('ItemComposeWin/costColumn/ownTF')]).toEqual(['3/3', '拥有：95/90']);
  game.tap('minusBtn');
  expect(game.text('ItemComposeWin/costColumn/ownTF')).toBe('拥有：95/60');
  game.tap('composeBtn');
  await rewardsShown();
  expect([owned(1201), owned(1202)]).toEqual([35, 2]);
});

test('with too few pieces the window says so, shows where to get more, and stays open', async () => {
  await use(1212, 'ItemComposeWin');
  game.tap('composeBtn');
  expect(tips.toasts).toEqual(['合成数量不足']);
  await game.untilSeen('GainWayWin');
  expect(owned(1212)).toBe(12);
});

test('an open window takes in what arrives meanwhile', async () => {
  GainWayWin.openUI(BagModule.ins.getItemByBaseID(1103)?.parser);
  await game.untilSeen('GainWayWin');
  const before = owned(1103);
  gain('2_1103_5');
  await game.until(() => owned(1103) === before + 5, 'the reward');
  game.frames(2);
  expect(game.text('GainWayWin/ownTF')).toBe(`拥有:${before + 5}`);
});

test('each chest of choice gives one of its things', async () => {
  await use(1302, 'ItemBoxChoiceWin');
  game.tap('useBtn');
  for (let i = 0; i < 4; i++) game.tap('choiceList/plusBtn');
  expect([game.text('totalTF'), tips.toasts]).toEqual(['已选 3/3', ['请选择道具', '选择数量超过上限']]);
  game.tap('useBtn');
  await rewardsShown();
  expect(owned(1302)).toBe(0);
});

test('chests are opened by the dozen, and all at once', async () => {
  await use(1304, 'ItemBoxOpenWin');
  game.tap('plusTenBtn');
  expect(game.text('amountTF')).toBe('11/12');
  game.tap('plusTenBtn');
  game.tap('minusTenBtn');
  expect(game.text('amountTF')).toBe('2/12');
  // One more chest arrives while the window is open.
  gain('2_1304_1');
  await game.until(() => game.text('amountTF') === '2/13', 'the next chest');
  game.tap('useBtn');
  await rewardsShown();
  expect(owned(1304)).toBe(11);
  RewardListScene.closeUI();

  void BackpackBatchHelper.ins.openMultiChest();
  await game.untilSeen('BackpackBatchUseWin');
  game.ms(400);
  game.tap('BackpackBatchUseWin/useBtn');
  await game.until(() => owned(1301) + owned(1304) === 0, 'all chests to be open');
  expect(owned(1402), 'the maps are used as well').toBe(0);
  expect(game.player.stateOf(tasks).totals['OPEN_BOX'], 'which the tasks do not count').toBe(38);
  await BackpackBatchHelper.ins.openMultiChest();
  expect(tips.toasts.at(-1)).toBe('没有可使用的道具');
});

test.each<
  [name: string, args: [limit?: number, initial?: number, limitFun?: () => number], range: string, toasts: string[]]
>([
  ['without a limit', [], '1/OWNED', []],
  ['up to a limit', [4, 9], '4/4', []],
  ['nothing more today', [-1, undefined, () => 0], '1/0', ['使用达到上限']],
])('how many may be used: %s', (_, args, range, toasts) => {
  const handler = vi.fn();
  ItemUseWin.openUI(BagModule.ins.getItemByBaseID(1401)?.parser, handler, ...args);
  game.ms(400);
  expect(game.text('amountTF')).toBe(range.replace('OWNED', `${owned(1401)}`));
  game.tap('useBtn');
  expect([tips.toasts, handler.mock.calls.length]).toEqual([toasts, toasts.length ? 0 : 1]);
  expect(App.gui.getUI(ItemUseWin)).not.toBeNull();
});
