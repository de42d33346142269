import { describe, expect, test, vi } from 'vitest';
import { LineupInfoVoData } from '#features/lineup/LineupInfoVoData';
import { SavedLineups } from '#features/lineup/SavedLineups';
import { GuideMgr } from '#main/guides/GuideMgr';
import { RewardModel } from '#model/reward/RewardModel';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';
import { artsStarLo } from '../model/cardAttrs';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL, SPECIAL } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import type { CardRecord } from '../records';
import { UpgradState } from './level/UpgradState';
import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { GREAT_GROUP, MartialArtsSelectMgr } from './MartialArtsSelectMgr';
import type { CardCost } from './materials/cardCosts';
import { checkMarCostIsEnough, getUpSatrMartialArtsCosts } from './materials/materialSearch';
import { UpStarCostSelection } from './materials/UpStarCostSelection';
import { MartialArtsBaseIdUpSatrCostVoData as Planner } from './plans/MartialArtsBaseIdUpSatrCostVoData';
import { oneKeyUpStar } from './plans/starPlans';

/** Kinds by their first star. Those of 3 end at 5. */
const [SWORD3, FIST3, INNER3, SWORD5, OTHER_SWORD5, SABER5, GREAT] = [1, 3, 29, 6, 22, 18, 8];
const [ANY_3, ANY_5] = [1901, 1903];

type Card = readonly [baseId: number, star: number, more?: Partial<CardRecord>];

const times = (count: number, card: Card): Card[] => Array.from({ length: count }, () => card);
const costOf = (part: Partial<CardCost>): CardCost => ({ star: 0, baseId: 0, type: '', count: 1, ...part });
const idsOf = (selection: UpStarCostSelection | undefined) => [...(selection?.onlyIds ?? [])];

/** A new player with money, these items, and these cards under the ids 1, 2, 3 … Gives the first card. */
async function own(cards: readonly Card[], { items = '', deployed = [] as number[] } = {}): Promise<MartialArtsVoData> {
  await game.login();
  for (const reward of game.player.give(`0_0_1000000${items && `,${items}`}`)) RewardModel.ins.inPack(reward);
  const model = MartialArtsModule.ins;
  model.onInit({
    vos: cards.map(([baseId, star, more], i) => ({ id: i + 1, baseId, star, level: 1, stage: 1, tierLv: 0, ...more })),
    mainSlot2Id: Object.fromEntries(deployed.map((id, i) => [i + 1, id])),
  });
  model.onEnterGame();
  const [first] = model.cards;
  if (!first) throw new Error('No card was asked for');
  return first;
}

describe('levels', () => {
  test.each([
    { level: 9, stage: 1, other: 1, state: UpgradState.READY },
    { level: 10, stage: 1, other: 1, state: UpgradState.BREAKTHROUGH },
    { level: 21, stage: 3, other: 1, state: UpgradState.CAPPED },
    { level: 60, stage: 7, other: 60, state: UpgradState.NEEDS_STARS },
    { level: 80, stage: 8, other: 80, state: UpgradState.FULL, star: 5 },
  ])('at level $level of stage $stage the state is $state', async ({ level, stage, other, state, star = 3 }) => {
    const card = await own([
      [SWORD3, star, { level, stage }],
      [SWORD5, 5, { level: other }],
    ]);
    expect(card.upgradVo.upgradState()).toBe(state);
  });

  test.each([
    { level: 1, notes: 100, target: 6, why: 'the jump of 10 would pass the stage' },
    { level: 1, notes: 4, target: 2, why: 'no jump can be paid' },
    { level: 16, notes: 100, target: 17, why: 'a jump must not end on the cap', stage: 3 },
  ])('one tap leads from $level to $target: $why', async ({ level, notes, target, stage = 1 }) => {
    const cards: Card[] = [
      [SWORD3, 3, { level, stage }],
      [FIST3, 3],
    ];
    const card = await own(cards, { items: `2_1102_${notes}` });
    expect(card.upgradVo.levelCost()?.level).toBe(target);
  });

  test.each([true, false])('a breakthrough has a red point if an idle card can pay for it: %s', async (isIdle) => {
    const cards: Card[] = [
      [SWORD5, 5, { level: 30, stage: 3 }],
      [FIST3, 3],
    ];
    const card = await own(cards, { items: '2_1102_100', deployed: isIdle ? [1] : [1, 2] });
    expect([card.upgradVo.isCanUpStge(), card.upgradVo.upgradRed()]).toEqual([true, isIdle]);
  });
});

describe('materials', () => {
  test('a search offers what others leave of an item, assist types for each other, and the dearest last', async () => {
    const cards: Card[] = [
      [INNER3, 3],
      [INNER3, 3, { tierLv: 1 }],
      [INNER3, 3],
      [SWORD3, 3],
    ];
    await own(cards, { items: `2_${ANY_3}_3`, deployed: [1] });
    const exclusion = new UpStarCostSelection();
    exclusion.addUnits(ANY_3, 2);
    const found = getUpSatrMartialArtsCosts(costOf({ star: 3, type: 'QING_GONG' }), exclusion, true);
    expect(found.itemIds).toEqual([ANY_3]);
    expect(found.cards.map((card) => card.onlyId)).toEqual([3, 1, 2]);
  });

  test('one card pays only one cost', async () => {
    await own([[SWORD3, 3]]);
    const costs = [costOf({ star: 3 }), costOf({ baseId: SWORD3 })];
    expect(checkMarCostIsEnough(costs.slice(1), new UpStarCostSelection())).toBe(true);
    expect(checkMarCostIsEnough(costs, new UpStarCostSelection())).toBe(false);
  });

  test('a card of 5 stars is picked by default only for its own kind, and a pick that was deployed is not sent', async () => {
    const card = await own([...times(2, [SWORD5, 5]), [OTHER_SWORD5, 5]]);
    const { toasts } = recordTips();
    const picks = card.starVo.defaultSelectCost();
    const [named, typed] = card.starVo.upStarCosts as [CardCost, CardCost];
    expect([idsOf(picks.of(named)), idsOf(picks.of(typed))]).toEqual([[2], []]);

    picks.set(typed, new UpStarCostSelection([3]));
    expect(picks.paramsFor([named, typed])).toHaveLength(2);
    MartialArtsModule.ins.loginInfo.mainSlot2Id = { 1: 3 };
    MartialArtsModule.ins.resetData();
    expect(picks.paramsFor([named, typed])).toBeUndefined();
    expect(toasts).toEqual(['消耗不足']);
  });

  test('of one quality the art that nothing was put into is offered first', async () => {
    await own([
      [SWORD3, 3, { level: 10 }],
      [FIST3, 3],
    ]);
    const found = getUpSatrMartialArtsCosts(costOf({ star: 3 }), new UpStarCostSelection());
    expect(found.cards.map((card) => card.onlyId)).toEqual([2, 1]);
  });

  test('of equal cards the one that nothing was put into is picked first, and none of a saved lineup', async () => {
    const card = await own([
      [SWORD5, 5],
      [SWORD5, 5, { level: 40, stage: 4 }],
      [SWORD5, 5],
    ]);
    const [named] = card.starVo.upStarCosts as [CardCost];
    expect(idsOf(card.starVo.defaultSelectCost().of(named))).toEqual([3]);
    SavedLineups.ins.byNumber[1] = LineupInfoVoData.create({ mainSlot2Id: { 1: 2, 2: 3 } });
    expect(idsOf(card.starVo.defaultSelectCost().of(named))).toEqual([]);
  });

  test.each([
    { what: 'in the lineup', other: { level: 30, stage: 3 }, deployed: [1, 2], isLed: false },
    { what: 'raised', other: { level: 30, stage: 3 }, deployed: [1], isLed: false },
    { what: 'spare', other: {}, deployed: [1], isLed: true },
  ])('while the other art is $what the hand leads through a breakthrough: $isLed', async (row) => {
    const cards: Card[] = [
      [SWORD3, 3, { level: 30, stage: 3 }],
      [FIST3, 3, row.other],
    ];
    await own(cards, { items: '2_1102_100', deployed: row.deployed });
    await game.pass(500);
    GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], ['MartialArtsZhidingStarUpStageGuide']));
    await game.pass(1000);
    expect(game.sees('GuideHandItem')).toBe(row.isLed);
  });

  test('notes that are too few for the art nearest to a breakthrough are kept for it', async () => {
    const near = await own([[SWORD3, 3, { level: 9 }], ...times(3, [FIST3, 3])], { items: '2_1102_1' });
    const isPayable = () => MartialArtsModule.ins.cards.map((card) => card.upgradVo.checkIsCanUpLv());
    expect([near.onlyId, isPayable()]).toEqual([1, [false, true, true, true]]);
    await game.pass(500);
    GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], ['MartialArtsZhidingStarUpStageGuide']));
    await game.pass(1000);
    expect(game.sees('GuideHandItem')).toBe(false);
  });

  test('the handbook has the great arts first, then the highest first star', async () => {
    await game.login();
    const starsOf = (type: string) => MartialArtsSelectMgr.ins.handbookLos(type).map((group) => group.defaultStar);
    expect([starsOf(ALL), starsOf(SPECIAL)]).toEqual([
      [GREAT_GROUP, 5, 4, 3],
      [5, 4, 3],
    ]);
  });
});

describe('plans for many cards', () => {
  test('the quick plan spends levelled cards, the summary does not, and no card serves twice', async () => {
    await own([...times(3, [SWORD3, 3, { level: 5 }]), ...times(4, [FIST3, 3]), ...times(3, [SWORD5, 5])]);
    const { entries } = MartialArtsOneKeyMgr.ins.newOneKeyUpStar();
    expect(entries.map(({ id, picks }) => [id, ...idsOf(picks[0])])).toEqual([
      [1, 2, 3],
      [4, 5, 6],
    ]);
    expect(oneKeyUpStar().list).toEqual([
      { star: 3, total: 7, upSatrNum: 1 },
      { star: 4, total: 0, upSatrNum: 0 },
    ]);
  });

  test('the quick plan raises a trained card, but spends none', async () => {
    await own([
      [SWORD3, 3, { level: 5 }],
      [SWORD3, 3, { tierLv: 1 }],
      [SWORD3, 3],
    ]);
    const { entries } = MartialArtsOneKeyMgr.ins.newOneKeyUpStar();
    expect(entries.map(({ id, picks }) => [id, ...idsOf(picks[0])])).toEqual([[2, 3, 1]]);
  });

  test('the quick plan uses an item only as often as it is owned', async () => {
    await own([...times(2, [SWORD3, 4]), ...times(2, [FIST3, 4])], { items: '2_1902_4' });
    const { entries, reserved } = MartialArtsOneKeyMgr.ins.newOneKeyUpStar();
    expect(entries.map(({ id }) => id)).toEqual([1]);
    expect(reserved.unitsOf(1902)).toBe(3);
  });
});

describe('the same-name planner', () => {
  test('spends capped cards, then items, then other kinds, and the own kind last; great arts never', async () => {
    const cards: Card[] = [...times(2, [SWORD5, 6]), [SWORD5, 5], [GREAT, 5], [SABER5, 5], [FIST3, 5]];
    const planner = new Planner(await own(cards, { items: `2_${ANY_5}_1` }));
    expect(planner.showCostTypes()[0]?.paid.params).toEqual([
      { martialArtsId: 0, itemId: ANY_5 },
      { martialArtsId: 6, itemId: null },
    ]);
    planner.maxCosts();
    expect([planner.amount, idsOf(planner.showCostTypes()[0]?.paid)]).toEqual([2, [6, 5, 3]]);
  });

  test.each([
    { cards: times(4, [SWORD5, 5]), said: ['消耗不足', '已经是最大数量'] },
    { cards: [[SWORD5, 6], ...times(4, [SABER5, 5])] as Card[], said: ['本体不足', '本体不足'] },
  ])('one more is refused with $said', async ({ cards, said }) => {
    const planner = new Planner(await own(cards));
    const { toasts } = recordTips();
    planner.addAmount();
    planner.addAmount();
    expect([planner.isEnough, planner.amount, toasts]).toEqual([true, 1, said]);
  });

  test('does not spend or make cards of 5 stars for a cost of 4', async () => {
    const planner = new Planner(await own([[SWORD3, 4], ...times(6, [OTHER_SWORD5, 5])]));
    const [entry] = planner.showCostTypes();
    expect([planner.isEnough, entry?.paid.size, entry?.composeInfo]).toEqual([false, 0, []]);
  });

  test('gives up on a kind whose row asks for the star that it leads to', async () => {
    const card = await own([[SWORD5, 8], [SWORD5, 5], ...times(8, [SABER5, 5])]);
    expect(new Planner(card).isEnough).toBe(true);
    const row = artsStarLo(SABER5, 5);
    if (row) vi.spyOn(row, 'upStarCosts', 'get').mockReturnValue([costOf({ star: 6, baseId: SABER5 })]);
    expect(new Planner(card).isEnough).toBe(false);
  });

  test('makes a card of 6 stars of the most plentiful kind, unless one is picked by hand', async () => {
    const cards: Card[] = [
      [SWORD5, 8],
      [SWORD5, 5],
      [SABER5, 6],
      ...times(2, [SABER5, 5]),
      ...times(3, [OTHER_SWORD5, 5]),
    ];
    const planner = new Planner(await own(cards));
    const high = costOf({ star: 6 });
    expect(idsOf(planner.selectCosts(high)?.composeInfo[0]?.spent)).toEqual([6, 7, 8]);
    expect(planner.billedRows().map(({ star }) => star)).toEqual([8, 5]);
    expect(planner.getShowCosts(high).map(({ kind, id }) => [kind, id])).toEqual([
      ['synthesis', 0],
      ['card', 3],
    ]);

    expect(planner.handSelectCost(high, new UpStarCostSelection([3]))).toBe(true);
    expect(planner.billedRows()).toHaveLength(1);
    expect(planner.handSelectCost(costOf({ star: 5, baseId: SWORD5 }), new UpStarCostSelection())).toBe(false);
    expect(planner.isEnough).toBe(true);
  });
});
