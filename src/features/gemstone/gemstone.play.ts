import { expect, test } from 'vitest';
import { MartialArtsSelectMgr } from '#features/martialArts/growth/MartialArtsSelectMgr';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { GemstoneModuleIdx as Idx } from '#net/protocol/GemstoneModuleIdx';
import gemstone from '#sandbox/features/gemstone';
import { withoutEmpties } from '#sandbox/game/withoutEmpties';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { reachLevel } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { GemstoneCompsiteMgr } from './compose/GemstoneCompsiteMgr';
import { RecipeNav } from './compose/view/RecipeNav';
import { EquipGemstoneCompositeMgr } from './equip/EquipGemstoneCompositeMgr';
import { GemstoneNetCmd } from './GemstoneNetCmd';
import { GemstoneModule } from './model/GemstoneModule';
import { type GemLevel, gemLevel, onlyIdOf } from './model/gemRows';
import { StyleState } from './model/StyleState';

const model = () => GemstoneModule.ins;
const cardId = () => MartialArtsSelectMgr.ins.selectMartialArtsVo()?.onlyId ?? 0;
const free = (type: string, level: number) => model().stock.freeStack(type, level)?.residueCount ?? 0;
const level = (kindId: number, at: number) => gemLevel(kindId, at) as GemLevel;

async function open(uiId: UiId, ...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', 'rich', ...stages] });
  await game.open(uiId);
  await game.pass(500);
}

/** The client counts most changes itself: it has to come to what the server has. */
function expectServersCounts(): void {
  const { singleVos, doubledVos, gemstoneInlayInfo, gemstoneStyleInfo } = game.player.stateOf(gemstone);
  const counted = (onlyId: string) => model().stock.gemstoneVoToOnlyId(onlyId)?.residueCount ?? 0;
  expect(singleVos.map(({ id }) => counted(onlyIdOf(id)))).toEqual(singleVos.map(({ amount }) => amount));
  expect(doubledVos.map(({ id }) => counted(onlyIdOf(id, true)))).toEqual(
    doubledVos.map((gem) => Number(!gem.isInlay)),
  );
  expect(model().stock.gemstoneInlayInfo).toEqual(gemstoneInlayInfo);
  for (const [id, style] of Object.entries(gemstoneStyleInfo))
    expect(withoutEmpties(model().gemstoneStyleInfo(Number(id)))).toEqual(withoutEmpties(style));
}

test('a card chooses a style, wears three gems, activates and meditates, and has its gems back after a reset', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE);
  await tapAndWait('nextBtn', 'styleList/灵动', 'selectBtn');
  expect(game.text('styleUnlockTF')).toBe('镶嵌三份同类型注解且总等级≥3级解锁');
  for (const slot of [1, 2, 3]) await tapAndWait(`MarGemstoneItem#${slot}`, 'sureBtn');
  expect([model().marGemstoneTotalLv(cardId()), model().gemstoneStyleState(cardId())]).toEqual([
    14,
    StyleState.CAN_ACTIVATE,
  ]);

  await tapAndWait('styleUpBtn');
  const button = middleOnScreen(game.node('MartialArtsStyleUpgradWin/激活'));
  game.tapAt(button);
  await game.pass(200);
  game.tapAt(button);
  await game.pass(600);
  expect(model().marStyleLO(cardId())?.level).toBe(1);
  const [fight, share] = [PlayerModule.ins.fight, MartialArtsModule.ins.addFight()];
  await tapAndWait('冥想升级');
  expect(model().marStyleLO(cardId())?.level).toBe(2);
  expect(MartialArtsModule.ins.addFight()).toBeGreaterThan(share);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  expectServersCounts();

  await tapAndWait('MartialArtsStyleUpgradWin/closeBtn', 'resetBtn', 'ConfirmWin/确定');
  await game.closeRewards();
  expect([game.sees('selectBtn'), free('SPEED', 5)]).toEqual([true, 1]);
  expectServersCounts();
});

test('the level in effect follows the gems, never beyond what was paid for', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE);
  const id = cardId();
  const lowest = model().stock.freeStack('ATTACK', 1)?.onlyId ?? '';
  const standing = () => [model().gemstoneStyleInfo(id)?.curLevel, model().gemstoneStyleState(id)];
  await tapAndWait('MarGemstoneItem#1', '卸下');
  expect(game.sees('本次操作将会降低感悟效果等级，是否确认卸下')).toBe(true);
  await tapAndWait('ConfirmWin/确定');
  expect([...standing(), game.sees('styleUpBtn')]).toEqual([-1, StyleState.LOCKED, false]);

  model().updateSingleInlay(id, 1, lowest);
  expect(standing()).toEqual([2, StyleState.CAN_RAISE]);
  expect([1, 2].map((slot) => model().checkIsNeedResetStyleOrLowerLv(id, slot, lowest))).toEqual([false, true]);
  model().updateSingleInlay(id, 2, lowest);
  expect(standing()).toEqual([1, StyleState.LOWERED]);
  model().updateSingleInlay(id, 2, model().stock.freeStack('ATTACK', 5)?.onlyId ?? '');
  model().updateSingleInlay(id, 1, model().stock.freeStack('ATTACK', 5)?.onlyId ?? '');
  expect(standing()).toEqual([2, StyleState.CAN_RAISE]);
});

test('the window of a slot follows a gem that was inlaid by a lost reply', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE);
  await tapAndWait('MarGemstoneItem#2', '卸下', 'ConfirmWin/确定');
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.SINGLE_INLAY, at: 'reply' });
  await tapAndWait('MarGemstoneItem#2');
  game.tap('sureBtn');
  game.tap('MarGemstoneItem#2');
  await game.untilSeen('此处尚未镶嵌');
  await game.untilSeen('MartialArtsGemstoneDeployWin/替换');
});

test('the gems of a card that is spent are free again, here and on the server', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE);
  const before = free('ATTACK', 5);
  const spare = MartialArtsModule.ins.cards.find((card) => !card.isWear())?.onlyId ?? 0;
  GemstoneNetCmd.ins.selectStyle(spare, 1);
  GemstoneNetCmd.ins.singleInlay(spare, 1, model().stock.freeStack('ATTACK', 5)?.onlyId ?? '');
  await game.pass(WAY_MS + 50);
  expect(free('ATTACK', 5)).toBe(before - 1);
  MartialArtsNetCmd.ins.maDecompose([spare]);
  await game.pass(WAY_MS + 50);
  expect([free('ATTACK', 5), model().gemstoneStyleInfo(spare)]).toEqual([before, undefined]);
  expectServersCounts();
});

test('a locked slot says what opens it, has no red point, and opens with that level', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE, 'gemSlotLocked');
  const { toasts } = recordTips();
  await tapAndWait('nextBtn', 'selectBtn', 'MarGemstoneItem#3');
  expect([toasts, game.sees('MartialArtsGemstoneDeployWin')]).toEqual([['31级开启'], false]);
  expect([2, 3].map((slot) => game.sees(`MarGemstoneItem#${slot}/redImg`))).toEqual([true, false]);
  reachLevel(31);
  await game.untilSeen('MarGemstoneItem#3/redImg');
});

test('gems are made from items and raised; a failure leaves one, and a double tap pays once', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE, 'gemFails');
  await tapAndWait('upBtn', 'jiaBtn');
  expect(game.text('rateTF')).toBe('');
  game.tap('MartialArtsGemstoneUpWin/upBtn');
  await tapAndWait('MartialArtsGemstoneUpWin/upBtn');
  await game.closeRewards();
  expect([free('ATTACK', 1), game.text('numTF')]).toEqual([16, '1']);

  await tapAndWait('navbar/3级', 'MartialArtsGemstoneUpWin/upBtn');
  expect([game.text('MarGemstoneCompositeFaildScene/amountTF'), free('ATTACK', 2)]).toEqual(['1', 6]);
  const { toasts } = recordTips();
  await tapAndWait(
    'MarGemstoneCompositeFaildScene/点击空白处关闭',
    'jiaTenBtn',
    'jiaBtn',
    'MartialArtsGemstoneUpWin/upBtn',
  );
  expect([toasts, game.sees('合成成功')]).toEqual([['已达到最大可合成数量'], true]);
  expectServersCounts();
});

test('a level-up that has used up no gems leaves them all', async () => {
  await game.login({ stages: ['veteran'] });
  const before = free('ATTACK', 1);
  model().updateLevelUp(model().stock.freeStack('ATTACK', 1)?.id ?? 0, {});
  expect([before, free('ATTACK', 1)]).toEqual([2, 2]);
});

test('a pair for two attributes is dropped with its target, and has to add up', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE, 'gemSucceeds');
  const { toasts } = recordTips();
  await tapAndWait(
    'upBtn',
    'navbar/赤血',
    'navbar/血阳',
    'navbar/4级',
    'onekeyBtn',
    'navbar/5级',
    'MartialArtsGemstoneUpWin/upBtn',
  );
  expect(toasts).toEqual(['宝石消耗不足']);

  await tapAndWait('costItem1', 'MarGemstoneCostSelectItem#2');
  const [attack, crit] = [model().stock.freeStack('ATTACK', 2), model().stock.freeStack('CRIT_DAMAGE', 3)];
  const rules = GemstoneCompsiteMgr.ins;
  const chosen = new Map([['ATTACK', attack?.onlyId ?? '']]);
  expect(rules.doubleAttrGemstoneCosts(level(3, 5), 'CRIT_DAMAGE', chosen)).toEqual([crit]);
  expect(rules.pairIds(level(3, 4), [attack?.onlyId, crit?.onlyId])).toBeUndefined();
  TipsMgr.ins.removeStackOnce();
  await tapAndWait('costItem2', 'MarGemstoneCostSelectItem');
  TipsMgr.ins.removeStackOnce();
  await tapAndWait('MartialArtsGemstoneUpWin/upBtn');
  expect([model().stock.getGemstoneTotalCount('FURY', 5), free('ATTACK', 2), free('CRIT_DAMAGE', 3)]).toEqual([
    1, 7, 3,
  ]);
  expectServersCounts();
});

test('a gem that is chosen before the answer to another stays chosen', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE);
  await tapAndWait('upBtn', 'changeBtn', 'MarGemstoneChangeTypeWin/changeBtn', 'MarGemstoneTransformTypeItem#2');
  const chosen = () => game.text('MarGemstoneChangeTypeWin/selectItem/nameTF');
  const first = chosen();
  game.tap('MarGemstoneChangeTypeWin/sureBtn');
  game.tap('MartialArtsGemstoneChangeItem#9');
  const second = chosen();
  expect(second).not.toBe(first);
  await game.closeRewards();
  expect(chosen()).toBe(second);
});

test('an inlaid gem is taken off and changed into another kind', async () => {
  await open(UiId.MARTIAL_ARTS_GEMSTONE);
  await tapAndWait(
    'upBtn',
    'changeBtn',
    'typeMenu/selectBtn',
    'CommonSelectMenu/赤血',
    'levelMenu/selectBtn',
    'CommonSelectMenu/5级',
    'MarGemstoneChangeTypeWin/changeBtn',
    'MarGemstoneTransformTypeItem#1',
    'MartialArtsGemstoneChangeItem#2',
  );
  game.tap('ConfirmWin/确定');
  // The gem that was chosen before it is still in view.
  game.tap('MarGemstoneChangeTypeWin/sureBtn');
  await game.pass(600);
  expect([free('ATTACK', 5), game.sees('RewardListScene')]).toEqual([2, false]);
  await tapAndWait(
    'MarGemstoneChangeTypeWin/changeBtn',
    'MarGemstoneTransformTypeItem#1',
    'MarGemstoneChangeTypeWin/sureBtn',
  );
  expect([free('ATTACK', 5), free('CRIT_DAMAGE', 5)]).toEqual([1, 2]);
  expectServersCounts();
});

test('the screen of the gear composes all three kinds of recipe from the same gems', async () => {
  await open(UiId.GEMSTONE);
  const { toasts } = recordTips();
  expect(game.sees('GemstoneMainScene/helpBtn')).toBe(true);
  await tapAndWait('tabPanel/镶嵌', 'GemstonePutItem#1', '一键镶嵌', 'tabPanel/合成', 'compositeBtn');
  await game.closeRewards();
  await tapAndWait(
    'navbar/二级',
    'jiaTenBtn',
    'compositeBtn',
    'jianTenBtn',
    'compositeBtn',
    'GemstoneLevelUpSuccessWin/点击空白处关闭',
  );
  expect([free('ATTACK', 1), free('ATTACK', 2)]).toEqual([12, 9]);

  // The second type goes into the first cell.
  game.node('navbar').getComponent(RecipeNav)?.onKind(3);
  await game.pass(100);
  await tapAndWait(
    'jiaBtn',
    'costItem1',
    'GemstoneCompositeSelectItem#2',
    'costItem2',
    'GemstoneCompositeSelectItem',
    'compositeBtn',
  );
  expect([model().stock.getGemstoneTotalCount('FURY', 2), free('ATTACK', 1), free('CRIT_DAMAGE', 1)]).toEqual([
    1, 11, 13,
  ]);
  expect(toasts).toEqual(['该孔位暂未开放', '请先选择装备', '材料不足', '双属性只能单次合成']);
  expectServersCounts();
});

test('a recipe is red only with a free pair, whichever split gives it', async () => {
  await game.login({ stages: ['veteran'] });
  const isRed = (secondAmount: number) => {
    const singleVos = [
      { id: 1, baseId: 1, level: 1, amount: 1 },
      { id: 2, baseId: 1, level: 3, amount: 1 },
      { id: 3, baseId: 2, level: 2, amount: secondAmount },
    ];
    model().onInit({ singleVos });
    return EquipGemstoneCompositeMgr.ins.checkRed(level(3, 5));
  };
  expect([isRed(0), isRed(1)]).toEqual([false, true]);
});

test.each([
  [
    'MartialArtsGemstoneSelectStyleGuide',
    ['MartialArtsOverItem#3', 'tabPanel/注解', 'MartialArtsGemstoneView/selectBtn'],
  ],
  ['MartialArtsGemstoneWearGuide', ['MartialArtsOverItem#1', 'tabPanel/注解', 'MarGemstoneItem#1', 'sureBtn']],
])('%s leads to a card that it can serve', async (template, paths) => {
  await game.login({ stages: ['veteran'] });
  await game.pass(500);
  await followGuide(template, 'martialArtsBtn', ...paths);
  expectServersCounts();
});
