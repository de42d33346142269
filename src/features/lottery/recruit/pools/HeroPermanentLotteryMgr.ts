import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { LotteryThemeConfigLO } from '#tables/lottery/LotteryThemeConfigLO';
import { LotteryValueConfigLO } from '#tables/lottery/LotteryValueConfigLO';
import type { LotteryActivityParser } from '../LotteryActivityParser';
import { LotteryModule } from '../LotteryModule';
import { LotteryType } from '../LotteryType';
import { ArtsPoolMgr } from './ArtsPoolMgr';
import { HeroLotteryMgr } from './HeroLotteryMgr';
import type { LotteryPool } from './LotteryPool';
import { openTheme, unlessEnded } from './themes';

export interface LotteryTypeEntry {
  readonly type: string;
  /** The activity of its theme; the permanent pool has none. */
  readonly activityId?: number;
}

/** The permanent pool of the martial arts, and the pools of the themes that stand beside it. */
@SingletonM
export class HeroPermanentLotteryMgr extends ArtsPoolMgr<LotteryTypeEntry> {
  declare static readonly ins: HeroPermanentLotteryMgr;

  protected override readonly uiId = UiId.HERO_NORMAL_LOTTERY;
  protected override readonly redId = RedPointId.HERO_NORMAL_LOTTERY;

  get lotteryTypes(): LotteryTypeEntry[] {
    if (!this.isOpen()) return [];
    const themed = LotteryThemeConfigLO.getAll().flatMap(({ isNormal, activityId }) => {
      const row = isNormal ? openTheme(activityId)?.lotteryLo : undefined;
      return row ? { type: row.type, activityId } : [];
    });
    return [{ type: LotteryType.MARTIAL_ARTS }, ...themed];
  }

  override pool(entry: LotteryTypeEntry): LotteryPool {
    return this.checkIsShowNormal(entry) ? LotteryModule.ins.pool(entry.type) : HeroLotteryMgr.ins.pool;
  }

  parser(entry: LotteryTypeEntry): LotteryActivityParser | undefined {
    return openTheme(entry.activityId);
  }

  isTypeShow(entry: LotteryTypeEntry): boolean {
    return !entry.activityId || !!this.parser(entry);
  }

  checkIsShowNormal({ activityId }: LotteryTypeEntry): boolean {
    return !activityId || !!LotteryThemeConfigLO.getMultiOne(['activityId'], [activityId])?.isNormal;
  }

  override mayDraw(entry: LotteryTypeEntry): boolean {
    return unlessEnded(this.isTypeShow(entry), '活动已结束');
  }

  specialRewardIcon(entry: LotteryTypeEntry): string {
    return entry.activityId
      ? (this.themeOf(entry)?.specialIcon ?? '')
      : LotteryValueConfigLO.NORMAL_LOTTERY_SPECIAL_ICON;
  }

  bannerIcon(entry: LotteryTypeEntry): string {
    return entry.activityId ? (this.themeOf(entry)?.bannerIcon ?? '') : LotteryValueConfigLO.NORMAL_LOTTERY_BANNER_ICON;
  }

  bannerName(entry: LotteryTypeEntry): string {
    return entry.activityId ? (this.themeOf(entry)?.bannerName ?? '') : LotteryValueConfigLO.NORMAL_LOTTERY_BANNER_NAME;
  }

  override desc(entry: LotteryTypeEntry): string {
    const told = entry.activityId ? this.themeOf(entry) : this.pool(entry).manyLotteryLo;
    return told ? this.pityText(entry) + told.desc : '';
  }

  /** The red point on a pool's banner. A reward of the pool's theme lights the banner, but not the tab. */
  redPoint(entry: LotteryTypeEntry): boolean {
    return this.isTypeShow(entry) && (!!this.parser(entry)?.redPoint() || this.pool(entry).isInviting);
  }

  protected override isInviting(): boolean {
    return this.lotteryTypes.some((entry) => this.pool(entry).isInviting);
  }

  private themeOf(entry: LotteryTypeEntry) {
    return this.parser(entry)?.themeLo;
  }
}
