import { component } from '#engine/scene/ClassRegistry';
import { LayerType, type LayerTypeValue } from '../layers/LayerType';
import { ModalLayer } from '../layers/ModalLayer';
import { fitView } from '../layout/bind';
import { ConfirmWinH } from './ConfirmWin.h';
import type { Answer } from './QuestionWin';

const SURE = '确定';
const CANCEL = '取消';
/** Place of "确定" beside "取消". */
const SURE_X = 130;

export interface Question {
  /** The question, with markup. */
  text: string;
  onSure?: Answer;
  onCancel?: Answer;
  sureLabel?: string;
  cancelLabel?: string;
  /** With false there is only the button "确定". */
  hasCancel?: boolean;
  /** With false only its buttons close the window. */
  canLeave?: boolean;
  /** If true, closing the window in any other way counts as "取消". */
  leavingCancels?: boolean;
  /** With false the window stays open after an answer. */
  closesOnAnswer?: boolean;
  layer?: LayerTypeValue;
}

/** Asks the player, or tells them something important. If it is open already, it shows the new question. */
@component('ConfirmWin')
export class ConfirmWin extends ConfirmWinH {
  /** The present question, even while the window is still opening. */
  private static asked: Question | null = null;
  private _sureCallBack: Answer;
  private _cancelCallBack: Answer;
  private _isClick = false;
  private _isClose = true;
  private _closeWinCallCancleFun = false;

  static ask(question: Question): void {
    ConfirmWin.asked = question;
    ConfirmWin.openOn(question.layer ?? LayerType.UI_UP, question);
  }

  /** Asks a question with two answers. A tap beside the window closes it without an answer. */
  static openTips(text: string, onSure?: Answer, layer?: LayerTypeValue, onCancel?: Answer): void {
    ConfirmWin.ask({ text, onSure, onCancel, layer });
  }

  /** Shows a notice with one button, which only that closes, or a call of the returned function. */
  static openTips1(text: string, onSure?: Answer): () => void {
    const notice: Question = { text, onSure, hasCancel: false, canLeave: false, layer: LayerType.MSG };
    ConfirmWin.ask(notice);
    return () => {
      if (ConfirmWin.asked === notice) ConfirmWin.closeUI();
    };
  }

  /** Closes the question that calls `onSure`, for when it is out of date. */
  static withdraw(onSure: Answer): void {
    if (ConfirmWin.asked?.onSure === onSure) ConfirmWin.closeUI();
  }

  /** Like `ask`, but closing the window counts as "取消". With more parameters than the answers, use `ask`. */
  static openUIView(
    text: string,
    onSure?: Answer,
    onCancel?: Answer,
    sureLabel?: string,
    hideCancel = false,
    cancelLabel?: string,
    canLeave = true,
    _unused?: unknown,
    closesOnAnswer = true,
    leavingCancels = true,
    layer: LayerTypeValue = LayerType.UI,
  ): void {
    const ways = { hasCancel: !hideCancel, canLeave, closesOnAnswer, leavingCancels, layer };
    ConfirmWin.ask({ text, onSure, onCancel, sureLabel, cancelLabel, ...ways });
  }

  override onRefresh({
    text,
    onSure,
    onCancel,
    sureLabel = SURE,
    cancelLabel = CANCEL,
    hasCancel = true,
    canLeave = true,
    leavingCancels = false,
    closesOnAnswer = true,
  }: Question): void {
    this.modalClick = canLeave;
    this._isClick = false;
    this._isClose = closesOnAnswer;
    this._closeWinCallCancleFun = leavingCancels;
    this._sureCallBack = onSure;
    this._cancelCallBack = onCancel;
    this.descHtml.text = text;
    this.sureBtn.text = sureLabel;
    this.cancelBtn.text = cancelLabel;
    fitView(this.node);
    this.closeBtn.visible = canLeave;
    this.cancelBtn.visible = hasCancel;
    this.sureBtn.x = hasCancel ? SURE_X : 0;
    // The hint below the window depends on the window's height and on whether a tap there closes it.
    ModalLayer.ins.updateView();
    this.addClick(this.sureBtn, this.onSure);
    this.addClick(this.cancelBtn, this.onCancel);
  }

  override onHide(): void {
    const cancel = this._closeWinCallCancleFun && !this._isClick ? this._cancelCallBack : null;
    this._sureCallBack = this._cancelCallBack = null;
    cancel?.();
  }

  private onSure(): void {
    if (this.isUnread) return;
    this._isClick = true;
    this.answer(this._sureCallBack, this._isClose);
  }

  private onCancel(): void {
    const cancel = this._cancelCallBack;
    this._cancelCallBack = null;
    this._isClick = true;
    this.answer(cancel, this._isClose);
  }
}
