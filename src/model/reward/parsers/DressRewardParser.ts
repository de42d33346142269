import { TimerMgr } from '#framework/TimerMgr';
import { PlayerModule } from '../../player/PlayerModule';
import type { Expiries } from '../../player/PlayerRecord';
import { type DisplayRow, KeptRewardParser } from '../KeptRewardParser';

interface DressRow extends DisplayRow {
  readonly rewardDesc: string;
}

/** What a player wears. All of it looks precious, and nothing leads to more of it. */
export abstract class DressRewardParser<Row extends DressRow> extends KeptRewardParser<Row> {
  /** What the player has of this kind. */
  protected abstract get owned(): Expiries;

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

  /** Without those whose time is over. */
  override getTotalNum(): number {
    return Object.values(this.owned).filter((expiry) => expiry < 0 || expiry > TimerMgr.time).length;
  }
}
