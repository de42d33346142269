import { LotteryModule } from '../recruit/LotteryModule';
import { ZhaoshiLotteryMgr } from '../recruit/pools/ZhaoshiLotteryMgr';
import type { DrawRow } from '../recruit/records';
import type { DrawButton } from '../recruit/view/DrawButton';
import type { DrawSwitch } from '../recruit/view/DrawSwitch';

// The tab of the moves and their result have the same button and switches.

export function nextMoveRow(): DrawRow | undefined {
  const { pool, isTenLottery } = ZhaoshiLotteryMgr.ins;
  return pool.nextRow(isTenLottery);
}

export function toggleMoveSkip(): void {
  LotteryModule.ins.changeAniState(ZhaoshiLotteryMgr.ins.pool.type);
}

export function showMoveControls(view: { oneLotteryBtn: DrawButton; tenBtn: DrawSwitch; jumpBtn: DrawSwitch }): void {
  view.oneLotteryBtn.show(nextMoveRow(), '领悟', true);
  view.tenBtn.isOn = ZhaoshiLotteryMgr.ins.isTenLottery;
  view.jumpBtn.isOn = ZhaoshiLotteryMgr.ins.pool.isAniJump;
}
