import { expect, test } from 'vitest';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { PetModule } from '#features/pet/model/PetModule';
import { Enum } from '#framework/core/Enum';
import { LineupModuleIdx } from '#net/protocol/LineupModuleIdx';
import savedLineups from '#sandbox/features/lineup';
import { drag } from '#test/driver/drag';
import { game } from '#test/driver/GameDriver';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { LineupFightCollector } from './LineupFightCollector';
import { LineupMgr } from './LineupMgr';
import { LineupModule } from './LineupModule';
import type { LineupPreset } from './LineupPreset';
import { LineupPresetMiddleware } from './LineupPresetMiddleware';
import { LineupTabType } from './LineupTabType';
import { LineupUtil } from './LineupUtil';
import { handOutRoles } from './lineupRules';

class Valley {
  readonly lineupType = new Enum('EVIL_VALLEY');
}

const onServer = () => game.player.stateOf(savedLineups);
const edited = (index: number) => LineupMgr.ins.getLineup(index);
const cardsOfKind = (baseId: number) => MartialArtsModule.ins.cards.filter((card) => card.baseId === baseId);

async function openEditor(properties?: Partial<LineupPreset>) {
  const wait = { isOver: false };
  void LineupUtil.openLineup(Valley, properties).then(() => {
    wait.isOver = true;
  });
  await game.untilSeen('LineupMAItem');
  await game.pass(400);
  return wait;
}

test.each([
  { roles: [0, 7, 7], owned: [7, 8, 9], expected: [7, 8, 9] },
  { roles: [9, 0, 8], owned: [7, 8, 9], expected: [9, 7, 8] },
  { roles: [7, 7, 0], owned: [7], expected: [7, 7, 0] },
])('lineups with the roles $roles get $expected', ({ roles, owned, expected }) => {
  const lineups = roles.map((role) => ({ role }));
  handOutRoles(lineups, owned);
  expect(lineups.map(({ role }) => role)).toEqual(expected);
});

test('a veteran fills lineups, exchanges roles, swaps and resets them, and the server has the result', async () => {
  await game.login({ stages: ['veteran'] });
  expect(game.sees('FightChangeScene')).toBe(false);
  const first = structuredClone(LineupModule.ins.getLineup(1)?.info);
  const wait = await openEditor();
  const tips = recordTips();
  expect(Object.keys(edited(2)?.mainSlot2Id ?? {}), 'the spent card has left its place').toEqual(['1', '3']);

  await tapAndWait('阵容贰', 'mainList/LineupMAItem#1');
  expect(tips.toasts).toEqual(['已在其他阵容上阵']);
  expect(game.text('board/maBox1/levelTF'), 'the level that the best cards share with it').toBe('60级');
  await tapAndWait('LineupTabItem#3', 'petList/LineupListItem#1');
  expect(PetModule.ins.getPet(edited(2)?.battlePetId)).toBeDefined();
  await tapAndWait('LineupTabItem#5', 'weaponList/LineupListItem#1');
  expect(Object.keys(edited(2)?.dartsIds ?? {})).toEqual(['1']);
  await tapAndWait('board/weaponBox');
  expect(edited(2)?.dartsIds).toEqual({});

  const roles = [1, 2, 3].map((index) => edited(index)?.role);
  await tapAndWait('changeBtn', 'LineupRoleItem#1', 'LineupRoleSelectWin/sureBtn', 'ConfirmWin/确定');
  expect([2, 1, 3].map((index) => edited(index)?.role)).toEqual(roles);

  await tapAndWait('settingBtn');
  await drag('LineupPreviewItem#1', 'LineupPreviewItem#3');
  await tapAndWait('LineupDragList/closeBtn', 'resetBtn', 'ConfirmWin/确定');
  expect(LineupModule.ins.getLineup(1)?.info, 'nothing is saved so far').toEqual(first);
  expect(wait.isOver).toBe(false);

  await tapAndWait('LineupScene/sureBtn');
  await game.until(() => wait.isOver, 'the wait to end');
  expect(onServer().choices).toEqual({ EVIL_VALLEY: [1, 2, 3] });
  expect(onServer().lineupInfos[3]).toEqual({ ...first, role: roles[1] });
  expect([1, 2, 3].map((index) => LineupModule.ins.getLineup(index)?.isEmpty())).toEqual([true, true, false]);

  const saved = LineupModule.ins.getLineup(3);
  game.player.line?.cut();
  await game.until(() => ![saved, undefined].includes(LineupModule.ins.getLineup(3)), 'the reconnection');
  expect(LineupModule.ins.getLineup(3)?.info).toEqual(saved?.info);
});

test('a reconnection drops nothing that is being edited', async () => {
  await game.login({ stages: ['veteran'] });
  await openEditor();
  await tapAndWait('resetBtn', 'ConfirmWin/确定', 'LineupMAItem#1');
  const mine = structuredClone(edited(1)?.mainSlot2Id);
  const saved = LineupModule.ins.getLineup(1);
  game.player.line?.cut();
  await game.until(() => ![saved, undefined].includes(LineupModule.ins.getLineup(1)), 'the reconnection');
  await tapAndWait('LineupScene/sureBtn');
  expect(onServer().lineupInfos[1]?.mainSlot2Id).toEqual(mine);
});

test('who may stand where, and what the lineup is worth', async () => {
  await game.login({ stages: ['veteran'] });
  const manager = LineupMgr.ins;
  const model = MartialArtsModule.ins;
  const [deployed, spare] = cardsOfKind(12);
  expect(manager.isSameTypeMartialArtsInLineup(spare?.onlyId ?? 0)).toBe(deployed?.onlyId);

  manager.lineupType = 3;
  const bare = LineupFightCollector.ins.fight;
  for (const card of [...model.deployedCards()].reverse()) manager.lineupMA(card);
  expect(edited(3)?.assistSlot2Id[1], 'the footwork comes last and finds its place').toBe(model.assistSlot2Id[1]);
  expect(LineupFightCollector.ins.fight).toBeGreaterThan(bare);

  const pets = PetModule.ins.getPets().slice(0, 4);
  for (const pet of pets) manager.lineupPet(pet);
  expect(pets.map(({ petId }) => manager.isPetLineup(petId))).toEqual([true, true, true, false]);
  manager.reset();
  expect(LineupFightCollector.ins.fight).toBe(bare);

  // Without a main companion, an assistant who is tapped leaves and doesn't take that place, too.
  for (const pet of [...pets.slice(0, 3), ...pets.slice(0, 2)]) manager.lineupPet(pet);
  PetModule.ins.delPet(pets[2]?.petId ?? 0);
  manager.dropSpent();
  expect(pets.map(({ petId }) => manager.isPetLineup(petId))).toEqual([false, false, false, false]);
});

test('a preset shapes the editor, and the wait outlasts the scene of a card', async () => {
  await game.login();
  expect(LineupModule.ins.isEmpty()).toBe(true);
  let finish: (() => void) | undefined;
  const wait = await openEditor({
    confirmText: '挑战',
    lineupNum: 2,
    excludes: [LineupTabType.PET],
    onClose: (done) => {
      finish = done;
    },
  });
  expect(['挑战', '阵容叁', '侠客'].map((text) => game.sees(`LineupScene/${text}`))).toEqual([true, false, false]);

  game.hold('LineupMAItem#1', 1500);
  await game.untilSeen('MartialArtsUpgradStarScene');
  await tapAndWait('MartialArtsUpgradStarScene/closeBtn');
  expect(edited(1)?.mainSlot2Id).toEqual({});

  await tapAndWait('LineupMAItem#1', 'LineupScene/closeBtn');
  expect(wait.isOver).toBe(false);
  finish?.();
  await game.until(() => wait.isOver, 'the wait to end');
  expect(LineupModule.ins.isEmpty()).toBe(false);
  expect(onServer().choices).toEqual({ EVIL_VALLEY: [1, 2, 3] });
});

test('the wait for the editor ends although the line breaks as it closes', async () => {
  await game.login();
  const wait = await openEditor();
  game.player.world.cuts.push({ module: LineupModuleIdx.MODULE, command: LineupModuleIdx.DEPLOY_CHOICE, at: 'reply' });
  await tapAndWait('LineupScene/closeBtn');
  expect(wait.isOver).toBe(false);
  await game.until(() => wait.isOver, 'the wait to end');
});

test('a companion that is raised in the window over the editor is shown as it is now', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  await openEditor();
  await tapAndWait('LineupTabItem#3');
  const level = () => game.text('petList/LineupListItem#1/levelTF');
  const [pet] = LineupPresetMiddleware.ins.getPets();
  const before = pet?.level ?? 0;
  game.hold('petList/LineupListItem#1', 1500);
  await game.untilSeen('PetWin');
  await tapAndWait('PetWin/升级');
  await tapAndWait('PetWin/closeBtn');
  expect(pet?.level).toBeGreaterThan(before);
  expect(level()).toBe(`${pet?.level}级`);
});
