import { completeLoginInfo } from '#features/martialArts/model/completeLoginInfo';
import type { MartialArtsCommands } from '#features/martialArts/records';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { armWithCards } from '../martialArts/armWithCards';
import { addCard, findCard, isDeployed, type School, spendCards } from '../martialArts/cards';
import { attrsOfSchool } from '../martialArts/schoolAttrs';
import playerFeature from './player';
import { countPast } from './task';

type Raised = readonly [baseId: number, star: number, level: number];

/**
 * A veteran's lineup: a great art, one at full stars, one at a stage limit, one at the limit of its star. The last
 * assist slot is free.
 */
const VETERAN_MAIN: Raised[] = [
  [8, 7, 66],
  [7, 10, 120],
  [6, 6, 90],
  [18, 5, 80],
  [3, 3, 60],
];
const VETERAN_ASSIST: Raised[] = [
  [11, 5, 80],
  [12, 4, 70],
  [31, 5, 80],
];
const VETERAN_BENCH: Raised[] = [
  [21, 9, 45],
  [19, 6, 24],
  [24, 5, 12],
];
/** Cards as they are drawn: how many of each kind. */
// biome-ignore format: a table
const VETERAN_SPARES = {
  1: 2, 2: 2, 3: 2, 9: 1, 10: 1, 27: 1, 29: 1,
  4: 1, 5: 1, 13: 2, 14: 1, 15: 1, 12: 1, 30: 1,
};

/** What a rich one has besides: enough for many stars. */
// biome-ignore format: a table
const HOARDED_SPARES = {
  1: 2, 2: 1, 3: 1, 9: 1, 29: 2,
  4: 2, 5: 1, 13: 1, 15: 1, 30: 1,
  6: 4, 8: 1, 18: 2, 20: 1, 22: 3, 28: 1, 32: 1, 33: 1,
};

function addSpares(school: School, spares: Record<number, number>): void {
  for (const [baseId, count] of Object.entries(spares)) {
    for (let i = 0; i < count; i++) addCard(school, Number(baseId));
  }
}

const addRaised = (school: School, [baseId, star, level]: Raised) =>
  addCard(school, baseId, { star, level, stage: Math.ceil(level / 10) });

const inSlots = (school: School, lineup: Raised[]) =>
  Object.fromEntries(lineup.map((raised, index) => [index + 1, addRaised(school, raised).id]));

/** The cards and their slots. Each way of raising them has a file of its own, which reads this one's state. */
export default feature<School, MartialArtsCommands>({
  module: Idx.MODULE,
  state() {
    const school: School = { lastId: 0, ...completeLoginInfo() };
    school.mainSlot2Id[1] = addCard(school, 1).id;
    addCard(school, 3);
    return school;
  },
  stages: {
    veteran(school, player) {
      school.mainSlot2Id = inSlots(school, VETERAN_MAIN);
      school.assistSlot2Id = inSlots(school, VETERAN_ASSIST);
      for (const raised of VETERAN_BENCH) addRaised(school, raised);
      addSpares(school, VETERAN_SPARES);
      for (const { level, stage } of school.vos) {
        countPast(player, 'MARTIAL_ARTS_LEVEL_UP', level - 1);
        countPast(player, 'MARTIAL_ARTS_STAGE_UP', stage - 1);
      }
      player.give('2_1102_100,2_1901_1,2_1902_1');
    },
    rich(school, player) {
      addSpares(school, HOARDED_SPARES);
      player.give('2_1102_2900,2_1901_1,2_1902_2,2_1903_2,2_1904_1,2_1905_1');
    },
  },
  holds: {
    MARTIAL_ARTS: {
      isOneByOne: true,
      change(school, starId, amount, player) {
        const { baseId, star } = MartialArtsStarConfigLO.get(starId) ?? refuse(ErrorCode.NOT_FOUND);
        if (amount > 0) {
          player.tell('GET_MARTIAL_ARTS');
          return { ...addCard(school, baseId, { star }) };
        }
        const spare = school.vos.find(
          (card) => card.baseId === baseId && card.star === star && !isDeployed(school, card.id),
        );
        return spare ? spendCards(school, [spare.id], player)[0] : null;
      },
    },
  },
  attrSource: 'MARTIAL_ARTS',
  attrs: (school, player) => attrsOfSchool(school, player.stateOf(playerFeature).playerVo.level),
  arms: armWithCards,
  answers: {
    [Idx.DEPLOY](school, { deployParam }, player) {
      const mainSlot2Id = deployParam.mainSlot2Id ?? {};
      const assistSlot2Id = deployParam.assistSlot2Id ?? {};
      const kinds = [mainSlot2Id, assistSlot2Id].flatMap(Object.values).map((id) => findCard(school, id).baseId);
      if (new Set(kinds).size < kinds.length) refuse('不可上阵相同的功法');
      Object.assign(school, { mainSlot2Id, assistSlot2Id });
      player.tellReached('MARTIAL_ARTS_DEPLOY', Object.keys(mainSlot2Id).length);
      const stars = Object.values(mainSlot2Id).map((id) => findCard(school, id).star);
      player.tellReached('MARTIAL_ARTS_DEPLOYED_STAR', Math.max(0, ...stars));
      player.tellReached('MARTIAL_ARTS_ASSIST_DEPLOY', Object.keys(assistSlot2Id).length);
      return bare(0);
    },
  },
});
