import { expect, test } from 'vitest';
import { MartialArtsSelectMgr } from '#features/martialArts/growth/MartialArtsSelectMgr';
import { MartialArtsNetCmd } from '#features/martialArts/MartialArtsNetCmd';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { BagModule } from '#model/bag/BagModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import mail from '#sandbox/features/mail';
import forge from '#sandbox/features/martialArtsEquip';
import { equipItemId } from '#sandbox/tables/martialArtsEquip/equips';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { isHandOn } from '#test/driver/isHandOn';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { MartialArtsEquipMgr } from './model/MartialArtsEquipMgr';
import { MartialArtsEquipRefineCostVoData } from './model/MartialArtsEquipRefineCostVoData';
import { MartialArtsEquipUpQualityEquipCostWin } from './raise/MartialArtsEquipUpQualityEquipCostWin';

const equipment = () => MartialArtsEquipMgr.ins;
const worn = (slot: number) =>
  MartialArtsModule.ins.martialArtsVoToOnlyId(MartialArtsModule.ins.mainSlot2Id[slot])?.wornPieces() ?? [];
const slot = (place: number) => `MartialArtsEquipEnterItem#${place}`;
const place = (index: number) => `MartialArtsEquipUpQualityCostItem#${index}/qualityKImg`;
const RAISE = 'MartialArtsEquipDetailWin/sureBtn';

test('one key takes a full set off and wears the best free pieces; a piece is taken from another card', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  const fight = PlayerModule.ins.fight;
  await tapAndWait('一键卸下');
  expect(worn(1)).toEqual([]);
  expect(PlayerModule.ins.fight).toBeLessThan(fight);

  await game.pass(500);
  await tapAndWait(slot(2), '穿戴#2');
  expect(worn(1).map(({ quality }) => quality)).toEqual([3]);
  await tapAndWait(slot(3), '替换', 'ConfirmWin/确定');
  expect([worn(1).length, worn(2).length]).toEqual([2, 1]);

  // The third slot's piece makes room for a better one; the second has none of a higher quality.
  await game.pass(2500);
  const before = PlayerModule.ins.fight;
  await tapAndWait('一键上阵');
  expect(worn(1).map(({ quality }) => quality)).toEqual([4, 3, 4, 5]);
  expect(game.text('addFightTF')).toBe(`+${StringUtil.num2Wan(PlayerModule.ins.fight - before)}`);
  expect(
    worn(1)[0]
      ?.activateSuitInfo()
      .map(({ num, total, los }) => [num, total, los.length]),
  ).toEqual([[3, 4, 1]]);
});

test('a tap that follows a late answer at once takes nothing off again', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  await tapAndWait('一键卸下');
  await game.pass(500);
  const button = middleOnScreen(game.node('一键上阵'));
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.EQUIP_WEAR, at: 'late' });
  game.tapAt(button);
  await game.until(() => worn(1).length === 4, 'the pieces');
  await game.pass(100);
  game.tapAt(button);
  await game.pass(500);
  expect(worn(1).length).toBe(4);
});

test('the choice for a slot follows pieces that were worn by a lost reply', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  await tapAndWait('一键卸下');
  await game.pass(500);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.EQUIP_WEAR, at: 'reply' });
  game.tap('一键上阵');
  game.tap(slot(1));
  await game.untilSeen('MartialArtsEquipReplaceItem#1/穿戴');
  await game.untilSeen('MartialArtsEquipReplaceItem#1/卸下');
});

test('the level tab counts a set that comes off when the player has already turned to it', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  await tapAndWait('tabPanel/升级', 'tabPanel/招式');
  game.tap('一键卸下');
  game.tap('tabPanel/升级');
  await game.until(() => worn(1).length === 0, 'the reply');
  await game.pass(100);
  const [life] = MartialArtsSelectMgr.ins.selectMartialArtsVo()?.roleShowAttrs().baseAttrs ?? [];
  expect(game.sees(`MartialArtsUpgradView/${AttributeMgr.getAlterTrans(life)[1]}`)).toBe(true);
});

test('a tap adds one item, holding many; the preview is what the refining brings, once for two taps', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP, 'rich');
  await tapAndWait(slot(1), RAISE);
  const choice = MartialArtsEquipRefineCostVoData.ins;
  const cell = 'MartialArtsEquipRefineCostItem#1';
  game.tap(`${cell}/clickBox`);
  game.tap(`${cell}/clickBox`);
  game.tap(`${cell}/jianBtn`);
  expect(choice.curTotalExp).toBe(100);
  game.hold(`${cell}/clickBox`, 800);
  game.frames(2);
  const { curTotalExp, newLv } = choice;
  expect(newLv).toBeGreaterThan(15);
  const exp = worn(1)[0]?.totalExp ?? NaN;
  game.tap('MartialArtsEquipRefineView/sureBtn');
  await tapAndWait('MartialArtsEquipRefineView/sureBtn');
  expect([worn(1)[0]?.level, worn(1)[0]?.totalExp, choice.curTotalExp]).toEqual([newLv, exp + curTotalExp, 0]);

  await tapAndWait('一键添加');
  expect(game.text('nextLevelTF')).toBe('Lv.40(max)');
  await tapAndWait('MartialArtsEquipRefineView/nextBtn');
  expect([equipment().selectEquipVo, choice.curTotalExp]).toEqual([worn(1)[2], 0]);
});

test('refining all by one key announces the next refine master', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  await tapAndWait('一键强化');
  await game.untilSeen('MartialArtsEquipRefineMasterUpWin');
  await game.pass(500);
  expect(['preLevelTF', 'curLevelTF', 'conTF'].map((name) => game.text(name))).toEqual([
    '2',
    '3',
    '全身招式强化达到15级',
  ]);
});

test('the furnace takes the picked pieces and rises; one key spares what the lineup could wear', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  const [free, level] = [equipment().freePieces().length, MartialArtsModule.ins.equipSmeltLevel];
  const wanted = [...equipment().wantedPieces()];
  await tapAndWait(slot(1), RAISE, '熔炉', '一键选择');
  equipment().decomposeSetting.saveSettingInfo(5);
  await tapAndWait('MartialArtsEquipDecomposeItem#1', '分解');
  expect(equipment().freePieces().length).toBe(free - 5);
  expect(equipment().freePieces()).toEqual(expect.arrayContaining(wanted));
  expect(MartialArtsModule.ins.equipSmeltLevel).toBeGreaterThan(level);
});

test('a stage fails, then succeeds with an item; the last one opens the quality tab', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP, 'stageFails');
  await tapAndWait(slot(1), RAISE, '升阶', 'MartialArtsEquipUpStageView/sureBtn');
  expect([worn(1)[0]?.stage, game.sees('升品')]).toEqual([2, false]);
  await tapAndWait('extraCostBox', '凝神香');
  expect(game.text('successRateTF')).toBe('80.0%');
  await game.pass(200);
  await tapAndWait('MartialArtsEquipUpStageView/sureBtn');
  expect([worn(1)[0]?.stage, worn(1)[0]?.equipAttrs.length]).toEqual([3, 2]);
  expect([game.sees('升品'), game.text('limitDescTF')]).toEqual([true, '提升品质后可继续升阶']);
});

test('two quick taps pay for one stage when the first succeeds', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  game.player.stateOf(forge).luck = 3;
  await tapAndWait(slot(3), RAISE, '升阶');
  const stage = equipment().selectEquipVo?.stage ?? NaN;
  const button = middleOnScreen(game.node('MartialArtsEquipUpStageView/sureBtn'));
  game.tapAt(button);
  await game.pass(250);
  game.tapAt(button);
  await game.pass(500);
  expect(equipment().selectEquipVo?.stage).toBe(stage + 1);
});

test('a stage that is certain takes no item, although one was put in, and the hand asks for none', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  const plain = equipment()
    .freePieces()
    .find(({ quality, type }) => quality === 1 && type === 1);
  const wearIds = [plain?.onlyId ?? 0];
  MartialArtsNetCmd.ins.equipWear([{ id: MartialArtsModule.ins.mainSlot2Id[1] ?? 0, wearIds }]);
  await game.until(() => !!plain?.martialArtsVo, 'the piece to be worn');
  const incense = () => BagModule.ins.getItemNumByBaseID(equipItemId('INCENSE'));
  const owned = incense();
  await tapAndWait(slot(1), RAISE, '升阶');
  expect([game.text('successRateTF'), game.sees('extraRedImg')]).toEqual(['100.0%', false]);
  GuideMgr.ins.check(GuideSettingLO.getMultiOne(['template'], ['MartialArtsEquipUpStageGuide']));
  await game.until(() => isHandOn('MartialArtsEquipUpStageView/sureBtn'), 'the hand on the button');
  await tapAndWait('extraCostBox', '凝神香', 'MartialArtsEquipUpStageView/sureBtn');
  expect([plain?.stage, incense()]).toEqual([1, owned]);
  expect(game.text('successRateTF')).toBe('100.0%');
  await tapAndWait('MartialArtsEquipUpStageView/sureBtn');
  expect(incense()).toBe(owned - 1);
});

test('a quality rise consumes a free and a worn piece, and keeps the experience', async () => {
  await openAsVeteran(UiId.MARTIAL_ARTS_EQUIP);
  const exp = worn(1)[1]?.totalExp;
  await tapAndWait(slot(2), RAISE, '升品', place(1), '选择#1', 'MartialArtsEquipUpQualityView/sureBtn');
  expect(worn(1)[1]?.quality).toBe(3);
  await tapAndWait(place(2), '选择#1', 'MartialArtsEquipUpQualityCostItem#2/changeBtn', '选择#3');
  game.tap('ConfirmWin/确定');
  // The free piece that was chosen before it is still in view.
  MartialArtsEquipUpQualityEquipCostWin.closeUI();
  game.tap('MartialArtsEquipUpQualityView/sureBtn');
  await game.pass(600);
  expect(worn(1)[1]?.quality).toBe(3);
  await tapAndWait('MartialArtsEquipUpQualityView/sureBtn');
  expect([worn(1)[1]?.quality, worn(1)[1]?.totalExp, worn(2).length]).toEqual([4, exp, 1]);
  // The experience of the pieces that were spent comes back by mail.
  expect(game.player.stateOf(mail).receives.at(-1)?.title).toBe('招式返还');
  expect(game.sees('MartialArtsEquipLevelAttrWin')).toBe(true);
  expect(equipment().selectEquipVo).toBe(worn(2)[0]);
});

test('a piece whose kind changes is offered to other cards, and one that is spent leaves its slot', async () => {
  await game.login({ stages: ['veteran'] });
  const [onlyId = 0] = equipment().equipReplaceOnlyIds(2, 'DAO').slice(-1);
  equipment().updateEquipQualityUp([], { id: onlyId, baseId: 432, level: 0, stage: 0 });
  expect(['DAO', 'JIAN'].map((type) => equipment().equipReplaceOnlyIds(2, type).includes(onlyId))).toEqual([
    false,
    true,
  ]);

  const spent = worn(1)[0]?.onlyId ?? 0;
  const card = worn(1)[0]?.martialArtsVo;
  equipment().writeCost({ type: 'MARTIAL_ARTS_EQUIP', code: 341, amount: 1, contents: { id: spent } });
  equipment().updateEquipDecompose([spent]);
  expect(Object.keys(card?.equipIds ?? {})).toEqual(['2', '3', '4']);
});

test('the hand spends the free piece that least was put into', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(500);
  const guide = 'MartialArtsEquipUpQualityGuide';
  await followGuide(guide, 'martialArtsBtn', 'MartialArtsOverItem#1', '招式');
  const rising = MartialArtsSelectMgr.ins
    .selectMartialArtsVo()
    ?.wornPieces()
    .find(({ type }) => type === 2);
  const [first = 0, second = 0] = equipment().equipCostOnlyIds(rising?.quality ?? 0, [rising?.onlyId ?? 0]);
  const baseId = equipment().equipVoToOnlyId(first)?.baseId ?? 0;
  equipment().equipVoToOnlyId(first)?.updateVo({ id: first, baseId, level: 0, stage: 1 });
  await followGuide(guide, slot(2), RAISE, '升品', place(1));
  game.tapAt(middleOnScreen(game.node('GuideHandItem')));
  await followGuide(guide, 'MartialArtsEquipUpQualityView/sureBtn');
  expect([first, second].map((id) => !!equipment().equipVoToOnlyId(id))).toEqual([true, false]);
});

test.each([
  ['Refine', [slot(2), RAISE, 'MartialArtsEquipRefineCostItem#1/clickBox', 'MartialArtsEquipRefineView/sureBtn']],
  [
    'UpStage',
    [
      slot(3),
      RAISE,
      '升阶',
      'extraCostBox',
      'MartialArtsEquipStageExtraCostItem#2',
      'MartialArtsEquipUpStageView/sureBtn',
    ],
  ],
  ['UpQuality', [slot(2), RAISE, '升品', place(1), '选择#1', 'MartialArtsEquipUpQualityView/sureBtn']],
  ['Wear', [slot(1), 'MartialArtsEquipReplaceItem#1/sureBtn']],
])('the guide %s leads to its button', async (name, paths) => {
  await game.login({ stages: ['veteran'] });
  await game.pass(500);
  await followGuide(`MartialArtsEquip${name}Guide`, 'martialArtsBtn', 'MartialArtsOverItem#1', '招式', ...paths);
});
