import type { CorpsPermissionType } from '#features/guild/CorpsPermissionType';
import { CorpsJobLimitLO } from '#tables/guild/CorpsJobLimitLO';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import type { Guild } from './Guild';
import { guildOf } from './guilds';

/** For answers that only members get. */
export function ownGuild(player: Player): Guild {
  return guildOf(player) ?? refuse('请先加入帮派');
}

/** For what not every rank may do. */
export function allowed(player: Player, permission: CorpsPermissionType): Guild {
  const guild = ownGuild(player);
  return isAllowed(guild, player, permission) ? guild : refuse('权限不足');
}

export function isAllowed(guild: Guild, { id }: Player, permission: CorpsPermissionType): boolean {
  return CorpsJobLimitLO.get(guild.seatOf(id)?.job ?? '')?.permissions?.includes(permission) ?? false;
}
