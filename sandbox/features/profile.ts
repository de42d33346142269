import type { SlotMap } from '#features/martialArts/records';
import { RankType } from '#features/ranking/RankType';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import type { PlayerCommands } from '#model/player/records';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import { castMember } from '../cast/cast';
import { castProfile } from '../cast/castProfile';
import { feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import { guildOf } from '../guild/guilds';
import { standingsOf } from '../ranking/boards';
import { WING_LEVEL } from '../tables/wing/wings';
import darts from './darts';
import equipment from './equipment';
import hang from './hang';
import immortal from './immortal';
import martialArts from './martialArts';
import pet from './pet';
import playerFeature, { baseVoOf } from './player';
import wing from './wing';

/** What players see of each other. */
export default feature<undefined, PlayerCommands>({
  module: Idx.MODULE,
  answers: {
    [Idx.VIEW_OTHER](_state, { otherId }, player) {
      const profile = profileOf(String(otherId), player.world);
      // The block that the ranking shows for the player, if they stand in it.
      const ranked = standingsOf(player, RankType.MAIN_LINE).entries.find(({ playerVo }) => playerVo?.id === otherId);
      return { ...profile, blockId: ranked?.value ?? profile.blockId };
    },
  },
});

function profileOf(id: string, world: GameWorld): OtherPlayerInfo {
  const member = castMember(id);
  const profile = member ? castProfile(member) : profileOfReal(id, world);
  return { ...profile, corpsInfo: guildOf({ id, world })?.vo };
}

/** Where the profile has a map, only its order counts. */
const byPlace = <T>(things: readonly T[]): Record<number, T> => ({ ...things });

function profileOfReal(id: string, world: GameWorld): OtherPlayerInfo {
  const player = world.allPlayers().find((each) => each.id === id) ?? refuse('查无此人');
  const { shortId, level } = player.stateOf(playerFeature).playerVo;
  const { mainSlot2Id, assistSlot2Id, vos } = player.stateOf(martialArts);
  const { petVoList, battlePetId, assistPets } = player.stateOf(pet);
  const artsIn = (slots: SlotMap) =>
    byPlace(Object.values(slots).map((artId) => vos.find((each) => each.id === artId) ?? null));
  const petOf = (petId: Id | null) => petVoList.find((each) => isSameId(petId, each.petId));
  const souls = Object.values(player.stateOf(equipment).slotInfos).flatMap(({ equipmentInfo, refineLevel }) =>
    equipmentInfo ? [{ ...equipmentInfo, refineLevel }] : [],
  );
  const { skinId } = player.stateOf(wing);
  return {
    playerBaseVo: baseVoOf(player),
    shortId,
    blockId: player.stateOf(hang).blocksId,
    deployInfo: { mainSlotInfos: artsIn(mainSlot2Id), assistSlotInfos: artsIn(assistSlot2Id) },
    petShowInfoVo: {
      battlePet: petOf(battlePetId) ?? null,
      assistPets: byPlace(Object.values(assistPets).flatMap((petId) => petOf(petId) ?? [])),
    },
    equipmentMap: byPlace(souls),
    dartsThumbnailMap: byPlace(player.stateOf(darts).dartsVos),
    wingInfo: level >= WING_LEVEL && skinId ? { skinId } : null,
    immortalVos: Object.values(player.stateOf(immortal).immortals),
  };
}
