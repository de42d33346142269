import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { Thresholds } from '#model/claim/Thresholds';
import { keepRedPoints } from '#model/keepRedPoints';
import { EndlessModuleIdx } from '#net/protocol/EndlessModuleIdx';
import { EndlessStageRewardConfigLO } from '#tables/endlessTrial/EndlessStageRewardConfigLO';
import { EndlessBuffs } from './EndlessBuffs';
import { EndlessMsg } from './EndlessMsg';
import { EndlessNetCmd } from './EndlessNetCmd';
import { EndlessPreset } from './EndlessPreset';
import type { EndlessInfoVo, EndlessVerdict, QuickChallenge } from './records';
import { completedLayer, endlessSpeedRewLos, endlessTierIdLo, nextReset, type Tier, tierName } from './tiers';

declare module '#framework/modules/Modules' {
  interface Modules {
    EndlessModule: EndlessModule;
  }
}

/** What the player can do next. */
export const EndlessChallengeState = {
  CLEARED_ALL: -2,
  NEVER_CLEARED: -1,
  QUICK_CHALLENGE: 1,
  CHOOSE_BUFF: 2,
  CONTINUE: 3,
  /** The same choice, at the tier to which the quick challenge has led. */
  CHOOSE_BUFF_AT_BACK_LEVEL: 4,
} as const;
export type EndlessChallengeState = (typeof EndlessChallengeState)[keyof typeof EndlessChallengeState];

/** What the result of a battle is shown with. */
export interface EndlessFight {
  tierId: number;
  climbEndsAt: number;
}

/** The endless trial: how far the player has ever come, and how far today. Each climb begins anew at five o'clock. */
@MVCRegister('EndlessModule')
export class EndlessModule extends BaseModule {
  declare static readonly ins: EndlessModule;
  static override readonly moduleId = EndlessModuleIdx.MODULE;

  info: EndlessInfoVo = infoFrom();
  readonly buffs = new EndlessBuffs(this);
  readonly preset = new EndlessPreset(this);
  readonly stages = new Thresholds({
    rows: () => EndlessStageRewardConfigLO.getAll(),
    needOf: ({ id }) => id,
    value: () => this.historyTierId,
    drawn: () => this.info.drawStage,
  });

  override onInit(info?: Partial<EndlessInfoVo>): void {
    this.info = infoFrom(info);
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.ENDLESS, [this], {
      [UiId.ENDLESS]: () => this.challengeBtnState() === EndlessChallengeState.QUICK_CHALLENGE,
    });
  }

  override onInfoReset(): void {
    Object.assign(this.info, { maxTierId: 0, layerStatus: false, cellMap: {}, buffPoolList: null });
    this.preset.setAuto(false);
    this.updateModel(EndlessMsg.ENDLESS_RESET);
    this.updateModel(EndlessMsg.ENDLESS_TIER_UPDATE);
  }

  get historyTierId(): number {
    return this.info.historyTierId;
  }

  get maxTierId(): number {
    return this.info.maxTierId;
  }

  /** The tier to be fought next. */
  get curTierId(): number {
    return this.maxTierId + 1;
  }

  /** Whether nothing is left to be fought today. */
  get isLimit(): boolean {
    return !endlessTierIdLo(this.curTierId);
  }

  /** The next tier; when all are cleared, the last one. */
  get curShowLevelLo(): Tier | undefined {
    return endlessTierIdLo(this.curTierId) ?? endlessTierIdLo(this.maxTierId);
  }

  /** A line for lists of modes. */
  getEntranceDesc(): string {
    return this.curShowLevelLo ? `当前${tierName(this.curShowLevelLo.id)}层` : '';
  }

  /** Whether this tier was ever passed, today or before. */
  checkIsHistoryWin(tierId: number): boolean {
    return tierId <= this.historyTierId;
  }

  checkCurIsWin(tierId: number): boolean {
    return tierId <= this.maxTierId;
  }

  /**
   * What the player can do next. While a victory is shown, the model still stands before it: `ahead` is then the tier
   * after the one that was won.
   */
  challengeBtnState(ahead?: number): EndlessChallengeState {
    if (!endlessTierIdLo(ahead ?? this.curTierId)) return EndlessChallengeState.CLEARED_ALL;
    if (this.historyTierId <= 0) return EndlessChallengeState.NEVER_CLEARED;
    const reached = ahead ?? this.maxTierId;
    if (!this.info.layerStatus && reached <= 0 && this.checkIsHistoryWin(quickChallengeFrom())) {
      return EndlessChallengeState.QUICK_CHALLENGE;
    }
    if (!this.buffs.isPending) return EndlessChallengeState.CONTINUE;
    return completedLayer(this.historyTierId)?.backLevel === reached
      ? EndlessChallengeState.CHOOSE_BUFF_AT_BACK_LEVEL
      : EndlessChallengeState.CHOOSE_BUFF;
  }

  updateEndlessChance({ tireId, selectTimes = 0 }: QuickChallenge): void {
    Object.assign(this.info, { maxTierId: tireId, selectTimes, layerStatus: true });
    this.updateModel(EndlessMsg.ENDLESS_TIER_UPDATE);
  }

  /** False: there is nothing to fight. */
  attackS2C(tierId: number, battleInitInfo: BattleInitInfo): boolean {
    const fight: EndlessFight = { tierId, climbEndsAt: nextReset() };
    const onOver = (isWin?: boolean, verdict?: EndlessVerdict | null, isUnjudged?: boolean) => {
      const isOfThisClimb = TimerMgr.time < fight.climbEndsAt;
      // A verdict that is late tells nothing, and the server goes on all the same.
      const isLate = isWin && !isUnjudged && verdict?.isWin === undefined;
      this.attackEnd(tierId, isLate ? { isWin } : verdict, isOfThisClimb);
      if (!isLate || !isOfThisClimb) return;
      this.info.buffPoolList = undefined;
      EndlessNetCmd.ins.getSelectBuffs();
    };
    return !!BattleRoomMgr.ins.enter(battleInitInfo, onOver, fight);
  }

  /** The room has closed. A battle that was begun in the last climb counts for the highest tier only. */
  attackEnd(tierId: number, verdict: EndlessVerdict | null | undefined, isOfThisClimb = true): void {
    const { info } = this;
    if (verdict?.isWin) {
      info.historyTierId = Math.max(info.historyTierId, tierId);
      if (isOfThisClimb) Object.assign(info, { maxTierId: tierId, buffPoolList: verdict.lvVoList ?? null });
    }
    this.updateModel(EndlessMsg.ENDLESS_TIER_UPDATE);
  }

  updateStageReward(stageId: number): void {
    this.info.drawStage = [...new Set(this.info.drawStage).add(stageId)];
    this.updateModel(EndlessMsg.ENDLESS_STAGE_REW_UPDATE);
  }
}

function infoFrom(info?: Partial<EndlessInfoVo>): EndlessInfoVo {
  return {
    historyTierId: 0,
    maxTierId: 0,
    selectTimes: 0,
    cellMap: {},
    layerStatus: false,
    buffPoolList: null,
    ...info,
  };
}

/** The tier that opens the quick challenge once it is cleared. */
function quickChallengeFrom(): number {
  return Math.min(...endlessSpeedRewLos().map(({ tierId }) => tierId));
}
