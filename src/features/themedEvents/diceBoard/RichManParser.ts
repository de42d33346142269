import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import { HeldDraw } from '#features/activity/HeldDraw';
import { showBought } from '#features/gifts/showBought';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import { BagModule } from '#model/bag/BagModule';
import { ClaimState } from '#model/claim/ClaimState';
import { Thresholds } from '#model/claim/Thresholds';
import { CostSO } from '#model/reward/CostSO';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { TableRow } from '#tables/core/TableRow';
import { RichManFundConfigLO } from '#tables/diceBoard/RichManFundConfigLO';
import { RichManRoundSettingLO } from '#tables/diceBoard/RichManRoundSettingLO';
import { RichManSettingLO } from '#tables/diceBoard/RichManSettingLO';
import { type Move, movesOf } from './board/movesOf';
import { RichManModule } from './RichManModule';
import { RichManNetCmd } from './RichManNetCmd';
import type { BoardRecord, CellMap, DiceAmount, LapGiftCharge, ThrowResult } from './records';

export type LapRow = TableRow<typeof RichManFundConfigLO>;

/** A throw as the board plays it. */
export interface Throw {
  amount: DiceAmount;
  points: readonly number[];
  moves: readonly Move[];
  /** The map of each new lap. */
  maps: readonly CellMap[];
  rewards: RewardRecord[];
}

/** A dice board: the figure's way, the boxes for its steps, and the rewards of whole laps. */
export class RichManParser extends BaseActivityParser {
  /** Holds a throw from the reply until the figure has arrived. */
  readonly throwing = new HeldDraw<Throw>();

  /** The ids of the boxes are the steps that they ask for. */
  readonly boxes = new Thresholds({
    rows: () =>
      RichManRoundSettingLO.getMulti(['promotionId'], [this.activityId]).map(({ step, rewards }) => ({
        id: step,
        rewards,
      })),
    needOf: ({ id }) => id,
    value: () => this.richVo?.stepNum,
    drawn: () => this.richVo?.drawn,
  });

  readonly laps = new Thresholds<LapRow>({
    rows: () => RichManFundConfigLO.getMulti(['activityId'], [this.activityId]),
    needOf: ({ round }) => round,
    value: () => this.curTurns,
    drawn: () => this.richVo?.fundFreeDrawIds,
  });

  /** Absent until the server has sent it. */
  get richVo(): BoardRecord | undefined {
    return RichManModule.ins.getRichInfoByPromotionId(this.activityId);
  }

  get richLo() {
    return RichManSettingLO.get(this.activityId);
  }

  get round(): number {
    return this.richVo?.stepNum ?? 0;
  }

  /** The start is a cell of its own, but a lap is as long as the others. */
  get gridNum(): number {
    return (this.richLo?.cellNum ?? 0) + 1;
  }

  get curTurns(): number {
    return Math.floor(this.round / (this.richLo?.cellNum || Infinity));
  }

  get freeLeft(): number {
    const { richVo, richLo } = this;
    return richVo && richLo ? richLo.freeNum - richVo.useFreeNum : 0;
  }

  /** Free throws and dice in the bag. */
  get haveNum(): number {
    const { richVo, richLo } = this;
    return richVo && richLo ? this.freeLeft + BagModule.ins.getItemNumByBaseID(richLo.diceCode) : 0;
  }

  /** A throw, or a box to open. */
  hasSomething(): boolean {
    return this.haveNum > 0 || this.boxes.due.length > 0;
  }

  chargeState({ id, round }: LapRow): ClaimState {
    if (!this.richVo || this.curTurns < round) return ClaimState.LOCKED;
    return hasId(this.richVo.fundChargeDrawIds, id) ? ClaimState.CLAIMED : ClaimState.CLAIMABLE;
  }

  /** Throws, or shows where dice can be got. */
  throwDice(amount: DiceAmount): void {
    if (this.throwing.isPlaying) App.tips.toast('请耐心等待投掷结果');
    else if (!this.isOpen()) App.tips.toast('活动已结束');
    else if (!this.richVo || !this.richLo) RichManModule.ins.askForBoards();
    else if (this.haveNum >= amount) RichManNetCmd.ins.throwDice(this, amount);
    else new CostSO({ type: 'ITEM', code: this.richLo.diceCode, amount }).parser?.notEnoughHandler();
  }

  throwDiceHandler(result: ThrowResult, amount: DiceAmount): void {
    const moves = movesOf(result);
    const { useFreeNum = 0, useChargeNum = 0, changeMaps: maps = [] } = result;
    this.change(({ stepNum, mapInfo }) => ({
      stepNum: moves.reduce((sum, { cells }) => sum + cells, stepNum),
      mapInfo: (result.change && maps.at(-1)) || mapInfo,
      useFreeNum,
      useChargeNum,
    }));
    this.throwing.receive({ amount, points: result.randoms, moves, maps, rewards: result.rewardResults ?? [] });
  }

  onBoxesDrawn(steps: readonly number[]): void {
    this.change(({ drawn }) => ({ drawn: withIds(drawn, ...steps) }));
  }

  onLapDrawn(id: Id, isFree: boolean): void {
    this.change(({ fundFreeDrawIds, fundChargeDrawIds }) =>
      isFree
        ? { fundFreeDrawIds: withIds(fundFreeDrawIds, id) }
        : { fundChargeDrawIds: withIds(fundChargeDrawIds, id) },
    );
  }

  override updateActivityBuyChargeGood({ businessConfigIds, rewardResult }: LapGiftCharge): void {
    this.onLapDrawn(businessConfigIds, false);
    showBought(rewardResult);
  }

  private change(changes: (board: BoardRecord) => Partial<BoardRecord>): void {
    const { richVo } = this;
    if (richVo) RichManModule.ins.setBoard(this.activityId, { ...richVo, ...changes(richVo) });
  }
}
