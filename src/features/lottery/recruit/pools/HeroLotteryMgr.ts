import { ActivityModule } from '#features/activity/ActivityModule';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { LotteryConfigLO } from '#tables/lottery/LotteryConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { LotteryActivityParser } from '../LotteryActivityParser';
import { LotteryMsg } from '../LotteryMsg';
import { LotteryNetCmd } from '../LotteryNetCmd';
import { LotteryType } from '../LotteryType';
import type { DrawRow, LotteryResult } from '../records';
import { LotteryPool } from './LotteryPool';
import { SinglePoolMgr } from './SinglePoolMgr';

/** The look of each quality, from 6 down to 3. */
const LOOKS = [
  { color: '#915264', ground: 'shenhuadi' },
  { color: '#916e48', ground: 'chuanshuodi' },
  { color: '#7f6181', ground: 'shishidi' },
  { color: '#4f5b84', ground: 'xiyoudi' },
] as const;

const lookOf = (quality: number) => LOOKS[Math.max(0, 6 - quality)] ?? LOOKS[3];

/** The pool of the heroes, whose rows change with the theme that is running. No screen offers it. */
@SingletonM
export class HeroLotteryMgr extends SinglePoolMgr {
  declare static readonly ins: HeroLotteryMgr;

  protected override readonly uiId = UiId.HERO_LOTTERY;
  protected override readonly redId = RedPointId.HERO_LOTTERY;
  protected override readonly changeEvent = LotteryMsg.HERO_LOTTERY_UPDATE;
  private themePool: LotteryPool | undefined;

  /** The spelling is given. */
  get paeser(): LotteryActivityParser | undefined {
    return ActivityModule.ins.getActivityByUiId(UiId.HERO_LOTTERY, LotteryActivityParser);
  }

  override get pool(): LotteryPool {
    const themeId = this.paeser?.themeLo?.id ?? -1;
    this.themePool ??= new LotteryPool(
      LotteryType.HERO,
      LotteryConfigLO.getMulti(['type', 'themeId'], [LotteryType.HERO, themeId]),
    );
    return this.themePool;
  }

  override initLottery(): void {
    this.themePool = undefined;
    this.totalRedPoint();
    if (this.paeser?.isOpen()) this.timer.once(this.paeser.reminTime + 1, this, this.totalRedPoint);
  }

  override isOpen(showTips = false): boolean {
    return super.isOpen(showTips) && !!this.paeser?.isOpen();
  }

  override updateLottery(row: DrawRow): void {
    this.paeser?.updateScore(row.value);
    super.updateLottery(row);
  }

  updateDrawThemeReward(rewardIds: readonly number[]): void {
    if (!this.paeser?.isOpen()) return;
    this.paeser.updateThemeReward(rewardIds);
    this.updateModel(LotteryMsg.HERO_LOTTERY_REW_UPDATE);
  }

  /** Another theme has other rows, and a record of its own. */
  checkActivityChange(): void {
    const theme = this.paeser?.themeLo;
    const row = this.pool.oneLotteryLo;
    if (theme && row && theme.id !== row.themeId) LotteryNetCmd.ins.getInfo();
    this.themePool = undefined;
    this.totalRedPoint();
  }

  heroIds({ rewardResult }: LotteryResult): number[] {
    return [...new Set(rewardResult?.map(({ code }) => code))].filter((code) => MartialArtsConfigLO.has(code));
  }

  color(quality: number): string {
    return lookOf(quality).color;
  }

  qualityDiUrl(quality: number): string {
    return `resource/uires/lottery/heroLottery/img_zm_${lookOf(quality).ground}01.png`;
  }

  protected override isInviting(): boolean {
    return !!this.paeser?.redPoint() || super.isInviting();
  }
}
