import type { MartialArtsCommands } from '#features/martialArts/records';
import { RankType } from '#features/ranking/RankType';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { feature } from '../game/feature';
import { Firsts } from '../ranking/firsts';
import martialArts from './martialArts';

const firsts = new Firsts({
  rankType: RankType.ULTIMATE_LEARNING,
  module: Idx.MODULE,
  arrival: Idx.PUSH_MA_ACHIEVEMENT_ARRIVED,
  cardsOf: (player, baseId) => player.stateOf(martialArts).vos.filter((card) => card.baseId === baseId),
  recordsOf: (player) => player.stateOf(martialArts).achievementInfos,
  claimedOf: (player) => player.stateOf(martialArts).drawAchievement,
});

export default feature<undefined, MartialArtsCommands>({
  module: Idx.MODULE,
  ...firsts.upkeep,
  answers: {
    [Idx.GET_ACHIEVEMENT_INFO]: (_state, { baseId }, player) => firsts.achievers(player, baseId),
    [Idx.DRAW_ACHIEVEMENT_REWARD]: (_state, { achievementId }, player) => firsts.draw(player, achievementId),
  },
});
