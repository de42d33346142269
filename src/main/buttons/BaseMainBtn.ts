import { Component } from '#engine/scene/Component';
import { MainUIMgr } from '#framework/MainUIMgr';
import type { UiSetting } from '../opening/UiSettings';
import type { CommonCircleBtn } from './CommonCircleBtn';

/** What a modifier in a setting's `type` does with a tap, in place of opening the function. */
export interface BtnModifier {
  onClick(behaviour: BaseMainBtn): void;
}

/** The caption for the milliseconds that are left. */
export type CountDownFormat = (leftMs: number) => string;

/** The behaviour of a round menu button: when it is shown, what it counts down to, what a tap does. */
export class BaseMainBtn extends Component {
  /** What is drawn, on the same node. */
  btnIns!: CommonCircleBtn;
  uiSettingLo: UiSetting | undefined;
  modifiers: readonly BtnModifier[] = [];

  static checkIsShow(row: UiSetting | undefined): boolean {
    return !!row && MainUIMgr.ins.checkFun(row.id);
  }

  override onEnable(): void {
    if (this.uiSettingLo) this.onSetData();
  }

  /** The button is shown and has been drawn: the place to start a countdown. It comes again with every refresh. */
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
