import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';

/** The figure for players whom the server has made up, whose records have no role. */
export function strangersRole(): number {
  return PlayerRoleConfigLO.getDefault()?.id ?? 0;
}
