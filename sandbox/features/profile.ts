import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import type { PlayerCommands } from '#model/player/records';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import { castMember } from '../cast/cast';
import { castProfile } from '../cast/castProfile';
import { feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import { guildOf } from '../guild/guilds';
import playerFeature, { baseVoOf } from './player';

/** What players see of each other. */
export default feature<undefined, PlayerCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.VIEW_OTHER]: (_state, { otherId }, player) => profileOf(String(otherId), player.world),
  },
});

function profileOf(id: string, world: GameWorld): OtherPlayerInfo {
  const member = castMember(id);
  const profile = member ? castProfile(member) : profileOfReal(id, world);
  return { ...profile, corpsInfo: guildOf({ id, world })?.vo };
}

function profileOfReal(id: string, world: GameWorld): OtherPlayerInfo {
  const player = world.allPlayers().find((each) => each.id === id) ?? refuse('查无此人');
  return { playerBaseVo: baseVoOf(player), shortId: player.stateOf(playerFeature).playerVo.shortId, blockId: 1 };
}
