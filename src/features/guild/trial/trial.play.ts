import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { UiId } from '#framework/UiId';
import type { GuideRow } from '#main/guides/BaseGuide';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { IntegralModule } from '#model/wallet/IntegralModule';
import { BattleModuleIdx as Battle } from '#net/protocol/BattleModuleIdx';
import { CorpsTrialModuleIdx as Idx } from '#net/protocol/CorpsTrialModuleIdx';
import { expel } from '#sandbox/features/corps';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { trialOf } from '#sandbox/guild/GuildTrial';
import { ownGuild } from '#sandbox/guild/ownGuild';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { recordTips } from '#test/recordTips';
import { CorpsTrialModule } from './CorpsTrialModule';
import { viewChallenges } from './trialRecords';

const model = () => CorpsTrialModule.ins;
const trial = () => trialOf(ownGuild(game.player), game.player.world);

async function endBattle(): Promise<void> {
  await game.untilSeen('FigureResultWin');
  game.tap('FigureResultWin/timeTF');
  await game.untilSeen('CorpsTrialScene');
}

test('the last blow fells the boss: the guild climbs, and the player looks at the next level', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL, 'trialLastBlow');
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  const { curLevel, residueChallengeTimes } = model();
  game.tap('CorpsTrialScene/changellageBtn');
  game.tap('CorpsTrialScene/changellageBtn');
  // The boss had no more life than this.
  await game.untilSeen('FigureResultWin/100');
  await endBattle();
  await game.until(() => model().curLevel === curLevel + 1, 'the next level');
  await game.until(() => model().ranks.has(curLevel + 1), 'its ranking');
  expect([model().residueChallengeTimes, model().isBossAlive]).toEqual([residueChallengeTimes - 1, true]);
});

test('another member fells the boss: the player looks at the next level, too', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  const { curLevel } = model();
  const other = ownGuild(game.player).company.seats.find(({ id }) => id !== game.player.id);
  trial().strike(curLevel, other?.id ?? '', trial().hp);
  await game.until(() => model().curLevel === curLevel + 1, 'the next level');
  const fallen = model().showBossLos.find(({ id }) => id === curLevel);
  if (fallen) viewChallenges(fallen);
  await game.untilSeen('DayLogItem');
  expect(game.markup('DayLogItem#2/textTF')).toContain('伤害，进度100.00%');
});

test('a record that stays open tells of those who fight meanwhile, and of no refusal', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  await tapAndWait('CorpsTrialScene/recordsBtn');
  await game.untilSeen('DayLogItem#2');
  const newest = () => game.markup('DayLogItem#2/textTF');
  const before = newest();
  trial().strike(model().curLevel, game.player.id, 1234);
  const { toasts } = recordTips();
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.VIEW_CHALLENGE_RECORD, at: 'refusal' });
  await game.until(() => newest() !== before, 'the new entry');
  expect([game.player.world.cuts, toasts]).toEqual([[], []]);
});

test('when no challenge is left one is bought, and fought at once; midnight gives free ones', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL, 'trialSpent');
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  const gold = () => game.player.wallet.currencyMap['GOLD'] ?? 0;
  const [before, hp] = [gold(), trial().hp];
  await tapAndWait('CorpsTrialScene/changellageBtn', 'NoRemindConfirmWin/sureBtn');
  await endBattle();
  expect([before - gold(), model().residueChallengeTimes, trial().hp < hp]).toEqual([50, 0, true]);
  // The question of the next purchase stands there while the day ends.
  await tapAndWait('CorpsTrialScene/changellageBtn');
  await game.skip(DAY_MS);
  await game.until(() => model().residueChallengeTimes === 3, 'the new day');
  await tapAndWait('NoRemindConfirmWin/sureBtn');
  await endBattle();
  expect([before - gold(), model().residueChallengeTimes]).toEqual([50, 2]);
});

test.each([
  ['judges it', 'Battle', 2],
  ['has judged it, however long its result is looked at', 'FigureResultWin', 3],
])('a battle over midnight counts for the day on which the server %s', async (_, midnightAt, left) => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  game.tap('CorpsTrialScene/changellageBtn');
  if (midnightAt === 'Battle') await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
  else await game.untilSeen(midnightAt);
  await game.skip(14 * HOUR_MS);
  await endBattle();
  expect(model().residueChallengeTimes).toBe(left);
});

test.each([
  ['refuses to judge takes no challenge', 'refusal', 0],
  ['judges late takes one', 'late', 1],
] as const)('a battle that the server %s', async (_, at, taken) => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  const { residueChallengeTimes } = model();
  game.player.world.cuts.push({ module: Battle.MODULE, command: Battle.UPLOAD_BATTLE_RESULT, at });
  game.tap('CorpsTrialScene/changellageBtn');
  await endBattle();
  expect(residueChallengeTimes - model().residueChallengeTimes).toBe(taken);
});

test('a member whom the player helps may fight once more; the trial goes with the guild', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  await tapAndWait('CorpsTrialScene/assistBtn', 'CorpsTrialAssistItem#2/assistBtn');
  await game.closeRewards();
  expect([model().residueAssistTimes, game.text('CorpsTrialAssistWin/residueAmountTF')]).toEqual([4, '救援次数：4/5']);
  const helpable = () => game.text('CorpsTrialAssistItem#2/stateTF');
  expect(helpable()).toBe('可被救援 2/3');
  await game.skip(14 * HOUR_MS);
  await game.until(() => helpable() === '可被救援 3/3', 'the new day');
  expel(ownGuild(game.player), game.player.id);
  await game.untilGone('CorpsTrialScene');
  await game.untilGone('CorpsTrialAssistWin');
  expect(model().current).toBeUndefined();
});

test('who is too late to help a member is told so, and keeps the points', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  await tapAndWait('CorpsTrialScene/assistBtn');
  const { toasts } = recordTips();
  const points = IntegralModule.ins.getAmount(3);
  for (const { id } of ownGuild(game.player).company.seats) trial().helped.set(id, 3);
  game.tap('CorpsTrialAssistItem#2/assistBtn');
  await game.until(() => toasts.includes('援助失败'), 'the answer');
  expect([IntegralModule.ins.getAmount(3), game.sees('RewardListScene')]).toEqual([points, false]);
});

test('beside a boss that has fallen nobody can be helped, also if the answer for the present one comes late', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  game.player.world.cuts.push({ module: Idx.MODULE, command: Idx.VIEW_ASSISTANCE_DATA, at: 'refusal' });
  await tapAndWait('CorpsTrialScene/assistBtn', 'CorpsTrialAssistWin/closeBtn');
  await tapAndWait('CorpsTrialScene/第四重', 'CorpsTrialScene/assistBtn');
  await game.pass(7000);
  expect(game.sees('CorpsTrialAssistWin/只可为正在挑战的关卡救援')).toBe(true);
});

test.each([
  ['CorpsTrialGuide', 'CorpsScene/trialBtn', 'CorpsTrialScene/changellageBtn'],
  ['CorpsBossGuide', 'CorpsScene/bossBtn', 'CorpsBossEnterScene/attackBtn'],
])('the hand of %s leads into the battle', async (template, building, button) => {
  await game.login({ stages: ['veteran'] });
  await game.pass(1000);
  await followGuide({ ...GuideSettingLO.getAll()[0], template } as GuideRow, 'corpsBtn', building, button);
  await game.until(() => BattleRoomMgr.ins.isFighting, 'the battle');
});

test('the player goes on looking at a boss of their choice after a reconnection', async () => {
  await openAsVeteran(UiId.CORPS_TRIAL);
  const { current } = model();
  await game.pass(600);
  await tapAndWait('CorpsTrialScene/第四重');
  expect(game.text('CorpsTrialScene/stateTF')).toBe('已击杀');
  game.player.world.cutLines();
  await game.until(() => ![current, undefined].includes(model().current), 'the reconnection');
  await game.pass(500);
  expect(game.text('CorpsTrialScene/stateTF')).toBe('已击杀');
});
