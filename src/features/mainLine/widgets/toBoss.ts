import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangModule } from '#battle/modes/hang/HangModule';
import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { App } from '#framework/App';
import { TaskTrunkModule } from '#main/tasks/trunk/TaskTrunkModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { MainBossEnterWin } from '../boss/MainBossEnterWin';
import { HangSweepWin } from '../income/HangSweepWin';
import { isBossHiddenByTask } from '../mainLineRules';

/** Leads to the window of the next boss or to the battle that is fought out of sight, or says what is missing. */
export function toBoss(): void {
  const { ins: model } = HangModule;
  if (model.checkIsAllAttack()) {
    if (canSweepOnly()) HangSweepWin.openUI();
    return;
  }
  if (!HangBattleMgr.ins.checkAttack()) {
    const waves = Math.max(0, model.showBlockLO().attackNum - HangBattleMgr.ins.getIndexMoster());
    App.tips.toast(`再闯过${waves}波怪物后可挑战BOSS`);
  } else if (isBossHiddenByTask()) {
    App.tips.toast(TaskTrunkModule.ins.currFinishTask ? '请先领取任务奖励' : '请先完成任务');
  } else if (isFoughtUnseen()) BattleRoomMgr.ins.show(BattleType.HANG.name);
  else MainBossEnterWin.openUI();
}

/** After the last boss only sweeps are left. */
export function canSweepOnly(): boolean {
  return HangModule.ins.checkIsAllAttack() && ConditionMgr.checkCondition(HangConfigValueLO.HANG_SWEEP_CONDITION);
}

export function isFoughtUnseen(): boolean {
  const rooms = BattleRoomMgr.ins;
  return rooms.isRunning(BattleType.HANG.name) && !!rooms.getBattleRoom(BattleType.HANG.name)?.isBackOut;
}
