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

/** Makes the round buttons. There is one for each UI id, and all menus share them. */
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

  /** The button of a function. It keeps the style in which it was first asked for. */
  getIns(uiId: string, style = MainBtnStyle.COMMON): BaseMainBtn {
    let behaviour = this.btnMap.get(uiId);
    if (!behaviour) {
      behaviour = this.addBtnComponent(createView(this.btnStyle[style], uiId), uiId);
      behaviour.modifiers = this.getModifiers(uiId);
      this.btnMap.set(uiId, behaviour);
    }
    return behaviour;
  }

  /** Adds the behaviour to a button that stands in a layout. */
  addBtnComponent(button: CommonCircleBtn, uiId: string): BaseMainBtn {
    const behaviour = new (this.getRegBtnComponent(uiId))();
    behaviour.btnIns = button;
    button.bindComponent = behaviour;
    return button.node.attachComponent(behaviour);
  }

  /** Takes a button out of its menu, and keeps it for the next menu that asks. */
  recycle(behaviour: BaseMainBtn): void {
    behaviour.node.removeSelf();
    const { uiid } = behaviour.btnIns;
    if (!this.btnMap.has(uiid)) this.btnMap.set(uiid, behaviour);
  }

  /** Any modifier in the `type` of a box makes its button open a drawer, such as "RIGHT_OUT.STORAGE". */
  getModifiers(uiId: string): BtnModifier[] {
    const row = UiSettingLO.get(uiId);
    return row?.storageBoxData?.length && UiSettings.modifiers(row).length > 0 ? [storage] : [];
  }
}
