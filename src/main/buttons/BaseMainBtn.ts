import { Component } from '#engine/scene/Component';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { UiSetting } from '../opening/UiSettings';
import type { CommonCircleBtn } from './CommonCircleBtn';

/** Replaces what a tap on a button does. It is named in the `type` of the button's setting. */
export interface BtnModifier {
  onClick(behaviour: BaseMainBtn): void;
}

/** Returns the caption for the milliseconds that are left. */
export type CountDownFormat = (leftMs: number) => string;

/** The behaviour of a round menu button: when it is shown, what it counts down to, and what a tap does. */
export class BaseMainBtn extends Component {
  /** The button that is drawn, on the same node. */
  btnIns!: CommonCircleBtn;
  uiSettingLo: UiSetting | undefined;
  modifiers: readonly BtnModifier[] = [];

  static checkIsShow(row: UiSetting | undefined): boolean {
    return !!row && MainUIMgr.ins.checkFun(row.id);
  }

  override onEnable(): void {
    if (this.uiSettingLo) this.onSetData();
  }

  /** Called each time the button is shown or refreshed, after it was drawn. A countdown can be started here. */
  onSetData(): void {}

  onClick(): void {
    for (const modifier of this.modifiers) modifier.onClick(this);
    if (this.modifiers.length === 0 && this.uiSettingLo) MainUIMgr.ins.openFun(this.uiSettingLo.id);
  }

  /** `endTime` is in server milliseconds. */
  setCountDown(endTime: number, format?: CountDownFormat): void {
    this.btnIns.setCountDown(endTime, format?.bind(this));
  }

  clearCountDown(): void {
    this.btnIns.clearCountDown();
  }
}
