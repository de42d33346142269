import { expect, test, vi } from 'vitest';
import { ChatWin } from '#features/chat/view/ChatWin';
import { TeamType } from '#features/team/TeamType';
import { joinTeam } from '#features/team/teamActions';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { CurrencyMgr } from '#model/wallet/CurrencyMgr';
import { TeamModuleIdx as Teams } from '#net/protocol/TeamModuleIdx';
import { CAST } from '#sandbox/cast/cast';
import { apply, invite, leave, remind, removeMember } from '#sandbox/teams/castInTeams';
import { teamOf, teamsOf } from '#sandbox/teams/teams';
import { TeamDungeonDifficultyConfigLO } from '#tables/bounty/TeamDungeonDifficultyConfigLO';
import { followGuide } from '#test/driver/followGuide';
import { game, WAY_MS } from '#test/driver/GameDriver';
import { middleOnScreen } from '#test/driver/middleOnScreen';
import { tapAndWait } from '#test/driver/tapAndWait';
import { isLit } from '#test/isLit';
import { TeamDungeonModule } from './TeamDungeonModule';
import { TeamDungeonNetCmd } from './TeamDungeonNetCmd';
import { TeamDungeonRollMgr } from './TeamDungeonRollMgr';
import { JiangHuExtradropScene } from './view/JiangHuExtradropScene';

const model = () => TeamDungeonModule.ins;
const hunters = () => teamOf(game.player, TeamType.TEAM_DUNGEON);

async function openTeamScene(): Promise<void> {
  await game.login({ stages: ['veteran'] });
  await game.until(() => !!model().info, 'the attempts');
  await game.open(UiId.JIANGHU_ORDER);
  game.tap('JiangHuOrderMainView/goBtn');
  await game.untilSeen('JiangHuTeamScene/创建队伍');
}

async function foundTeam(): Promise<void> {
  await openTeamScene();
  game.tap('JiangHuTeamScene/创建队伍');
  await game.untilSeen('TeamCreateNameWin');
  game.tap('TeamCreateNameWin/sureBtn');
  await game.untilSeen('JiangHuTeamScene/前往挑战');
}

/** Waits until the result can be closed. */
async function seeResult(): Promise<void> {
  await game.until(() => game.sees('BountyResultScene'), 'the result');
  await game.pass(1000);
  game.tap('BountyResultScene/timeTF');
}

test('a bounty that does not exist is refused at once, not only when the team fights', async () => {
  await foundTeam();
  const onRefused = vi.fn();
  TeamDungeonNetCmd.ins.netSwitchDifficulty(999, undefined, onRefused);
  await game.until(() => onRefused.mock.calls.length > 0, 'the refusal');
});

test('newcomers without the difficulty leave it shown, and without attempts hold up the team until gone', async () => {
  await foundTeam();
  const { dungeonId = 0 } = model().difficulty ?? {};
  const [, second] = TeamDungeonDifficultyConfigLO.getMulti(['dungeonId'], [dungeonId]);
  const playerInfoVoMap = {
    [PlayerModule.ins.id]: { battleTimes: 2, helpTimes: 0 },
    9: { battleTimes: 0, helpTimes: 99 },
  };
  model().onUpdateModuleInfo({ dungeonId, difficulty: second?.difflculty ?? 0, playerInfoVoMap });
  await game.pass(100);
  expect([game.text('menuView/selectTF'), model().isMemberChallengeTimesEnough()]).toEqual([second?.name, false]);
  model().onMemberQuit(9);
  expect(model().isMemberChallengeTimesEnough()).toBe(true);
});

test('an applicant is accepted, a mirror hired, the bounty won, and its extra reward rolled for', async () => {
  await foundTeam();
  await game.until(() => isLit(UiId.JIANGHU_ORDER_APPLY), 'an applicant');
  const team = hunters();
  if (team) apply(team, CAST[0]?.id ?? '');
  game.tap('JiangHuTeamScene/招贤');
  await game.untilSeen('TeamApplicantRow#2/同意');
  await game.pass(500);
  // Of two quick taps the second would accept the next one.
  const button = middleOnScreen(game.node('TeamApplicantRow#1/同意'));
  game.tapAt(button);
  await game.pass(150);
  game.tapAt(button);
  await game.until(() => model().team?.getMembers().length === 2, 'the member');
  await game.pass(500);
  expect(team?.seats.length).toBe(2);
  game.tap('JiangHuOrderApplyWin/closeBtn');
  await game.untilGone('JiangHuOrderApplyWin');
  game.player.world.cuts.push({ module: Teams.MODULE, command: Teams.GET_INVITE_MIRROR, at: 'refusal' });
  await tapAndWait('JiangHuTeamScene/雇佣');
  expect(game.sees('此刻无人应征，稍后再来'), 'what nobody has said').toBe(false);
  await tapAndWait('JiangHuOrderAssistWin/closeBtn', 'JiangHuTeamScene/雇佣');
  await game.tapWhenSeen('JiangHuOrderAssistItem#4/雇佣');
  await game.until(() => !!model().team?.isFull, 'the mirror');
  game.tap('JiangHuOrderAssistWin/closeBtn');
  await game.untilGone('JiangHuOrderAssistWin');

  const before = model().remainChallengeTimes;
  game.tap('JiangHuTeamScene/attackBtn');
  game.tap('JiangHuTeamScene/attackBtn');
  await seeResult();
  expect([model().remainChallengeTimes, model().info?.battleTimes]).toEqual([before - 1, before - 1]);
  // What the team rolls for belongs to nobody yet.
  expect(CurrencyMgr.ins.getMoneyByType('GOLD')).toBe(game.player.wallet.currencyMap['GOLD']);
  await game.tapWhenSeen('JiangHuExtradropScene/roll点');
  await game.until(() => TeamDungeonRollMgr.ins.isOver, 'the winner');
  expect(TeamDungeonRollMgr.ins.lines).toHaveLength(4);
  expect(TeamDungeonRollMgr.ins.lines.join()).toContain('放弃');
  // A mirror is always ready, the member needs a moment.
  await game.until(() => !!model().team?.isReadyed, 'a ready team');
});

test('the hand leads from the main scene into the battle', async () => {
  await game.login({ stages: ['veteran'] });
  await game.until(() => !!model().info, 'the attempts');
  await followGuide('JiangHuOrderAttackGuide', 'leftMenuView/pickBtn', 'btnInRoot/JIANGHU_ORDER', 'goBtn', '创建队伍');
  game.tap('TeamCreateNameWin/sureBtn');
  await followGuide('JiangHuOrderAttackGuide', 'JiangHuTeamScene/attackBtn');
  expect(game.sees('ConfirmWin/独自挑战')).toBe(true);
});

test('a member gets ready by himself, follows the captain of the cast, and lands on the next bounty', async () => {
  await openTeamScene();
  await game.pass(500);
  const { x, y } = middleOnScreen(game.node('JiangHuTeamScene/快速加入'));
  game.tapCalmly({ x: x + 40, y });
  await game.untilSeen('JiangHuTeamScene/取消准备');
  await game.pass(50);
  // An impatient tap on a slow line: another button lies there by now.
  game.tapAt({ x: x + 40, y });
  await game.pass(WAY_MS + 100);
  expect(model().team?.getSelf()?.isReady).toBe(true);
  const [team] = [hunters()];
  team?.setReady(game.player.id, false);
  await game.untilSeen('JiangHuReadyWin/29秒后自动确认');
  await game.until(() => !!model().team?.getSelf()?.isReady, 'the end of the countdown');
  await game.until(() => !TeamDungeonRollMgr.ins.isOver, 'the roll');
  // A player who closes the result at the last moment has the whole time to roll from then on.
  await game.pass(13_000);
  await seeResult();
  await game.pass(13_000);
  game.tap('JiangHuExtradropScene/roll点');
  await game.until(() => TeamDungeonRollMgr.ins.isOver, 'the winner');
  expect(TeamDungeonRollMgr.ins.lines.join()).not.toContain('放弃');
  JiangHuExtradropScene.closeUI();
  // The player may have won.
  await game.pass(500);
  RewardListScene.closeUI();
  const fought = model().difficulty?.id ?? 0;
  game.tap('JiangHuTeamScene/退出队伍');
  await game.tapWhenSeen('ConfirmWin/确定');
  await game.until(() => !model().team, 'the end of the team');
  game.tap('JiangHuTeamScene/closeBtn');
  await game.untilSeen('JiangHuOrderMainView');
  expect(model().difficulty?.id).toBe(fought + 1);
});

test('invitations are asked about until a team takes the player; a new line tells whether it still does', async () => {
  await openTeamScene();
  const [host, other] = teamsOf(game.player.world, TeamType.TEAM_DUNGEON).filter(({ isFull }) => !isFull);
  if (!host || !other) throw new Error('no team');
  for (const team of [other, host]) invite(team, game.player);
  await game.until(() => model().inviteMap.length === 2, 'the invitations');
  leave(other, other.captainId);
  game.tap('JiangHuTeamScene/closeBtn');
  await game.tapWhenSeen('JiangHuOrderMainView/goBtn');
  await game.tapWhenSeen('ConfirmWin/同意');
  // The team that invited first is no more: the next one is asked about.
  await game.until(() => !model().inviteMap.getByKey(`${other.id}`), 'the end of the first');
  await game.tapWhenSeen('ConfirmWin/同意');
  await game.until(() => model().team?.teamId === host.id, 'the team');
  expect(model().inviteMap.length).toBe(0);

  host.removeMember(PlayerModule.ins.id);
  game.player.world.cutLines();
  await game.until(() => !model().team, 'the truth');
  await game.untilSeen('JiangHuTeamScene/创建队伍');
});

test('a player whom one team takes while they apply to another stays there', async () => {
  await openTeamScene();
  await game.untilSeen('TeamRow#2/申请');
  const [host] = teamsOf(game.player.world, TeamType.TEAM_DUNGEON).filter(({ isFull }) => !isFull);
  host?.join(game.player.id);
  for (const place of [1, 2]) game.tap(`TeamRow#${place}/申请`);
  await game.until(() => !!model().team, 'the team');
  await game.pass(3000);
  expect(model().team?.teamId).toBe(host?.id);
});

test('the name that is offered for a team can be taken, whatever the player is called', async () => {
  await openTeamScene();
  PlayerModule.ins.vo.name = '沈·孤_鸿';
  await tapAndWait('JiangHuTeamScene/创建队伍', 'TeamCreateNameWin/sureBtn');
  await game.until(() => model().team?.teamName === '沈孤鸿的队伍', 'the team');
});

test('a player who is in a team by now is not asked to name one', async () => {
  await openTeamScene();
  await tapAndWait('JiangHuTeamScene/创建队伍');
  expect(game.sees('TeamCreateNameWin')).toBe(true);
  const [host] = teamsOf(game.player.world, TeamType.TEAM_DUNGEON).filter(({ isFull }) => !isFull);
  host?.join(game.player.id);
  await game.untilGone('TeamCreateNameWin');
});

test('a player without attempts may still answer a card in the chat, but not apply by the list', async () => {
  await openTeamScene();
  vi.spyOn(model(), 'canJoin').mockReturnValue(false);
  await game.tapWhenSeen('TeamRow/申请');
  await game.pass(500);
  expect(model().team).toBeUndefined();

  game.tap('JiangHuTeamScene/closeBtn');
  ChatWin.openUI();
  await game.tapWhenSeen('JiangHuOrderCardView');
  await game.until(() => !!model().team, 'the team');
});

test('a tap that comes right after the answer does not take the readiness back', async () => {
  await openTeamScene();
  const [team] = teamsOf(game.player.world, TeamType.TEAM_DUNGEON).filter(({ isFull }) => !isFull);
  team?.join(game.player.id);
  await game.until(() => !!model().team, 'the team');
  team?.setReady(game.player.id, false);
  await game.untilSeen('attackBtn/准备');
  await game.pass(300);
  const button = middleOnScreen(game.node('JiangHuTeamScene/attackBtn'));
  game.tapAt(button);
  await game.untilSeen('attackBtn/取消准备');
  game.tapAt(button);
  await game.pass(500);
  expect(model().team?.getSelf()?.isReady).toBe(true);

  // The captain's call comes again after a no, and waits for its answer wherever another window leads the player.
  team?.setReady(game.player.id, false);
  await game.untilSeen('attackBtn/准备');
  if (team) remind(team);
  await game.untilSeen('JiangHuReadyWin/cancelBtn');
  await game.pass(400);
  // An impatient captain calls twice. There is nothing new to read, so a tap counts at once.
  if (team) remind(team);
  await game.pass(WAY_MS + 50);
  game.tap('JiangHuReadyWin/cancelBtn');
  await game.untilGone('JiangHuReadyWin/cancelBtn');
  if (team) remind(team);
  await game.untilSeen('JiangHuReadyWin/sureBtn');
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.until(() => !!model().team?.getSelf()?.isReady, 'the end of the countdown');
});

test('a player who agreed to leave a team does not disband it when they lead it by now', async () => {
  await openTeamScene();
  const [team] = teamsOf(game.player.world, TeamType.TEAM_DUNGEON).filter(({ isFull }) => !isFull);
  team?.join(game.player.id);
  await game.until(() => !!model().team, 'the team');
  await game.tapWhenSeen('JiangHuTeamScene/退出队伍');
  await game.untilSeen('ConfirmWin/确认退出队伍吗？');
  model().onChangeCaptain(game.player.id);
  await tapAndWait('ConfirmWin/sureBtn');
  expect([game.sees('ConfirmWin/确认解散队伍吗？'), !!model().team]).toEqual([true, true]);
  await tapAndWait('ConfirmWin/cancelBtn');

  model().onChangeCaptain(team?.captainId ?? '');
  joinTeam(model(), 1);
  await game.untilSeen('ConfirmWin');
  model().onChangeCaptain(game.player.id);
  await tapAndWait('ConfirmWin/sureBtn');
  expect(game.markup('ConfirmWin/descHtml')).toContain('将会解散当前队伍');
  expect(model().team).toBeDefined();
});

test('a player who invites friends goes on as captain, with the applicants in a tab beside', async () => {
  await openTeamScene();
  const [team] = teamsOf(game.player.world, TeamType.TEAM_DUNGEON).filter(({ isFull }) => !isFull);
  team?.join(game.player.id);
  await game.tapWhenSeen('JiangHuTeamScene/applyBtn');
  await game.untilSeen('JiangHuOrderApplyWin/TeamFriendsView');
  model().onChangeCaptain(game.player.id);
  await game.untilSeen('JiangHuOrderApplyWin/申请');
  expect(game.sees('JiangHuOrderApplyWin/TeamFriendsView')).toBe(true);
  await tapAndWait('JiangHuOrderApplyWin/申请');
  await game.untilSeen('JiangHuOrderApplyWin/TeamApplyView');
  model().onDisband();
  await game.untilGone('JiangHuOrderApplyWin');
});

test('a member who leaves during a roll neither wins it nor keeps its reward from the others', async () => {
  await foundTeam();
  const team = hunters();
  const { id = '' } = CAST[0] ?? {};
  team?.join(id);
  await game.until(() => model().team?.getMembers().length === 2, 'the member');
  game.tap('JiangHuTeamScene/attackBtn');
  await seeResult();
  await game.tapWhenSeen('JiangHuExtradropScene/roll点');
  if (team) removeMember(team, id);
  await game.until(() => TeamDungeonRollMgr.ins.isOver, 'the winner');
  expect(TeamDungeonRollMgr.ins.lines.at(-1)).toContain(PlayerModule.ins.name);
  await game.pass(1000);
  expect(game.sees('RewardListScene')).toBe(true);
});

test('a roll waits for its answer, but does not outlive its line', async () => {
  await foundTeam();
  game.tap('JiangHuTeamScene/attackBtn');
  await game.tapWhenSeen('ConfirmWin/独自挑战');
  await game.untilSeen('BountyResultScene/回放');
  await game.pass(1000);
  // A replay would hide the roll.
  game.tap('BountyResultScene/回放');
  await game.pass(1000);
  await seeResult();
  await game.untilSeen('JiangHuExtradropScene/abandonBtn');
  // A tap that was aimed at what lay there before doesn't give up the roll.
  game.tapAt(middleOnScreen(game.node('JiangHuExtradropScene/abandonBtn')));
  MainUIMgr.ins.closeAllWinReturnToMainScene();
  await game.pass(500);
  expect(game.sees('JiangHuExtradropScene/roll点')).toBe(true);
  game.player.world.cutLines();
  await game.untilGone('JiangHuExtradropScene');
  expect([model().team?.isCaptain, TeamDungeonRollMgr.ins.isOver]).toEqual([true, true]);
});

test('a player who closes the result after the roll has ended has nothing to give up when leaving', async () => {
  await foundTeam();
  game.tap('JiangHuTeamScene/attackBtn');
  await game.tapWhenSeen('ConfirmWin/独自挑战');
  await game.untilSeen('BountyResultScene');
  TeamDungeonNetCmd.ins.netStartRoll();
  await game.until(() => !TeamDungeonRollMgr.ins.isOver, 'the roll');
  await game.until(() => TeamDungeonRollMgr.ins.isOver, 'its end');
  await seeResult();
  const giveUp = vi.spyOn(TeamDungeonNetCmd.ins.netGiveupRoll, 'ask');
  await game.tapWhenSeen('JiangHuTeamScene/解散队伍');
  await game.tapWhenSeen('ConfirmWin/确定');
  await game.until(() => !model().team, 'the end of the team');
  expect(giveUp).not.toHaveBeenCalled();
});
