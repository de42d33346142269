import { expect, test, vi } from 'vitest';
import { UiId } from '#framework/UiId';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardSOs } from '#model/reward/RewardSOs';
import { LotteryModuleIdx as Idx } from '#net/protocol/LotteryModuleIdx';
import lotteryTheme from '#sandbox/activities/lotteryTheme';
import { activityOf, startActivity, stopActivity } from '#sandbox/features/activity';
import lottery from '#sandbox/features/lottery';
import martialArts from '#sandbox/features/martialArts';
import { addCard } from '#sandbox/martialArts/cards';
import { DRAGON_THEME, GREAT_ARTS, Ticket, WISH_THEME } from '#sandbox/tables/lottery/pools';
import { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import { cardsStand } from '#test/driver/cardsStand';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { nodesIn } from '#test/nodesIn';
import { recordTips } from '#test/recordTips';
import { timersInUse } from '#test/timersInUse';
import { SpineComponent } from '#ui/spine/SpineComponent';
import { LotteryModule } from './LotteryModule';
import { LotteryNetCmd } from './LotteryNetCmd';
import { shownChances } from './odds';
import type { LotteryResult } from './records';
import { HeroLotteryTenEffectScene } from './result/artsResults';
import { artOf } from './result/HeroLotteryEffectItem';
import { MartialArtsGetJueXueScene } from './result/MartialArtsGetJueXueScene';

const TEN = 'HeroLotteryTenEffectScene';
const ONE = 'HeroLotteryOneEffectScene';
const GREAT = 'MartialArtsGetJueXueScene';

const drawn = (type: string) => game.player.stateOf(lottery).records[type]?.total ?? 0;
const tickets = (code: number = Ticket.ARTS) =>
  RewardModel.ins.getClientParser({ type: 'ITEM', code, amount: 1 })?.getTotalNum() ?? 0;

async function openHub(subTab?: string): Promise<void> {
  await game.login({ stages: ['veteran', 'rich'] });
  await game.open(UiId.MARTIAL_ARTS_LOTTERY_ENTER);
  await game.untilSeen('tenLotteryBtn');
  if (subTab) await tapAndWait(subTab);
}

test('two taps pay once; one tap skips the tower, one the dealing, none draws unasked; a missing ticket can be bought', async () => {
  await openHub();
  game.tap('tenLotteryBtn');
  game.tap('tenLotteryBtn');
  await game.tapWhenSeen('coverBox');
  await game.pass(150);
  game.tap(`${TEN}/coverBox`);
  await game.pass(150);
  expect(game.sees(GREAT)).toBe(true);
  await cardsStand(TEN);
  expect([drawn('MARTIAL_ARTS'), tickets()]).toEqual([184, 16]);

  const button = middleOnScreen(game.node(`${TEN}/lotteryBtn`));
  game.tapAt(button);
  await game.untilSeen(`${TEN}/coverBox`);
  game.tapAt(button);
  await game.pass(100);
  game.tapAt(button);
  await game.pass(500);
  expect(game.sees('CommonBuyWin')).toBe(false);
  await cardsStand(TEN);
  await tapAndWait(`${TEN}/lotteryBtn`);
  await tapAndWait('CommonBuyWin/buyBtn');
  expect([drawn('MARTIAL_ARTS'), tickets()]).toEqual([194, 10]);
});

test('no draw goes out while an effect is loading, and leaving the hub shows what was paid for', async () => {
  await openHub('四大派');
  game.tap('tenLotteryBtn');
  await game.until(() => LotteryModule.ins.pool('MARTIAL_ARTS_JIAN').total > 0, 'the reply');
  expect(LotteryNetCmd.ins.isLottery).toBe(true);
  await cardsStand('MartialArtsCampFiveEffectScene');
  expect([drawn('MARTIAL_ARTS_JIAN'), LotteryNetCmd.ins.isLottery]).toEqual([5, false]);
  // Below 返回 lies the button that draws one, and without a ticket offers to buy it.
  const back = middleOnScreen(game.node('backBtn'));
  game.tapAt(back);
  await game.pass(200);
  game.tapAt(back);
  await game.pass(400);
  expect(game.sees('CommonBuyWin')).toBe(false);

  await tapAndWait('藏经阁');
  await tapAndWait('oneLotteryBtn');
  game.tap('LotteryEnterScene/closeBtn');
  await game.pass(150);
  expect(game.sees(ONE)).toBe(true);
});

test('a video pays for the pool that it was begun for', async () => {
  await openHub();
  game.tap('adBtn');
  game.tap('苍龙现世');
  await cardsStand(ONE);
  expect([drawn('MARTIAL_ARTS'), drawn('MARTIAL_ARTS_DRAGON'), tickets()]).toEqual([175, 0, 26]);
});

test('a refused draw leaves the buttons free, and a refused wish is none', async () => {
  await openHub();
  game.player.take(`2_${Ticket.ARTS}_20`);
  await tapAndWait('tenLotteryBtn');
  await tapAndWait('oneLotteryBtn');
  await cardsStand(ONE);
  expect(drawn('MARTIAL_ARTS')).toBe(175);

  const answers = lottery.answers ?? {};
  const granted = answers[Idx.WISH];
  answers[Idx.WISH] = (_state, _args, player) => player.take('2_3903_999');
  LotteryNetCmd.ins.wish(6, false);
  await game.pass(200).finally(() => Object.assign(answers, { [Idx.WISH]: granted }));
  expect(LotteryModule.ins.getWish(WISH_THEME)).toBeUndefined();
});

test('the wish opens after enough draws; only the tab on the screen closes the hub when its theme ends', async () => {
  await openHub('许愿池');
  const tips = recordTips();
  await tapAndWait('changeBtn');
  expect(tips.toasts).toEqual(['心愿选择未解锁']);
  await tapAndWait('jumpBtn');
  await tapAndWait('tenLotteryBtn');
  await cardsStand(TEN);
  // The answer to the first tap gets lost.
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WISH, at: 'silence' });
  await tapAndWait('backBtn', 'changeBtn', 'list/WishLotteryChooseItem#2');
  await game.pass(5000);
  await tapAndWait('list/WishLotteryChooseItem#2');
  expect(game.sees('WishLotteryChooseWin/chooseItem')).toBe(true);
  // The player taps the wrong wish, and the right one before the answer to the first.
  for (const wish of [1, 2]) game.tap(`list/WishLotteryChooseItem#${wish}`);
  await game.pass(200);
  await tapAndWait('WishLotteryChooseWin/closeBtn');
  expect(game.markup('wishDescHtml')).toMatch(/招募.*60.*次内必出.*烈阳掌/);

  await tapAndWait('藏经阁');
  await tapAndWait('苍龙现世');
  expect(isLit(UiId.MARTIAL_ARTS_WISH_LOTTERY)).toBe(true);
  for (const theme of [WISH_THEME, DRAGON_THEME]) stopActivity(game.player, theme);
  await game.pass(500);
  expect(isLit(UiId.MARTIAL_ARTS_WISH_LOTTERY)).toBe(false);
  expect([game.sees('LotteryEnterScene'), game.sees('苍龙现世')]).toEqual([true, false]);
  expect(game.markup('descHtml')).toContain('再研读7次');
  startActivity(game.player, DRAGON_THEME);
  await game.until(
    () => game.markup('descHtml')?.includes('苍龙出海') ?? false,
    'the theme that was chosen, begun anew',
  );
  // The player's tap was meant for the other pool, and draws nothing.
  const before = tickets();
  game.tapAt(middleOnScreen(game.node('oneLotteryBtn')));
  await game.pass(300);
  expect(tickets()).toBe(before);
});

/** The names of the arts that one draw brought; nothing after a refusal. */
async function drawOne(type: string): Promise<string[]> {
  const names: string[] = [];
  const row = LotteryModule.ins.pool(type).oneLotteryLo;
  const note = ({ rewardResult }: LotteryResult) =>
    names.push(...(rewardResult ?? []).flatMap((each) => artOf(each)?.baseLo?.name ?? []));
  if (row) LotteryNetCmd.ins.lottery(row, note);
  await game.pass(200);
  LotteryNetCmd.ins.resultStands();
  return names;
}

test('a guarantee gives the best of its own pool, a wish that would fall due with it comes first', async () => {
  await game.login({ stages: ['veteran'] });
  const kept = game.player.stateOf(lottery);
  const after = (draws: number) => ({ id: 9, total: draws, notHitTimes: draws, specialRewardTimes: draws });
  Object.assign(kept.records, { MARTIAL_ARTS_DRAGON: after(59), MARTIAL_ARTS_WISH: after(78) });
  kept.wishMap[WISH_THEME] = 7;
  kept.wishDrawCntMap[WISH_THEME] = 58;
  expect(await drawOne('MARTIAL_ARTS_DRAGON')).toEqual(['苍龙出海']);
  expect(await drawOne('MARTIAL_ARTS_WISH')).toEqual(['烈阳掌']);
  const [guaranteed] = await drawOne('MARTIAL_ARTS_WISH');
  expect(GREAT_ARTS.map(({ name }) => name)).toContain(guaranteed);

  stopActivity(game.player, DRAGON_THEME);
  expect(await drawOne('MARTIAL_ARTS_DRAGON')).toEqual([]);
});

test('the rewards for the points of a theme come once', async () => {
  await game.login({ stages: ['veteran'] });
  activityOf(game.player, lotteryTheme, WISH_THEME).content.score = 80;
  const held = tickets(Ticket.WISH);
  for (const _twice of [1, 2]) {
    LotteryNetCmd.ins.drawThemeReward([201, 202]);
    await game.pass(200);
  }
  expect(tickets(Ticket.WISH)).toBe(held + 7);
});

test('a result comes though its effect never loads, and the hub closes when the shown pool ends', async () => {
  await openHub('许愿池');
  const loading = vi.spyOn(SpineComponent.prototype, 'initByUrl').mockReturnValue(new Promise(() => {}));
  game.tap('oneLotteryBtn');
  await cardsStand(ONE);
  loading.mockRestore();
  await tapAndWait('backBtn');
  stopActivity(game.player, WISH_THEME);
  await game.untilGone('LotteryEnterScene');
});

test('points buy a draw from the chosen type', async () => {
  await openHub();
  const tips = recordTips();
  for (const path of ['proBox', 'activeBtn', '刀法', 'activeBtn']) await tapAndWait(path);
  expect(tips.toasts).toEqual(['请先选择一个类型', '积分不足']);

  game.player.stateOf(lottery).scoreMap.MARTIAL_ARTS = 1010;
  LotteryNetCmd.ins.getInfo();
  await game.pass(200);
  await tapAndWait('activeBtn');
  expect(LotteryModule.ins.getScore('MARTIAL_ARTS')).toBe(10);
});

test('great arts that come while one is shown wait their turn, and every callback runs once', async () => {
  await game.login();
  const card = (baseId: number) => addCard(game.player.stateOf(martialArts), baseId);
  const done: string[] = [];
  MartialArtsGetJueXueScene.openUI(card(8), () => done.push('first'));
  await game.pass(200);
  MartialArtsGetJueXueScene.openUI(card(24), () => done.push('second'));
  await tapAndWait(`${GREAT}/clickBox`);
  expect([game.text(`${GREAT}/nameTF`), done]).toEqual(['苍龙出海', []]);
  await tapAndWait(`${GREAT}/clickBox`);
  expect([game.sees(GREAT), done]).toEqual([false, ['first', 'second']]);
});

test('a failing condition hides the first reward of a code, with its chance', async () => {
  await game.login();
  const odds = {
    ...LotteryThemeOddConfigLO.get(1),
    rews: new RewardSOs('209_3405_1,209_805_1,209_3405_1'),
    pros: [0.1, 0.2, 0.3],
  };
  expect(shownChances(odds).map(({ reward, chance }) => [reward.code, chance])).toEqual([
    [805, 0.2],
    [3405, 0.3],
  ]);
});

test('fifty results in one scene leave no node or timer behind', async () => {
  await game.login({ stages: ['veteran'] });
  const rewards = new RewardSOs('209_605_1,209_404_1,2_1102_10,209_705_1').list;
  const show = async (times: number) => {
    for (let i = 0; i < times; i++) {
      HeroLotteryTenEffectScene.openUI({ rewards, verb: '再抽', nextPrice: () => undefined, drawAgain() {} });
      await game.pass(100);
    }
    await cardsStand(TEN);
    return { nodes: nodesIn(game.node(TEN)), timers: timersInUse() };
  };
  const before = await show(50);
  const after = await show(50);
  expect(after.nodes).toBe(before.nodes);
  expect(after.timers).toBeLessThanOrEqual(before.timers);
});

test('the guides lead to a draw of each kind', async () => {
  await game.login({ stages: ['veteran'] });
  await followGuide('MartialArtsLotteryGuide', 'MainScene/lotteryBtn#2', 'HeroPermanentLotteryView/oneLotteryBtn');
  await cardsStand(ONE);
  await tapAndWait('backBtn');
  await followGuide(
    'MartialArtsZhaoshiLotteryGuide',
    'CommonFrameTabBtn#2',
    'tenBtn',
    'ZhaoshiLotteryView/oneLotteryBtn',
  );
  await cardsStand('ZhaoshiLotteryTenEffectScene');
  await tapAndWait('backBtn');
  await followGuide('PetLotteryGuide', 'CommonFrameTabBtn#3', 'PetLotteryView/lotteryBtn');
  expect(['MARTIAL_ARTS', 'ZHAO_SHI', 'PET_LOTTERY'].map(drawn)).toEqual([175, 54, 38]);
});
