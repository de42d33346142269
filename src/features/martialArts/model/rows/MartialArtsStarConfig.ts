import { starQualityOf } from '#model/quality/starQualityOf';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsConfig } from './MartialArtsConfig';
import type { QualityRow } from './rowTypes';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    MartialArtsStarConfigLO: MartialArtsStarConfig;
  }
}

/** A kind of martial art at one star. */
@rowClass('MartialArtsStarConfigLO')
export class MartialArtsStarConfig extends rowOf(MartialArtsStarConfigLO) {
  get baseLo(): MartialArtsConfig | undefined {
    return MartialArtsConfig.get(this.baseId);
  }

  get qualityLo(): QualityRow | undefined {
    return starQualityOf(this.baseId, this.star);
  }

  get cdText(): string {
    return `${Math.round(this.cd / 1000)}秒`;
  }

  /** A cost below 1 is a share of all energy. */
  get costMpText(): string {
    return this.costMp > 0 && this.costMp < 1 ? `${Number((this.costMp * 100).toPrecision(5))}%` : `${this.costMp}`;
  }
}
