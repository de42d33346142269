import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import martialArts from '#sandbox/features/martialArts';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { game } from '#test/driver/GameDriver';
import { recordTips } from '#test/recordTips';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { rollbackRewards } from './hub/rollbackRewards';
import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';

const cardOf = (baseId: number, star: number) =>
  MartialArtsModule.ins.cards.find((card) => card.baseId === baseId && card.star === star) as MartialArtsVoData;

/** Longer than any button rests. */
const REST_MS = 600;

async function tap(...paths: string[]): Promise<void> {
  for (const path of paths) {
    await game.until(() => game.sees(path), path);
    game.tap(path);
    await game.pass(REST_MS);
  }
}

function receive(things: string): void {
  for (const reward of game.player.give(things)) RewardModel.ins.inPack(reward);
}

function expectServerAgrees(): void {
  const brief = ({ baseId, star, level, stage }: Pick<MartialArtsVoData, 'baseId' | 'star' | 'level' | 'stage'>) =>
    [baseId, star, level, stage].join();
  expect(MartialArtsModule.ins.cards.map(brief)).toEqual(game.player.stateOf(martialArts).vos.map(brief));
}

async function followHand(template: string, paths: string[]): Promise<void> {
  const row = GuideSettingLO.getMultiOne(['template'], [template]);
  // Any progress of a task brings the main line's own guide back.
  const isRunning = () => {
    const runs = GuideMgr.ins.currGuide?.guide === row;
    if (!runs) GuideMgr.ins.check(row);
    return runs;
  };
  for (const path of paths) {
    const isOn = () => {
      const [hand, target] = [game.node('GuideHandItem'), game.node(path)];
      return Math.hypot(hand.worldX - target.worldX, hand.worldY - target.worldY) < 2;
    };
    await game.until(
      () => isRunning() && game.sees('GuideHandItem') && game.sees(path) && isOn(),
      `the hand on ${path}`,
    );
    await tap(path);
  }
}

test('a card is levelled to its limit, breaks through with a deployed card after a question, and is reset', async () => {
  await game.login({ stages: ['veteran'] });
  const card = cardOf(8, 7);
  const fight = PlayerModule.ins.fight;
  const { toasts } = recordTips();
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [0, { onlyId: card.onlyId }]);
  await tap('升级4次');
  expect(MartialArtsModule.ins.getLineupSkill()[0]?.level).toBe(70);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);

  const worn = MartialArtsModule.ins.deployedCards().find(({ star }) => star === 3);
  const spares = MartialArtsModule.ins.cards.filter((each) => each.star === 3 && each !== worn);
  const school = game.player.stateOf(martialArts);
  school.vos = school.vos.filter(({ id }) => !spares.some(({ onlyId }) => onlyId === id));
  MartialArtsModule.ins.updateMaDecompose(spares.map(({ onlyId }) => onlyId));
  await tap('upgradBtn', 'MartialArtsUpStageWin/sureBtn');
  expect(toasts.at(-1)).toBe('消耗不足');
  await tap('MartialArtsUpStageCostItem', 'MartialArtsUpStarCostsWin/伏虎拳', 'ConfirmWin/确定', '三星武学通悟#1');
  expect(toasts.at(-1)).toBe('已达上限');
  await tap('selectBtn', 'MartialArtsUpStageWin/sureBtn', 'MartialArtsUpStageSuccessWin/closeBox');
  expect([card.stage, worn?.isRecover()]).toEqual([8, true]);

  await tap('resetBtn', 'MartialArtsLevelResetWin/sureBtn');
  expect([card.level, card.stage]).toEqual([1, 1]);
  expectServerAgrees();
});

test('the guides lead a new player through levels, a breakthrough and a star', async () => {
  await game.login();
  receive('2_1102_100,0_0_100000,209_103_2');
  const card = cardOf(1, 3);
  await game.pass(500);
  await followHand('MartialArtsUpgradGuide', ['martialArtsBtn', 'MartialArtsOverItem#1', 'upgradBtn']);
  const ups = Array.from({ length: 10 - card.level + 1 }, () => 'upgradBtn');
  await followHand('MartialArtsZhidingStarUpStageGuide', [...ups, 'MartialArtsUpStageWin/sureBtn']);
  await tap('MartialArtsUpStageSuccessWin/closeBox');
  await followHand('MartialArtsUpStarGuide', ['CommonFrameTabBtn#2', 'MartialArtsStarView/upgradBtn']);
  expect(game.sees('恭喜获得')).toBe(false);
  await tap('MartialArtsUpStarSuccessWin/closeBox');
  await game.closeRewards();
  expect([card.level, card.stage, card.star]).toEqual([10, 2, 4]);
  expectServerAgrees();
});

test('the hub keeps its card and filter through a star-up that brings a new tab', async () => {
  await game.login({ stages: ['veteran', 'manyCards'] });
  const model = MartialArtsModule.ins;
  model.updateMaDecompose(model.cards.flatMap((card) => (card.star > 5 ? card.onlyId : [])));
  await game.open(UiId.MARTIAL_ARTS_CULTIVATE_ENTER);
  await tap('MartialArtsTypeBtn#4', 'MartialArtsCultivateItem#2');
  const card = model.martialArtsVoToOnlyId(MartialArtsOneKeyMgr.ins.upstarOnlyIds('DAO')[1]);
  expect(game.sees('回退')).toBe(false);
  const pickAndRaise = ['selectBtn', 'upstarBtn', 'MartialArtsUpStarSuccessWin/closeBox'];
  await tap('cellBox/MartialArtsCulUpstarCostItem#2', 'MartialArtsUpStarSelectItem#1', ...pickAndRaise);
  expect([card?.star, game.sees('回退')]).toEqual([6, true]);
  if (game.sees('恭喜获得')) await game.closeRewards();
  const picks = ['MartialArtsUpStarSelectItem#1', 'MartialArtsUpStarSelectItem#2'];
  await tap('cellBox/MartialArtsCulUpstarCostItem#1', ...picks, ...pickAndRaise);
  expect(card?.star).toBe(7);
});

test('the quick up-star, a same-name up-star past the last rollback, and decomposing twice', async () => {
  await game.login({ stages: ['veteran', 'manyCards'] });
  const rules = MartialArtsOneKeyMgr.ins;
  const card = cardOf(6, 6);
  await game.open(UiId.MARTIAL_ARTS_CULTIVATE_ENTER);
  const planned = MartialArtsModule.ins.cardsOf(rules.newOneKeyUpStar().entries.map(({ id }) => id));
  const stars = planned.map(({ star }) => star + 1);
  await tap('speedBtn', 'MartialArtsOneKeyUpStarWin/onekeyBtn');
  await game.closeRewards();
  expect(planned.map(({ star }) => star)).toEqual(stars);

  await tap(`MartialArtsCultivateItem#${rules.upstarOnlyIds('ALL').indexOf(card.onlyId) + 1}`, '同名升星');
  await tap('starMenu', '9星', '立即升星', 'ConfirmWin/确定');
  await game.closeRewards();
  expect(card.star).toBe(9);

  await tap('分解');
  for (const choice of ['一键选择', 'MartialArtsCultivateItem#1']) {
    const count = MartialArtsModule.ins.cards.length;
    await tap(choice, 'sureBtn');
    await game.closeRewards();
    expect(MartialArtsModule.ins.cards.length).toBeLessThan(count);
  }
  expectServerAgrees();
});

test('a deployed card is rolled back after it was taken off, and brings what the preview said', async () => {
  await game.login({ stages: ['veteran'] });
  const card = cardOf(6, 6);
  const owned = (rewards = promised) =>
    rewards.map((reward) => RewardModel.ins.getClientParser(reward)?.getTotalNum() ?? 0);
  const promised = rollbackRewards(card);
  const before = owned();
  await game.open(UiId.MARTIAL_ARTS_CULTIVATE_ENTER);
  const place = MartialArtsOneKeyMgr.ins.backOnlyIds('ALL').indexOf(card.onlyId) + 1;
  await tap('回退', `MartialArtsCultivateItem#${place}`, 'ConfirmWin/确定', 'backBtn');
  expect([card.star, card.level, card.isWear()]).toEqual([5, 1, false]);
  expect(owned().map((total, i) => total - (before[i] ?? 0))).toEqual(promised.map(({ amount }) => amount));
  expectServerAgrees();
});
