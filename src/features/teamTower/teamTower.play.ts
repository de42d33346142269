import { expect, test, vi } from 'vitest';
import { TouchInput } from '#engine/input/TouchInput';
import { RankType } from '#features/ranking/RankType';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { TeamType } from '#features/team/TeamType';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { playerFighter } from '#sandbox/battles/playerFighter';
import { CAST } from '#sandbox/cast/cast';
import mail from '#sandbox/features/mail';
import martialArts from '#sandbox/features/martialArts';
import player from '#sandbox/features/player';
import { standingsOf } from '#sandbox/ranking/boards';
import { removeMember } from '#sandbox/teams/castInTeams';
import { teamOf, teamsFor } from '#sandbox/teams/teams';
import { type ClimbTeam, fightersOf } from '#sandbox/teamTower/lineup';
import { drag } from '#test/driver/drag';
import { followGuide } from '#test/driver/followGuide';
import { game } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { reachLevel } from '#test/driver/onServer';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { recordTips } from '#test/recordTips';
import { TeamTowerModule } from './TeamTowerModule';
import { TeamTowerNetCmd } from './TeamTowerNetCmd';

const model = () => TeamTowerModule.ins;
const climbers = () => teamOf(game.player, TeamType.TEAM_TOWER);

async function foundTeam(...stages: string[]): Promise<void> {
  await game.login({ stages: ['veteran', ...stages] });
  await game.open(UiId.TEAM_DUNGEON);
  game.tap('TeamDungeonScene/创建队伍');
  await game.tapWhenSeen('TeamCreateNameWin/sureBtn');
  await game.untilSeen('TeamDungeonScene/挑战');
  // By then the buttons have found their places.
  await game.pass(100);
}

test('a captain fights a chain of duels, and the team goes on by itself', async () => {
  await foundTeam('teamTowerWins');
  const { level = 0 } = model().level ?? {};
  const toldEnd = vi.spyOn(TeamNetCmd.ins, 'netPlayFinish');
  const challenged = vi.spyOn(TeamTowerNetCmd.ins, 'challenge');
  game.tap('TeamDungeonScene/startBtn');
  await game.tapWhenSeen('ConfirmWin/独自挑战');
  await game.until(() => game.sees('TeamTowerResultWin'), 'the result');
  expect(model().passed(model().activityInfo.difficult)).toBe(level);
  await game.until(() => !game.sees('TeamTowerResultWin'), 'the next challenge');
  await game.until(() => game.sees('TeamTowerResultWin'), 'the next result');
  expect(model().level?.level).toBe(level + 2);
  // The end is told first, or the others would hear that the new battle is over.
  const [end = 0] = toldEnd.mock.invocationCallOrder;
  expect(end).toBeLessThan(challenged.mock.invocationCallOrder[1] ?? 0);
});

test('levels that are decided while one is shown follow each other, each once', async () => {
  await foundTeam('teamTowerWins');
  const { battleTimes } = model().record.playerInfo;
  const team = climbers();
  for (let count = 0; count < 3; count++) team?.mode.fight(team);
  await game.until(() => model().record.playerInfo.battleTimes === battleTimes + 3, 'the victories');
  for (let count = 0; count < 3; count++) {
    await game.until(() => game.sees('TeamTowerResultWin'), `result ${count}`);
    await game.pass(1000);
    game.tap('TeamTowerResultWin/timeTF');
    await game.untilGone('TeamTowerResultWin');
  }
  await game.pass(3000);
  expect(game.sees('TeamTowerResultWin')).toBe(false);
});

test('a member is dragged to another place, and the lineup of the whole team is kept', async () => {
  await foundTeam();
  game.tap('TeamDungeonScene/招贤');
  await game.tapWhenSeen('TeamDungeonTeamupWin/申请');
  await game.untilSeen('暂无申请，去频道招募侠士吧');
  expect(game.node('oneKeyBtn').gray).toBe(true);
  await game.tapWhenSeen('TeamApplicantRow/同意');
  expect(game.node('oneKeyBtn').gray).toBe(false);
  await game.until(() => model().team?.getMembers().length === 2, 'the member');
  game.tap('TeamDungeonTeamupWin/closeBtn');
  await game.untilGone('TeamDungeonTeamupWin');
  const place = () => climbers()?.seatOf(game.player.id)?.position;
  await drag('TeamDungeonScene/seatOne/uiRole', 'TeamDungeonScene/seatThree/addImg');
  await game.until(() => place() === 3 && !!model().team?.getMemberByPosition(3)?.isSelf, 'the new place');
  game.tap('TeamDungeonScene/阵容');
  await game.tapWhenSeen('cardList/TeamTowerMartialSelectItem#1');
  game.tap('memberBox/TowerFighter#2/avatar');
  game.tap('TeamDungeonLineupScene/closeBtn');
  await game.untilGone('TeamDungeonLineupScene');
  await game.pass(500);
  const [first, second] = model().team?.getMembers() ?? [];
  expect(climbers()?.state).toMatchObject({
    lineup: { playerId: second?.id, deployInfo: [{ playerId: first?.id, slotId: 1 }] },
  });
  // A quick player sees the members before the lineup: closing must not send an empty one.
  game.tap('TeamDungeonScene/阵容');
  game.tap('memberBox/TowerFighter#1/avatar');
  game.tap('TeamDungeonLineupScene/closeBtn');
  await game.pass(1000);
  expect(climbers()?.state).toMatchObject({ lineup: { playerId: second?.id, deployInfo: [{ slotId: 1 }] } });
});

test('no applicant is left to answer once the team is full', async () => {
  await foundTeam();
  await game.until(() => model().applyMap.length === 3, 'more applicants than places');
  game.tap('TeamDungeonScene/招贤');
  await game.tapWhenSeen('TeamDungeonTeamupWin/申请');
  await game.untilSeen('TeamApplicantRow#3/同意');
  game.tap('TeamDungeonTeamupWin/一键同意');
  await game.until(() => !!model().team?.isFull, 'the members');
  await game.pass(500);
  expect(isLit(RedPointId.TEAM_DUNGEON_APPLY)).toBe(false);
});

test('two quick taps put up one martial art', async () => {
  await foundTeam();
  game.tap('TeamDungeonScene/阵容');
  await game.untilSeen('cardList/TeamTowerMartialSelectItem#3');
  await game.pass(400);
  // Another card lies under the finger after the first tap.
  const card = middleOnScreen(game.node('cardList/TeamTowerMartialSelectItem#3'));
  game.tapAt(card);
  await game.pass(150);
  game.tapAt(card);
  await game.pass(500);
  // A member who comes meanwhile brings their arts, and takes none away.
  climbers()?.join(CAST[0]?.id ?? '');
  await game.untilSeen('memberBox/TowerFighter#2');
  await game.pass(500);
  await tapAndWait('TeamDungeonLineupScene/closeBtn');
  expect(climbers()?.state).toMatchObject({ lineup: { deployInfo: [{ slotId: 1 }] } });
});

test('a player who puts up their own martial arts fights as strongly as without a lineup', async () => {
  await foundTeam();
  const { player } = game;
  const team = climbers() as ClimbTeam;
  const { mainSlot2Id, assistSlot2Id } = player.stateOf(martialArts);
  const put = (slots: Readonly<Record<string, number>>, before: number) =>
    Object.entries(slots).map(([slot, id]) => ({ playerId: player.id, slotId: before + Number(slot), id }));
  team.state.lineup = { playerId: player.id, deployInfo: [...put(mainSlot2Id, 0), ...put(assistSlot2Id, 5)] };
  expect(fightersOf(team)).toEqual([playerFighter(player)]);
});

test('a drag moves nobody when an earlier change has put another member under the finger', async () => {
  await foundTeam();
  const { id = '' } = CAST[0] ?? {};
  climbers()?.join(id);
  await game.until(() => model().team?.getMembers().length === 2, 'the member');
  const moved = vi.spyOn(TeamNetCmd.ins, 'netChangePosition');
  const from = middleOnScreen(game.node('TeamDungeonScene/seatOne/uiRole'));
  const to = middleOnScreen(game.node('TeamDungeonScene/seatThree/addImg'));
  TouchInput.ins.start(from.x, from.y);
  TouchInput.ins.move(to.x, to.y);
  game.frames(1);
  model().onMemberChangePosition({ 1: id, 2: game.player.id });
  game.frames(2);
  TouchInput.ins.end(to.x, to.y);
  expect(moved).not.toHaveBeenCalled();
});

test('a team is only told that nothing is left once it has taken the last level', async () => {
  await foundTeam('teamTowerWins', 'teamTowerEnd');
  climbers()?.join(CAST[0]?.id ?? '');
  await game.until(() => model().team?.getMembers().length === 2, 'the member');
  const question = 'ConfirmWin/当前难度已通关, 是否继续挑战?';
  game.tap('TeamDungeonScene/startBtn');
  await game.until(() => game.sees('TeamTowerResultWin'), 'the last level');
  await game.pass(1000);
  game.tap('TeamTowerResultWin/timeTF');
  await game.untilGone('TeamTowerResultWin');
  // The whole team is the best one, wherever that is told.
  for (const [opening, place] of [
    ['rankBtn', 'TeamDungeonTeamRankView/topTwo'],
    ['rewardEntry', 'TeamTowerServerRewardWin/memberTwo'],
  ]) {
    game.tap(`TeamDungeonScene/${opening}`);
    await game.untilSeen(`${place}/${CAST[0]?.name}`);
    game.tap('closeBtn');
    await game.pass(500);
  }
  game.tap('TeamDungeonScene/startBtn');
  await game.untilSeen(question);
});

test('a member on the main scene hears of the fight, watches it, and is removed', async () => {
  await game.login({ stages: ['veteran', 'teamTowerLoses'] });
  const tips = recordTips();
  const [host] = teamsFor(game.player.world, { teamType: TeamType.TEAM_TOWER }).filter(({ isFull }) => !isFull);
  if (!host) throw new Error('no team');
  host.join(game.player.id);
  await game.until(() => !!model().team, 'the team');
  expect(model().level?.level).toBe((host.state as { level: number }).level);
  host.mode.fight(host);
  await game.until(() => tips.toasts.some((tip) => tip.startsWith('队伍进入【')), 'the toast');
  await game.pass(1000);
  game.tap('MainTeamBubble/btn');
  await game.until(() => game.sees('TeamTowerFailWin'), 'the defeat');
  await game.pass(1000);
  game.tap('TeamTowerFailWin/timeTF');
  await game.untilGone('TeamTowerFailWin');
  removeMember(host, game.player.id);
  await game.until(() => !model().team, 'the end');
  expect(tips.toasts).toContain('被踢出队伍');
});

test('a card in the chat leads into a team, and closing its scene can end that', async () => {
  await game.login({ stages: ['veteran'] });
  game.tap('ChatBar/barBox');
  await game.tapWhenSeen('ChatWin/组队');
  const tips = recordTips();
  vi.spyOn(TeamNetCmd.ins, 'searchTeam').mockResolvedValueOnce({ team: null });
  await game.tapWhenSeen('TeamDungeonCardView');
  await game.until(() => tips.toasts.includes('队伍不存在'), 'the refusal');
  expect([game.sees('ChatWin'), game.sees('TeamDungeonScene')]).toEqual([true, false]);
  game.tap('TeamDungeonCardView');
  await game.until(() => tips.toasts.at(-1) === `已加入队伍：${model().team?.teamName}`, 'the team');
  game.tap('TeamDungeonScene/quitBtn');
  await game.tapWhenSeen('NoRemindConfirmWin/退出队伍');
  await game.untilGone('TeamDungeonScene');
  expect([model().team, climbers()]).toEqual([undefined, undefined]);
});

test('a captain who leaves is told what ends the team', async () => {
  await foundTeam();
  game.tap('TeamDungeonScene/teamListBtn');
  await game.tapWhenSeen('TeamRow#1/协助');
  await game.untilSeen('ConfirmWin');
  expect(game.markup('ConfirmWin/descHtml')).toContain('将会解散当前队伍');
  game.tap('ConfirmWin/cancelBtn');
  await game.untilGone('ConfirmWin');
  game.tap('TeamDungeonTeamupWin/closeBtn');
  await game.untilGone('TeamDungeonTeamupWin');
  game.tap('TeamDungeonScene/quitBtn');
  await game.tapWhenSeen('NoRemindConfirmWin/解散队伍');
  await game.untilGone('TeamDungeonScene');
  expect(climbers()).toBeUndefined();
});

test('a season begins anew for the player and their team; achievements stay drawn, also by mail', async () => {
  await foundTeam();
  const { difficult, endTime } = model().activityInfo;
  const passed = model().achievements(difficult).rows.slice(0, model().passed(difficult));
  await game.skip(endTime - game.player.world.now());
  await game.until(() => model().activityInfo.difficult !== difficult, 'the season');
  await game.pass(500);
  expect([model().passed(difficult), model().team?.moduleInfo?.level, model().level?.level]).toEqual([0, 1, 1]);
  expect(model().record.playerInfo.passDraws).toEqual({ [difficult]: passed.map(({ id }) => id) });
  expect(game.text('TeamDungeonScene/difficultyNameTF')).toBe(model().difficulty?.name);
  // The old ranking stays as it was paid.
  const place = standingsOf(game.player, RankType.TEAM_TOWER, difficult).own?.rank;
  const letter = game.player.stateOf(mail).receives.find(({ title }) => title === '连环坞赛季奖励');
  expect(letter?.content).toContain(`第${place}。`);
});

test('a player who could not climb at the login hears of the season when the tower opens', async () => {
  await game.login();
  expect(model().difficulty).toBeUndefined();
  reachLevel(64);
  await game.until(() => !!model().difficulty, 'the season');
});

test('whoever applies to a captain who has just found the tower may fight at once', async () => {
  await game.login();
  game.player.stateOf(player).playerVo.level = 64;
  reachLevel(64);
  await game.until(() => !!model().difficulty, 'the season');
  TeamTowerNetCmd.ins.createTeam('初来乍到', model().level?.id ?? 0);
  await game.until(() => model().applyMap.length === 3, 'the applicants');
  const levels = model()
    .applyMap.getValues()
    .map(({ level }) => level);
  expect(Math.min(...levels)).toBeGreaterThanOrEqual(64);
});

test('the hand leads from the main scene to a team of one’s own', async () => {
  await game.login({ stages: ['veteran'] });
  await followGuide('TeamTowerGuide', 'gameplayBtn', 'GameplayListScene/itemSix', 'TeamDungeonScene/teamBtn');
  expect(game.sees('TeamCreateNameWin')).toBe(true);
});
