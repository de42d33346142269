import { expect, test } from 'vitest';
import { GuideMgr } from '#main/guides/GuideMgr';
import { PlayedPlots } from '#main/guides/plot/PlayedPlots';
import item from '#sandbox/features/item';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game } from '../driver/GameDriver';
import { resetGame } from '../resetGame';

/** The guides of the main line whose tasks cost something, with their parameters. */
const DEAR = [
  'MartialArtsLotteryGuide HERO_NORMAL_LOTTERY,1',
  'MartialArtsLotteryGuide HERO_NORMAL_LOTTERY,10',
  'MartialArtsZhaoshiLotteryGuide ZHAOSHI_MODULE_LOTTERY,10',
  'PetLotteryGuide',
  'MartialArtsUpgradGuide 10',
  'MartialArtsZhidingStarUpgradGuide 6',
  'MartialArtsZhidingTypeUpgradGuide QING_GONG',
  'MartialArtsZhidingStarUpStageGuide 6',
  'MartialArtsUpStarGuide 1',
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
];

/** Those of them that point at something on the main screen. */
async function pointing(): Promise<string[]> {
  const seen: string[] = [];
  for (const guide of DEAR) {
    const [template = '', param = ''] = guide.split(' ');
    const row = GuideSettingLO.getMultiOne(['template', 'param'], [template, param]);
    PlayedPlots.ins.ids.add(row?.plotId ?? 0);
    GuideMgr.ins.check(row);
    await game.pass(100);
    if (game.sees('GuideHandItem')) seen.push(guide);
  }
  return seen;
}

test('the hand leads to what the player can pay for, and hides when everything is spent', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  await game.pass(3000);
  expect(await pointing()).toEqual(DEAR);

  const { player } = game;
  player.stateOf(item).itemVos = [];
  Object.assign(player.wallet.currencyMap, { COPPER: 0, GOLD: 0 });
  resetGame();
  await game.enter();
  await game.pass(3000);
  expect(await pointing()).toEqual([]);
});
