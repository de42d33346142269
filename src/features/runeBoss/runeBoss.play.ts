import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { ScrollView } from '#engine/controls/ScrollView';
import { HOUR_MS } from '#framework/core/durations';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { BattleModuleIdx as Battle } from '#net/protocol/BattleModuleIdx';
import mail from '#sandbox/features/mail';
import runeBoss from '#sandbox/features/runeBoss';
import { DAY_MS } from '#sandbox/game/WorldClock';
import { finishBattle } from '#test/driver/finishBattle';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { NXImage } from '#ui/widgets/NXImage';
import { RuneBossModule } from './RuneBossModule';
import { RuneBossNetCmd } from './RuneBossNetCmd';

const info = () => RuneBossModule.ins.info;

async function openBoss(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  await game.open('RUNE_BOSS');
  await game.pass(600);
  game.tap('RuneBossSelectScene/challengeBtn');
  await game.untilSeen('RuneBossScene/challengeBtn');
  await game.pass(600);
}

test('the damage of an attack is shown, counts, and is repeated by a sweep; one tap claims all that it earns', async () => {
  await openBoss();
  const { weeklyDamage = 0 } = info();
  game.tap('RuneBossScene/challengeBtn');
  await game.pass(30_000);
  await game.untilSeen('FigureResultWin');
  await tapAndWait('FigureResultWin/回放');
  await game.until(() => (info().weeklyDamage ?? 0) > weeklyDamage, 'the damage');
  BattleRoomMgr.ins.skip('RUNE_DUNGEON_CROSS');
  // The boss still stands, as he did before.
  await game.untilSeen('BattleSpineResultWin/点击任意处继续');
  await game.pass(500);
  expect(game.node('BattleSpineResultWin/firstImg').getComponent(NXImage)?.skin).toBe('result_sheng');
  await finishBattle('BattleSpineResultWin');
  const fought = (info().weeklyDamage ?? 0) - weeklyDamage;
  expect(fought).toBeGreaterThan(100_000);

  await game.untilSeen('RuneBossScene/sweepBtn');
  await game.pass(600);
  game.tap('RuneBossScene/sweepBtn');
  await game.pass(600);
  expect(info().weeklyDamage).toBe(weeklyDamage + fought + (info().dailyDamage ?? 0));
  game.tap('RuneBossScene/MilestoneMarker#1/prizeCell');
  await game.closeRewards();
  expect(info().damageDraws?.length).toBeGreaterThan(3);
  // None is left: the button sells more.
  game.tap('RuneBossScene/challengeBtn');
  await game.untilSeen('CommonBuyWin');
});

test('the open scene tells the place of now', async () => {
  await openBoss();
  game.player.stateOf(runeBoss).dailyDamage = 1e8;
  await game.until(() => game.text('RuneBossScene/rankTF') === '今日第1名', 'the new place');
});

test('two quick taps on the sweep use up one attempt', async () => {
  await openBoss();
  const { dailyAttackTimes = 0 } = info();
  const button = middleOnScreen(game.node('RuneBossScene/sweepBtn'));
  game.tapAt(button);
  await game.pass(150);
  game.tapAt(button);
  await game.pass(500);
  expect(info().dailyAttackTimes).toBe(dailyAttackTimes + 1);
});

test('chests that damage has opened and nobody has taken come by mail at midnight, once', async () => {
  await game.login({ stages: ['veteran'] });
  await game.skip(2 * DAY_MS);
  const titles = game.player.stateOf(mail).receives.map(({ title }) => title);
  // The guild is active on the second day, too.
  expect(titles.filter((title) => title.endsWith('宝箱')).sort()).toEqual(
    ['帮派活跃宝箱', '帮派活跃宝箱', '帮派首领宝箱', '秘境宝箱', '符阵宝箱', '魔头试炼宝箱'].sort(),
  );
});

test('damage whose result outlasts a cut line counts once', async () => {
  await openBoss();
  game.tap('RuneBossScene/challengeBtn');
  await game.pass(30_000);
  await game.untilSeen('FigureResultWin');
  game.player.line?.cut();
  await game.pass(1500);
  await finishBattle();
  expect(info().weeklyDamage).toBe(game.player.stateOf(runeBoss).weeklyDamage);
});

test('damage whose verdict is late counts by what the client has seen', async () => {
  await openBoss();
  const { weeklyDamage = 0 } = info();
  game.player.world.cuts.push({ module: Battle.MODULE, command: Battle.UPLOAD_BATTLE_RESULT, at: 'late' });
  game.tap('RuneBossScene/challengeBtn');
  await game.pass(30_000);
  await finishBattle();
  expect((info().weeklyDamage ?? 0) - weeklyDamage).toBeGreaterThan(100_000);
});

const fightable = () => RuneBossModule.ins.bossList.filter((boss) => RuneBossModule.ins.isCanBattle(boss));

test('a boss that was attacked is the only one of the day', async () => {
  await openBoss('runeBossChoice');
  expect(fightable().map(({ id }) => id)).toEqual(['1', '2']);
  game.tap('RuneBossScene/challengeBtn');
  await game.until(() => fightable().length === 1, 'the choice');
});

test.each([
  ['midnight', false],
  ['a night without a line', true],
])('%s closes the scene of a boss, as others come', async (_, isCut) => {
  await openBoss();
  await game.skip(HOUR_MS);
  if (isCut) game.player.world.cutLines();
  await game.skip(13 * HOUR_MS);
  await game.untilGone('RuneBossScene');
  expect(fightable().map(({ id }) => id)).toEqual(['3']);
  expect(game.sees('RuneBossSelectScene/challengeBtn')).toBe(true);
});

test('no challenge is sold when none can be made before midnight', async () => {
  await openBoss();
  await game.skip(14 * HOUR_MS - 40_000);
  const { toasts } = recordTips();
  await tapAndWait('attemptsView/addBtn');
  expect([toasts, game.sees('CommonBuyWin')]).toEqual([['挑战时间已过无法发起挑战'], false]);
  RuneBossNetCmd.ins.buyChallengeItem(1);
  await game.pass(100);
  expect(info().dailyBuyTimes ?? 0).toBe(0);
});

test('the hand leads to the attack, and to what its damage has earned', async () => {
  await game.login({ stages: ['veteran'] });
  await game.pass(1000);
  const way = ['gameplayBtn', 'GameplayListScene/itemFive', 'RuneBossSelectScene/challengeBtn'];
  await followGuide('RuneBossDrawRewardGuide', ...way);
  // The list shows its last rewards, and the hand leads back to the first.
  await game.untilSeen('GuideHandItem');
  game.node('RuneBossScene/trackBox/panel').getComponent(ScrollView)?.scrollBy(1000, 0);
  await game.untilGone('GuideHandItem');
  await followGuide('RuneBossDrawRewardGuide', 'RuneBossScene/MilestoneMarker#1/prizeCell');
  await game.closeRewards();

  await game.skip(DAY_MS);
  await game.untilGone('RuneBossScene');
  await followGuide('RuneBossDrawRewardGuide', 'RuneBossSelectScene/challengeBtn', 'RuneBossScene/challengeBtn');
});
