import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SkipChoice } from '#battle/view/room/SkipChoice';
import { AdvertisementModule } from '#features/advertisement/AdvertisementModule';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { UiId } from '#framework/UiId';
import { keepRedPoints } from '#model/keepRedPoints';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import type { CostSO } from '#model/reward/CostSO';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DailySingleModuleIdx } from '#net/protocol/DailySingleModuleIdx';
import { DailySingleSweepConfigLO } from '#tables/dailyCopies/DailySingleSweepConfigLO';
import { DailySingleTimesConfigLO } from '#tables/dailyCopies/DailySingleTimesConfigLO';
import { getDailySingleLosByDiff } from './chapters';
import { DailyCopyVoData } from './DailyCopyVoData';
import { DailySingleMsg } from './DailySingleMsg';
import type { DailyCopiesInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    DailySingleModule: DailySingleModule;
  }
}

/** The daily copies: what is cleared, and how often it was swept today. The sweeps of all kinds count together. */
@MVCRegister('DailySingleModule')
export class DailySingleModule extends BaseModule {
  declare static readonly ins: DailySingleModule;
  static override readonly moduleId = DailySingleModuleIdx.MODULE;

  info: DailyCopiesInfo = {};
  readonly skip = new SkipChoice('DAILY_SINGLE_IGNORE');
  private kinds: readonly DailyCopyVoData[] = [];
  /** The chapter whose battle was begun last. */
  foughtId = 0;
  private passed: ReadonlySet<number> = new Set();

  override onInit(info: DailyCopiesInfo = {}): void {
    this.info = info;
    this.passed = new Set(info.passSet);
    const ids = Object.keys(info.times ?? {}).map(Number);
    this.kinds = ids
      .sort((a, b) => a - b)
      .flatMap((id) => {
        const row = DailySingleTimesConfigLO.get(id);
        return row ? new DailyCopyVoData(this, row) : [];
      });
  }

  override onEnterGame(): void {
    const isLit = () => this.kinds.some((kind) => kind.checkRed());
    keepRedPoints(UiId.COPIES, [this, AdvertisementModule.ins], { [UiId.COPIES]: isLit, [UiId.COPIES_BREAK]: isLit });
  }

  override onZeroHour(): void {
    Object.assign(this.info, { dailySweepTimes: 0, playBuffSweepTimes: 0 });
    this.updateModel(DailySingleMsg.ZERO_EVENT);
  }

  /** The kinds in the order of their ids. */
  getDailySingleList(): readonly DailyCopyVoData[] {
    return this.kinds;
  }

  get foughtKind(): DailyCopyVoData | undefined {
    return this.kinds.find(({ levelList }) => levelList.some(({ id }) => id === this.foughtId));
  }

  isPass(chapterId: number): boolean {
    return this.passed.has(chapterId);
  }

  isUnlockDiff(key: string): boolean {
    const last = getDailySingleLosByDiff(key).at(-1);
    return !!last && this.isPass(last.id);
  }

  /** What the privilege grants and has not been used. */
  getExtraFreeTimes(): number {
    return Math.max(0, this.granted - (this.info.playBuffSweepTimes ?? 0));
  }

  getTotalTimes(): number {
    return DailySingleSweepConfigLO.getAll().length + this.granted;
  }

  /** A video pays for a sweep beyond the limit, which counts all the same. */
  getRemainTimes(): number {
    const { dailySweepTimes = 0, playBuffSweepTimes = 0 } = this.info;
    return Math.max(0, this.getTotalTimes() - dailySweepTimes - playBuffSweepTimes);
  }

  /** The price of the next sweep; none when that is free. */
  getSweepCost(): CostSO | undefined {
    if (this.getExtraFreeTimes() > 0) return undefined;
    return DailySingleSweepConfigLO.get((this.info.dailySweepTimes ?? 0) + 1)?.sweepCost?.item1st;
  }

  /** The server has let the player in; false when there is nothing to fight. Only a battle that the player has begun may be skipped. */
  attack(chapterId: number, battleInitInfo: BattleInitInfo, isPlayed: boolean): boolean {
    const param = BattleRoomMgr.ins.enter(battleInitInfo, (isWin, _verdict, isUnjudged) =>
      this.battleEnd(chapterId, !!isWin && !isUnjudged),
    );
    if (param) this.foughtId = chapterId;
    if (isPlayed) this.skip.applyTo(param);
    return !!param;
  }

  battleEnd(chapterId: number, isWin: boolean): void {
    if (isWin) {
      this.passed = new Set([...this.passed, chapterId]);
      this.info.passSet = [...this.passed];
    }
    this.updateModel(DailySingleMsg.ATTACK_FINISH);
  }

  sweep(rewards: RewardRecord[]): void {
    const { info } = this;
    if (this.getExtraFreeTimes() > 0) info.playBuffSweepTimes = (info.playBuffSweepTimes ?? 0) + 1;
    else info.dailySweepTimes = (info.dailySweepTimes ?? 0) + 1;
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    this.updateModel(DailySingleMsg.SWEEP_FINISH);
  }

  /** A line for lists of modes. */
  getTrainDesc(): string {
    return `可扫荡次数：${this.getRemainTimes()}/${this.getTotalTimes()}`;
  }

  private get granted(): number {
    return PrivilegeMgr.getValue(PrivilegeType.DAILY_SINGLE_FREE_SWEEP);
  }
}
