import { expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { GuideMgr } from '#main/guides/GuideMgr';
import { BagModule } from '#model/bag/BagModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { SuperPetModuleIdx as Idx } from '#net/protocol/SuperPetModuleIdx';
import superPets from '#sandbox/features/superPet';
import tasks from '#sandbox/features/task';
import { HOUR_MS } from '#sandbox/game/WorldClock';
import { Item } from '#sandbox/tables/superPet/beasts';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { isHandOn } from '#test/driver/isHandOn';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain, lose, reachLevel } from '#test/driver/onServer';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { isLit } from '#test/isLit';
import { NXImage } from '#ui/widgets/NXImage';
import { SuperPetIncubateMgr } from './den/SuperPetIncubateMgr';
import { SuperPetLearnMgr } from './develop/SuperPetLearnMgr';
import { SuperPetSealMgr } from './develop/SuperPetSealMgr';
import { SuperPetSwallowMgr } from './develop/SuperPetSwallowMgr';
import { SuperPetHandBookMgr } from './handbook/SuperPetHandBookMgr';
import { SuperPetModule } from './model/SuperPetModule';
import { SuperPetDenState } from './superPetTypes';

const RESULT = 'SuperPetSuccessScene';
const CHANGE = 'SuperPetDevelopSkillChangeScene';

const owned = (itemId: number) => BagModule.ins.getItemNumByBaseID(itemId);
const petCount = () => SuperPetModule.ins.getAllPets().length;
const inBattle = () => SuperPetModule.ins.getCurBattleVo();
const skills = () =>
  inBattle()
    ?.getPassiveSkillVos(true)
    .map((skill) => `${skill.skillName}${skill.skillLevel}`);
const dropReplyOf = (command: number) => game.player.world.cuts.push({ module: Idx.MODULE, command, at: 'reply' });

async function tap(...paths: string[]): Promise<void> {
  for (const path of paths) {
    await game.untilSeen(path);
    game.frames(2);
    game.tap(path);
    await game.pass(100);
  }
}

const chooseMaterial = (button: string, name: string) =>
  tap(button, `SuperPetSurveySelectPetWin/petList/${name}`, 'SuperPetSurveySelectPetWin/sureBtn');

test('a den is bought, an egg sped up with bought and owned items, and its pet shown once after the hammer', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  const den = 'SuperPetIncubateDenItem#5';
  await tap('孵化', `${den}/maskBox`, 'unLockBtn', `${den}/addImg`, '紫霞灵蛋', 'startBtn');
  lose({ type: 'ITEM', code: 1702, amount: owned(1702) });
  const hourglasses = owned(1701);
  await tap(`${den}/timeBox`, 'SpeedUpItem#1/useBtn');
  await game.until(() => game.text('SpeedUpItem#1/useAllBtn/label') === '使用×5', 'the hatching to be shorter');
  await tap('SpeedUpItem#2/purchaseBtn', 'CommonBuyWin/购买');
  await game.untilGone('SuperPetIncubateSpeedUpWin');
  expect([owned(1701), owned(1702)]).toEqual([hourglasses - 1, 0]);

  const before = petCount();
  game.tap(`${den}/eggBox`);
  game.tap(`${den}/eggBox`);
  await game.untilSeen(`${den}/hammerSpine`);
  expect(game.sees(RESULT)).toBe(false);
  game.tap(`${den}/timeBox`);
  await game.untilSeen('正在获取宠物');
  await tap(`${RESULT}/hintTF`);
  await game.pass(1000);
  expect([game.sees(RESULT), petCount()]).toEqual([false, before + 1]);
  expect(game.sees(`${den}/addImg`)).toBe(true);
});

test('a den can be opened as soon as the level and the money are there, also under its open window', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  const den = 'SuperPetIncubateDenItem#6';
  reachLevel(119);
  await game.until(() => PlayerModule.ins.level === 119, 'the lower level');
  await tap('孵化', `${den}/maskBox`);
  const isReady = () => [
    game.node('SuperPetUnlockWin/markImg').getComponent(NXImage)?.skin,
    game.sees(`${den}/redImg`),
  ];
  expect(isReady()).toEqual(['cross', false]);
  reachLevel(120);
  await game.until(() => `${isReady()}` === 'check,true', 'the level');
  lose(`0_1_${CurrencyMgr.ins.deduceNumByCode(1)}`);
  await game.until(() => `${isReady()}` === 'check,false', 'the money to go');
});

test.each([0, 200])('a hatched pet is shown although the tab is left %i ms after the tap', async (ms) => {
  await openAsVeteran(UiId.SUPER_PET);
  await tap('孵化');
  game.tap('SuperPetIncubateDenItem#1/eggBox');
  await game.pass(ms);
  game.tap('图鉴');
  await game.untilSeen(RESULT);
});

test('two eggs hatch side by side', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await game.skip(2 * HOUR_MS);
  await tap('孵化');
  const before = petCount();
  const eggs = [1, 2].map((den) => middleOnScreen(game.node(`SuperPetIncubateDenItem#${den}/eggBox`)));
  for (const egg of eggs) game.tapAt(egg);
  await game.until(() => petCount() === before + 2, 'both pets');
});

test('eggs of two kinds that hatch in turn still bring every pet that they name, with any passive', async () => {
  await game.login();
  const menagerie = game.player.stateOf(superPets);
  const hatched = Array.from({ length: 40 }, (_, index) => {
    menagerie.petInfo.incubateMap[0] = { baseId: index % 2 ? 6602 : 6601, endTime: 0 };
    superPets.answers?.[Idx.DRAW_INCUBATE]?.(menagerie, { index: 0 }, game.player);
    return menagerie.pets.at(-1);
  });
  const plain = hatched.filter((_, index) => index % 2 === 0);
  expect(new Set(plain.map((pet) => pet?.baseId))).toEqual(new Set([4, 5]));
  expect(new Set(plain.map((pet) => pet?.skillInfo[0]?.skillId)).size).toBeGreaterThan(4);
});

test('at the task to hatch a pet the hand comes by itself, once an egg is ripe, and to that one', async () => {
  await openAsVeteran(UiId.SUPER_PET_INCUBATE);
  const dens = SuperPetIncubateMgr.ins;
  const now = TimerMgr.time;
  dens.init();
  dens.updateIncubateVo(0, { info: { baseId: 6602, endTime: now + HOUR_MS } });
  dens.updateIncubateVo(1, { info: { baseId: 6601, endTime: now + 5000 } });
  // The eggs in the bag and the dens that can be bought light it long before.
  expect(isLit(RedPointId.SUPER_PET_INCUBATE)).toBe(true);
  const task = TaskTrunkConfigLO.getMultiOne(['desc'], ['孵出1只灵宠']);
  GuideMgr.ins.check(GuideSettingLO.get(task?.guideId ?? 0));
  await game.pass(4000);
  expect(game.sees('GuideHandItem')).toBe(false);
  await game.pass(2500);
  expect(isHandOn('SuperPetIncubateDenItem#2/eggBox')).toBe(true);
});

test('all pets of one reward are shown, one after the other', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  gain('1012_10_1,1012_8_1');
  await tap(`${RESULT}/白泽`, `${RESULT}/九色鹿`);
  await game.untilGone(RESULT);
});

test('the entry lights up when an egg arrives, and again when it has hatched', async () => {
  await game.login({ stages: ['veteran'] });
  const { petInfo } = game.player.stateOf(superPets);
  const empty = () => ({ baseId: 0, endTime: 0 });
  Object.assign(game.player.stateOf(superPets), { pets: [] });
  Object.assign(petInfo, { historyStars: {}, handbooksLevel: 0, incubateMap: { ...Array.from({ length: 6 }, empty) } });
  game.player.take('2_6601_2,2_6602_1,2_6603_1');
  game.player.world.cutLines();
  await game.until(() => petCount() === 0, 'new login data');
  await game.pass(100);
  expect(isLit(RedPointId.SUPER_PET)).toBe(false);

  gain('2_6601_1');
  await game.until(() => isLit(RedPointId.SUPER_PET), 'the dot');
  await game.open(UiId.SUPER_PET_INCUBATE);
  await tap('SuperPetIncubateDenItem#1/addImg', '青纹灵蛋', 'startBtn');
  await game.until(() => !isLit(RedPointId.SUPER_PET), 'the dot to go out');
  await game.until(() => isLit(RedPointId.SUPER_PET), 'the egg to hatch');
  expect(SuperPetIncubateMgr.ins.getIncubateState(0)).toBe(SuperPetDenState.LOCK_HAS_EGG_DONE);
});

test('a level is paid once; a short one takes the whole points that there are', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  game.tap('upgradeBtn');
  game.tap('upgradeBtn');
  await game.until(() => inBattle()?.level !== 36, 'the level');
  await game.pass(500);
  expect([inBattle()?.level, owned(Item.FOOD)]).toEqual([37, 8000 - 250]);

  lose({ type: 'ITEM', code: Item.FOOD, amount: owned(Item.FOOD) - 7 });
  await game.until(() => owned(Item.FOOD) === 7, 'the food to go');
  await tap('upgradeBtn');
  await game.untilSeen('GainWayWin');
  await game.until(() => owned(Item.FOOD) < 7, 'the food to be eaten');
  expect([inBattle()?.exp, owned(Item.FOOD)]).toEqual([3, 1]);
});

test('another pet is deployed, gets a slot, and inherits up to the previewed level', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await chooseMaterial('changeBtn', '墨竹熊');
  await game.until(() => inBattle()?.name === '墨竹熊', 'the other pet');
  await tap('SuperPetSurveyView/SuperPetSurveyPassiveSkillItem#5', 'ConfirmWin/确定');
  await game.until(() => inBattle()?.getPassiveSkillVos().length === 5, 'the slot');

  await tap('inheritBtn', 'targetItem', 'SuperPetSurveySelectPetItem#1');
  expect(game.sees('选择继承宠物')).toBe(false);
  await tap('selectItem', 'SuperPetSurveySelectPetItem#1');
  expect(game.text('afterTF')).toBe('继承后可达');
  const preview = game.text('extendLevelTF');
  await tap('SuperPetSurveyExtendWin/sureBtn');
  await game.untilSeen(RESULT);
  expect(`${inBattle()?.level}级`).toBe(preview);
  expect(game.player.stateOf(tasks).heights['SUPER_PET_LEVEL'], 'the tasks hear of it').toBe(inBattle()?.level);
  expect(SuperPetModule.ins.getPetVosByBaseId(9)).toEqual([]);
});

test('the player is told beforehand when a pet would inherit more than its limit takes', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  Object.assign(SuperPetModule.ins.getAllPets().find(({ name }) => name === '金睛虎')?.['_vo'] ?? {}, { level: 80 });
  await tap('inheritBtn', 'selectItem', 'SuperPetSurveySelectPetItem#1', 'targetItem', 'SuperPetSurveySelectPetItem#8');
  expect([game.text('afterTF'), game.text('extendLevelTF')]).toEqual(['多余经验会流失，可达', '40级']);
});

test('an appointed skill is devoured by a full pet and replaces a slot; another material drops the appointment', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await tap('cultivateBtn');
  await chooseMaterial('preBox', '金睛虎');
  await tap('passiveSkillBox/SuperPetDevelopPassiveSkillItem#2');
  await chooseMaterial('resetBtn', '墨竹熊');
  expect(game.sees('costBox')).toBe(false);

  await tap('passiveSkillBox/SuperPetDevelopPassiveSkillItem#2', 'devourBtn');
  await game.until(() => owned(Item.INCENSE) === 4, 'the price to be paid');
  expect(inBattle()?.intelligence).toBe(560);
  await tap(`${CHANGE}/slotBox/SuperPetSurveyPassiveSkillItem#2`, `${CHANGE}/sureBtn`, `${RESULT}/厚皮`);
  expect(skills()).toEqual(['利爪3', '疾风2', '凶性3', '护主3']);
  expect([inBattle()?.intelligence, inBattle()?.activeSkillLevel, SuperPetSwallowMgr.ins.outcome]).toEqual([
    690,
    4,
    undefined,
  ]);
});

test('no pet is spent on one that can gain nothing more, and a full one learns the first skill that it lacks', async () => {
  await game.login({ stages: ['veteran'] });
  const [full, learned, alike, weak] = game.player.stateOf(superPets).pets;
  if (!full || !learned || !alike || !weak) throw new Error('The veteran has fewer pets');
  Object.assign(full, { intelligence: 1000, activeSkillLevel: 5, level: 100, exp: 0 });
  full.skillInfo[0] = { ...full.skillInfo[0], skillLevel: 5 };
  weak.skillInfo = { 0: { ...full.skillInfo[0], skillLevel: 1 } };
  alike.skillInfo = { 0: { ...full.skillInfo[1], skillLevel: 1 } };
  learned.skillInfo = { 0: { ...full.skillInfo[1], skillLevel: 1 }, 1: { skillId: 105, skillLevel: 1 } };
  game.player.world.cutLines();
  await game.until(() => inBattle()?.level === 100, 'new login data');
  await game.open(UiId.SUPER_PET);
  const toast = vi.spyOn(App.tips, 'toast');
  const before = petCount();

  await tap('inheritBtn', 'selectItem', 'SuperPetSurveySelectPetItem#1', 'targetItem', 'SuperPetSurveySelectPetItem#1');
  expect([game.text('targetTF'), game.sees('afterBox')]).toEqual(['已达等级上限', false]);
  await tap('SuperPetSurveyExtendWin/sureBtn');
  expect(toast).toHaveBeenLastCalledWith('继承宠物已达等级上限，无法再获得经验');
  await tap('SuperPetSurveyExtendWin/closeBtn', 'cultivateBtn');
  await chooseMaterial('preBox', '赤狐');
  await tap('devourBtn');
  expect(toast).toHaveBeenLastCalledWith('灵宠资质已满，也没有新技能可获得');
  // A skill below its limit is for the server to judge: the local one raises none.
  await chooseMaterial('resetBtn', '玄猫');
  await tap('devourBtn');
  await game.until(() => !!toast.mock.lastCall?.[0].includes('灵宠资质已满'), 'the refusal');
  expect(petCount()).toBe(before);

  await chooseMaterial('resetBtn', '金睛虎');
  await tap('devourBtn');
  await game.untilSeen(`${CHANGE}/鹰眼`);
  expect(petCount()).toBe(before - 1);
});

test('a devouring counts although its tab is left before the reply, and the next tab no longer lists who was devoured', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await tap('cultivateBtn', 'SuperPetDevelopWin/封印', 'SuperPetDevelopWin/吞噬');
  await chooseMaterial('preBox', '玄猫');
  game.tap('devourBtn');
  game.tap('SuperPetDevelopWin/封印');
  expect(game.sees('SuperPetSealView/玄猫')).toBe(true);
  await game.untilGone('SuperPetSealView/玄猫');
  expect(inBattle()?.intelligence).toBe(625);
});

test('a devouring counts at once when its window is closed during the effect', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await tap('cultivateBtn');
  await chooseMaterial('preBox', '玄猫');
  await tap('devourBtn');
  expect(inBattle()?.intelligence).toBe(560);
  await tap('SuperPetDevelopWin/closeBtn');
  await game.untilGone('SuperPetDevelopWin');
  expect(inBattle()?.intelligence).toBe(625);
});

test('a skill waits through a lost reply, and its window closes when the lost answer has counted', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await tap('cultivateBtn');
  await chooseMaterial('preBox', '金睛虎');
  dropReplyOf(Idx.SWALLOW);
  await tap('devourBtn');
  await game.untilSeen(`${CHANGE}/铁骨`);
  dropReplyOf(Idx.SWALLOW_CONFIRM);
  await tap(`${CHANGE}/cancelBtn`);
  await game.untilGone(CHANGE);
  expect([inBattle()?.swallowSkill, skills()?.length]).toEqual([null, 4]);
});

test('what was chosen for inheriting, devouring and sealing outlasts a reconnection', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  const reconnect = async () => {
    game.player.world.cutLines();
    await game.until(() => !game.player.line?.isInGame, 'the line to break');
    await game.until(() => !!game.player.line?.isInGame, 'the new line');
    await game.pass(1000);
  };
  await tap('inheritBtn', 'targetItem', 'SuperPetSurveySelectPetItem#1', 'selectItem', 'SuperPetSurveySelectPetItem#1');
  await reconnect();
  expect(game.sees('SuperPetSurveyExtendWin/afterBox')).toBe(true);

  await tap('SuperPetSurveyExtendWin/closeBtn', 'cultivateBtn');
  await chooseMaterial('preBox', '墨竹熊');
  await tap('passiveSkillBox/SuperPetDevelopPassiveSkillItem#2');
  await reconnect();
  expect(SuperPetSwallowMgr.ins.appointSkillVo?.skillName).toBe('疾风');

  await tap('SuperPetDevelopWin/封印', 'SuperPetSealView/玄猫');
  await reconnect();
  await tap('SuperPetSealView/SuperPetDevelopPassiveSkillItem');
  dropReplyOf(Idx.SKILL_BOOK_SEAL);
  await reconnect();
  await tap('SuperPetSealView/sureBtn');
  await game.until(() => !SuperPetSealMgr.ins.selectVo, 'the skill to be gone');
  expect(game.sees('SuperPetSealView/玄猫')).toBe(false);
});

test('a book raises a known skill or replaces another, and a sealed skill becomes a book, until none is left', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await tap('cultivateBtn', '学习', '2级厚皮', 'learnBtn', 'SuperPetSuccessGetSkillScene/hintTF');
  await tap('1级铁骨', 'learnBtn', `${CHANGE}/slotBox/SuperPetSurveyPassiveSkillItem#4`, `${CHANGE}/sureBtn`);
  await tap('SuperPetSuccessGetSkillScene/护主');
  expect(skills()).toEqual(['利爪3', '厚皮4', '凶性3', '铁骨1']);

  await tap('封印', 'SuperPetSealView/玄猫', 'SuperPetSealView/SuperPetDevelopPassiveSkillItem');
  game.tap('SuperPetSealView/sureBtn');
  game.tap('SuperPetSealView/墨竹熊');
  await game.closeRewards();
  expect(SuperPetSealMgr.ins.selectVo?.name).toBe('墨竹熊');
  expect(SuperPetLearnMgr.ins.getSkillBookVo(1081)?.bookNum).toBe(1);
  expect(game.sees('SuperPetSealView/玄猫')).toBe(false);
  expect(isLit(RedPointId.SUPER_PET_SEAL)).toBe(true);
  for (const { id } of SuperPetSealMgr.ins.getSealPetVo()) SuperPetModule.ins.recoverPetVo(id);
  SuperPetModule.ins.updateRed();
  expect(isLit(RedPointId.SUPER_PET_SEAL)).toBe(false);
});

test.each([
  ['a book above the quality', 1035, 0, '学习的技能等级超过品质上限'],
  ['a known skill into another slot', 1042, 1, '请选择相同类型的技能'],
  ['a raise beyond the quality', 1042, 0, '学习的技能等级超过品质上限'],
  ['a book that is not owned', 1081, 2, '技能书不足'],
])('a plain pet refuses %s', async (_case, bookId, slot, reason) => {
  await game.login({ stages: ['veteran'] });
  const toast = vi.spyOn(App.tips, 'toast');
  expect(SuperPetLearnMgr.ins.isCanC2SLearnSkill(5, bookId, slot)).toBe(false);
  expect(toast).toHaveBeenCalledWith(reason);
});

test('one tap enters every kind, and of the levels taken only the highest counts', async () => {
  await openAsVeteran(UiId.SUPER_PET);
  await tap('图鉴', '白泽', 'SuperPetDetialWin/closeBtn');
  expect(SuperPetHandBookMgr.ins.getOneKeyActiveOrUpgradeIds()).toEqual([1, 2, 6]);
  await tap('SuperPetHandBookItem#6/badge');
  await game.closeRewards();
  await tap('handbookRewBtn', 'SuperPetGalleryItem#1/领取');
  await game.closeRewards();
  expect(SuperPetHandBookMgr.ins.getAttrs()).toEqual([{ type: 'ATTACK', value: 210 }]);
  expect(isLit(RedPointId.SUPER_PET_HANDBOOK)).toBe(false);
});

test.each([
  [
    'SuperPetIncubateGuide',
    ['CommonFrameTabBtn#2', 'SuperPetIncubateDenItem#1/addImg', 'SuperPetIncubateSelectDenItem#3', 'startBtn'],
  ],
  ['SuperPetDeployGuide', ['changeBtn']],
  ['SuperPetUpgradeGuide', ['upgradeBtn']],
])('%s leads from the hub to its button', async (template, paths) => {
  await game.login({ stages: ['veteran'] });
  SuperPetIncubateMgr.ins.updateOpenIncubate(0);
  await game.open(UiId.CULTIVATE_ENTER);
  await game.pass(500);
  await followGuide(template, 'superPetBtn', ...paths);
});
