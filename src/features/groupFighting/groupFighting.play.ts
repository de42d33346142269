import { expect, test, vi } from 'vitest';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { GuideRow } from '#main/guides/BaseGuide';
import { GroupFightingModuleIdx as Idx } from '#net/protocol/GroupFightingModuleIdx';
import { DAY_MS, HOUR_MS } from '#sandbox/game/WorldClock';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { toughenCast } from '#test/driver/toughenCast';
import { GroupFightingModule } from './GroupFightingModule';

const model = () => GroupFightingModule.ins;

test('a match is broken off without a battle; the next one is fought and lights a star', async () => {
  await openAsVeteran('GROUP_FIGHTING');
  game.tap('GroupFightingScene/matchBtn');
  game.tap('GroupFightingScene/closeBtn');
  await game.pass(1000);
  expect(game.sees('GroupFightingQuickBattleMatchWin')).toBe(false);
  await game.open('GROUP_FIGHTING');

  await tapAndWait('GroupFightingScene/matchBtn');
  await game.untilSeen('匹配成功');
  await game.pass(900);
  game.tap('GroupFightingQuickBattleMatchWin/sureBtn');
  await game.pass(3000);
  expect([model().freeTimesLeft, BattleRoomMgr.ins.isFighting]).toEqual([2, false]);

  game.tap('GroupFightingScene/matchBtn');
  await game.untilSeen('GroupFightingVictoryUpStageScene/stageView');
  const scene = 'GroupFightingVictoryUpStageScene/点击任意处继续';
  game.tap(scene);
  expect(game.sees(scene)).toBe(true);
  await game.pass(2500);
  game.tap(scene);
  await game.until(() => !BattleRoomMgr.ins.isFighting, 'the end of the battle');
  expect([model().freeTimesLeft, model().player?.stage, model().player?.integral]).toEqual([1, 404, 10]);
});

test('a series of quick battles leads to a higher tier, and ends where the player stops it', async () => {
  await openAsVeteran('GROUP_FIGHTING');
  await tapAndWait('GroupFightingScene/shortcutBtn');
  await tapAndWait('GroupFightingUseQuickWin/plusTenBtn');
  expect(game.text('GroupFightingUseQuickWin/amountTF')).toBe('11/12');
  await tapAndWait('GroupFightingUseQuickWin/matchBtn');
  await tapAndWait('ConfirmWin/确定');
  await game.until(() => model().player?.attackTimes === 8, 'the fifth battle');
  toughenCast();
  await game.until(() => model().player?.attackTimes === 9, 'the sixth battle');
  game.tap('GroupFightingQuickBattleRecordWin/中断');
  await game.untilSeen('GroupFightingQuickBattleRecordWin/回放');
  await game.pass(5000);
  expect(model().player?.attackTimes).toBe(9);
  await tapAndWait('GroupFightingQuickBattleRecordWin/完成');
  // The last battle was lost.
  await game.untilSeen('GroupFightingVictoryUpStageScene/selfPlayer/winImg');
  expect(game.text('GroupFightingVictoryUpStageScene/scoreProgressTF')).toBe('30/100　积分+160');
});

test('a series into the last stage tells the place that it has led to, also when its last battle moves nobody', async () => {
  await openAsVeteran('GROUP_FIGHTING', 'fightingNearTop');
  await tapAndWait('GroupFightingScene/shortcutBtn');
  for (let count = 1; count < 4; count++) await tapAndWait('GroupFightingUseQuickWin/plusBtn');
  await tapAndWait('GroupFightingUseQuickWin/matchBtn', 'ConfirmWin/确定');
  await tapAndWait('GroupFightingQuickBattleRecordWin/完成');
  await game.untilSeen('GroupFightingVictoryUpStageScene');
  expect(game.text('GroupFightingVictoryUpStageScene/scoreProgressTF')).toMatch(/^排名变化：\d+$/);
});

test.each([
  ['attack', Idx.ATTACK],
  ['search', Idx.REFRESH],
])('a series whose %s is lost with the line can be left', async (_what, command) => {
  await openAsVeteran('GROUP_FIGHTING');
  await tapAndWait('GroupFightingScene/shortcutBtn');
  await tapAndWait('GroupFightingUseQuickWin/plusBtn');
  await tapAndWait('GroupFightingUseQuickWin/matchBtn');
  await tapAndWait('ConfirmWin/确定');
  game.player.world.cuts.push({ module: Idx.MODULE, command, at: 'silence' });
  await game.untilSeen('GroupFightingQuickBattleRecordWin/完成');
  await tapAndWait('GroupFightingQuickBattleRecordWin/完成');
  expect(game.sees('GroupFightingQuickBattleRecordWin')).toBe(false);
});

test('a series that is left for the main scene fights no further when the reply to its battle comes', async () => {
  await openAsVeteran('GROUP_FIGHTING');
  await tapAndWait('GroupFightingScene/shortcutBtn', 'GroupFightingUseQuickWin/plusTenBtn');
  await tapAndWait('GroupFightingUseQuickWin/matchBtn');
  const { cuts } = game.player.world;
  cuts.push({ module: Idx.MODULE, command: Idx.ATTACK, at: 'late' });
  await tapAndWait('ConfirmWin/确定');
  await game.until(() => cuts.length === 0, 'the battle');
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.until(() => model().player?.attackTimes === 4, 'its reply');
  await game.pass(10_000);
  expect(model().player?.attackTimes).toBe(4);
});

test('no other opponent is looked for while the battle is on its way', async () => {
  await openAsVeteran('GROUP_FIGHTING');
  const { cuts } = game.player.world;
  cuts.push({ module: Idx.MODULE, command: Idx.ATTACK, at: 'late' });
  await tapAndWait('GroupFightingScene/matchBtn');
  await game.until(() => cuts.length === 0, 'the battle');
  await tapAndWait('GroupFightingScene/matchBtn');
  expect(game.sees('GroupFightingQuickBattleMatchWin')).toBe(false);
});

test('the boxes of the day are taken at once; the end of the season closes its scene and pays', async () => {
  await openAsVeteran('GROUP_FIGHTING');
  const due = () => [model().winBoxes, model().attackBoxes].map(({ dueIds }) => dueIds.length);
  expect(due()).not.toEqual([0, 0]);
  await tapAndWait('GroupFightingScene/rewardBtn', 'GroupFightingRewardWin/领取');
  await game.closeRewards();
  expect(due()).toEqual([0, 0]);
  await game.until(() => model().gloryRank > 0, 'the place');
  await game.skip(model().endTime - game.player.world.now() + 1000);
  await game.untilGone('GroupFightingScene');
  expect([model().isOpen, model().gloryRank, model().isShow()]).toEqual([false, 0, true]);
  await game.skip(12 * HOUR_MS);
  await game.until(() => model().isOpen, 'the next season');
  await game.open('GROUP_FIGHTING');
  await game.untilSeen('ConfirmWin/确认');
});

test('a device that sleeps from one season into the next wakes to the stage that the new one begins with', async () => {
  await openAsVeteran('GROUP_FIGHTING');
  await game.sleep(7 * DAY_MS);
  await game.untilSeen('ConfirmWin/确认');
  expect(game.sees('GroupFightingScene')).toBe(true);
});

test('the guide leads through the hub to the match, in a season only', async () => {
  await game.login({ stages: ['veteran'] });
  const season = vi.spyOn(model(), 'isOpen', 'get').mockReturnValue(false);
  const guide = { ...GuideSettingLO.getAll()[0], template: 'GroupFightingMatchGuide' } as GuideRow;
  await expect(followGuide(guide, 'gameplayBtn')).rejects.toThrow('the hand');
  season.mockRestore();
  await followGuide(
    guide,
    'gameplayBtn',
    'GameplayListScene/itemThree',
    'ArenaListItem#2',
    'GroupFightingScene/matchBtn',
  );
});
