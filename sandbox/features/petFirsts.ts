import type { PetCommands } from '#features/pet/records';
import { RankType } from '#features/ranking/RankType';
import { PetModuleIdx as Idx } from '#net/protocol/PetModuleIdx';
import { feature } from '../game/feature';
import { Firsts } from '../ranking/firsts';
import pet from './pet';

const firsts = new Firsts({
  rankType: RankType.PET,
  module: Idx.MODULE,
  arrival: Idx.PUSH_ACHIEVEMENT,
  cardsOf: (player, baseId) =>
    player
      .stateOf(pet)
      .petVoList.filter((card) => card.baseId === baseId)
      .map(({ stageLv: star, level }) => ({ star, level })),
  recordsOf: (player) => player.stateOf(pet).petAchievementInfos,
  claimedOf: (player) => player.stateOf(pet).petDrawAchievementInfos,
});

export default feature<undefined, PetCommands>({
  module: Idx.MODULE,
  ...firsts.upkeep,
  answers: {
    [Idx.GET_ACHIEVEMENT_INFO]: (_state, { baseId }, player) => firsts.achievers(player, baseId),
    [Idx.DRAW_ACHIEVEMENT_REWARD]: (_state, { achievementId }, player) => firsts.draw(player, achievementId),
  },
});
