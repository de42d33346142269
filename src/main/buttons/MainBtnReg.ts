import { SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { createView } from '#ui/layout/bind';
import { FeatureEntries } from '../FeatureEntries';
import { type UiSetting, UiSettings } from '../opening/UiSettings';
import type { BaseMainBtn, BtnModifier } from './BaseMainBtn';
import { BtnBehaviours } from './BtnBehaviours';
import { CommonCircleBtn } from './CommonCircleBtn';
import { MainBtnStyle } from './MainBtnStyle';
import { MoreCircleBtn } from './MoreCircleBtn';
import { storage } from './modifiers';

/** Makes the round buttons: one for each UI id, which all menus share for the whole run. */
@SingletonM
export class MainBtnReg {
  declare static readonly ins: MainBtnReg;

  private readonly btnMap = new Map<string, BaseMainBtn>();
  private readonly btnStyle = { [MainBtnStyle.COMMON]: CommonCircleBtn, [MainBtnStyle.MORE]: MoreCircleBtn };

  static checkIsShow(setting: UiSetting | string): boolean {
    const row = typeof setting === 'string' ? UiSettingLO.get(setting) : setting;
    return !!row && BtnBehaviours.isShown(row);
  }

  register(): void {
    BtnBehaviours.ins.regComponentMap.clear();
    FeatureEntries.run('buttons', this);
  }

  regComponent(uiId: string, behaviour: typeof BaseMainBtn): void {
    BtnBehaviours.ins.regComponentMap.set(uiId, behaviour);
  }

  getRegBtnComponent(uiId: string): typeof BaseMainBtn {
    return BtnBehaviours.of(uiId);
  }

  isBtnEnable(uiId: string): boolean {
    return MainUIMgr.ins.checkFun(uiId);
  }

  /** A button keeps the style in which it was first asked for. */
  getIns(uiId: string, style = MainBtnStyle.COMMON): BaseMainBtn {
    let behaviour = this.btnMap.get(uiId);
    if (!behaviour) {
      behaviour = this.addBtnComponent(createView(this.btnStyle[style], uiId), uiId);
      behaviour.modifiers = this.getModifiers(uiId);
      this.btnMap.set(uiId, behaviour);
    }
    return behaviour;
  }

  /** Gives its behaviour to a button that a layout has placed. */
  addBtnComponent(button: CommonCircleBtn, uiId: string): BaseMainBtn {
    const behaviour = new (this.getRegBtnComponent(uiId))();
    behaviour.btnIns = button;
    button.bindComponent = behaviour;
    return button.node.attachComponent(behaviour);
  }

  /** Takes a button out of its menu and keeps it for the next that asks. */
  recycle(behaviour: BaseMainBtn): void {
    behaviour.node.removeSelf();
    const { uiid } = behaviour.btnIns;
    if (!this.btnMap.has(uiid)) this.btnMap.set(uiid, behaviour);
  }

  /** Whatever the table calls it, a modifier makes a drawer of a box: "RIGHT_OUT.STORAGE". */
  getModifiers(uiId: string): BtnModifier[] {
    const row = UiSettingLO.get(uiId);
    return row?.storageBoxData?.length && UiSettings.modifiers(row).length > 0 ? [storage] : [];
  }
}
