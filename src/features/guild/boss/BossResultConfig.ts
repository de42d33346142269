import { RankedDamageResultConfig } from '#features/ranking/RankedDamageResultConfig';
import { RankType } from '#features/ranking/RankType';
import { UiId } from '#framework/UiId';

/** The server has fought this battle: damage and rewards came with its report. */
export class BossResultConfig extends RankedDamageResultConfig {
  constructor() {
    super(UiId.CORPS_BOSS, RankType.CORPS_BOSS);
  }

  protected override get damage(): number {
    return this.aditionData?.damage ?? 0;
  }

  protected override get bestBefore(): number {
    return this.aditionData?.bestBefore ?? 0;
  }
}
