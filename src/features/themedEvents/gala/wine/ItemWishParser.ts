import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { HeldDraw } from '#features/activity/HeldDraw';
import { openActivity } from '#features/lottery/common/openActivity';
import { withIds } from '#framework/tally';
import { UiId } from '#framework/UiId';
import { ClaimState } from '#model/claim/ClaimState';
import { Thresholds } from '#model/claim/Thresholds';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import type { CostSO } from '#model/reward/CostSO';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { ItemWishAchievementConfigLO } from '#tables/gala/ItemWishAchievementConfigLO';
import { ItemWishBaseConfigLO } from '#tables/gala/ItemWishBaseConfigLO';
import { ItemWishOwnAchievementConfigLO } from '#tables/gala/ItemWishOwnAchievementConfigLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import type { WineAdded, WineContent, WineDrawn } from './records';

export type OwnGoal = TableRow<typeof ItemWishOwnAchievementConfigLO>;
export type SharedGoal = TableRow<typeof ItemWishAchievementConfigLO>;

/** The banquet, while it is open. */
export const openBanquet = () => openActivity(UiId.GALA_MAIN, ItemWishParser);

const LIST_ORDER = [ClaimState.UNREACHED, ClaimState.CLAIMABLE, ClaimState.CLAIMED];

/** A banquet to which everybody brings wine: goals for one's own jars of a day, and for those of all players. */
export class ItemWishParser extends BaseActivityParser<WineContent> {
  /** Holds the wine from the reply until it is in the vat. */
  readonly pouring = new HeldDraw<WineAdded>();

  readonly own = new Thresholds<OwnGoal>({
    rows: () => ItemWishOwnAchievementConfigLO.getMulti(['activityId'], [this.activityId]),
    needOf: ({ num }) => num,
    value: () => this.content.info?.accumulateCost,
    drawn: () => this.content.info?.personalDrawIds,
  });

  readonly shared = new Thresholds<SharedGoal>({
    rows: () => ItemWishAchievementConfigLO.getMulti(['activityId'], [this.activityId]),
    needOf: ({ num }) => num,
    value: () => this.content.num,
    drawn: () => this.content.info?.drawIds,
  });

  /** The UI id of the sign-in that goes with it. */
  get signUiId(): string {
    return ItemWishBaseConfigLO.get(this.activityId)?.linkUiid ?? '';
  }

  /** The price of one jar. */
  get oneCost(): CostSO | undefined {
    return ItemWishBaseConfigLO.get(this.activityId)?.costItems;
  }

  /** The jars that the player can pay for. */
  get jars(): number {
    const cost = this.oneCost;
    return cost?.parser ? Math.floor(cost.parser.getTotalNum() / Math.max(1, cost.amount)) : 0;
  }

  get isOneKey(): boolean {
    return !!ClientDataModule.ins.getDayValue(`${this.activityId}_OneKey_State`);
  }
  set isOneKey(isOn: boolean) {
    ClientDataModule.ins.setDayValue(`${this.activityId}_OneKey_State`, isOn);
  }

  /** The player's switch: wine is added without the sight of it flowing. */
  get isSkip(): boolean {
    return !!ClientDataModule.ins.getDayValue(`${this.activityId}_Skip_State`);
  }
  set isSkip(isOn: boolean) {
    ClientDataModule.ins.setDayValue(`${this.activityId}_Skip_State`, isOn);
  }

  get isTodayFinsh(): boolean {
    const goal = this.own.rows.at(-1);
    return !!goal && this.own.value >= goal.num;
  }

  /** What one tap adds. With one key that is all up to the day's goal, and after it all that there is. */
  get jarsAtOnce(): number {
    if (!this.isOneKey) return 1;
    const missing = (this.own.rows.at(-1)?.num ?? 0) - this.own.value;
    return missing > 0 ? Math.min(this.jars, missing) : this.jars;
  }

  /** The first goal that isn't claimed; after all of them the last. */
  getTargetServerAch(): SharedGoal | undefined {
    const { rows, states } = this.shared;
    return rows.find((row) => states.get(row) !== ClaimState.CLAIMED) ?? rows.at(-1);
  }

  /** What is still ahead comes first, what was claimed last. */
  get serverAchLosSort(): { goal: SharedGoal; state: ClaimState }[] {
    return [...this.shared.states]
      .map(([goal, state]) => ({ goal, state }))
      .sort((a, b) => LIST_ORDER.indexOf(a.state) - LIST_ORDER.indexOf(b.state));
  }

  addWine(): void {
    if (!this.isOpen()) return;
    if (this.pouring.isPlaying) this.pouring.reveal();
    else if (this.isTodayFinsh) ConfirmWin.openTips('已全部完成今日目标，是否继续添酒？', () => this.pour());
    else this.pour();
  }

  drawOwn(): void {
    if (this.isOpen()) ActivityNetCmd.ins.operate(this.activityId, null);
  }

  /** Without a goal, all that wait. */
  drawShared(goalId: number | null = null): void {
    if (this.isOpen()) ActivityNetCmd.ins.drawItemReward(this.activityId, goalId);
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && (this.jars > 0 || this.own.due.length > 0 || this.shared.due.length > 0));
  }

  override updateItemChange(): void {
    this.upDateRed();
  }

  override updateActivityBuyGoods(added: WineAdded, [jars]: [number]): void {
    this.change({ accumulateCost: this.own.value + jars });
    this.pouring.receive(added);
  }

  override updateAcitivityDraw({ rewardResults, additional = [] }: WineDrawn): void {
    RewardListScene.openTips(rewardResults);
    this.change({ drawIds: withIds(this.content.info?.drawIds, ...additional) });
  }

  override updateActivityOperate(drawn: WineDrawn | null): void {
    if (!drawn?.additional) return;
    RewardListScene.openTips(drawn.rewardResults);
    this.change({ personalDrawIds: withIds(this.content.info?.personalDrawIds, ...drawn.additional) });
  }

  /** A lower number is old news: the jars of all players only become more. */
  override updateActivityGlobalInfoChange(jars: number): void {
    this.content.num = Math.max(this.shared.value, jars);
    this.upDateRed();
  }

  override zeroUpdate(): void {
    this.change({ accumulateCost: 0, personalDrawIds: [] });
  }

  private pour(): void {
    const { oneCost, jarsAtOnce } = this;
    if (!this.isOpen() || !oneCost?.isEnough(true)) return;
    ActivityNetCmd.ins.buyGoods(this.activityId, null, jarsAtOnce, null, jarsAtOnce);
  }

  private change(changes: WineContent['info']): void {
    this.content.info = { ...this.content.info, ...changes };
    this.upDateRed();
  }
}
