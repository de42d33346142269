import type { Node } from '#engine/scene/Node';
import { UIUtil } from '#ui/UIUtil';
import type { UiSetting } from '../opening/UiSettings';
import type { BaseMainBtn } from './BaseMainBtn';
import { CommonCircleBtn } from './CommonCircleBtn';
import { MainBtnReg } from './MainBtnReg';
import { MainBtnStyle } from './MainBtnStyle';

/** The round buttons that one menu, or one row of it, has taken from `MainBtnReg`. */
export class MenuButtons {
  private readonly buttons = new Map<string, BaseMainBtn>();

  constructor(private readonly style = MainBtnStyle.COMMON) {}

  get(uiId: string): CommonCircleBtn | undefined {
    return this.buttons.get(uiId)?.btnIns;
  }

  /** Adds buttons of functions that have opened, and removes those no longer shown. True when one was added. */
  follow(rows: readonly UiSetting[], container: Node): boolean {
    let isAdded = false;
    for (const row of rows) {
      if (!MainBtnReg.checkIsShow(row)) {
        this.remove(row.id, container);
      } else if (this.isDue(row)) {
        // The button may be in an open drawer at the moment, and then stays there.
        const { node } = this.buttons.get(row.id) ?? MainBtnReg.ins.getIns(row.id, this.style);
        isAdded ||= !node.parent;
        this.take(row, node.parent ?? container).setData(row, true);
      }
    }
    return isAdded;
  }

  /** Whether any button would be in the menu after `follow`. */
  hasAnyOf(rows: readonly UiSetting[]): boolean {
    return rows.some((row) => MainBtnReg.checkIsShow(row) && this.isDue(row));
  }

  /** Shows exactly these buttons, in the order of their `sort`, and takes them from other menus. */
  place(rows: readonly UiSetting[], container: Node): void {
    for (const uiId of this.buttons.keys()) if (!rows.some((row) => row.id === uiId)) this.remove(uiId, container);
    for (const row of rows) this.take(row, container).setData(row);
    orderButtons(container, (row) => row.sort);
  }

  removeAll(container: Node): void {
    for (const uiId of this.buttons.keys()) this.remove(uiId, container);
  }

  /** False for events that run before their function is open. A button that is in the menu already stays. */
  private isDue({ id }: UiSetting): boolean {
    return this.buttons.has(id) || MainBtnReg.ins.isBtnEnable(id);
  }

  private take(row: UiSetting, container: Node): CommonCircleBtn {
    const behaviour = MainBtnReg.ins.getIns(row.id, this.style);
    this.buttons.set(row.id, behaviour);
    if (behaviour.node.parent !== container) container.addChildLast(behaviour);
    return behaviour.btnIns;
  }

  private remove(uiId: string, container: Node): void {
    const behaviour = this.buttons.get(uiId);
    if (behaviour?.node.parent === container) MainBtnReg.ins.recycle(behaviour);
    this.buttons.delete(uiId);
  }
}

/** Sorts the buttons by rising rank. */
export function orderButtons(container: Node, rankOf: (row: UiSetting) => number): void {
  const rank = (node: Node): number => {
    const row = node.getComponent(CommonCircleBtn)?.uiSettingLo;
    return row ? rankOf(row) : 0;
  };
  UIUtil.sortByPositionY(container, (a, b) => rank(a) - rank(b));
}
