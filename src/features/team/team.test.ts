import { expect, test, vi } from 'vitest';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { TeamTowerModuleIdx } from '#net/protocol/TeamTowerModuleIdx';
import { recordTips } from '#test/recordTips';
import type { TeamRecord } from './records';
import { TeamBaseModule } from './TeamBaseModule';
import { TeamRecordType } from './TeamModuleRecords';
import { TeamNetCmd } from './TeamNetCmd';
import { TeamType } from './TeamType';
import { TeamVo } from './TeamVo';
import { swapped } from './teamActions';

const OWN = '1152921504606846999';
const player = (id: PlayerBaseVo['id']): PlayerBaseVo => ({
  id,
  name: `侠${id}`,
  level: 9,
  icon: 1,
  iconOutLine: 1,
  roleId: 1,
});

function record(fields: Partial<TeamRecord> = {}): TeamRecord {
  const position2Player = { 3: player(7), 1: player(OWN), 2: player('-8') };
  const names = { teamType: TeamType.TEAM_TOWER, teamId: 5, teamName: '除恶' };
  return { ...names, captainId: OWN, position2Player, readyIds: [], autoAgree: false, ...fields };
}

class SampleMode extends TeamBaseModule {
  static override readonly moduleId = TeamTowerModuleIdx.MODULE;
  timesLost = 0;

  constructor() {
    super(TeamType.TEAM_TOWER);
    Object.defineProperty(PlayerModule.ins, 'id', { value: OWN });
  }

  protected override onTeamLost(): void {
    this.timesLost++;
  }
}

test('members stand by position, and nobody waits for the captain or a mirror', () => {
  new SampleMode();
  const team = new TeamVo(record());
  expect(team.getMembers().map(({ id, isReady }) => [id, isReady])).toEqual([
    [OWN, true],
    ['-8', true],
    [7, false],
  ]);
  team.changeMemberReadyState('7', true);
  expect([team.isReadyed, team.isInTeam(8), team.isCaptain]).toEqual([true, true, true]);
  team.vo.readyIds = [];
  expect(team.getMembers().map(({ isReady }) => isReady)).toEqual([true, true, false]);
  // A player has joined since the places were chosen, perhaps in one of them.
  team.updateMemberPosition({ 1: 7, 3: OWN });
  expect(team.getMembers().map(({ id }) => id)).toEqual([7, '-8', OWN]);
  team.updateMemberPosition({ 1: 7, 2: OWN });
  expect(team.getMembers().map(({ id }) => id)).toEqual([7, OWN, '-8']);
});

test.each([
  [1, 3, { 1: 7, 2: '-8', 3: OWN }],
  [2, 4, { 1: OWN, 3: 7, 4: '-8' }],
])('moving from %i to %i', (from, to, places) => {
  new SampleMode();
  expect(swapped(new TeamVo(record()), from, to)).toEqual(places);
});

test('with a team go its applicants and records; those of another captain never stay', () => {
  const mode = new SampleMode();
  mode.enterTeam(record());
  mode.onApply(player(9));
  for (const answer of [TeamRecordType.REFUSE, TeamRecordType.ACCEPT]) {
    mode.onAnswered([9], answer);
    mode.onApply(player(9));
    expect([mode.applyMap.length, mode.recordMap.has(answer, 9)]).toEqual([1, false]);
  }

  mode.onChangeCaptain(7);
  expect(mode.applyMap.length).toBe(0);
  mode.enterTeam(record({ teamId: 6, captainId: 7 }));
  expect([mode.timesLost, mode.team?.teamId]).toEqual([1, 6]);
  mode.onMemberRemoved(OWN);
  expect([mode.timesLost, mode.team]).toEqual([2, undefined]);
});

test('each member reads who has come, and who was removed by whom', () => {
  const tips = recordTips();
  for (const captainId of [OWN, 7]) {
    const mode = new SampleMode();
    mode.enterTeam(record({ captainId }));
    mode.onMemberRemoved('-8');
    // Without a name it would read as if the player were removed.
    mode.onMemberRemoved('-8');
    mode.onMemberJoin(2, player(9));
  }
  expect(tips.toasts).toEqual(['你已将侠-8踢出队伍', '侠9已加入队伍', '侠-8被踢出队伍', '侠9已加入队伍']);
});

test('an invitation is for those without a team', () => {
  const mode = new SampleMode();
  const invitation = { teamType: TeamType.TEAM_TOWER, teamId: 4 };
  mode.onInvited(invitation);
  expect(mode.inviteMap.length).toBe(1);
  mode.enterTeam(record());
  mode.onInvited(invitation);
  expect(mode.inviteMap.length).toBe(0);
});

test('a refusal that was lost with the line keeps nobody from applying again', async () => {
  const mode = new SampleMode();
  mode.recordMap.add(TeamRecordType.APPLY, 4);
  vi.spyOn(TeamNetCmd.ins.netGetTeamInfo, 'ask').mockResolvedValueOnce({ content: null });
  await mode.syncTeamInfo();
  expect(mode.recordMap.has(TeamRecordType.APPLY, 4)).toBe(false);
});
