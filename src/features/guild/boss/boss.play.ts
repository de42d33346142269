import { expect, test } from 'vitest';
import { BattleConst } from '#battle/sim/data/BattleConst';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import boss, { giveChests } from '#sandbox/features/corpsBoss';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { bossOf } from '#sandbox/guild/GuildBoss';
import { ownGuild } from '#sandbox/guild/ownGuild';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { CorpsBossEnterScene } from './CorpsBossEnterScene';
import { CorpsBossModule } from './CorpsBossModule';

const model = () => CorpsBossModule.ins;

test('the last blow fells the boss: the next one stands there, and its chest is taken once', async () => {
  await openAsVeteran(UiId.CORPS_BOSS, 'bossLastBlow');
  ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, 3);
  const before = model().info?.bossId ?? 0;
  const button = middleOnScreen(game.node('CorpsBossEnterScene/attackBtn'));
  game.tap('CorpsBossEnterScene/attackBtn');
  game.tap('CorpsBossEnterScene/attackBtn');
  await game.untilSeen('FigureResultWin');
  await game.pass(600);
  // Two quick taps on the result, over the button below it, begin no other battle.
  game.tapAt(button);
  await game.pass(200);
  game.tapAt(button);
  await game.until(() => model().boxCount === 3, 'the chest');
  expect([model().info?.bossId, model().challengesLeft]).toEqual([before + 1, 1]);
  await tapAndWait('CorpsBossEnterScene/rewBtn');
  await game.closeRewards();
  expect([model().rewardRed, model().checkBoxRewIsDraw(before), model().checkBoxRewIsDraw(before + 1)]).toEqual([
    false,
    true,
    false,
  ]);
  // The last challenge is the player's, too.
  game.tap('CorpsBossEnterScene/attackBtn');
  await game.untilSeen('FigureResultWin');
  await game.until(
    () => RankingModule.ins.getAskerInfo(RankType.CORPS_BOSS)?.addition === 3,
    'all three in the ranking',
  );
});

test('what a boss leaves that another member fells is not listed as taken', async () => {
  await openAsVeteran(UiId.CORPS_BOSS, 'bossLastBlow');
  await tapAndWait('CorpsBossEnterScene/rewBtn');
  await game.closeRewards();
  await tapAndWait('CorpsBossEnterScene/rewBtn');
  const taken = () => [1, 2, 3].map((place) => game.sees(`CorpsBossBoxItem#${place}/drawImg`));
  expect(taken()).toEqual([true, true, false]);
  const guild = ownGuild(game.player);
  const other = guild.company.seats.find(({ id }) => id !== game.player.id);
  bossOf(guild, game.player.world).strike(other?.id ?? '', 100, giveChests);
  await game.until(() => model().boxCount === 1, 'the chest');
  game.frames(1);
  expect(taken()).toEqual([true, true, false]);
});

test('the open scene follows the player’s place in the ranking', async () => {
  await openAsVeteran(UiId.CORPS_BOSS);
  game.player.stateOf(boss).damage = 1e8;
  await game.until(() => game.text('CorpsBossEnterScene/personRankTF') === '第1名', 'the new place');
});

test('an inspiration is paid by one and raises the damage of all; the boss goes at its hour and comes back', async () => {
  await openAsVeteran(UiId.CORPS_BOSS);
  await tapAndWait('CorpsBossEnterScene/buffBtn', 'ConfirmWin/sureBtn');
  await game.until(() => model().info?.buffTimes === 3, 'the inspiration');
  const { info, inspiration, nextInspiration } = model();
  expect([inspiration, nextInspiration]).toEqual([3 * 0.05, 3]);
  const own = bossOf(ownGuild(game.player), game.player.world);
  expect(info?.assistFightEndTime).toBe(own.assistFightEndTime);
  const { total, health } = own;
  await game.until(() => own.total > total, 'the blow of another member');
  expect((own.total - total) / health.totalHp).toBeCloseTo(0.02 * 1.15, 4);

  await tapAndWait('CorpsBossEnterScene/buffBtn');
  await game.skip(13 * HOUR_MS);
  await game.untilGone('CorpsBossEnterScene');
  // The question still stands there, but there is nobody left to fight.
  await tapAndWait('ConfirmWin/sureBtn');
  expect(model().nextInspiration).toBe(3);
  await game.until(() => !isLit(UiId.CORPS_BOSS), 'the dot to go out');
  const tips = recordTips();
  CorpsBossEnterScene.openUI();
  expect(tips.toasts[0]).toMatch(/后开启$/);
  await game.skip(8 * HOUR_MS);
  await game.until(() => isLit(UiId.CORPS_BOSS) && model().challengesLeft === 3, 'the next morning');
});

test('an inspiration promises no hour when the boss goes before that', async () => {
  await openAsVeteran(UiId.CORPS_BOSS);
  await game.skip(12.5 * HOUR_MS);
  await tapAndWait('CorpsBossEnterScene/buffBtn');
  expect(game.markup('ConfirmWin/descHtml')).toContain('持续到首领离去');
});

test('a device that sleeps from one opening into the next wakes to the new day’s challenges', async () => {
  await openAsVeteran(UiId.CORPS_BOSS);
  expect(model().challengesLeft).toBe(2);
  await game.sleep(DAY_MS);
  await game.until(() => model().challengesLeft === 3, 'the new challenges');
});
