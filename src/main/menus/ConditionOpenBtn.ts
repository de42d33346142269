// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { CBaseView } from '#ui/base/CBaseView';

/** Makes any node the entry of a function. It is visible when the player's level meets the function's condition. */
@component('ConditionOpenBtn')
export class ConditionOpenBtn extends CBaseView {
  uiId = '';

  override onInit(): void {
    this.addClick(this, this.open);
  }

  override regView(): void {
    followLevel(this, this.onShow);
  }

  override onShow(): void {
    this.visible = ConditionMgr.checkConditionByUiId(this.uiId);
  }

  private open(): void {
    if (ConditionMgr.checkConditionByUiId(this.uiId)) MainUIMgr.ins.openFun(this.uiId);
  }
}
