import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { numberOf } from '#battle/view/results/FigureResultConfig';
import type { BattleComplete } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { ActivityModule } from '#features/activity/ActivityModule';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { MartialArtsStarConfig } from '#features/martialArts/model/rows/MartialArtsStarConfig';
import type { Id } from '#framework/requests/Commands';
import { withIds } from '#framework/tally';
import { nextMidnight } from '#framework/time/midnights';
import type { ClaimState } from '#model/claim/ClaimState';
import { Thresholds } from '#model/claim/Thresholds';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { TableRow } from '#tables/core/TableRow';
import { ThemeTrialAchievementConfigLO } from '#tables/lottery/ThemeTrialAchievementConfigLO';
import { ThemeTrialAdditionConfigLO } from '#tables/lottery/ThemeTrialAdditionConfigLO';
import { ThemeTrialBaseConfigLO } from '#tables/lottery/ThemeTrialBaseConfigLO';
import { artOf } from '../../recruit/result/HeroLotteryEffectItem';
import { LotteryNewThemeParser } from '../LotteryNewThemeParser';

type DamageRow = TableRow<typeof ThemeTrialAchievementConfigLO>;
export type AdditionRow = TableRow<typeof ThemeTrialAdditionConfigLO>;

/** What one martial art of the grand prize adds at one star. */
export interface Addition {
  rew: MartialArtsStarConfig;
  lo: AdditionRow;
}

export interface TrialContent {
  dailyMaxDamage?: number;
  historyMaxDamage?: number;
  /** The damage rewards that were taken today. */
  drawIds?: Id[];
}

/** The boss that belongs to a themed lottery. The best damage of a day earns rewards, the best of all a rank. */
export class ThemeTrialParser extends BaseActivityParser<TrialContent> {
  private readonly thresholds = new Thresholds({
    rows: () => this.damageRewLos,
    needOf: (row) => row.damageValue,
    value: () => this.dailyMaxDamage,
    drawn: () => this.content.drawIds,
  });

  get baseLo(): TableRow<typeof ThemeTrialBaseConfigLO> | undefined {
    return ThemeTrialBaseConfigLO.get(this.activityId);
  }

  get damageRewLos(): readonly DamageRow[] {
    return ThemeTrialAchievementConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get additionLos(): readonly AdditionRow[] {
    return ThemeTrialAdditionConfigLO.getMulti(['activityId'], [this.activityId]);
  }

  get dailyMaxDamage(): number {
    return this.content.dailyMaxDamage ?? 0;
  }

  get historyMaxDamage(): number {
    return this.content.historyMaxDamage ?? 0;
  }

  additionLo(star: number): AdditionRow | undefined {
    return this.additionLos.find((row) => row.star === star);
  }

  /** The martial arts of the grand prize that is chosen in its lottery; none where they would add nothing. */
  relatedMarRews(): MartialArtsStarConfig[] {
    const lottery = ActivityModule.ins.getActivityVoById(this.baseLo?.relatedActivityId ?? 0, LotteryNewThemeParser);
    if (!lottery?.isOpen() || this.additionLos.length === 0) return [];
    return lottery.grandLO?.rewards?.list.flatMap((reward) => artOf(reward) ?? []) ?? [];
  }

  additionDetailInfo(): Addition[] {
    return this.relatedMarRews().flatMap((rew) => this.additionLos.map((lo) => ({ rew, lo })));
  }

  checkDamageRewState(row: DamageRow): ClaimState {
    return this.thresholds.stateOf(row);
  }

  override upDateRed(): boolean {
    return this.setRed(this.thresholds.due.length > 0);
  }

  override updateAcitivityDraw(drawn: { rewardResults: RewardRecord[] } | null): void {
    if (!drawn) return;
    RewardModel.ins.writeIn(drawn.rewardResults, RewardWriteMode.TIPS);
    this.content.drawIds = withIds(this.content.drawIds, ...this.thresholds.dueIds);
    this.upDateRed();
  }

  override battleDataBackHandler({ battleInitInfo }: { battleInitInfo?: BattleInitInfo }): void {
    if (!battleInitInfo) return;
    const midnight = nextMidnight();
    // A trial that goes on past midnight counts for neither day.
    const onComplete: BattleComplete = (_isWin, verdict, isUnjudged, isCounted) => {
      const isOfToday = nextMidnight() === midnight;
      const damage = isUnjudged ? 0 : numberOf(verdict);
      if (this.isOpen() && (isOfToday || isCounted)) this.noteDamage(damage, isOfToday);
    };
    BattleRoomMgr.ins.enter(battleInitInfo, onComplete, this.dailyMaxDamage);
  }

  override zeroUpdate(): void {
    Object.assign(this.content, { dailyMaxDamage: 0, drawIds: [] });
    this.upDateRed();
  }

  private noteDamage(damage: number, isOfToday: boolean): void {
    if (isOfToday) this.content.dailyMaxDamage = Math.max(this.dailyMaxDamage, damage);
    this.content.historyMaxDamage = Math.max(this.historyMaxDamage, damage);
    this.upDateRed();
    ActivityModule.ins.notifyActivityAttackBack();
  }
}
