import { expect, test } from 'vitest';
import { GmNetCmd } from '#features/debug/GmNetCmd';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { ImmortalModuleIdx as Idx } from '#net/protocol/ImmortalModuleIdx';
import { battleReport } from '#sandbox/battles/battleReport';
import { playerFighter } from '#sandbox/battles/playerFighter';
import immortals from '#sandbox/features/immortal';
import player from '#sandbox/features/player';
import tasks from '#sandbox/features/task';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { reachLevel } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { NXImage } from '#ui/widgets/NXImage';
import { ImmortalDeployWin } from './deploy/ImmortalDeployWin';
import { ImmortalDetailScene } from './detail/ImmortalDetailScene';
import { ImmortalModule } from './ImmortalModule';
import { ImmortalNetCmd } from './ImmortalNetCmd';
import type { ImmortalVoData } from './ImmortalVoData';

const [LUO_SHUI, YUN_ZHONG, QING_LIAN] = [7501, 7502, 7503];
const onServer = () => game.player.stateOf(immortals);

function immortal(id: number): ImmortalVoData {
  const found = ImmortalModule.ins.getImmortalById(id);
  if (!found) throw new Error(`No immortal ${id}`);
  return found;
}

async function visit(id: number): Promise<void> {
  await game.login({ stages: ['veteran'] });
  ImmortalDetailScene.openUI(immortal(id));
  await game.pass(300);
}

test('an invited immortal costs its cards and brings fight power; one behind a condition stays away', async () => {
  await visit(QING_LIAN);
  const { fight } = PlayerModule.ins;
  expect(immortal(QING_LIAN).totalAttr).toEqual([]);
  const button = middleOnScreen(game.node('unlockBtn'));
  game.tapAt(button);
  await game.untilSeen('manageBtn');
  // The second tap of a double one gives no gift.
  game.tapAt(button);
  await game.pass(600);
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  expect(immortal(QING_LIAN).exp).toBe(0);

  ImmortalDetailScene.openUI(immortal(7508));
  await tapAndWait('unlockBtn');
  expect([game.text('unlockConTF'), immortal(7508).isUnlock]).toEqual(['解锁条件：达到140级', false]);
});

test('the server invites nobody before the level that they ask for, and opens no slot', async () => {
  await visit(QING_LIAN);
  const { toasts } = recordTips();
  const before = structuredClone(onServer());
  game.player.stateOf(player).playerVo.level = 69;
  ImmortalNetCmd.ins.netUnlock(QING_LIAN);
  ImmortalNetCmd.ins.netBattle({ 3: LUO_SHUI });
  await game.pass(300);
  expect([toasts.map((toast) => toast.slice(0, 4)), onServer()]).toEqual([['等级不足', '等级不足'], before]);
  GmNetCmd.ins.gmJumpVerify();
  await game.pass(300);
  ImmortalNetCmd.ins.netBattle({ 3: LUO_SHUI });
  await game.until(() => onServer().battleMap[3] === LUO_SHUI, 'the slot that a tester opens');
});

test('gifts go by one, by ten or by what is left; milestones replace each other', async () => {
  await visit(LUO_SHUI);
  const stocks = () => immortal(LUO_SHUI).sendGiftCost.map((gift) => gift.getTotalNum());
  const [wine = 0] = stocks();
  await tapAndWait('manageBtn', 'gouBtn', 'ImmortalGiftItem#2', 'manageBtn', 'ImmortalGiftItem#3', 'manageBtn');
  expect(stocks().slice(0, 3)).toEqual([wine - 1, 0, 30]);
  expect(game.player.stateOf(tasks).totals['IMMORTAL_GIFT']).toBe(1 + 4 + 10);
  await tapAndWait('manageBtn');
  await game.pass(1500);
  const { level, progress, totalAttr } = immortal(LUO_SHUI);
  expect(level).toBe(16);
  expect(game.node('proImg').w).toBeCloseTo(396 * progress);
  expect(totalAttr.filter(({ type }) => type === 'HEAL_BONUS').map(({ value }) => value.toFixed(3))).toEqual(['0.020']);
});

test('of ten gifts only those are taken that the highest favour needs', async () => {
  await visit(YUN_ZHONG);
  const exp = (immortal(YUN_ZHONG).immortalLvLo(39)?.tolExp ?? 0) - 15;
  onServer().immortals[YUN_ZHONG] = { configId: YUN_ZHONG, level: 39, exp };
  game.player.world.cutLines();
  await game.until(() => immortal(YUN_ZHONG).level === 39, 'the new login data');
  const wine = () => immortal(YUN_ZHONG).sendGiftCost[0]?.getTotalNum() ?? 0;
  const owned = wine();
  await tapAndWait('gouBtn', 'manageBtn');
  expect([game.text('proTF'), owned - wine()]).toEqual(['已满级', 2]);
});

test('of eight level rewards seven are seen, and one tap draws all', async () => {
  await visit(LUO_SHUI);
  expect([game.sees('ImmortalRewItem#7'), game.sees('ImmortalRewItem#8')]).toEqual([true, false]);
  await tapAndWait('ImmortalRewItem');
  await game.closeRewards();
  expect(onServer().immortals[LUO_SHUI]?.drawLevelRewards).toHaveLength(12);
  expect(game.sees('ImmortalRewItem')).toBe(false);
});

test('two immortals change places only once that is confirmed, and act in battle', async () => {
  await visit(LUO_SHUI);
  await tapAndWait('deployBtn', 'sureBtn', 'ImmortalDeploySelectItem#1');
  expect(ImmortalModule.ins.battleMap).toEqual({ 1: LUO_SHUI, 2: YUN_ZHONG });
  await tapAndWait('sureBtn');
  expect([ImmortalModule.ins.battleMap, onServer().battleMap]).toEqual(Array(2).fill({ 1: YUN_ZHONG, 2: LUO_SHUI }));

  // Immortals begin a battle on their cool-down: the duel has to outlast it.
  const fighter = playerFighter(game.player);
  Object.assign(fighter.units?.[0]?.values ?? {}, { HP: 1e7, HP_MAX: 1e7 });
  const battle = { type: 'TOWER', attacker: fighter, defender: fighter };
  expect(JSON.stringify(battleReport(game.player.world, battle))).toMatch(/"originId":"AX\d"/);
});

test('a window that was opened before the answer to the last change shows it', async () => {
  await visit(LUO_SHUI);
  await tapAndWait('deployBtn', 'ImmortalDeploySelectItem#1');
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.BATTLE, at: 'late' });
  await tapAndWait('sureBtn', 'deployBtn');
  await game.until(() => ImmortalModule.ins.battleMap[1] === YUN_ZHONG, 'the answer');
  await game.pass(100);
  const { toasts } = recordTips();
  await tapAndWait('sureBtn');
  expect(toasts).toEqual(['未变更']);
});

test('a battle slot opens before the eyes of a player who reaches its level', async () => {
  await game.login();
  reachLevel(79);
  await game.pass(WAY_MS + 50);
  ImmortalDeployWin.openUI();
  await game.pass(300);
  const second = game.node('ImmortalDeployItem#2/stateImg').getComponent(NXImage);
  expect(second?.skin).toBe('img_common_js01');
  reachLevel(80);
  await game.until(() => second?.skin === 'img_common_tzs_jia', 'the slot');
});

test('privileges and attributes follow new login data', async () => {
  await visit(YUN_ZHONG);
  const { fight } = PlayerModule.ins;
  expect(ImmortalModule.ins.getPrivileges()).toEqual([{ id: 7501, endTime: -1 }]);
  onServer().immortals[YUN_ZHONG] = { configId: YUN_ZHONG, level: 40, exp: 0 };
  game.player.world.cutLines();
  await game.until(() => game.text('proTF') === '已满级', 'the new level');
  expect(PlayerModule.ins.fight).toBeGreaterThan(fight);
  expect(ImmortalModule.ins.getPrivileges()).toEqual([{ id: 7504, endTime: -1 }]);
});

test('the guide leads to the gift button', async () => {
  await game.login({ stages: ['veteran'] });
  await game.open(UiId.CULTIVATE_ENTER);
  await game.pass(500);
  await followGuide('ImmortalSendGiftGuide', 'immortalBtn', 'ImmortalItem#2/diImg', 'manageBtn');
});

test('the guides lead to the first invitation, and on to the first gift', async () => {
  await game.login({ stages: ['veteran'] });
  Object.assign(onServer(), { immortals: {}, battleMap: {} });
  game.player.world.cutLines();
  await game.until(() => !immortal(LUO_SHUI).isUnlock, 'the new login data');
  await game.open(UiId.CULTIVATE_ENTER);
  await game.pass(500);
  await followGuide('ImmortalInviteGuide', 'immortalBtn', 'ImmortalItem#3/diImg', 'unlockBtn');
  await followGuide('ImmortalSendGiftGuide', 'manageBtn');
  expect(onServer().immortals[LUO_SHUI]?.exp).toBeGreaterThan(0);
});
