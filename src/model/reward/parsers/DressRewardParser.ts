import type { PlayerDressType } from '../../player/PlayerDressType';
import { PlayerModule } from '../../player/PlayerModule';
import { type DisplayRow, KeptRewardParser } from '../KeptRewardParser';

interface DressRow extends DisplayRow {
  readonly rewardDesc: string;
}

/** Dress items of the player. All of them look precious, and there is no way to get more of one. */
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

  /** 1 or 0, as a player can own only one of each. */
  override getTotalNum(): number {
    return Number(this.keeper.hasRole(this.code, this.kind));
  }
}
