import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { TouchInput } from '#engine/input/TouchInput';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { MainScene } from '#main/scene/MainScene';
import { panelsOver, takesAllTouches } from '#main/scene/panelsOver';
import { offered } from '#model/lateModel';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { NoRemindConfirmWin } from '#ui/windows/NoRemindConfirmWin';
import { NoRemindType } from '#ui/windows/NoRemindType';
import type { EquipOptions } from './EquipDetailState';
import { EquipModule } from './EquipModule';
import { EquipMsg } from './EquipMsg';
import { EquipNetCmd } from './EquipNetCmd';
import { EquipOperateType } from './EquipOperateType';
import type { EquipVoData } from './EquipVoData';
import { EquipReplaceScene } from './view/EquipReplaceScene';
import { EquipWearReplaceScene } from './view/EquipWearReplaceScene';

declare module '#model/lateModel' {
  interface Managers {
    EquipAutoOperateMgr: EquipAutoOperateMgr;
  }
}

/** An offer that comes so soon after a decision is one that the player looks for. */
const NEXT_MS = 1000;
/** How long the player may not have seen an offer: one that they look for, and one that comes by itself. */
const UNSEEN_MS = { expected: 200, sudden: 500 };

/** Offers the player one new piece after the other, whenever nothing else is going on, and carries out the decision. */
@offered('EquipAutoOperateMgr')
@SingletonM
export class EquipAutoOperateMgr extends Listener implements EquipOptions {
  declare static readonly ins: EquipAutoOperateMgr;

  /** The piece that the player has put on last. Its type chooses the slot of the animation. */
  private curOperationVo: EquipVoData | undefined;
  private decidedAt = Number.NEGATIVE_INFINITY;
  /** The player has just decided on another piece, and looks for this one. */
  private isExpected = false;

  override regView(): void {
    this.regViewFun(WindowMgr.ins, [WindowMgr.CLOSE_FULL, WindowMgr.CLOSE_DIALOG], this.autoOperate);
  }

  async autoOperate(): Promise<void> {
    if (isPlayerBusy()) return;
    const gear = EquipModule.ins;
    await gear.checkAutoDecompose();
    if (isPlayerBusy()) return;
    const stays = ({ id }: EquipVoData) => !gear.decomposingIds.includes(id);
    const piece = gear.newEquipsByFight.find(stays) ?? gear.newEquips.filter(stays).at(-1);
    if (piece) this.openReplaceWin(piece);
    else this.closeHandlder();
  }

  openReplaceWin(piece: EquipVoData): void {
    if (piece.isWear) App.log.warn(`Gear ${piece.id} is worn already`);
    else {
      this.isExpected = App.timer.currTimer - this.decidedAt < NEXT_MS;
      EquipWearReplaceScene.openUI(piece.id, this);
      const { curOperationVo: last } = this;
      // Another piece for the same slot may have just been taken off, and a double tap would put it on again.
      if (this.isExpected && (piece === last || piece.type !== last?.type)) TouchInput.ins.keepSecondTap();
    }
  }

  /** Decomposing can't be undone, so it needs a tap that was meant for it. */
  decomposeHandler(id: Id): void {
    const { shownMs = Number.POSITIVE_INFINITY } = WindowMgr.getPopUp(EquipWearReplaceScene) ?? {};
    if (shownMs < (this.isExpected ? UNSEEN_MS.expected : UNSEEN_MS.sudden)) return;
    const piece = this.pending(id);
    if (piece?.checkDecompose()) void this.decompose(id);
    else if (piece) ask('该装备更好<br/>是否继续?', () => void this.decompose(id));
  }

  wearHandler(id: Id): void {
    this.curOperationVo = EquipModule.ins.getEquipVo(id);
    if (this.curOperationVo?.isWear) void this.runAnimation(EquipMsg.WEAR_EQUIP_CHANGE);
    else this.operate(EquipOperateType.WEAR, id);
  }

  replaceHandler(id: Id): void {
    const piece = this.pending(id);
    if (!piece) return;
    const replace = () => this.operate(EquipOperateType.WEAR_REPLACE, id);
    if (piece.checkDecompose() && EquipModule.ins.autoDecompose)
      ask('替换此装备后战力降低，原装备分解<br/>是否继续', replace);
    else replace();
  }

  /** Every closing brings the next offer, so a scene that is not open is left alone. */
  closeHandlder(): void {
    if (WindowMgr.getPopView(EquipWearReplaceScene)) EquipWearReplaceScene.closeUI();
  }

  /** Ends when the slot's animation has begun: it plays on while the next piece is offered. */
  async runAnimation(event: EquipMsg): Promise<void> {
    if (event !== EquipMsg.DECOMPOSE_EQUIP_CHANGE) {
      const playSlot = await new Promise<() => void>((resolve) => {
        EquipReplaceScene.openUI(this.curOperationVo?.type ?? 0, resolve);
      });
      playSlot();
    }
    this.upEquipList();
  }

  upEquipList(): void {
    this.decidedAt = App.timer.currTimer;
    this.closeHandlder();
    if (EquipModule.ins.newEquips.length > 0) void this.autoOperate();
  }

  /** The piece, if it still waits for a decision; otherwise the next one is offered. */
  private pending(id: Id): EquipVoData | undefined {
    const piece = EquipModule.ins.getEquipVo(id);
    if (piece && !piece.isWear) return piece;
    this.upEquipList();
    return undefined;
  }

  /** A second tap on an unanswered decision is ignored: taken for a refusal, it would offer the piece again. */
  private isDecided(id: Id): boolean {
    return EquipNetCmd.ins.isWearing || EquipModule.ins.decomposingIds.includes(id);
  }

  private operate(operation: EquipOperateType, id: Id): void {
    if (this.isDecided(id)) return;
    this.curOperationVo = this.pending(id);
    if (this.curOperationVo) void EquipModule.ins.OperateEquip(operation, [id]);
  }

  private async decompose(id: Id): Promise<void> {
    if (this.isDecided(id)) return;
    const rewards = this.pending(id) && (await EquipNetCmd.ins.decomposeCurEquipOne(id));
    if (!rewards) return;
    EquipModule.ins.updateModel(EquipMsg.DECOMPOSE_EQUIP_CHANGE);
    this.upEquipList();
    RewardModel.ins.writeIn(rewards, RewardWriteMode.POP);
  }
}

function isPlayerBusy(): boolean {
  const main = WindowMgr.getPopUp(MainScene);
  if (!main || WindowMgr.hasOpenUI()) return true;
  if (BattleRoomMgr.ins.isFighting || HangBattleMgr.ins.isChangingChapter) return true;
  // While a drawer is open, the finger is on its way to one of its buttons.
  const { leftMenuView, rightMenuView, moreMenuView } = main;
  if (leftMenuView.inRoot.visible || rightMenuView.inRoot.visible || moreMenuView.isShowMenu) return true;
  if (TipsMgr.ins.tips) return true;
  // Such as a story, rewards or a celebration.
  return panelsOver(main).some((panel) => takesAllTouches(panel) && !(panel instanceof EquipWearReplaceScene));
}

function ask(question: string, onSure: () => void): void {
  NoRemindConfirmWin.openUIView(NoRemindType.EQUIP, question, onSure);
}
