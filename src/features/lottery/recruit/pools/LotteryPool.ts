import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { RewardSO } from '#model/reward/RewardSO';
import { LotteryThemeOddConfigLO } from '#tables/lottery/LotteryThemeOddConfigLO';
import { LotteryWishBaseConfigLO } from '#tables/lottery/LotteryWishBaseConfigLO';
import { LotteryWishTargetConfigLO } from '#tables/lottery/LotteryWishTargetConfigLO';
import { LotteryModule } from '../LotteryModule';
import type { DrawRow, LotteryRecord, OddsRow, WishRow } from '../records';

/** The free row is drawn for videos only. */
const DAILY_FREE_DRAWS = 0;

/** The rows of one pool, and what the player's record makes of them. Any of the rows may be missing. */
export class LotteryPool {
  readonly firstLo: DrawRow | undefined;
  readonly freeLotteryLo: DrawRow | undefined;
  readonly oneLotteryLo: DrawRow | undefined;
  readonly manyLotteryLo: DrawRow | undefined;

  constructor(
    readonly type: string,
    rows: readonly DrawRow[],
  ) {
    this.firstLo = rows[0];
    for (const row of rows) {
      const one = this.oneLotteryLo;
      if (!row.costs) this.freeLotteryLo = row;
      else if (one && row.actions >= one.actions) this.manyLotteryLo = row;
      else {
        this.oneLotteryLo = row;
        this.manyLotteryLo = one;
      }
    }
  }

  get record(): LotteryRecord | undefined {
    return LotteryModule.ins.getLotteryVo(this.type);
  }

  get total(): number {
    return this.record?.total ?? 0;
  }

  /** Draws until the guarantee. */
  get reDrawLotteryNum(): number {
    return (this.oneLotteryLo?.notHitTimes ?? 0) - (this.record?.notHitTimes ?? 0);
  }

  get isFreeLotteryTimes(): boolean {
    const row = this.freeLotteryLo;
    return !!row && LotteryModule.ins.lotteryTimes(row.id) < DAILY_FREE_DRAWS;
  }

  get isHaveAdTimes(): boolean {
    const type = this.freeLotteryLo?.advertisement;
    return !!type && AdvertisementModule.ins.residueAdTimes(type) > 0 && AdvertisementModule.ins.checkOpen();
  }

  /** Worth a red point: something is free, or the large draw can be paid. */
  get isInviting(): boolean {
    return this.isHaveAdTimes || this.isFreeLotteryTimes || !!this.manyLotteryLo?.costs?.isEnough();
  }

  get isAniJump(): boolean {
    return LotteryModule.ins.isAniJump(this.type);
  }

  /** The row of a button that takes a free draw first. */
  nextRow(isMany = false): DrawRow | undefined {
    if (this.isFreeLotteryTimes) return this.freeLotteryLo;
    return isMany ? this.manyLotteryLo : this.oneLotteryLo;
  }

  // Wishes

  get wishbaseLo() {
    return LotteryWishBaseConfigLO.get(this.wishKey);
  }

  /** The wishes that the player may choose. */
  getWishLos(): WishRow[] {
    const targets = LotteryWishTargetConfigLO.getMulti(['parameter'], [this.wishKey]);
    return targets.filter(({ conditionId }) => ConditionMgr.checkCondition(conditionId));
  }

  get wish(): WishRow | undefined {
    const id = LotteryModule.ins.getWish(this.wishKey);
    return id === undefined ? undefined : LotteryWishTargetConfigLO.get(id);
  }

  /** Draws until a wish can be made; 0 or less once it can. */
  get unlockNum(): number {
    return (this.wishbaseLo?.times ?? 0) - this.total;
  }

  /** Draws within which the wish comes true. */
  get reDrawLotteryWishNum(): number {
    return (this.wishbaseLo?.wishTimes ?? 0) - LotteryModule.ins.getWishDrawCnt(this.wishKey);
  }

  private get wishKey(): number {
    return this.oneLotteryLo?.activityId ?? 0;
  }
}

export function oddsOf(chooseType: string | undefined): readonly OddsRow[] {
  return LotteryThemeOddConfigLO.getMulti(['themeId'], [chooseType ?? '']);
}

/** The kinds that a table of odds lists, the best first, in whatever order the table has them. */
export function bestOf<Kind extends { quality: number }>(
  odds: readonly OddsRow[],
  kindOf: (reward: RewardSO) => Kind | undefined,
): Kind[] {
  const kinds = odds.flatMap(({ rews }) => (rews?.list ?? []).flatMap((reward) => kindOf(reward) ?? []));
  return [...new Set(kinds)].sort((a, b) => b.quality - a.quality);
}
