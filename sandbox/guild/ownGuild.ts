import type { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { Guild } from './Guild';
import { guildOf } from './guilds';

/** The player's guild. Refuses a player without one. */
export function ownGuild(player: Player): Guild {
  return guildOf(player) ?? refuse('请先加入帮派');
}

/** The player's guild. Refuses a rank that may not do this. */
export function allowed(player: Player, permission: CorpsPermissionType): Guild {
  const guild = ownGuild(player);
  return isAllowed(guild, player, permission) ? guild : refuse('权限不足');
}

export function isAllowed(guild: Guild, { id }: Player, permission: CorpsPermissionType): boolean {
  return CorpsJobLimitLO.get(guild.seatOf(id)?.job ?? '')?.permissions?.includes(permission) ?? false;
}
