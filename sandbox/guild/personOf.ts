import type { CorpsMember } from '#features/guild/records';
import { unarmedFighter } from '../battles/playerFighter';
import { castMember } from '../cast/cast';
import { presenceOf } from '../cast/presence';
import playerFeature from '../features/player';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';

type Person = Required<
  Pick<CorpsMember, 'name' | 'level' | 'vip' | 'fight' | 'icon' | 'iconOutline' | 'online' | 'loginTime'>
> & { id: string };

/** What a guild shows of anybody: a real player, or one of the cast. */
export function personOf(world: GameWorld, id: string): Person {
  const member = castMember(id);
  if (member) {
    const { name, level, fight, icon, iconOutLine: iconOutline } = member;
    const { online, lastTime: loginTime } = presenceOf(world, member);
    return { id, name, level, vip: 0, fight, icon, iconOutline, online, loginTime };
  }
  const player = realPlayer(world, id);
  const { name, level, vip, icon, iconOutLine: iconOutline } = player.stateOf(playerFeature).playerVo;
  const { fight } = unarmedFighter(player).units[0].unitModelInfo;
  const online = !!player.line;
  // For members who are away this is when they were last seen.
  const loginTime = online ? player.loggedInAt : player.leftAt;
  return { id, name, level, vip, fight, icon, iconOutline, online, loginTime };
}

/** The name alone: the rest of a person takes the time of a whole lineup. */
export function nameOf(world: GameWorld, id: string): string {
  return castMember(id)?.name ?? realPlayer(world, id).name;
}

function realPlayer(world: GameWorld, id: string): Player {
  return world.allPlayers().find((each) => each.id === id) ?? refuse(ErrorCode.NOT_FOUND);
}
