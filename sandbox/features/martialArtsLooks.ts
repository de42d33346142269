import type { MartialArtsCommands } from '#features/martialArts/records';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { MartialArtsCampAttrConfigLO } from '#tables/martialArts/MartialArtsCampAttrConfigLO';
import { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import { MartialArtsCampRollbackConfigLO } from '#tables/martialArts/MartialArtsCampRollbackConfigLO';
import { MartialArtsSkinConfigLO } from '#tables/martialArts/MartialArtsSkinConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, merged } from '../game/records';
import { findCard, type School } from '../martialArts/cards';
import { payWithCards } from '../martialArts/payWithCards';
import { campRefund } from '../martialArts/trainingRefunds';
import { CAMP_ATTRIBUTES, SKIN_TIER, SKINS } from '../tables/martialArts/looks';
import martialArts from './martialArts';

const campOf = (school: School, maId: number) => school.campInfoMap[findCard(school, maId).id] ?? {};

function raiseCamp(player: Player, maId: number, baseId: number | undefined) {
  const school = player.stateOf(martialArts);
  const camp = campOf(school, maId);
  const level = (camp.level ?? 0) + 1;
  const next =
    MartialArtsCampLevelConfigLO.getMultiOne(['baseId', 'level'], [baseId ?? 0, level]) ?? refuse('已达上限');
  if (CAMP_ATTRIBUTES.some(({ id }) => (camp.campAttrInfoMap?.[id] ?? 0) < level)) refuse('升级条件未满足');
  const costs = player.take(next.costItems);
  const kind = findCard(school, maId).baseId;
  school.campInfoMap[maId] = { ...camp, baseId, level };
  school.campHistoryLv[kind] = Math.max(school.campHistoryLv[kind] ?? 0, level);
  return { costs };
}

/** Camps and skins: the two ways in which a card changes its look. */
export default feature<object, MartialArtsCommands>({
  module: Idx.MODULE,
  state: () => ({}),
  attrSource: 'MARTIAL_ARTS_ACTIVE_SKIN',
  attrs: (_, player) =>
    player.stateOf(martialArts).skins.flatMap((id) => MartialArtsSkinConfigLO.get(id)?.activeValues ?? []),
  stages: {
    /** The first card is two steps from its camp, the second one step from its banner. */
    veteran(_, player) {
      const school = player.stateOf(martialArts);
      const { 1: first = 0, 2: second = 0 } = school.mainSlot2Id;
      school.campInfoMap[first] = { campAttrInfoMap: { 1: 1, 2: 1 } };
      school.campInfoMap[second] = { baseId: 2, level: 2, campAttrInfoMap: { 1: 3, 2: 3, 3: 3, 4: 3 } };
      school.campHistoryLv[findCard(school, second).baseId] = 2;
      school.skins = MartialArtsSkinConfigLO.getAll().flatMap(({ id, isInit }) => (isInit ? id : []));
      player.give('2_1923_200,2_1924_25');
    },
  },
  answers: {
    [Idx.CAMP_ATTR_ACTIVE](_, { maId, campAttrId, costIds }, player) {
      const school = player.stateOf(martialArts);
      const camp = campOf(school, maId);
      const level = (camp.campAttrInfoMap?.[campAttrId] ?? 0) + 1;
      const step =
        MartialArtsCampAttrConfigLO.getMultiOne(['baseId', 'level'], [campAttrId, level]) ?? refuse('已达上限');
      if (level > (camp.level ?? 0) + 1) refuse('升级条件未满足');
      const costs = payWithCards(school, player, {
        raised: [findCard(school, maId)],
        picks: (costIds ?? []).flat(),
        count: (step.activeMaCost ?? []).reduce((sum, { count }) => sum + count, 0),
        price: step.costItems,
      });
      school.campInfoMap[maId] = { ...camp, campAttrInfoMap: { ...camp.campAttrInfoMap, [campAttrId]: level } };
      return { costs };
    },
    [Idx.CAMP_CHOOSE]: (_, { maId, baseId }, player) => raiseCamp(player, maId, baseId),
    [Idx.CAMP_LEVEL_UP]: (_, { maId }, player) =>
      raiseCamp(player, maId, campOf(player.stateOf(martialArts), maId).baseId),
    [Idx.CAMP_RESET](_, { maId }, player) {
      const school = player.stateOf(martialArts);
      const { costItems } =
        MartialArtsCampRollbackConfigLO.get(campOf(school, maId).level ?? 0) ?? refuse('暂不可回退');
      const result = player.trade(costItems, merged(campRefund(school, findCard(school, maId))));
      delete school.campInfoMap[maId];
      return result;
    },
    [Idx.ACTIVE_SKIN](_, { skinIds }, player) {
      const { skins } = player.stateOf(martialArts);
      if (skinIds.some((id) => skins.includes(id))) refuse('皮肤已激活');
      const wanted = skinIds.map((id) => MartialArtsSkinConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND));
      const costs = player.take(wanted.flatMap(({ activeCosts }) => amountsOf(activeCosts)));
      skins.push(...skinIds);
      return { costs };
    },
    [Idx.WEAR_SKIN](_, { maId, skinId }, player) {
      const school = player.stateOf(martialArts);
      if (!school.skins.includes(skinId)) refuse('皮肤未激活');
      school.wearSkinMap[findCard(school, maId).id] = skinId;
      return bare(0);
    },
    [Idx.CONDITION_ACTIVE_SKIN](_state, _args, player) {
      const { skins, cultivationHistoryLv } = player.stateOf(martialArts);
      const earned = SKINS.filter(
        ({ way, artId }) => way === 'condition' && (cultivationHistoryLv[artId] ?? 0) >= SKIN_TIER,
      );
      const fresh = earned.map(({ id }) => id).filter((id) => !skins.includes(id));
      skins.push(...fresh);
      return fresh;
    },
  },
});
