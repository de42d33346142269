import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';

/** The figure of those whom the server has made up, as they come without a role. */
export function strangersRole(): number {
  return PlayerRoleConfigLO.getDefault()?.id ?? 0;
}
