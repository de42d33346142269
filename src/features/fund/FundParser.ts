import { ActivityState } from '#features/activity/ActivityState';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityRecord } from '#features/activity/records';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { pairOf } from '#model/condition/ConditionParser';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardSO } from '#model/reward/RewardSO';
import { RewardType } from '#model/reward/RewardType';
import type { TableRow } from '#tables/core/TableRow';
import { FundBaseConfigLO } from '#tables/fund/FundBaseConfigLO';
import { FundRewardsConfigLO } from '#tables/fund/FundRewardsConfigLO';
import { FundTaskConfigLO } from '#tables/fund/FundTaskConfigLO';
import { FundTaskModel } from './FundTaskModel';
import { FundTaskState } from './FundTaskState';
import { fundOfActivity, heldFunds } from './heldFunds';
import { LevelState, levelStateOf } from './LevelState';
import type { FundContent } from './records';

export type FundBase = TableRow<typeof FundBaseConfigLO>;
export type FundLevel = TableRow<typeof FundRewardsConfigLO>;
export type FundTask = TableRow<typeof FundTaskConfigLO>;

/** The level's number counts from 1, and is -1 while none is reached. */
type Standing = [reached: FundLevel | undefined, next: FundLevel | undefined, levelNumber: number];

/** The lists of drawn levels are replaced, never changed; every idle battle asks them for every level. */
const idSets = new WeakMap<readonly Id[], ReadonlySet<number>>();

function includes(ids: readonly Id[] | undefined, id: number): boolean {
  if (!ids) return false;
  if (!idSets.has(ids)) idSets.set(ids, new Set(ids.map(Number)));
  return !!idSets.get(ids)?.has(id);
}

/** One fund: levels with a free and a paid side, and perhaps tasks that pay the points for them. */
export class FundParser extends BaseActivityParser<FundContent> {
  readonly model = new FundTaskModel(this);
  baseConfigLo: FundBase | undefined;
  rewardLos: readonly FundLevel[] = [];
  taskLos: readonly FundTask[] = [];
  private readonly condition = { type: '', content: '' };

  override init(record: ActivityRecord<FundContent>): void {
    const base = FundBaseConfigLO.getMultiOne(['activityId'], [record.id]);
    this.baseConfigLo = base;
    this.rewardLos = base ? FundRewardsConfigLO.getMulti(['baseId'], [base.id]) : [];
    this.taskLos = base ? FundTaskConfigLO.getMulti(['baseId'], [base.id]) : [];
    this.condition.type = base?.conditionType ?? '';
    if (base && !base.conditionType) App.log.warn(`基金没有配置条件类型：FundBaseConfigLO.id.${base.id}`);
    super.init(record);

    // Whatever can make a level reached: points, floors, fights.
    const events = ConditionMgr.getConditionParser(this.condition.type)?.getEventInfo() ?? {};
    for (const [event, model] of Object.entries(events)) if (model) this.regViewFun(model, event, this.upDateRed);
  }

  get hasBuy(): boolean {
    return !!this.content.chargeStatus;
  }

  /** Open until all is drawn, whatever the clock says. One that is never bought stays open, and its successor shut. */
  override isOpen(): boolean {
    const { baseConfigLo: base, state } = this;
    if (!base || state === ActivityState.NOT_START || state === ActivityState.STOP) return false;
    if (!ConditionMgr.checkCondition(base.conditionId)) return false;
    const isItsTurn = !base.preActivityId || fundOfActivity(base.preActivityId)?.checkIsOpen() === false;
    return isItsTurn && this.checkIsOpen();
  }

  override isShow(): boolean {
    return ConditionMgr.checkShowCondition(this.baseConfigLo?.conditionId) && this.isOpen();
  }

  /** Whether something is left to draw, now or later. */
  checkIsOpen(): boolean {
    return this.rewardLos.some(({ id }) => !this.checkIsGetReward(id) || !this.checkIsGetReward(id, true));
  }

  /** Counts on when all is drawn, too, so that levels for a number of days stay reached. */
  override getOpenDay(): number {
    return this.elapsedDays;
  }

  isReached(level: FundLevel): boolean {
    this.condition.content = level.content;
    return ConditionMgr.checkOneExpressCondition(this.condition);
  }

  checkState(level: FundLevel, isCharge = false): LevelState {
    return levelStateOf(this.isReached(level), this.checkIsGetReward(level.id, isCharge), !isCharge || this.hasBuy);
  }

  /** Whether that side has been drawn. */
  checkIsGetReward(levelId: number, isCharge = false): boolean {
    return includes(isCharge ? this.content.charges : this.content.frees, levelId);
  }

  /** Whether a level has something to draw. */
  checkIsGetRewardList(): boolean {
    return this.rewardLos.some((level) => {
      const isLeft = !this.checkIsGetReward(level.id) || (this.hasBuy && !this.checkIsGetReward(level.id, true));
      return isLeft && this.isReached(level);
    });
  }

  /** All that it can give, merged, the best first. */
  getBuyRewardList(): RewardSO[] {
    const lists = [
      this.baseConfigLo?.buyRewards,
      ...this.rewardLos.flatMap((it) => [it.chargeRewards, it.freeRewards]),
    ];
    return RewardModel.ins
      .mergeReward(lists.flatMap((rewards) => rewards?.list ?? []))
      .map((record) => new RewardSO(record))
      .sort((a, b) => (b.parser?.quality ?? 0) - (a.parser?.quality ?? 0));
  }

  /** The free rewards that wait, merged. */
  getCanDrawRewardList(): RewardRecord[] {
    const waiting = this.rewardLos.filter((level) => this.checkState(level) === LevelState.DRAWABLE);
    return RewardModel.ins.mergeReward(waiting.flatMap(({ freeRewards }) => freeRewards?.list ?? []));
  }

  get taskSortLos(): FundTask[] {
    return [...this.taskLos].sort((a, b) => this.getTaskState(a.id) - this.getTaskState(b.id));
  }

  get finishNum(): number {
    return this.taskLos.filter(({ id }) => this.getTaskState(id) !== FundTaskState.IN_PROGRESS).length;
  }

  getTaskState(taskId: number): FundTaskState {
    const info = this.content.tasks?.[taskId];
    if (info?.draw) return FundTaskState.DRAWN;
    return info?.finish ? FundTaskState.FINISHED : FundTaskState.IN_PROGRESS;
  }

  taskRed(): boolean {
    return this.isOpen() && this.taskLos.some(({ id }) => this.getTaskState(id) === FundTaskState.FINISHED);
  }

  /** The points that its tasks pay; of a fund without tasks those that its levels ask for. */
  get curIntergal(): RewardSO | undefined {
    const paid = this.taskLos[0]?.rewards?.list.find(({ type }) => type === RewardType.INTEGRAL.name);
    const [first] = this.rewardLos;
    if (paid || !first || this.condition.type !== 'INTEGRAL_COUNT') return paid;
    return new RewardSO({ type: RewardType.INTEGRAL.name, code: pairOf(first.content)[0], amount: 1 });
  }

  /** The points that a level's content asks for. */
  openLoCount(content: string): number {
    return pairOf(content)[1];
  }

  /** Where its points stand among the levels; nothing for a fund without points. */
  getCurShowLos(): Standing | undefined {
    const total = this.curIntergal?.parser?.getTotalNum();
    if (total === undefined) return undefined;
    const next = this.rewardLos.findIndex(({ content }) => this.openLoCount(content) > total);
    const reached = next < 0 ? this.rewardLos.length : next;
    return [this.rewardLos[reached - 1], this.rewardLos[reached], reached || -1];
  }

  /** The funds of a chain share their dot, so each speaks for all. Returns whether this one has something to draw. */
  override upDateRed(): boolean {
    const hasReward = this.hasReward();
    const isOtherLit = (other: FundParser) => other !== this && other.redId === this.redId && other.hasReward();
    this.setRed(hasReward || heldFunds().some(isOtherLit));
    return hasReward;
  }

  override disposeObj(): void {
    super.disposeObj();
    this.model.dispose();
  }

  private hasReward(): boolean {
    return this.isOpen() && (this.checkIsGetRewardList() || this.taskRed());
  }
}
