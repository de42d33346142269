import type { MartialArtsCommands } from '#features/martialArts/records';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsGalleryConfigLO } from '#tables/martialArts/MartialArtsGalleryConfigLO';
import { MartialArtsMasteryConfigLO } from '#tables/martialArts/MartialArtsMasteryConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { amountsOf, merged } from '../game/records';
import type { School } from '../martialArts/cards';
import { attrsOfHandbook } from '../martialArts/schoolAttrs';
import martialArts from './martialArts';

/** Mastery for each star that an entry gains. */
const EXP_PER_STAR = 20;

/** A veteran has yet to activate these entries, and to raise those. */
const NEW_KINDS = [22, 24, 33];
const GROWN_KINDS = [8, 7];

const kindOf = (baseId: number) => MartialArtsConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);

/** Brings an entry up to a star. */
function enter({ handbooks, mastery2Exp }: School, baseId: number, star: number): void {
  const { type, galleryExp } = kindOf(baseId);
  const before = handbooks[baseId];
  mastery2Exp[type] = (mastery2Exp[type] ?? 0) + (before ? EXP_PER_STAR * (star - before) : galleryExp);
  handbooks[baseId] = star;
}

const firstStar = (baseId: number) => MartialArtsStarConfigLO.getMultiOne(['baseId'], [baseId])?.star ?? 0;

/** The entries that pass, of the kinds asked for, or else of all that were ever owned. */
function entries(school: School, baseIds: number[] | null, passes: (baseId: number) => boolean): number[] {
  const owned = Object.keys(school.historyStars).map(Number);
  const found = owned.filter((baseId) => (!baseIds || baseIds.includes(baseId)) && passes(baseId));
  return found.length > 0 ? found : refuse('没有可提升的图鉴');
}

export default feature<object, MartialArtsCommands>({
  module: Idx.MODULE,
  state: () => ({}),
  attrSource: 'MARTIAL_ARTS_HANDBOOk',
  attrs: (_, player) => attrsOfHandbook(player.stateOf(martialArts)),
  stages: {
    veteran(_, player) {
      const school = player.stateOf(martialArts);
      for (const baseId of entries(school, null, (id) => !NEW_KINDS.includes(id))) {
        enter(school, baseId, firstStar(baseId));
        if (!GROWN_KINDS.includes(baseId)) enter(school, baseId, school.historyStars[baseId] ?? 0);
      }
      school.mastery2Lv = { ZHANG_QUAN: 5, JIAN: 3, DAO: 2, XIN_FA: 2 };
      school.drawGallery = [1, 2, 3];
    },
  },
  answers: {
    [Idx.ACTIVE_HANDBOOK](_, { baseIds }, player) {
      const school = player.stateOf(martialArts);
      const entered = entries(school, baseIds, (id) => !school.handbooks[id]);
      for (const baseId of entered) enter(school, baseId, firstStar(baseId));
      const rewardResults = player.give(merged(entered.flatMap((baseId) => amountsOf(kindOf(baseId).rewards))));
      player.tellReached('MARTIAL_ARTS_HANDBOOK', Object.keys(school.handbooks).length);
      return { handbooks: school.handbooks, mastery2Exp: school.mastery2Exp, rewardResults };
    },
    [Idx.HANDBOOK_UP](_, { baseIds }, player) {
      const school = player.stateOf(martialArts);
      const best = (id: number) => school.historyStars[id] ?? 0;
      const grown = entries(school, baseIds, (id) => best(id) > (school.handbooks[id] ?? Infinity));
      for (const baseId of grown) enter(school, baseId, best(baseId));
      const rewardResults = player.give('2_1921_10', grown.length);
      return { handbooks: school.handbooks, mastery2Exp: school.mastery2Exp, rewardResults };
    },
    [Idx.DRAW_GALLERY_REWARD](_, { galleryId }, player) {
      const { drawGallery, mastery2Exp } = player.stateOf(martialArts);
      const tier = MartialArtsGalleryConfigLO.get(galleryId) ?? refuse(ErrorCode.NOT_FOUND);
      if (drawGallery.includes(galleryId)) refuse('奖励已领取');
      if (Object.values(mastery2Exp).reduce((sum, exp) => sum + exp, 0) < tier.exp) refuse('造诣不足');
      drawGallery.push(galleryId);
      return player.give(tier.rewards);
    },
    [Idx.ACTIVE_MASTERY_GALLERY](_, { type, level }, player) {
      const { mastery2Lv, mastery2Exp } = player.stateOf(martialArts);
      const next =
        MartialArtsMasteryConfigLO.getMultiOne(['type', 'level'], [type, level]) ?? refuse(ErrorCode.NOT_FOUND);
      if ((mastery2Exp[type] ?? 0) < next.needExp) refuse('造诣不足');
      mastery2Lv[type] = level;
      return bare(0);
    },
  },
});
