import { TeamDungeonModule } from '#features/bounty/TeamDungeonModule';
import { JiangHuReadyWin } from '#features/bounty/view/JiangHuReadyWin';
import type { TeamRecord } from '#features/team/records';
import { TeamType } from '#features/team/TeamType';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import { RoleModelTable } from '#ui/role/RoleModelTable';
import type { Sample } from '../Sample';

const someone = (id: PlayerBaseVo['id'], name: string, figure: number): PlayerBaseVo => ({
  id,
  name,
  level: 91 + figure,
  icon: 1 + figure,
  iconOutLine: 1,
  roleId: RoleModelTable.ROLE_MODEL[figure]?.roleId ?? 0,
  score: 48_000,
});

/** A team that somebody else leads, or the player. */
export function teamOf(captainId: PlayerBaseVo['id']): TeamRecord {
  const players = [
    someone(7, '燕归来', 1),
    someone(PlayerModule.ins.id, PlayerModule.ins.name, 0),
    someone(9, '沈孤鸿', 2),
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
