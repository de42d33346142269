import { expect, test } from 'vitest';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { BagModule } from '#model/bag/BagModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { EquipmentModuleIdx as Idx } from '#net/protocol/EquipmentModuleIdx';
import equipment, { dropSoul } from '#sandbox/features/equipment';
import mail from '#sandbox/features/mail';
import { SOUL_DEW, SOUL_SAND, singleIdOf, suitPieceIdOf } from '#sandbox/tables/gear/souls';
import { EquipmentRefineStageConfigLO } from '#tables/gear/EquipmentRefineStageConfigLO';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { NXImage } from '#ui/widgets/NXImage';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { EquipmentModule } from './EquipmentModule';
import { EquipmentState } from './EquipmentState';
import { EquipmentSuitMgr } from './EquipmentSuitMgr';
import { EquipmentWashMgr } from './wash/EquipmentWashMgr';

const DETAIL = 'EquipmentWearReplaceWin/replaceView';
const onServer = () => game.player.stateOf(equipment);
const bag = () => EquipmentModule.ins.getFilterEquipment();

const gainSoul = (code: number) => gain({ type: 'EQUIPMENT', code, amount: 1 });

test('a soul brings the fight power that its comparison promised, the last piece of a suit too', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  const worn = [...EquipmentModule.ins.equipmentTypeMap.values()];
  expect(worn.map(({ diffFight }) => Math.round(Math.abs(diffFight)))).toEqual(worn.map(() => 0));
  const lastPiece = bag().find(({ suitType }) => suitType === 'SHUANG');
  const promised = lastPiece?.totalFight;
  EquipmentModule.ins.setOperate(EquipmentState.WEAR, lastPiece?.id ?? 0);
  await game.pass(WAY_MS + 50);
  expect([EquipmentSuitMgr.ins.curEquiptNum('SHUANG'), PlayerModule.ins.fight]).toEqual([6, promised]);
  expect(
    EquipmentModule.ins
      .getAttr()
      ?.slice(-3)
      .map(({ type }) => type),
  ).toEqual(['HIT', 'CRITICAL', 'DAMAGE_BOOST']);

  // The first tap misses the button, and the window stays.
  await tapAndWait('EquipmentBaseItem#1', `${DETAIL}/infoNode`, `${DETAIL}/穿戴`);
  expect(EquipmentModule.ins.equipmentTypeVo('WEAPON')?.name).toBe('太虚剑魄');
  expect(
    bag()
      .map(({ id }) => id)
      .sort(),
  ).toEqual(
    onServer()
      .curEquipInfos.map(({ id }) => id)
      .sort(),
  );
});

test('one slot is refined, then all until the material is spent and the red point goes out', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  await tapAndWait('WEAPON');
  gain(`2_${SOUL_SAND}_100`);
  await game.pass(WAY_MS + 50);
  expect(game.text(`${DETAIL}/costBox/label`)).toBe('3100');
  // The window has come up over 一键强化, and the second of two quick taps isn't meant for its button.
  const button = middleOnScreen(game.node(`${DETAIL}/强化`));
  game.tapAt(button);
  await game.pass(200);
  game.tapAt(button);
  await game.pass(400);
  expect(game.text('WEAPON/levelTF')).toBe('5级');
  expect(isLit(RedPointId.EQUIPMENT_REFINE)).toBe(true);
  await tapAndWait('一键强化');
  for (const { type, refineLevel } of Object.values(onServer().slotInfos)) {
    expect(EquipmentModule.ins.equipmentSlotLevel(type)).toBe(refineLevel);
  }
  expect([isLit(RedPointId.EQUIPMENT_REFINE), game.sees('deployItems/redImg')]).toEqual([false, false]);
});

test('a slot at the cap has neither a price nor a red point', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  const refineLevel = EquipmentRefineStageConfigLO.getLast()?.level ?? 0;
  EquipmentModule.ins.allStrengthenHandler({ WEAPON: { type: 'WEAPON', refineLevel } });
  await game.pass(100);
  expect(game.sees('WEAPON/redImg')).toBe(false);
  await tapAndWait('WEAPON');
  expect([game.sees(`${DETAIL}/已满级`), game.sees(`${DETAIL}/costBox`)]).toEqual([true, false]);
});

test('a soul spared by hand, a locked one and one gained meanwhile survive a decomposition by quality', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  const plain = () => bag().filter(({ quality }) => quality === 1);
  await tapAndWait(
    'disintBtn',
    'filterBox/珍品',
    'filterBox/上品',
    'menu',
    'CommonSelectMenu/良品',
    'EquipmentBaseItem#1/checkBox',
  );
  const spared = plain().find(({ isDecom }) => !isDecom);
  const locked = plain().find(({ isDecom }) => isDecom);
  EquipmentModule.ins.setOperate(EquipmentState.LOCK, locked?.id ?? 0, true);
  gainSoul(singleIdOf(1, 11));
  await game.pass(WAY_MS + 50);
  const others = bag().length - plain().length;
  await tapAndWait('确认分解');
  await game.closeRewards();
  expect(new Set(plain().map(({ id }) => id))).toEqual(new Set([spared?.id, locked?.id, onServer().lastId]));
  expect(onServer().curEquipInfos).toHaveLength(others + 3);
});

test('after a reconnection no quality is ticked, as no soul is marked any more', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  await tapAndWait('disintBtn', 'filterBox/珍品');
  const seen = () => [game.sees('filterBox/checkImg'), bag().some(({ isDecom }) => isDecom)];
  expect(seen()).toEqual([true, true]);
  game.player.world.cutLines();
  await game.until(() => !seen().includes(true), 'both to go');
});

test('a soul whose lock went down with the line is shown locked after the reconnection', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  await tapAndWait('EquipmentBaseItem#1');
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.LOCKED, at: 'reply' });
  await tapAndWait(`${DETAIL}/suoBtn`);
  const picture = game.node(`${DETAIL}/suoImg`).getComponent(NXImage);
  await game.until(() => picture?.skin === 'img_qh_suo', 'the lock');
});

test('a full bag sends a soul to the mail until room is bought', async () => {
  await openAsVeteran(UiId.EQUIPMENT, 'soulBagFull');
  expect(gainSoul(singleIdOf(1, 0))).toMatchObject([{ mail: true }]);
  await tapAndWait('storageAddBtn', 'EquipmentStorageWin/确定');
  gainSoul(singleIdOf(1, 0));
  await game.pass(WAY_MS + 50);
  expect(game.text('storageNumTF')).toBe('61/70');
});

test('the first drop that fills the bag comes with a letter, because enemies drop no more', async () => {
  await game.login({ stages: ['veteran', 'soulBagFull'] });
  const { player } = game;
  const hunt = () => {
    onServer().curEquipInfos.pop();
    return Array.from({ length: 200 }, () => dropSoul(player)).flat().length;
  };
  expect([hunt(), hunt()]).toEqual([1, 1]);
  expect(player.stateOf(mail).receives.filter(({ title }) => title === '器魂仓库已满')).toHaveLength(1);
});

test('one tap activates all that waits in the handbook; the next opens the entry and its preview', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  await tapAndWait('handBooksBtn', 'EquipmentHandBooksWin/套装', 'EquipmentHandBookCell/霜华履灵');
  await game.closeRewards();
  expect(isLit(RedPointId.EQUIPMENT_HANDBOOK)).toBe(false);
  expect(onServer().activeEquip).toEqual(expect.arrayContaining(onServer().historyEquipBaseIds));
  await tapAndWait('EquipmentHandBookCell/霜华履灵', `${DETAIL}/detailBtn#1`);
  expect(game.sees('EquipmentPreViewEntriesWin/防御')).toBe(true);
  gainSoul(suitPieceIdOf(1, 10));
  await game.until(() => isLit(RedPointId.EQUIPMENT_HANDBOOK), 'the next entry');
  const tabs = [UiId.EQUIPMENT_COMPS_HANDBOOK, UiId.EQUIPMENT_SUIT_HANDBOOK];
  expect(tabs.filter(isLit)).toEqual([UiId.EQUIPMENT_SUIT_HANDBOOK]);
});

test('a locked entry raises the price and survives the wash; leaving asks, and saving reaches the fight power', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  const soul = EquipmentModule.ins.equipmentTypeVo('WEAPON');
  const [kept] = soul?.randomAttrs ?? [];
  const place = 1 + EquipmentModule.ins.hasEquipmentMap.filter(({ quality }) => quality > 4).length;
  await tapAndWait('tabPanel/洗练', 'checkBtn', `EquipmentWashView/EquipmentBaseItem#${place}`, `${DETAIL}/放入`);
  for (const row of [1, 2, 3]) await tapAndWait(`EquipmentWashEntryItem#${row}/lockDiImg`);
  expect([soul?.getSuoList(), game.text('curItem1/totalLabel')]).toEqual([[0, 1], '/8']);
  await tapAndWait('washBtn', 'EquipmentDeplaoyAWashScene/closeBtn');
  const washed = [...(soul?.washRandomAttrs ?? [])];
  await tapAndWait('ConfirmWin/保存');
  expect([soul?.randomAttrs, washed[0], soul?.washTimes]).toEqual([washed, kept, 1]);
  expect(AttributeMgr.ins.getBeforeObj()[AttrSourceType.EQUIPMENT]).toEqual(EquipmentModule.ins.getAttr());
  expect(game.sees('EquipmentDeplaoyAWashScene')).toBe(false);
});

test('a waiting result is shown first, outlasts a question that is closed unanswered, and can be dropped', async () => {
  await openAsVeteran(UiId.EQUIPMENT, 'washWaiting');
  const soul = EquipmentWashMgr.ins.waitingSoul;
  const before = soul?.randomAttrs;
  await tapAndWait('EquipmentWashEntryItem#2/lockDiImg');
  ConfirmWin.closeUI();
  await game.pass(300);
  expect([game.sees('saveBtn'), soul?.getSuoList()]).toEqual([true, [0]]);
  await tapAndWait('EquipmentWashView/deployItem', `${DETAIL}/取出`, 'ConfirmWin/不保存', `${DETAIL}/取出`);
  gainSoul(singleIdOf(1, 0));
  await game.pass(100);
  expect([soul?.randomAttrs, soul?.hasWaitingWash, game.sees('checkBtn')]).toEqual([before, false, true]);
});

test('what was locked for a wash is free again once the scene was left with its result dropped', async () => {
  await openAsVeteran(UiId.EQUIPMENT, 'washWaiting');
  const soul = EquipmentWashMgr.ins.waitingSoul;
  expect(soul?.getSuoList()).not.toEqual([]);
  await tapAndWait('EquipmentDeplaoyAWashScene/closeBtn', 'ConfirmWin/不保存');
  expect([soul?.hasWaitingWash, soul?.getSuoList()]).toEqual([false, []]);
});

test('a wash whose reply went down with the line is found waiting after the reconnection', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  await tapAndWait('tabPanel/洗练', 'checkBtn', 'EquipmentWashView/EquipmentBaseItem#1', `${DETAIL}/放入`);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WASH, at: 'reply' });
  await tapAndWait('washBtn');
  await game.untilSeen('saveBtn');
  const soul = EquipmentWashMgr.ins.waitingSoul;
  const washed = soul?.washRandomAttrs;
  await game.pass(1000);
  await tapAndWait('saveBtn');
  expect([soul?.randomAttrs, game.sees('saveBtn')]).toEqual([washed, false]);
});

test('two quick taps wash once: the first result has to be seen', async () => {
  await openAsVeteran(UiId.EQUIPMENT, 'washWaiting');
  const before = BagModule.ins.getItemNumByBaseID(SOUL_DEW);
  const button = middleOnScreen(game.node('washBtn'));
  game.tapAt(button);
  await game.pass(250);
  game.tapAt(button);
  await game.pass(500);
  expect(BagModule.ins.getItemNumByBaseID(SOUL_DEW)).toBe(before - 4);
});

test('a question about one result saves no other that came meanwhile', async () => {
  await openAsVeteran(UiId.EQUIPMENT, 'washWaiting');
  const soul = EquipmentWashMgr.ins.waitingSoul;
  const [before, asked] = [soul?.randomAttrs, soul?.washRandomAttrs];
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WASH, at: 'late' });
  await tapAndWait('washBtn', 'EquipmentDeplaoyAWashScene/closeBtn');
  await game.until(() => soul?.washRandomAttrs !== asked, 'the new result');
  await game.pass(500);
  await tapAndWait('ConfirmWin/保存');
  expect([soul?.randomAttrs, soul?.hasWaitingWash, game.sees('saveBtn')]).toEqual([before, true, true]);
});

test('a result that came behind the other tab is shown before it is asked about', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  await tapAndWait('tabPanel/洗练', 'checkBtn', 'EquipmentWashView/EquipmentBaseItem#1', `${DETAIL}/放入`);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WASH, at: 'late' });
  await tapAndWait('washBtn', 'tabPanel/装配');
  await game.until(() => !!EquipmentWashMgr.ins.waitingSoul, 'the result');
  await tapAndWait('EquipmentDeplaoyAWashScene/closeBtn');
  expect([game.sees('saveBtn'), game.sees('ConfirmWin')]).toEqual([true, false]);
  await tapAndWait('EquipmentDeplaoyAWashScene/closeBtn', 'ConfirmWin/不保存');
  expect(game.sees('EquipmentDeplaoyAWashScene')).toBe(false);
});

test('a soul whose wash is unanswered stays in the slot', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  await tapAndWait('tabPanel/洗练', 'checkBtn', 'EquipmentWashView/EquipmentBaseItem#1', `${DETAIL}/放入`);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WASH, at: 'late' });
  const slot = 'EquipmentWashView/deployItem';
  for (const path of ['washBtn', `${slot}/removeBtn`, slot, 'tabPanel/装配', 'tabPanel/洗练']) {
    game.tap(path);
    await game.pass(300);
  }
  expect([game.sees(slot), game.sees(DETAIL)]).toEqual([true, false]);
});

test('a result that was seen is asked about on the other tab, too', async () => {
  await openAsVeteran(UiId.EQUIPMENT, 'washWaiting');
  await tapAndWait('tabPanel/装配', 'EquipmentDeplaoyAWashScene/closeBtn', 'ConfirmWin/保存');
  expect(game.sees('EquipmentDeplaoyAWashScene')).toBe(false);
});

test('a wash whose reply is lost blocks the next for two seconds only', async () => {
  await openAsVeteran(UiId.EQUIPMENT, 'washWaiting');
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WASH, at: 'silence' });
  await tapAndWait('washBtn', 'washBtn');
  expect(EquipmentWashMgr.ins.isDirty).toBe(true);
  await game.pass(2000);
  expect(EquipmentWashMgr.ins.isDirty).toBe(false);
});

test.each([
  ['EquipmentLineupGuide', 'EquipmentBaseItem#1', 'wearBtn'],
  ['EquipmentUpgradeGuide', 'WEAPON', 'strengthenBtn'],
])('%s leads from the hub over %s to %s', async (template, soul, button) => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CULTIVATE_ENTER);
  await game.pass(500);
  await followGuide(template, 'equipmentBtn', soul, `${DETAIL}/${button}`);
});

test('for a task that counts the worn souls the hand leads to empty slots, and hides when none can be filled', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  const guide = GuideSettingLO.getMultiOne(['template', 'param'], ['EquipmentLineupGuide', 'EMPTY']);
  await followGuide(guide, 'EquipmentBaseItem#5', `${DETAIL}/wearBtn`);
  GuideMgr.ins.check(guide);
  await game.pass(1500);
  expect([onServer().slotInfos.JEWELRY?.equipmentInfo?.level, game.sees('GuideHandItem')]).toEqual([12, false]);
});

test('while a soul is being put on, the hand leads back to none', async () => {
  await openAsVeteran(UiId.EQUIPMENT);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.WEAR_EQUIP, at: 'late' });
  await followGuide('EquipmentLineupGuide', 'EquipmentBaseItem#1', `${DETAIL}/wearBtn`);
  expect([game.sees(DETAIL), game.sees('GuideHandItem')]).toEqual([false, false]);
  await game.untilSeen('GuideHandItem');
});
