import { expect, test } from 'vitest';
import { HangBattleHelper } from '#battle/modes/hang/HangBattleHelper';
import { GameScreen } from '#engine/camera/GameScreen';
import { TouchInput } from '#engine/input/TouchInput';
import { Director } from '#engine/scene/Director';
import { MainUIMgr } from '#framework/MainUIMgr';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { BagModule } from '#model/bag/BagModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { CostSO } from '#model/reward/CostSO';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { PetModuleIdx as Idx } from '#net/protocol/PetModuleIdx';
import { battleReport } from '#sandbox/battles/battleReport';
import { monsterFighter } from '#sandbox/battles/heroFighter';
import { playerFighter } from '#sandbox/battles/playerFighter';
import petFeature from '#sandbox/features/pet';
import { addPet, removePet } from '#sandbox/pets/roster';
import { COMPANIONS, PetItem } from '#sandbox/tables/pet/companions';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { gain, reachLevel } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { VList } from '#ui/list/VList';
import { NXImage } from '#ui/widgets/NXImage';
import { resetQuestion } from './growth/refunds';
import { PetWin } from './growth/view/PetWin';
import { PetHelper } from './model/PetHelper';
import { PetModule } from './model/PetModule';
import type { PetVo } from './model/PetVo';
import { PetNetCmd } from './PetNetCmd';
import { PetOffer } from './summon/PetOffer';

const veteran = () => game.login({ stages: ['veteran'] });
const roster = () => game.player.stateOf(petFeature);
const owned = (itemId: number) => BagModule.ins.getItemByBaseID(itemId)?.amount ?? 0;
const lineup = () => [0, 1, 2].map((position) => PetModule.ins.getPetByPos(position)?.name);
const named = (name: string) => PetModule.ins.getPets().find((pet) => pet.name === name) as PetVo;
const settle = () => game.pass(500);

async function openPet(name: string): Promise<PetVo> {
  PetWin.openUI(named(name));
  await game.untilSeen('PetBaseInfoView');
  await settle();
  return named(name);
}

async function deploy(slot: string, nthCandidate: number): Promise<void> {
  game.tap(slot);
  await game.untilSeen('PetSwitchItem');
  game.tap(`PetSwitchItem#${nthCandidate}`);
  game.tap('certainBtn');
  await game.untilGone('PetLineupScene');
}

/** Gives the veteran the fragments that are missing for the kind 11. */
function gainFragments(): void {
  for (const record of game.player.give('2_13111_6')) BagModule.ins.writeReward(record);
}

function dropReplyOf(command: number): void {
  game.player.world.cuts.push({ module: Idx.MODULE, command, at: 'reply' });
}

test('an assistant is added and then chosen for the main position: the two swap, also in the idle battle', async () => {
  await veteran();
  await game.open(UiId.PET);
  await deploy('lineupThree', 2);
  expect(lineup()).toEqual(['苏晚晴', '凌破军', '柳轻寒']);

  await deploy('lineupOne', 3);
  expect(lineup()).toEqual(['凌破军', '苏晚晴', '柳轻寒']);
  await game.untilSeen('lineupOne/凌破军');
  await game.untilSeen('lineupTwo/苏晚晴');
  const { ATTACK = 0, DEFEND = 0 } = HangBattleHelper.getPlayerData().values;
  const values = { ATTACK: (ATTACK * 0.6) / 2, DEFEND: DEFEND / 2 };
  expect(HangBattleHelper.getXiaKeData()).toMatchObject({ baseId: 3, skillIds: ['XIAKE_SPEAR_2'], values });
});

test('the lineup editor leaves with its list when everything is closed, and the slot that it held is back', async () => {
  await veteran();
  await game.open(UiId.PET);
  await tapAndWait('lineupOne');
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.untilGone('PetLineupScene');
  await game.open(UiId.PET);
  await game.untilSeen('PetView/lineupOne/苏晚晴');
});

test('every kind of companion hurts the boss', async () => {
  await game.login();
  for (const { id, name } of COMPANIONS) {
    roster().battlePetId = addPet(roster(), id).petId;
    const defender = monsterFighter(1001);
    Object.assign(defender.units[0].values ?? {}, { HP: 1e7, HP_MAX: 1e7, ATTACK: 1 });
    const report = battleReport(game.player.world, { type: 'HANG', attacker: playerFighter(game.player), defender });
    expect(report.allReports, name).toContainEqual(expect.objectContaining({ type: 'Damage', castId: 'A2' }));
  }
});

test('for an empty position the editor proposes a companion who may go there', async () => {
  await veteran();
  await game.open(UiId.PET);
  game.tap('lineupThree');
  await game.untilSeen('PetSwitchItem');
  game.tap('certainBtn');
  await game.untilGone('PetLineupScene');
  expect(lineup()).toEqual(['苏晚晴', '凌破军', expect.any(String)]);
});

test('the position that is edited stays over its place when the screen changes', async () => {
  await veteran();
  await game.open(UiId.PET);
  await tapAndWait('lineupTwo');
  GameScreen.setWindow(1080, 2400);
  Director.ins.event(Director.EVENT_RESIZE);
  await settle();
  const { y } = middleOnScreen(game.node('PetLineupScene/lineupTwo'));
  game.tap('PetLineupScene/closeBtn');
  await game.untilGone('PetLineupScene');
  expect(middleOnScreen(game.node('PetView/lineupTwo')).y).toBeCloseTo(y);
});

test('a late answer leaves the editor open at another position, and when another companion was chosen since', async () => {
  await veteran();
  await game.open(UiId.PET);
  await tapAndWait('lineupThree');
  game.tap('certainBtn');
  game.tap('PetLineupScene/closeBtn');
  game.tap('PetView/lineupTwo');
  await game.until(() => !!lineup()[2], 'the answer');
  await settle();
  expect(game.sees('PetLineupScene')).toBe(true);

  for (const path of ['PetSwitchItem#4', 'certainBtn', 'PetSwitchItem#5']) game.tap(path);
  await game.until(() => lineup()[1] !== '凌破军', 'the answer');
  await settle();
  expect(game.sees('PetLineupScene')).toBe(true);
});

test('a swap whose first half is refused changes nothing', async () => {
  await veteran();
  await game.open(UiId.PET);
  // By then the fight power has been counted, with the true ids.
  await settle();
  const before = { ...roster().assistPets };
  const assistant = roster().petVoList[1];
  if (assistant) assistant.petId = 999;
  await deploy('lineupOne', 2);
  expect(lineup()).toEqual(['苏晚晴', '凌破军', undefined]);
  expect(roster().assistPets).toEqual(before);
});

test('a bond pays its reward, raises the fight power and moves behind those that wait', async () => {
  await veteran();
  const fight = PlayerModule.ins.fight;
  expect(isLit(RedPointId.PET)).toBe(true);
  await game.open(UiId.PET_FETTER);
  await game.untilSeen('PetTrammelItem');
  game.tap('PetTrammelItem#1/激活');
  await game.closeRewards();
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  expect(game.text('PetTrammelItem#1/titleBox/nameTF')).toBe('市井三杰(');
});

test('a new level opens a position, then the souls, before the eyes of the player', async () => {
  // `gemSlotLocked` lowers the veteran's level.
  await game.login({ stages: ['veteran', 'gemSlotLocked'] });
  await game.open(UiId.PET);
  await settle();
  const sign = game.node('lineupThree/addImg').getComponent(NXImage);
  expect(sign?.skin).toBe('img_common_suo01');
  reachLevel(40);
  await game.until(() => sign?.skin === 'img_common_jh02', 'the position');
  await openPet('苏晚晴');
  expect(game.sees('觉醒')).toBe(false);
  reachLevel(60);
  await game.untilSeen('觉醒');
  expect(isLit(RedPointId.PET_SOUL_RED)).toBe(true);
});

test('two quick taps pay one level; a star shows what was before it', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  const wine = owned(PetItem.WINE);
  PetHelper.ins.petLvUp(pet.vo);
  PetHelper.ins.petLvUp(pet.vo);
  await game.untilSeen('PetWin/2阶63级');
  await settle();
  expect([pet.level, owned(PetItem.WINE)]).toEqual([63, wine - 8]);

  game.tap('PetWin/升星');
  await game.untilSeen('PetUpStarView/135');
  gain('2_13101_200');
  const { x, y } = middleOnScreen(game.node('PetUpStarView/upBtn'));
  game.tapAt({ x, y });
  TouchInput.ins.start(x, y);
  await game.untilSeen('PetUpStarResultScene/700');
  TouchInput.ins.end(x, y);
  await settle();
  expect([pet.stage, game.sees('PetUpStarResultScene/600')]).toEqual([7, true]);
});

test('what a reply brings is seen on the tab to which the player has turned meanwhile', async () => {
  await veteran();
  await openPet('苏晚晴');
  await tapAndWait('PetWin/升星', 'PetWin/洗炼', 'PetWin/详情');
  game.tap('PetBaseInfoView/upBtn');
  game.tap('PetWin/升星');
  await game.untilSeen('PetUpStarView/2阶63级');
  game.tap('PetUpStarView/upBtn');
  game.tap('PetWin/洗炼');
  await game.untilSeen('PetWashView/3级');
});

test('the third star opens the wash, whose tab can be seen meanwhile', async () => {
  await veteran();
  await openPet('柳轻寒');
  expect(game.node('PetWin/洗炼').gray).toBe(true);
  await tapAndWait('PetWin/升星', 'PetUpStarView/upBtn');
  await game.untilSeen('PetUpStarResultScene');
  expect(game.node('PetWin/洗炼').gray).toBe(false);
});

test('the point of the wash goes out with a lock that makes it too dear', async () => {
  await veteran();
  for (const cost of game.player.take(`2_${PetItem.WASH_LOCK}_30`)) BagModule.ins.writeCost(cost);
  await openPet('苏晚晴');
  await tapAndWait('PetWin/洗炼');
  expect(isLit(RedPointId.PET_BAPTIZE)).toBe(true);
  await tapAndWait('PetWashView/buffOne/lockBtnTF');
  expect(isLit(RedPointId.PET_BAPTIZE)).toBe(false);
});

test('a wash spares the locked passive, and neither its roll nor the choice is lost with a reply', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  game.tap('PetWin/洗炼');
  await game.untilSeen('PetWashView/锁定');
  game.tap('buffOne/lockBtnTF');
  // The price doesn't count the lock yet.
  game.tap('PetWashView/upBtn');
  await game.untilSeen('lockCostBox');
  await settle();
  expect(game.sees('PetWashResultScene')).toBe(false);
  const locked = { ...pet.vo.buffVos?.[0] };

  dropReplyOf(Idx.SUCCINCT);
  game.tap('PetWashView/upBtn');
  await game.untilSeen('PetWashResultScene');
  const roll = { ...pet.vo.succinctBuffList };
  dropReplyOf(Idx.SUCCINCT_OPERATION);
  game.tap('saveResultBtn');
  await game.untilGone('PetWashResultScene');
  expect(pet.vo.buffVos).toEqual({ 0: locked, ...roll });
});

test('a soul rises, and the passive that is chosen for a new place completes its level', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  game.tap('awakeBtn');
  await game.untilSeen('PetSoulWin/二阶');
  await tapAndWait('soulBtn');
  expect(game.sees('PetSoulWin/三阶')).toBe(true);

  game.tap('soulBtn');
  await game.untilSeen('PetSoulSkillItem#2');
  const { buffId } = pet.skillTemp[2] ?? {};
  game.tap('PetSoulSkillItem#2/chooseBtn');
  await game.untilGone('PetSoulSkillWin');
  await game.untilSeen('PetSoulWin/四阶');
  expect([pet.buffMap[4]?.buffId, pet.skillTemp]).toEqual([buffId, {}]);
});

test('two quick taps raise a soul by one level, as the next one is dearer', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  for (const record of [pet.vo, roster().petVoList[0]]) Object.assign(record ?? {}, { soulLevel: 4 });
  await tapAndWait('awakeBtn');
  const soulBtn = middleOnScreen(game.node('soulBtn'));
  game.tapAt(soulBtn);
  await game.until(() => pet.soulLevel > 4, 'the level');
  game.tapAt(soulBtn);
  await settle();
  expect(pet.soulLevel).toBe(5);
});

test('a choice of passives that comes late is not shown to a player who has left, and waits', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  await tapAndWait('awakeBtn', 'soulBtn');
  game.tap('soulBtn');
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.until(() => Object.keys(pet.skillTemp).length > 0, 'the choice');
  await settle();
  expect(game.sees('PetSoulSkillWin')).toBe(false);
  await openPet('苏晚晴');
  await tapAndWait('awakeBtn', 'soulBtn');
  expect(game.sees('PetSoulSkillWin')).toBe(true);
});

test('after a soul level that is lost with the line, the next choice learns only its own passive', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  await tapAndWait('awakeBtn', 'soulBtn');
  game.tap('soulBtn');
  await game.untilSeen('PetSoulSkillItem#2');
  const { buffId } = pet.skillTemp[2] ?? {};
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.SOUL_LEVEL_UP, at: 'request' });
  game.tap('PetSoulSkillItem#2/chooseBtn');
  await game.untilGone('PetSoulSkillWin');
  await game.until(() => Object.keys(named('苏晚晴').skillTemp).length === 1, 'the new line');

  game.tap('soulBtn');
  await game.tapWhenSeen('PetSoulSkillItem#1/chooseBtn');
  await game.untilSeen('PetSoulWin/四阶');
  expect(Object.entries(named('苏晚晴').buffMap).slice(4)).toEqual([['4', expect.objectContaining({ buffId })]]);
  expect(resetQuestion(named('苏晚晴'))).toContain('侠魂悟出的被动将会遗忘');
});

test('a reset shows its whole price and keeps the stars; a release lowers the fight power', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  const passives = Object.values(pet.buffMap).map(({ buffId }) => buffId);
  game.tap('resetBtn');
  await game.untilSeen('PetCostConfirmWin');
  expect(game.text('PetCostConfirmWin/costBox/totalLabel')).toBe('/70');
  game.tap('PetCostConfirmWin/确定');
  await game.closeRewards();
  expect([pet.level, pet.soulLevel, pet.stage]).toEqual([1, 0, 6]);
  expect(Object.values(pet.buffMap).map(({ buffId }) => buffId)).toEqual(passives);

  for (const kept of ['沈青衣', '凌破军', '铁断江']) PetHelper.ins.releasePet(named(kept).petId);
  await settle();
  expect(game.sees('PetCostConfirmWin')).toBe(false);

  const fight = PlayerModule.ins.fight;
  game.tap('PetWin/closeBtn');
  await game.untilGone('PetWin');
  await openPet('阿牛');
  game.tap('freeBtn');
  await game.untilSeen('PetCostConfirmWin');
  game.tap('PetCostConfirmWin/确定');
  await game.closeRewards();
  await game.untilGone('PetWin');
  expect(named('阿牛')).toBeUndefined();
  expect(PlayerModule.ins.fight).toBeLessThan(fight);
});

test('a question about a reset pays for none when an earlier one is answered meanwhile', async () => {
  await veteran();
  const pet = await openPet('苏晚晴');
  await tapAndWait('resetBtn');
  const gold = CurrencyMgr.ins.deduceNumByCode(1);
  PetNetCmd.ins.resetPet(pet.petId);
  await game.closeRewards();
  await tapAndWait('PetCostConfirmWin/确定');
  expect(CurrencyMgr.ins.deduceNumByCode(1)).toBe(gold - 70);
});

test('enough fragments become a companion; new login data drops the lost and keeps the objects of the rest', async () => {
  await veteran();
  gainFragments();
  await game.untilSeen('PetLotteryGetScene/顾长风');
  expect([PetModule.ins.hasPet(11), owned(13_111)]).toEqual([true, 0]);
  await tapAndWait('PetLotteryGetScene/clickBox');
  expect(game.sees('PetLotteryGetScene')).toBe(false);

  const stays = named('苏晚晴');
  for (const pet of roster().petVoList.filter(({ baseId }) => baseId === 7)) removePet(roster(), pet);
  addPet(roster(), 12);
  game.player.world.cutLines();
  await game.until(() => PetModule.ins.hasPet(12), 'the new login data');
  expect([named('阿牛'), named('苏晚晴') === stays]).toEqual([undefined, true]);
});

test('a companion who stands among rewards for the first time is presented after their list', async () => {
  await veteran();
  const rewards = game.player.give('103_12_1,103_4_1');
  for (const reward of rewards) RewardModel.ins.inPack(reward);
  RewardListScene.openTips(rewards);
  await game.closeRewards();
  await game.untilSeen('PetLotteryGetScene/叶寒汀');
  await tapAndWait('PetLotteryGetScene/clickBox');
  expect(game.sees('PetLotteryGetScene')).toBe(false);
});

test('a composition without an answer is asked for once more, and no more', async () => {
  await veteran();
  const { cuts } = game.player.world;
  const silence = () => ({ module: Idx.MODULE, command: Idx.COMPOSITE_FRAGMENT, at: 'silence' }) as const;
  cuts.push(silence(), silence(), silence());
  gainFragments();
  await game.pass(20_000);
  expect(cuts).toHaveLength(1);
});

test('the counters of the offer start again with a companion of high quality, or at their limit', async () => {
  await game.login();
  const cases = [
    { kinds: [4, 6], from: [1, 5], to: [2, 0] },
    { kinds: [4], from: [2, 5], to: [0, 0] },
    { kinds: [7], from: [1, 18], to: [1, 19] },
    { kinds: [7], from: [1, 19], to: [1, 0] },
  ] as const;
  for (const { kinds, from, to } of cases) {
    const offer = new PetOffer({ defineQualities: from[0], floodRefresh: from[1] });
    offer.refresh(Object.fromEntries(kinds.map((petId, key) => [key, { petId, wish: false }])), false);
    expect([offer.floodTimes, offer.floodRefresh]).toEqual(to);
  }
});

test('a swallowed twin leaves the list and becomes a star; a cell is paid for', async () => {
  await veteran();
  const [eater, food] = PetModule.ins.getPets().filter(({ baseId }) => baseId === 9) as [PetVo, PetVo];
  await game.open(UiId.PET);
  PetNetCmd.ins.swallow(eater.petId, [food.petId]);
  await game.untilSeen('PetUpStarResultScene');
  expect([eater.stage, PetModule.ins.getPet(food.petId)]).toEqual([2, undefined]);
  await tapAndWait('PetUpStarResultScene/hintTF');

  const costs = new CostSO('0_1_100');
  const before = costs.parser?.getTotalNum() ?? 0;
  PetHelper.ins.buyCell({ costs });
  await tapAndWait('ConfirmWin/确定');
  expect(costs.parser?.getTotalNum()).toBe(before - 100);
});

test('of 200 cards only those in view are made, and the last can be reached', async () => {
  await veteran();
  while (roster().petVoList.length < 200) addPet(roster(), 10, { level: 2 });
  game.player.world.cutLines();
  await game.until(() => PetModule.ins.petCount === 200, 'the new login data');
  await game.open(UiId.PET);
  await game.untilSeen('PetView/已生效(9)');
  await game.untilAnswered();
  expect(game.sees('cardOne#6')).toBe(false);
  game.node('PetView/panel').getComponent(VList)?.scrollToBottom(null);
  await tapAndWait('PetView/panel/1级');
  expect(game.sees('PetWin/1级')).toBe(true);
});

test('the slot in the lineup editor shows who is chosen, also after a reconnection', async () => {
  await veteran();
  await game.open(UiId.PET);
  await tapAndWait('lineupThree', 'PetSwitchItem#2');
  const chosen = game.text('PetLineupScene/lineupThree/nameTF');
  const { petList } = PetModule.ins;
  game.player.world.cutLines();
  await game.until(() => PetModule.ins.petList !== petList, 'the reconnection');
  await settle();
  expect(game.text('PetLineupScene/lineupThree/nameTF')).toBe(chosen);
});

test('a companion who joins while the lineup editor is open can be chosen', async () => {
  await veteran();
  await game.open(UiId.PET);
  await tapAndWait('lineupThree');
  const choices = () => game.node('PetLineupScene/petList').getComponent(VList)?.array?.length ?? 0;
  const before = choices();
  gain([{ type: 'PET', code: 11, amount: 1 }]);
  await settle();
  expect(choices()).toBe(before + 1);
});
