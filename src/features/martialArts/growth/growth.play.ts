import { expect, test, vi } from 'vitest';
import { EditBox } from '#engine/controls/EditBox';
import { TouchInput } from '#engine/input/TouchInput';
import { GemstoneNetCmd } from '#features/gemstone/GemstoneNetCmd';
import { LineupNetCmd } from '#features/lineup/LineupNetCmd';
import { copyLineup } from '#features/lineup/records';
import { SavedLineups } from '#features/lineup/SavedLineups';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import mail from '#sandbox/features/mail';
import martialArts from '#sandbox/features/martialArts';
import { starId } from '#sandbox/tables/martialArts/martialArts';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain, lose, reachLevel } from '#test/driver/onServer';
import { tapAndWait as tap } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { upTo } from '#test/upTo';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { MartialArtsNetCmd } from '../MartialArtsNetCmd';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsCardConfirmWin } from './confirm/MartialArtsCardConfirmWin';
import { MartialArtsTypedConfirmWin } from './confirm/MartialArtsTypedConfirmWin';
import { rollbackRewards } from './hub/rollbackRewards';
import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { UpStarCostSelection } from './materials/UpStarCostSelection';
import { MartialArtsUpStarCostsWin } from './materials/view/MartialArtsUpStarCostsWin';
import { MartialArtsBaseIdUpSatrCostVoData as Planner } from './plans/MartialArtsBaseIdUpSatrCostVoData';
import { oneKeyUpStar, priceOfRows } from './plans/starPlans';
import { MartialArtsOneKeyUpStarSummaryWin } from './plans/view/MartialArtsOneKeyUpStarSummaryWin';
import { MartialArtsOneKeyUpStarWin } from './plans/view/MartialArtsOneKeyUpStarWin';
import { MartialArtsUpStarSuccessWin } from './star/MartialArtsUpStarSuccessWin';

const cardOf = (baseId: number, star: number) =>
  MartialArtsModule.ins.cards.find((card) => card.baseId === baseId && card.star === star) as MartialArtsVoData;

const owned = (things: readonly RewardRecord[]) =>
  things.map((thing) => RewardModel.ins.getClientParser(thing)?.getTotalNum() ?? 0);

function expectServerAgrees(): void {
  const brief = ({ baseId, star, level, stage }: Pick<MartialArtsVoData, 'baseId' | 'star' | 'level' | 'stage'>) =>
    [baseId, star, level, stage].join();
  expect(MartialArtsModule.ins.cards.map(brief)).toEqual(game.player.stateOf(martialArts).vos.map(brief));
}

const guideRow = (template: string) => GuideSettingLO.getMultiOne(['template'], [template]);

test('a card is levelled to its limit, breaks through with a deployed card after a question, and is reset', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const card = cardOf(8, 7);
  const fight = PlayerModule.ins.fight;
  const { toasts } = recordTips();
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [0, { onlyId: card.onlyId }]);
  const promised = card.upgradVo.attrsUpTo(70, card.stage).map(({ next }) => next);
  await tap('升级4次');
  expect(card.upgradVo.attrsUpTo(70, card.stage).map(({ now }) => now)).toEqual(promised);
  expect(MartialArtsModule.ins.getLineupSkill()[0]?.level).toBe(70);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);

  const worn = MartialArtsModule.ins.deployedCards().find(({ star }) => star === 3);
  const spares = MartialArtsModule.ins.cards.filter((each) => each.star === 3 && each !== worn);
  const school = game.player.stateOf(martialArts);
  school.vos = school.vos.filter(({ id }) => !spares.some(({ onlyId }) => onlyId === id));
  MartialArtsModule.ins.updateMaDecompose(spares.map(({ onlyId }) => onlyId));
  await tap('upgradBtn', 'MartialArtsUpStageWin/sureBtn');
  expect(toasts.at(-1)).toBe('消耗不足');
  await tap('MartialArtsUpStageCostItem', 'MartialArtsUpStarCostsWin/伏虎拳', 'ConfirmWin/确定', '三星功法通悟#1');
  expect(toasts.at(-1)).toBe('已达上限');
  const refund = worn?.upgradVo.backRewards();
  await tap('selectBtn', 'MartialArtsUpStageWin/sureBtn', 'MartialArtsUpStageSuccessWin/closeBox');
  expect([card.stage, worn?.isRecover()]).toEqual([8, true]);
  // What its levels have cost is not lost.
  expect(game.player.stateOf(mail).receives.at(-1)).toMatchObject({ title: '功法重生', attachment: refund });

  await tap('resetBtn');
  expect(game.markup('MartialArtsLevelResetWin/descHtml')).toContain('（突破所耗功法除外）');
  await tap('MartialArtsLevelResetWin/sureBtn');
  expect([card.level, card.stage]).toEqual([1, 1]);
  expectServerAgrees();
});

test('a player who leaves while a level-up tells its gains finds there those of the next level', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const card = cardOf(8, 7);
  const openCard = () => game.open(UiId.MARTIAL_ARTS_UPGRAD, [0, { onlyId: card.onlyId }]);
  const gained = () => game.text('AttrStepItem#1/nextTF');
  await openCard();
  await game.tapWhenSeen('升级4次');
  await game.until(() => gained().startsWith('+'), 'the gains');
  game.tap('MartialArtsUpgradStarScene/closeBtn');
  await game.untilGone('MartialArtsUpgradStarScene');
  await openCard();
  expect(gained()).not.toMatch(/^\+/);
});

test('a press that began before a breakthrough was answered pays for no levels', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const card = cardOf(8, 7);
  await game.open(UiId.MARTIAL_ARTS_UPGRAD, [0, { onlyId: card.onlyId }]);
  await tap('升级4次');
  const { x, y } = middleOnScreen(game.node('upgradBtn'));
  MartialArtsNetCmd.ins.stageUp(card.onlyId, [{ martialArtsId: 0, itemId: 1901 }]);
  TouchInput.ins.start(x, y);
  await game.until(() => card.stage === 8, 'the breakthrough');
  TouchInput.ins.end(x, y);
  await game.pass(WAY_MS + 50);
  expect(card.level).toBe(70);
});

test('the hand leads to a breakthrough only when something can be paid for it', async () => {
  await game.login();
  await game.pass(500);
  const template = 'MartialArtsZhidingStarUpStageGuide';
  GuideMgr.ins.check(guideRow(template));
  await game.pass(1000);
  expect(game.sees('GuideHandItem')).toBe(false);
  gain('2_1102_1,0_0_50');
  await game.untilSeen('GuideHandItem');
  await followGuide(template, 'martialArtsBtn', 'MartialArtsOverItem#1', 'upgradBtn');
});

test('the hand leads to the card that waits for its breakthrough, not to one that must be raised first', async () => {
  await game.login();
  gain('2_1102_100,0_0_100000,209_1805_1');
  await game.pass(500);
  const waiting = cardOf(18, 5);
  while (waiting.level < 10) {
    waiting.upgradVo.upgradClick(() => undefined);
    await game.pass(100);
  }
  const toStage = 'MartialArtsZhidingStarUpStageGuide';
  await followGuide(toStage, 'martialArtsBtn', 'MartialArtsOverItem#2', 'upgradBtn');
  expect(game.sees('MartialArtsUpStageWin')).toBe(true);
});

test('the guides lead a new player through levels, a breakthrough and a star', async () => {
  await game.login();
  gain('2_1102_100,0_0_100000,209_103_2');
  const card = cardOf(1, 3);
  await game.pass(500);
  await followGuide('MartialArtsUpgradGuide', 'martialArtsBtn', 'MartialArtsOverItem#1', 'upgradBtn');
  const toStage = 'MartialArtsZhidingStarUpStageGuide';
  for (let left = 10 - card.level; left >= 0; left--) await followGuide(toStage, 'upgradBtn');
  await followGuide(toStage, 'MartialArtsUpStageWin/sureBtn');
  await tap('MartialArtsUpStageSuccessWin/closeBox');
  await followGuide('MartialArtsUpStarGuide', 'CommonFrameTabBtn#2', 'MartialArtsStarView/upgradBtn');
  expect(game.sees('恭喜获得')).toBe(false);
  await tap('MartialArtsUpStarSuccessWin/closeBox');
  await game.closeRewards();
  expect([card.level, card.stage, card.star]).toEqual([10, 2, 4]);
  expectServerAgrees();
});

test.each([
  { template: 'MartialArtsZhidingStarUpgradGuide', param: '5', paths: ['MartialArtsOverItem#2'], grown: [5, 6] },
  {
    template: 'MartialArtsZhidingTypeUpgradGuide',
    param: 'DAO',
    paths: ['MartialArtsTypeBtn#4', 'MartialArtsOverItem#1'],
    grown: [5, 6],
  },
  {
    template: 'MartialArtsUpStarGuide',
    param: '18',
    paths: [
      'MartialArtsOverItem#2',
      'CommonFrameTabBtn#2',
      'MartialArtsUpStarCostItem#2',
      'MartialArtsUpStarSelectItem#1',
      'selectBtn',
    ],
    grown: [6, 1],
  },
])('$template with $param leads to the button of a fitting card', async ({ template, param, paths, grown }) => {
  await game.login();
  gain('2_1102_100,0_0_100000,209_1805_3');
  await game.pass(500);
  const row = guideRow('MartialArtsUpgradGuide');
  await followGuide(row && { ...row, template, param }, 'martialArtsBtn', ...paths, 'upgradBtn');
  expect(MartialArtsModule.ins.cards.map(({ star, level }) => [star, level])).toContainEqual(grown);
});

test('the level button wakes when what was missing arrives', async () => {
  await game.login();
  await game.open(UiId.MARTIAL_ARTS_UPGRAD);
  await game.pass(100);
  expect(game.node('upgradBtn').gray).toBe(true);
  gain('2_1102_100,0_0_100000');
  await game.until(() => game.sees('升级5次') && !game.node('upgradBtn').gray, 'the new price');
});

test('the level tab follows the level of the player, which opens moves and lifts low cards', async () => {
  await game.login();
  gain('209_103_5');
  await game.until(() => MartialArtsModule.ins.cards.length > 2, 'the cards');
  for (const { onlyId } of MartialArtsModule.ins.cards.slice(2)) MartialArtsModule.ins.updateUpTop(onlyId, 20, 2);
  await game.open(UiId.MARTIAL_ARTS_UPGRAD);
  await game.pass(100);
  const seen = () => ['MartialArtsZhaoshiEnterItem', 'kaPaiItem/同修'].map((path) => game.sees(path));
  expect(seen()).toEqual([false, false]);
  reachLevel(15);
  await game.until(() => seen()[0] === true, 'the moves');
  expect(seen()).toEqual([true, false]);
  reachLevel(40);
  await game.until(() => seen()[1] === true, 'the card to be lifted');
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

test('the red points of the hub follow money and the items that stand in for cards', async () => {
  await game.login({ stages: ['veteran'] });
  const [money] = owned([{ type: 'CURRENCY', code: 0, amount: 1 }]);
  lose(`0_0_${money}`);
  await game.open(UiId.MARTIAL_ARTS_CULTIVATE_ENTER);
  await game.pass(500);
  const isQuickLit = () => game.sees('speedBtn/speedRedImg');
  const cardsLit = () => upTo(12).filter((place) => game.sees(`MartialArtsCultivateItem#${place}/redImg`)).length;
  const before = cardsLit();
  expect(isQuickLit()).toBe(false);
  gain('0_0_2000000,2_1903_20,2_1905_20');
  await game.until(isQuickLit, 'the quick dot');
  expect(cardsLit()).toBeGreaterThan(before);
});

test('the dot of the quick up-star goes out when a saved lineup takes the material', async () => {
  await game.login({ stages: ['veteran', 'manyCards'] });
  const isLit = () => MartialArtsOneKeyMgr.ins.oneKeyUpStarRed(true);
  expect(isLit()).toBe(true);
  const all = MartialArtsModule.ins.cards.map(({ onlyId }) => onlyId);
  LineupNetCmd.ins.deploy({ 3: copyLineup({ mainSlot2Id: { ...all } }) }, false);
  await game.until(() => !isLit(), 'the answer');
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

test('a filter holds for the one-key choice of what is decomposed, which spares the saved lineups', async () => {
  await game.login({ stages: ['veteran', 'manyCards'] });
  const [inLineup = 0, ...others] = MartialArtsOneKeyMgr.ins.onekeyChooseDecompose('JIAN');
  Object.assign(SavedLineups.ins.byNumber[3]?.info.mainSlot2Id ?? {}, { 1: inLineup });
  expect(MartialArtsOneKeyMgr.ins.onekeyChooseDecompose('JIAN')).toEqual(others);
  await game.open(UiId.MARTIAL_ARTS_CULTIVATE_ENTER);
  await tap('分解', 'MartialArtsTypeBtn#3', '一键选择');
  const ofOtherTypes = () => MartialArtsModule.ins.cards.filter(({ type }) => type !== 'JIAN').length;
  const before = ofOtherTypes();
  await tap('sureBtn');
  await game.closeRewards();
  expect(ofOtherTypes()).toBe(before);
});

test.each([
  { star: 6, target: 10, isMost: false, prize: 10 * (7 + 8 + 9 + 10) },
  { star: 5, target: 9, isMost: true, prize: 10 * (7 + 8 + 9) },
])('a same-name up-star from $star to $target takes what was planned, and brings $prize gold', async (stars) => {
  const { star, target, isMost, prize } = stars;
  await game.login({ stages: ['veteran', 'manyCards'] });
  const model = MartialArtsModule.ins;
  const card = cardOf(6, star);
  const styled = cardOf(20, 5);
  const inLineup = cardOf(22, 5);
  LineupNetCmd.ins.deploy({ 3: copyLineup({ mainSlot2Id: { 1: inLineup.onlyId } }) }, false);
  GemstoneNetCmd.ins.selectStyle(styled.onlyId, 1);
  await game.until(() => !styled.isNoActiveStyle() && SavedLineups.ins.hasCard(inLineup.onlyId), 'the answers');
  const planner = new Planner(card);
  planner.setFinallyStar(target);
  if (isMost) planner.maxCosts();
  const price = priceOfRows(planner.billedRows()).list;
  const materials = planner
    .showCostTypes()
    .flatMap(({ paid, composeInfo }) => [paid, ...composeInfo.map(({ spent }) => spent)]);
  const standIns = [1903, 1904].map((code) => ({ type: 'ITEM', code, amount: 1 }));
  const stock = () => [...owned(price), owned(standIns).reduce((sum, units) => sum + units, model.cards.length)];
  planner.checkTotalCosts();
  await game.untilSeen('ConfirmWin/确定');
  await game.pass(500);
  const before = stock();
  const [gold = 0] = owned([{ type: 'CURRENCY', code: 1, amount: 1 }]);
  game.tap('ConfirmWin/确定');
  await game.until(() => card.star === target, 'the stars');
  expect(owned([{ type: 'CURRENCY', code: 1, amount: 1 }])).toEqual([gold + prize]);
  expect(stock().map((left, i) => (before[i] ?? 0) - left)).toEqual([
    ...price.map(({ amount }) => amount),
    materials.reduce((sum, { size }) => sum + size, 0),
  ]);
  // The server makes a part of the material, and spares what the player has put something into or fights with.
  expect(model.cards).toEqual(expect.arrayContaining([styled, inLineup]));
  expectServerAgrees();
});

test('a cultivated card with a camp is rolled back after it was taken off, and brings what the preview said', async () => {
  await game.login({ stages: ['veteran'] });
  const card = cardOf(8, 7);
  expect([card.isNeverCultivate(), card.isNeverCamp()]).toEqual([false, false]);
  const promised = rollbackRewards(card);
  await game.open(UiId.MARTIAL_ARTS_CULTIVATE_ENTER);
  const place = MartialArtsOneKeyMgr.ins.backOnlyIds('ALL').indexOf(card.onlyId) + 1;
  await tap('回退', `MartialArtsCultivateItem#${place}`);
  game.tap('ConfirmWin/确定');
  // The card that was selected before it is still in view.
  game.tap('backBtn');
  await game.pass(600);
  const before = owned(promised);
  game.tap('backBtn');
  await game.until(() => card.star === 5, 'the rollback');
  expect([card.level, card.isWear(), card.isNeverCultivate(), card.isNeverCamp()]).toEqual([1, false, true, true]);
  expect(owned(promised).map((total, i) => total - (before[i] ?? 0))).toEqual(promised.map(({ amount }) => amount));
  expectServerAgrees();
});

test('a card that is chosen while another one comes off its slot is rolled back', async () => {
  await game.login({ stages: ['veteran'] });
  gain(`209_${starId(26, 6)}_1`);
  await game.until(() => !!cardOf(26, 6), 'the card');
  await game.open(UiId.MARTIAL_ARTS_CULTIVATE_ENTER);
  const placeOf = (card: MartialArtsVoData) => MartialArtsOneKeyMgr.ins.backOnlyIds('ALL').indexOf(card.onlyId) + 1;
  const [worn, chosen] = [cardOf(8, 7), cardOf(26, 6)];
  await tap('回退', `MartialArtsCultivateItem#${placeOf(worn)}`);
  game.tap('ConfirmWin/确定');
  game.tap(`MartialArtsCultivateItem#${placeOf(chosen)}`);
  await game.until(() => !worn.isWear(), 'the answer');
  await game.pass(50);
  game.tap('backBtn');
  await game.until(() => chosen.star === 5, 'the rollback');
  expect(worn.star).toBe(7);
});

test('a deployed card that comes off its slot after the material window has closed is not picked', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const model = MartialArtsModule.ins;
  const worn = model.deployedCards().find(({ star }) => star === 3);
  const exclusion = new UpStarCostSelection(model.martialArtsOnlyIds().filter((id) => id !== worn?.onlyId));
  const picks = vi.spyOn(WindowMgr.ins, 'eventSelectViewEnd');
  const cost = { star: 3, baseId: 0, type: '', count: 1 };
  MartialArtsUpStarCostsWin.openUI({ cost, current: new UpStarCostSelection(), exclusion, onSelect: () => true });
  await tap('MartialArtsUpStarCostsWin/伏虎拳');
  game.tap('ConfirmWin/确定');
  MartialArtsUpStarCostsWin.closeUI();
  await game.until(() => !worn?.isWear(), 'the answer');
  await game.pass(500);
  expect(picks).not.toHaveBeenCalled();
});

test('the summary raises its cards; the editable plan leaves one out and pays another with a hand pick', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const model = MartialArtsModule.ins;
  const [left, edited] = MartialArtsOneKeyMgr.ins.newOneKeyUpStar().entries;
  const starsOf = (ids: readonly number[]) => model.cardsOf(ids).map(({ star }) => star);
  const ids = [left?.id ?? 0, edited?.id ?? 0];
  MartialArtsOneKeyUpStarWin.openUI(false);
  await tap('MartialArtsCulOnekeyUpstarItem#1/checkItem');
  await tap('MartialArtsCulOnekeyUpstarItem#2/cellBox/MartialArtsCulUpstarCostItem#1', 'MartialArtsUpStarSelectItem#1');
  await tap('selectBtn');
  expect(game.sees('MartialArtsUpStarCostsWin')).toBe(true);
  await tap('MartialArtsUpStarSelectItem#1', 'selectBtn', 'MartialArtsOneKeyUpStarWin/onekeyBtn');
  await game.closeRewards();
  expect(starsOf(ids)).toEqual([4, 5]);

  gain('209_103_3');
  const planned = oneKeyUpStar().params.map(({ id }) => id);
  const stars = starsOf(planned).map((star) => star + 1);
  MartialArtsOneKeyUpStarSummaryWin.openUI();
  await tap('MartialArtsOneKeyUpStarSummaryWin/sureBtn');
  await game.closeRewards();
  expect(starsOf(planned)).toEqual(stars);
  expectServerAgrees();
});

test('the windows that ask about a card act on it, the typed one only for the very words', async () => {
  await game.login();
  const { onlyId } = cardOf(1, 3);
  const actedOn: number[] = [];
  MartialArtsTypedConfirmWin.openUI(onlyId, (id) => actedOn.push(id));
  await game.pass(500);
  for (const text of ['我同意 ', '我同意']) {
    expect(actedOn).toEqual([]);
    Object.assign(game.node('MartialArtsTypedConfirmWin/tipTF').getComponent(EditBox) ?? {}, { text });
    await tap('MartialArtsTypedConfirmWin/sureBtn');
  }
  MartialArtsCardConfirmWin.openUI(onlyId, (id) => actedOn.push(id));
  await tap('MartialArtsCardConfirmWin/sureBtn');
  expect([actedOn, game.sees('sureBtn')]).toEqual([[onlyId, onlyId], false]);
});

test('a second star before the panel is closed keeps the rewards of both', async () => {
  await game.login();
  const { onlyId } = cardOf(1, 3);
  for (const things of ['2_1102_1', '2_1901_1']) {
    MartialArtsUpStarSuccessWin.openUI(onlyId, game.player.give(things));
    await game.pass(100);
  }
  await tap('MartialArtsUpStarSuccessWin/closeBox');
  await game.untilSeen('RewardListScene/RewardCell#2');
});

test('a card that a lost reply has spent leaves the open material window, and the picks', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const school = game.player.stateOf(martialArts);
  const cards = MartialArtsModule.ins.cards.filter((card) => card.star === 3 && !card.isWear() && !card.isTrained());
  const [spent, kept] = cards.map(({ onlyId }) => onlyId) as [number, number];
  const onSelect = vi.fn(() => true);
  MartialArtsUpStarCostsWin.openUI({
    cost: { star: 3, baseId: 0, type: '', count: 2 },
    current: new UpStarCostSelection([spent, kept]),
    exclusion: new UpStarCostSelection(),
    onSelect,
  });
  await game.untilSeen('MartialArtsUpStarCostsWin/MartialArtsUpStarSelectItem');
  expect(game.text('MartialArtsUpStarCostsWin/needTF')).toContain('2/2');
  school.vos = school.vos.filter(({ id }) => id !== spent);
  game.player.world.cutLines();
  await game.until(() => !MartialArtsModule.ins.martialArtsVoToOnlyId(spent), 'the reconnection');
  await game.pass(500);
  expect(game.text('MartialArtsUpStarCostsWin/needTF')).toContain('1/2');
  game.tap('MartialArtsUpStarCostsWin/selectBtn');
  expect(onSelect).toHaveBeenCalledWith(new UpStarCostSelection([kept]));
});
