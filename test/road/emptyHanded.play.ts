import { expect, test } from 'vitest';
import { EquipmentRefineMgr } from '#features/equipment/EquipmentRefineMgr';
import { ImmortalModule } from '#features/immortal/ImmortalModule';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { PetModule } from '#features/pet/model/PetModule';
import { GuideMgr } from '#main/guides/GuideMgr';
import { PlayedPlots } from '#main/guides/plot/PlayedPlots';
import { BagModule } from '#model/bag/BagModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import hang from '#sandbox/features/hang';
import item from '#sandbox/features/item';
import vitality from '#sandbox/features/vitality';
import { SOUL_SAND } from '#sandbox/tables/gear/souls';
import { Ticket } from '#sandbox/tables/lottery/pools';
import { starId } from '#sandbox/tables/martialArts/martialArts';
import { PetItem } from '#sandbox/tables/pet/companions';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '../driver/followGuide';
import { game } from '../driver/GameDriver';
import { gain, lose } from '../driver/onServer';
import { resetGame } from '../resetGame';

/** The guides of the main line whose tasks cost something, with their parameters. */
const DEAR = [
  'MartialArtsLotteryGuide HERO_NORMAL_LOTTERY,1',
  'MartialArtsLotteryGuide HERO_NORMAL_LOTTERY,10',
  'MartialArtsZhaoshiLotteryGuide ZHAOSHI_MODULE_LOTTERY,10',
  'PetLotteryGuide',
  'MartialArtsUpgradGuide',
  'MartialArtsUpgradGuide 10',
  'MartialArtsZhidingStarUpgradGuide 6',
  'MartialArtsZhidingTypeUpgradGuide QING_GONG',
  'MartialArtsZhidingStarUpStageGuide 6',
  'MartialArtsUpStarGuide 1',
  'MartialArtsCultivateComposeGuide',
  'MartialArtsEquipRefineGuide',
  'MartialArtsEquipUpStageGuide',
  'MartialArtsEquipUpQualityGuide',
  'TaskWindowGuide ITEM_BACKPACK,BackpackWin/openAllBtn,BackpackBatchUseWin/useBtn',
  'PetUpLevelGuide',
  'PetUpgradeGuide',
  'VeinChongGuide',
  'EquipmentUpgradeGuide',
  'DarkSingleAttackGuide',
  'SuperPetIncubateGuide 6601',
  'SuperPetUpgradeGuide',
  'ImmortalSendGiftGuide 7501',
  'CorpsDonateGuide',
  'PetDungeonStartGuide PetDungeonScene/startBtn',
  'CopiesGuide 1',
  'ArenaBattleGuide',
  'CavernPlayCellGuide',
  'EvilValleyGuide',
  'TaskWindowGuide HANG_SWEEP_RED,HangSweepWin/sweepBtn',
];

/** Whether the guide's hand points at something on the main screen. */
async function points(guide: string): Promise<boolean> {
  const [template = '', param = ''] = guide.split(' ');
  const row = GuideSettingLO.getMultiOne(['template', 'param'], [template, param]);
  PlayedPlots.ins.ids.add(row?.plotId ?? 0);
  GuideMgr.ins.check(row);
  await game.pass(100);
  return game.sees('GuideHandItem');
}

async function pointing(): Promise<string[]> {
  const seen: string[] = [];
  for (const guide of DEAR) if (await points(guide)) seen.push(guide);
  return seen;
}

test('the hand leads to what the player can pay for, and hides when everything is spent', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  await game.pass(3000);
  expect(await pointing()).toEqual(DEAR);

  const { player } = game;
  player.stateOf(item).itemVos = [];
  for (const kind of player.stateOf(vitality).vitalityInfos) kind.value = 0;
  player.stateOf(hang).sweepTimes = 9;
  Object.assign(player.wallet.currencyMap, { COPPER: 0, GOLD: 0 });
  resetGame();
  await game.enter();
  await game.pass(3000);
  expect(await pointing()).toEqual([]);
});

test('the hand leads to draws and gifts that can be paid one by one, though not ten at once', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(3000);
  lose(`0_1_${CurrencyMgr.ins.goldAll},2_${Ticket.MOVE}_9,2_1501_20,2_1503_35`);
  ImmortalModule.ins.changeTenSendGiftState();
  await game.pass(1500);
  const tens = DEAR.filter((guide) => /,10$|SendGift/.test(guide));
  for (const guide of tens) expect(await points(guide), guide).toBe(true);
});

test('with a few tickets the hand leads to using them, and not to buying more for ten draws', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(3000);
  const [template, param] = ['MartialArtsLotteryGuide', 'HERO_NORMAL_LOTTERY,10'];
  const row = GuideSettingLO.getMultiOne(['template', 'param'], [template, param]);
  await game.open('MARTIAL_ARTS_LOTTERY_ENTER');
  await followGuide(row, 'HeroPermanentLotteryView/oneLotteryBtn');
});

test('the hand spends nothing on others while one art is nearer to the level that is asked for', async () => {
  await game.login();
  gain('2_1102_20,0_0_1200');
  await game.pass(3000);
  MartialArtsNetCmd.ins.levelUp(MartialArtsModule.ins.cards[0]?.onlyId ?? 0, 8);
  await game.pass(1500);
  expect(await points('MartialArtsUpgradGuide 10')).toBe(false);
  gain('0_0_50');
  await game.pass(1500);
  expect(game.sees('GuideHandItem')).toBe(true);
});

test("the hand hides when the soul and companion to which it leads can't be raised, though others can", async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(3000);
  const rules = EquipmentRefineMgr.ins;
  const price = rules.curUpgradeCost(rules.weakestType ?? '') ?? 0;
  const allBut = (left: number, id: number) => `2_${id}_${BagModule.ins.getItemNumByBaseID(id) - left}`;
  lose(`${allBut(price - 1, SOUL_SAND)},${allBut(2, PetItem.WINE)}`);
  await game.pass(1500);
  expect([rules.canFastRefine, PetModule.ins.getPets().some((pet) => pet.canUpgrade)]).toEqual([true, true]);
  expect([await points('EquipmentUpgradeGuide'), await points('PetUpLevelGuide')]).toEqual([false, false]);
});

test('the hand is back as soon as the player has what the task needs, without a tap', async () => {
  await game.login();
  await game.pass(3000);
  expect(await points('MartialArtsDeployReplaceGuide 6')).toBe(false);
  gain(`209_${starId(26, 6)}_1`);
  await game.pass(1500);
  expect(game.sees('GuideHandItem')).toBe(true);
});
