import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { GuideMgr } from '#main/guides/GuideMgr';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { TaskTrunkModule } from '#main/tasks/trunk/TaskTrunkModule';
import { TaskTrunkMsg } from '#main/tasks/trunk/TaskTrunkMsg';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { playEnterThenLoop } from '#ui/spine/playEnterThenLoop';
import { TouchScaleComp } from '#ui/widgets/TouchScaleComp';
import { chapterName, isBossHiddenByTask } from '../mainLineRules';
import { HangBossBtnH } from './HangBossBtn.h';
import { canSweepOnly, isFoughtUnseen, toBoss } from './toBoss';

type Face = 'hidden' | 'ready' | 'fighting';

/**
 * Appears on the main scene when the waves are cleared. While the boss is fought out of sight, it leads back there. After
 * the last boss it leads to the sweeps, which stand in a boss's window otherwise.
 */
@component('HangBossBtn')
export class HangBossBtn extends HangBossBtnH {
  private face: Face | undefined;

  override onInit(): void {
    this.node.addComponent(TouchScaleComp);
    this.addClick(this, toBoss);
  }

  override regView(): void {
    this.regViewFun(HangModule.ins, [HangMsg.ATTACK, HangMsg.ATTACK_END], this.onShow);
    this.regViewFun(HangBattleMgr.ins, HangBattleMgr.KILL_MOSTERS_END, this.onShow);
    this.regViewFun(BattleRoomMgr.ins, BattleRoomMgr.BACK_OUT, this.onShow);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_FINISH, this.onShow);
    this.regViewFun(TaskTrunkModule.ins, TaskTrunkMsg.TRUNKTASK_REFENCE, this.onShow);
    this.regViewFun(WindowMgr.ins, [WindowMgr.CLOSE_DIALOG, WindowMgr.CLOSE_FULL], this.onShow);
  }

  override onShow(): void {
    const block = HangModule.ins.showBlockLO();
    const canSweep = canSweepOnly();
    this.challengeTF.text = canSweep ? '挂机加速' : '挑战首领';
    this.chapterNameTF.text = canSweep ? '关卡' : chapterName(block);
    this.lvNameTF.text = canSweep ? '已通关' : block.lvName;
    const canFight = !HangModule.ins.checkIsAllAttack() && HangBattleMgr.ins.checkAttack() && !isBossHiddenByTask();
    if (!canFight && !canSweep) this.showFace('hidden');
    else this.showFace(isFoughtUnseen() ? 'fighting' : 'ready');
  }

  private showFace(face: Face): void {
    if (face === this.face) return;
    this.face = face;
    this.visible = face !== 'hidden';
    this.uiAnim.visible = this.chpaterBox.visible = face === 'ready';
    this.guanBox.visible = face === 'fighting';
    if (face === 'fighting') this.guanAmim.skin = 'result_swords';
    const swords = this.guanAmim.getComponent(Animation);
    if (face === 'fighting') swords?.playLoop('pingPong');
    else swords?.stop();
    if (face === 'ready') {
      void playEnterThenLoop(this.uiAnim, 'ui_tiaozhan_guang');
      this.chpaterBox.getComponent(Animation)?.play();
    } else this.uiAnim.stopAni();
    GuideMgr.ins.delayUpDis();
  }
}
