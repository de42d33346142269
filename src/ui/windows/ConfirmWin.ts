import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { LayerType, type LayerTypeValue } from '../layers/LayerType';
import { ModalLayer } from '../layers/ModalLayer';
import { WindowMgr } from '../layers/WindowMgr';
import { fitView } from '../layout/bind';
import { ConfirmWinH } from './ConfirmWin.h';
import type { Answer } from './QuestionWin';

const SURE = '确定';
const CANCEL = '取消';
/** Where "确定" stands beside "取消". */
const SURE_X = 130;

/** Asks the player, or tells them something that must be read. Asked again while it is open, it shows the new question. */
@component('ConfirmWin')
export class ConfirmWin extends ConfirmWinH {
  _sureCallBack: Answer;
  _cancelCallBack: Answer;
  private _isClick = false;
  private _isClose = true;
  private _closeWinCallCancleFun = false;

  /** A question with two answers; leaving it by a tap beside it answers nothing. */
  static openTips(text: string, sureFn?: Answer, layer: LayerTypeValue = LayerType.UI_UP, cancelFn?: Answer): void {
    WindowMgr.addPopUp(ConfirmWin, null, layer, text, sureFn, cancelFn, SURE, false, CANCEL, true, true, true);
  }

  /** A notice that only its one button closes. */
  static openTips1(text: string, sureFn?: Answer): void {
    WindowMgr.addPopUp(ConfirmWin, null, LayerType.MSG, text, sureFn, null, SURE, true, CANCEL, false, true, true);
  }

  /** Every choice. Left out, closing the window in any way but by "确定" counts as "取消". */
  static openUIView(
    text: string,
    sureFn?: Answer,
    cancelFn?: Answer,
    sureLabel = SURE,
    hideCancel = false,
    cancelLabel = CANCEL,
    modalClick = true,
    extra: unknown = true,
    closeOnClick = true,
    cancelOnClose = true,
    layer: LayerTypeValue = LayerType.UI,
  ): void {
    const choices = [sureLabel, hideCancel, cancelLabel, modalClick, extra, closeOnClick, cancelOnClose];
    App.gui.openUI(ConfirmWin, layer, false, true, null, text, sureFn, cancelFn, ...choices);
  }

  override onRefresh(
    text: string,
    sureFn?: Answer,
    cancelFn?: Answer,
    sureLabel: string = SURE,
    hideCancel = false,
    cancelLabel: string = CANCEL,
    modalClick = true,
    _extra?: unknown,
    closeOnClick = true,
    cancelOnClose = false,
  ): void {
    this.question++;
    this.modalClick = modalClick;
    this._isClick = false;
    this._isClose = closeOnClick;
    this._closeWinCallCancleFun = cancelOnClose;
    this._sureCallBack = sureFn;
    this._cancelCallBack = cancelFn;
    this.descHtml.text = text;
    this.sureBtn.text = sureLabel;
    this.cancelBtn.text = cancelLabel;
    fitView(this.node);
    this.closeBtn.visible = modalClick;
    this.cancelBtn.visible = !hideCancel;
    this.sureBtn.x = hideCancel ? 0 : SURE_X;
    // The hint below the window depends on its height and on what a tap there does.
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
