import { TeamDungeonModule } from '#features/bounty/TeamDungeonModule';
import { JiangHuReadyWin } from '#features/bounty/view/JiangHuReadyWin';
import type { TeamRecord } from '#features/team/records';
import { TeamType } from '#features/team/TeamType';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import type { Sample } from '../Sample';

const someone = (id: PlayerBaseVo['id'], name: string, role: number): PlayerBaseVo => ({
  id,
  name,
  level: 90 + role,
  icon: role,
  iconOutLine: 1,
  roleId: role,
  score: 48_000,
});

/** A team that somebody else leads, or the player. */
export function teamOf(captainId: PlayerBaseVo['id']): TeamRecord {
  const players = [
    someone(7, '燕归来', 1101),
    someone(PlayerModule.ins.id, PlayerModule.ins.name, 1001),
    someone(9, '沈孤鸿', 1201),
  ];
  return {
    teamType: TeamType.TEAM_DUNGEON,
    teamId: 1024,
    teamName: '替天行道',
    captainId,
    position2Player: Object.fromEntries(players.map((player, place) => [place + 1, player])),
    readyIds: [9],
    autoAgree: false,
    moduleInfo: { dungeonId: 2, difficulty: 21 },
  };
}

export const sample: Sample = async ({ login }) => {
  await login();
  TeamDungeonModule.ins.enterTeam(teamOf(7));
  JiangHuReadyWin.openUI();
};
