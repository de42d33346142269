import type { PlayerDressType } from '../../player/PlayerDressType';
import { PlayerModule } from '../../player/PlayerModule';
import { type DisplayRow, KeptRewardParser } from '../KeptRewardParser';

interface DressRow extends DisplayRow {
  readonly rewardDesc: string;
}

/** What a player wears. All of it looks precious, and nothing leads to more of it. */
export abstract class DressRewardParser<Row extends DressRow> extends KeptRewardParser<Row> {
  protected abstract readonly kind: PlayerDressType;

  protected override get keeper(): PlayerModule {
    return PlayerModule.ins;
  }

  override getDescription(): string {
    return this.lo?.rewardDesc ?? '';
  }

  override getQuality(): number {
    return 5;
  }

  override getWays(): undefined {
    return undefined;
  }

  override openFun(): void {}

  /** There is one of each. */
  override getTotalNum(): number {
    return Number(this.keeper.hasRole(this.code, this.kind));
  }
}
