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
  starOf: (player, baseId) =>
    Math.max(0, ...player.stateOf(pet).petVoList.map((card) => (card.baseId === baseId ? card.stageLv : 0))),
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
