import { SingletonM } from '#framework/decorators';
import type { UiSetting } from '../opening/UiSettings';
import { BaseMainBtn } from './BaseMainBtn';

/** The behaviour classes that features have given their buttons, by UI id. */
@SingletonM
export class BtnBehaviours {
  declare static readonly ins: BtnBehaviours;

  readonly regComponentMap = new Map<string, typeof BaseMainBtn>();

  static of(uiId: string): typeof BaseMainBtn {
    return BtnBehaviours.ins.regComponentMap.get(uiId) ?? BaseMainBtn;
  }

  static isShown(row: UiSetting): boolean {
    return BtnBehaviours.of(row.id).checkIsShow(row);
  }
}
