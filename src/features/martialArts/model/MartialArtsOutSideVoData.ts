import { clamp } from '#framework/core/numbers';
import { MartialArtsLevelCostConfigLO } from '#tables/martialArts/MartialArtsLevelCostConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { type ShownAttrs, shownAttrsOf, starRows } from './cardAttrs';
import { MartialArtsCard } from './MartialArtsCard';

/** The martial art of a boss or of another player. */
export interface EnemyArt {
  readonly baseId: number | string;
  readonly star?: number;
  readonly level?: number;
}

/** A card that nobody owns, made from the tables to be looked at. */
export class MartialArtsOutSideVoData extends MartialArtsCard {
  /** True if the card shows the most that its kind can become. */
  isLimit = false;
  baseId = 0;
  star = 0;
  stage = 0;
  level = 0;

  setMaxLo({ id }: { id: number }): this {
    const top = starRows(id).at(-1);
    const maxLevel = top?.maxLevel ?? 0;
    const stages = MartialArtsStageCostConfigLO.getAll();
    const stage = stages.find((_, index) => (stages[index + 1]?.levelLimit ?? Infinity) > maxLevel);
    const level = Math.min(maxLevel, stage?.levelLimit ?? 0);
    return Object.assign(this, { baseId: id, star: top?.star ?? 0, stage: stage?.id ?? 0, level, isLimit: true });
  }

  /** Makes it a card as it is drawn, at the nearest star that the kind has. */
  setMinLo({ id }: { id: number }, star = -1): this {
    const rows = starRows(id);
    return Object.assign(this, {
      baseId: id,
      star: clamp(star, rows[0]?.star ?? 0, rows.at(-1)?.star ?? 0),
      stage: MartialArtsStageCostConfigLO.getAll()[0]?.id ?? 0,
      level: MartialArtsLevelCostConfigLO.getAll()[0]?.id ?? 0,
      isLimit: false,
    });
  }

  setEnemyVo({ baseId, star = 0, level = 1 }: EnemyArt): this {
    const stages = MartialArtsStageCostConfigLO.getAll();
    const stage = stages.find(({ levelLimit }) => levelLimit > level) ?? stages.at(-1);
    return Object.assign(this, { baseId: Number(baseId), star, stage: stage?.id ?? 0, level, isLimit: false });
  }

  get starLevel(): number {
    return this.starLo?.maxLevel ?? 0;
  }

  levelLimit(): number {
    return Math.min(MartialArtsStageCostConfigLO.get(this.stage)?.levelLimit ?? 0, this.starLevel);
  }

  isHaveFeature(): boolean {
    return this.specialFeatureLos().length > 0;
  }

  roleShowAttrs(): ShownAttrs {
    return shownAttrsOf(this.getPersonAttr());
  }
}
