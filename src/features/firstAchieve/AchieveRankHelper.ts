import { RankType } from '#features/ranking/RankType';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsAchievementConfigLO } from '#tables/martialArts/MartialArtsAchievementConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { PetAchievementConfigLO } from '#tables/pet/PetAchievementConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';

export type AchievementRow = TableRow<typeof PetAchievementConfigLO>;

/** A martial art or a companion. */
export interface RankedCard {
  readonly id: number;
  readonly name: string;
}

const COLOR_SETS = 7;

const isPet = (rankType: string) => rankType === RankType.PET;
const achievementsOf = (rankType: string) =>
  isPet(rankType) ? PetAchievementConfigLO : MartialArtsAchievementConfigLO;

/** The tables of the two kinds of cards that have first achievements. */
export const AchieveRankHelper = {
  getLo(rankType: string, baseId: number): RankedCard | undefined {
    return isPet(rankType) ? PetBaseConfigLO.get(baseId) : MartialArtsConfigLO.get(baseId);
  },

  getLos(rankType: string): readonly RankedCard[] {
    return isPet(rankType)
      ? PetBaseConfigLO.getMulti(['quality', 'isInRank'], [PetValueConfigLO.RANK_QUALITY, 1])
      : MartialArtsConfigLO.getMulti(['isInRank'], [1]);
  },

  getLosByBaseId(rankType: string, baseId: number): readonly AchievementRow[] {
    return achievementsOf(rankType).getMulti(['baseId'], [baseId]);
  },

  getAchievement(rankType: string, id: number): AchievementRow | undefined {
    return achievementsOf(rankType).get(id);
  },

  /** The pictures of the card at a place of the list. */
  getColor(index: number): { frame: string; ground: string; namePlate: string } {
    const set = (index + 1) % COLOR_SETS || 1;
    return { frame: `img_jx_di_wjtx_0${set}`, ground: `img_jx_di_lb_0${set}`, namePlate: `img_jx_di_jxmc_0${set}` };
  },
};
