import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import type { TableRow } from '#tables/core/TableRow';
import { ThousandLotteryPoolConfigLO } from '#tables/lottery/ThousandLotteryPoolConfigLO';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { openActivity } from '../common/openActivity';
import { artOf } from '../recruit/result/HeroLotteryEffectItem';
import { type Stage, ThousandLotteryTaskModel } from './ThousandLotteryTaskModel';
import { ThousandLotteryTenWin } from './view/ThousandLotteryTenWin';

export type PoolRow = TableRow<typeof ThousandLotteryPoolConfigLO>;

export interface ThousandContent {
  round: number;
  /** What was drawn into each slot. None of it is the player's before the slot is claimed. */
  drawList?: Record<Id, RewardRecord[]>;
}

const SLOTS = [0, 1, 2];
/** A part of the name that the pool of the special round has. */
const SPECIAL_POOL = 'pool_Specia';

/** Great arts first, then by star. */
function worthOf(reward: RewardRecord | undefined): number {
  const art = reward && artOf(reward);
  return (art?.baseLo?.isGreat ? 1000 : 0) + (art?.star ?? 0);
}

/** Martial arts for progress in the main line: each round draws three sets, of which its milestone pays one. */
export class ThousandLotteryParser extends BaseActivityParser<ThousandContent> {
  override readonly isOneAtATime = true;
  readonly model = new ThousandLotteryTaskModel(this);

  /** The activity that the player may enter. */
  static entered(): ThousandLotteryParser | undefined {
    const parser = openActivity(UiId.THOUSAND_LOTTERY, ThousandLotteryParser);
    return parser?.checkOpenEnter() ? parser : undefined;
  }

  override regView(): void {
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.upDateRed);
  }

  get round(): number {
    return this.content.round;
  }

  get curStage(): Stage | undefined {
    return this.model.taskLos().find(({ round }) => round === this.round);
  }

  get specialStage(): Stage | undefined {
    return this.model.taskLos().find(({ poolId }) => poolId.includes(SPECIAL_POOL));
  }

  /** The claims that the main line allows now. */
  get remainDrawTimes(): number {
    const ahead = this.model.taskLos().filter(({ round }) => round >= this.round);
    const unreached = ahead.findIndex((stage) => !this.model.taskState(stage));
    return unreached < 0 ? ahead.length : unreached;
  }

  /** The last round has been claimed. */
  get isMaxRound(): boolean {
    const last = this.model.taskLos().at(-1);
    return !last || this.round > last.round;
  }

  checkOpenEnter(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.THOUSAND_LOTTERY) && !this.isMaxRound;
  }

  curTaskState(): boolean {
    return !!this.curStage && this.model.taskState(this.curStage);
  }

  drawListByIndex(slot: number): readonly RewardRecord[] {
    return this.content.drawList?.[slot] ?? [];
  }

  isDrawn(slot: number): boolean {
    return this.drawListByIndex(slot).length > 0;
  }

  /** The best first. */
  getShowMartial(slot: number): RewardRecord[] {
    return [...this.drawListByIndex(slot)].sort((a, b) => worthOf(b) - worthOf(a));
  }

  curPoolRewardLos(): readonly PoolRow[] {
    return this.curStage ? ThousandLotteryPoolConfigLO.getMulti(['poolId'], [this.curStage.poolId]) : [];
  }

  /** The pool of this round, the best first. */
  curPoolHandBooks(): PoolRow[] {
    return [...this.curPoolRewardLos()].sort((a, b) => worthOf(b.rewards?.item1st) - worthOf(a.rewards?.item1st));
  }

  /** The same by star, the highest first. */
  curPoolHandBook(): { star: number; rows: PoolRow[] }[] {
    const rows = this.curPoolHandBooks();
    const starOf = ({ rewards }: PoolRow) => (rewards?.item1st && artOf(rewards.item1st)?.star) ?? 0;
    const stars = [...new Set(rows.map(starOf))].sort((a, b) => b - a);
    return stars.map((star) => ({ star, rows: rows.filter((row) => starOf(row) === star) }));
  }

  /** Draws into an empty slot, claims a drawn one. A claim ends the round, also for slots that were never drawn. */
  useSlot(slot: number): void {
    const { round } = this;
    const undrawn = SLOTS.filter((each) => !this.isDrawn(each)).length;
    const claim = () => {
      if (this.round === round) ActivityNetCmd.ins.drawItemReward(this.activityId, `${slot}`);
    };
    if (!this.isDrawn(slot)) ActivityNetCmd.ins.buyGoods(this.activityId, `${slot}`, 1, null, slot);
    else if (!this.curTaskState()) App.tips.toast('没有领取次数，请通关关卡获得');
    else if (undrawn > 0) ConfirmWin.openTips(`本轮还有${undrawn}组可免费抽取，领取后不再保留，是否领取？`, claim);
    else claim();
  }

  override upDateRed(): boolean {
    return this.setRed(this.checkOpenEnter() && (this.curTaskState() || !SLOTS.every((slot) => this.isDrawn(slot))));
  }

  override updateActivityBuyGoods({ addition }: { addition?: RewardRecord[] }, [slot]: readonly [number]): void {
    if (addition && !this.isDrawn(slot)) this.content.drawList = { ...this.content.drawList, [slot]: addition };
    if (addition) ThousandLotteryTenWin.openUI(addition);
    this.upDateRed();
  }

  override updateAcitivityDraw({ rewardResults }: { rewardResults?: RewardRecord[] }): void {
    RewardListScene.openTips(rewardResults);
    if (rewardResults) Object.assign(this.content, { round: this.round + 1, drawList: {} });
    this.upDateRed();
  }
}
