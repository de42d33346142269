import { expect, test } from 'vitest';
import { ActivityModule } from '#features/activity/ActivityModule';
import { showGrandDraw } from '#features/lottery/grand/grandDraws';
import { HeroLotteryEffectItem } from '#features/lottery/recruit/result/HeroLotteryEffectItem';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import lotteryGrand from '#sandbox/activities/lotteryGrand';
import { activityOf } from '#sandbox/features/activity';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { EVIL_HUNT, LOULAN_HUNT, LOULAN_TRIALS } from '#sandbox/tables/loulan/activities';
import { cardsStand } from '#test/driver/cardsStand';
import { finishBattle } from '#test/driver/finishBattle';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { refuseResult } from '#test/driver/refuseResult';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { LOULAN_SILENCED } from './hunt/huntSilencedKey';
import { LoulanLotteryModule } from './hunt/LoulanLotteryModule';
import { HeroTrialParser } from './trials/HeroTrialParser';

test('a hunt wants a grand prize, keeps it apart from the other edition, and pays each achievement once', async () => {
  await openAsVeteran(UiId.LOULAN_LOTTERY_GRAND_2);
  const { toasts } = recordTips();
  await game.tapWhenSeen('oneBtn/drawBtn');
  expect(toasts).toEqual(['请先选择大奖']);
  expect(game.text('oneBtn/captionTF')).toBe('免费');
  game.tap('chargeBtn');
  await game.tapWhenSeen('GrandChoiceWin/GrandChoiceItem#2');
  game.tap('GrandChoiceWin/确定');
  await game.until(() => toasts.includes('更换大奖成功'), 'the choice');
  const infoOf = (id: number) => activityOf(game.player, lotteryGrand, id).content.info;
  expect(infoOf(EVIL_HUNT).grandId).not.toBe(infoOf(LOULAN_HUNT).grandId);

  StorageBoxMgr.closeBox();
  await game.open(UiId.LOULAN_LOTTERY_GRAND);
  await game.pass(600);
  await game.tapWhenSeen('achBar/prizeCell#1');
  await game.closeRewards();
  expect(infoOf(LOULAN_HUNT).drawIds).toHaveLength(2);
  expect(game.sees('achBar/prizeCell#2/redImg')).toBe(false);
  game.tap('LoulanTreasureHuntView/giftBtn');
  await game.untilSeen('LoulanBoostWin');
});

test('the grand prize shines among the cards, and a little of the same does not', async () => {
  await openAsVeteran(UiId.LOULAN_LOTTERY_GRAND);
  const hunt = LoulanLotteryModule.ins;
  const many = { type: 'ITEM', code: 1302, amount: 5 };
  const { id = 0 } =
    hunt
      .getParser(UiId.LOULAN_LOTTERY_GRAND)
      ?.grandRewardLOs.find(({ rewards }) => rewards?.item1st?.code === many.code) ?? {};
  hunt.selectGrandHandler(LOULAN_HUNT, id);
  showGrandDraw(hunt, UiId.LOULAN_LOTTERY_GRAND, 2, [{ ...many, amount: 1 }, many]);
  await cardsStand('MartialArtsCampFiveEffectScene');
  const ranks = ['itemOne', 'itemTwo'].map((card) => game.node(card).getComponent(HeroLotteryEffectItem)?.rank ?? NaN);
  expect(Math.min(...ranks)).toBe(0);
  expect(Math.max(...ranks)).toBeGreaterThan(0);
});

test('a hero stays beaten once the server has judged it, and the next one comes with the next day', async () => {
  await openAsVeteran(UiId.LOULAN_HERO_TRIALS);
  refuseResult();
  await tapAndWait('attackBtn');
  await finishBattle('BattleVictoryScene');
  await tapAndWait('attackBtn');
  await game.until(() => game.sees('BattleVictoryScene'), 'the victory');
  const trials = ActivityModule.ins.getActivityVoById(LOULAN_TRIALS, HeroTrialParser);
  const passed = () => trials?.configLos().filter(({ id }) => trials.checkIsPass(id)).length;
  await game.until(() => {
    if (game.sees('BattleVictoryScene')) game.tapAt({ x: 360, y: 1200 });
    return passed() === 2;
  }, 'the end of the battle');
  const openStages = () => trials?.configLos().filter((stage) => trials.isOpenAttack(stage)).length;
  expect(openStages()).toBe(3);
  await game.skip(DAY_MS);
  expect(openStages()).toBe(4);
});

test('a day of the sign-in shows all that it brings', async () => {
  await openAsVeteran(UiId.LOULAN_SIGN);
  expect(game.sees('item7/ClaimableCell#3')).toBe(true);
});

test('a hunt greets the player and leads to its tab, until he silences it for the day', async () => {
  await game.login({ stages: ['veteran'] });
  ClientDataModule.ins.setDayValue(LOULAN_SILENCED, false);
  ActivityModule.ins.openPopFaceWin();
  await game.tapWhenSeen('LotteryGrandToFaceWin/silenceCheck');
  expect(game.sees('LotteryGrandToFaceWin/selectImg')).toBe(true);
  await game.skip(DAY_MS);
  expect(game.sees('LotteryGrandToFaceWin/selectImg')).toBe(false);
  game.tap('LotteryGrandToFaceWin/silenceCheck');
  game.tap('LotteryGrandToFaceWin/前往');
  await game.untilSeen('LoulanTreasureHuntView');
  ActivityModule.ins.openPopFaceWin();
  await game.pass(1000);
  expect(game.sees('LotteryGrandToFaceWin')).toBe(false);
});

test('goods of the exchange that are sold out say so', async () => {
  await openAsVeteran(UiId.LOULAN_LIMIT_EXCHANGE);
  await tapAndWait('LoulanLimitExchangeView/免费');
  await game.closeRewards();
  await game.untilSeen('LoulanLimitExchangeView/已售完');
  expect(game.sees('LoulanLimitExchangeView/免费')).toBe(false);
});
