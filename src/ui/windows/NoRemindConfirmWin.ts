import { component } from '#engine/scene/ClassRegistry';
import { LoginFlags } from '#framework/device/LoginFlags';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { LayerType } from '../layers/LayerType';
import { fitView } from '../layout/bind';
import { LayoutUtil } from '../layout/LayoutUtil';
import { NoRemindConfirmWinH } from './NoRemindConfirmWin.h';
import type { Answer } from './QuestionWin';

interface AnswerLabels {
  sure?: string;
  cancel?: string;
}

/** Asks the player, until they have ticked the box. It counts for this login, or until the day ends. */
@component('NoRemindConfirmWin')
export class NoRemindConfirmWin extends NoRemindConfirmWinH {
  private _typeId: string | number = '';
  private _curLogin = true;
  private _isSelect = false;
  private _sureCallBack: Answer;
  private _cancelCallBack: Answer;

  /** With `perLogin` false, the tick counts until the server's day changes. */
  static openUIView(
    typeId: string | number,
    text: string,
    sureFn: Answer,
    perLogin = true,
    cancelFn: Answer = null,
    labels: AnswerLabels = {},
  ): void {
    if (NoRemindConfirmWin.isSilent(typeId, perLogin)) {
      // Closed first, as the answer may open the next question.
      NoRemindConfirmWin.closeUI();
      sureFn?.();
      return;
    }
    NoRemindConfirmWin.openOn(LayerType.UI_UP, typeId, text, sureFn, perLogin, cancelFn, labels);
  }

  /** Every opening has a new question, even if the last one is still visible. */
  override onRefresh(
    typeId: string | number,
    text: string,
    sureFn: Answer,
    perLogin: boolean,
    cancelFn: Answer,
    { sure = '确定', cancel = '取消' }: AnswerLabels,
  ): void {
    this._typeId = typeId;
    this._curLogin = perLogin;
    this._sureCallBack = sureFn;
    this._cancelCallBack = cancelFn;
    this._isSelect = false;
    this.descHtml.text = text;
    this.sureBtn.text = sure;
    this.cancelBtn.text = cancel;
    this.strtf.text = perLogin ? '本次登录不再提示' : '今日不再提示';
    fitView(this.node);
    LayoutUtil.centerView(this.selectBtn, 4, 0, [this.selectDiImg, this.strtf]);
    this.selectImg.pos(this.selectDiImg.x, this.selectDiImg.y);
    this.selectImg.visible = false;
    this.addClick(this.selectBtn, this.onSelect);
    this.addClick(this.sureBtn, this.onSure);
    this.addClick(this.cancelBtn, this.onCancel);
  }

  override onHide(): void {
    this._sureCallBack = this._cancelCallBack = null;
    this._typeId = '';
    this._isSelect = false;
  }

  private onSelect(): void {
    this._isSelect = !this._isSelect;
    this.selectImg.visible = this._isSelect;
  }

  private onSure(): void {
    if (this.isUnread) return;
    this.remember();
    this.answer(this._sureCallBack);
  }

  private onCancel(): void {
    this.remember();
    this.answer(this._cancelCallBack);
  }

  private remember(): void {
    if (!this._isSelect) return;
    if (this._curLogin) LoginFlags.setValue(this._typeId);
    else ModuleMgr.find('ClientDataModule')?.setDayValue(`${this._typeId}`, 1);
  }

  private static isSilent(typeId: string | number, perLogin: boolean): boolean {
    if (perLogin) return LoginFlags.getValue(typeId);
    return !!ModuleMgr.find('ClientDataModule')?.getDayValue(`${typeId}`);
  }
}
