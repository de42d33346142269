import { expect, test } from 'vitest';
import { FlyEffectIcon } from '#model/fly/FlyEffectIcon';
import { FlyRewardTag } from '#model/fly/flyTypes';
import { game } from '#test/driver/GameDriver';
import { HangBattleMgr } from '../../modes/hang/HangBattleMgr';
import type { CHBattleScene } from '../idle/CHBattleScene';
import { DropWin } from './DropWin';
import { RewardDropItem } from './RewardDropItem';

const PLACE = { x: 0, y: -300 };
const COINS = { type: 'CURRENCY', code: 0, amount: 5, mail: false };

test('each reward is thrown once and its container is reused; some are not shown', async () => {
  await game.login({ idleBattle: true });
  HangBattleMgr.ins.serverBattle?.pause();
  const room = HangBattleMgr.ins.clientBattle as CHBattleScene;
  const lying = () => room.heroUnitLayer.children.filter((node) => node.getComponent(RewardDropItem));
  DropWin.openUI(room, PLACE, [COINS, { ...COINS, type: 'ITEM', code: 10003 }]);
  const first = lying();
  expect(first).toHaveLength(1);
  await game.until(() => lying().length === 0, 'the coins to arrive');

  let arrived = 0;
  DropWin.drop(room, PLACE, [COINS, { ...COINS, type: 'TITLE' }], () => arrived++);
  expect(lying()).toContain(first[0]);
  await game.until(() => arrived === 2, 'both to be done');
  expect(lying()).toEqual([]);
});

test('drops of the idle battle fly inside the main scene, below all windows', async () => {
  await game.login({ idleBattle: true });
  HangBattleMgr.ins.serverBattle?.pause();
  const room = HangBattleMgr.ins.clientBattle as CHBattleScene;
  const isFlying = () => !!game.node('MainScene').getComponentInChildren(FlyEffectIcon);
  DropWin.openUI(room, PLACE, [{ ...COINS, meta: FlyRewardTag.__HANG_UP_FLY_REWARD_TAG }]);
  await game.until(isFlying, 'the flight');
  await game.open('BACKPACK');
  await game.until(() => !room.heroUnitLayer.getComponentInChildren(RewardDropItem), 'its container to be free');
});
