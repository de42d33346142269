import type { Node } from '#engine/scene/Node';
import { UIUtil } from '#ui/UIUtil';
import type { UiSetting } from '../opening/UiSettings';
import type { BaseMainBtn } from './BaseMainBtn';
import { CommonCircleBtn } from './CommonCircleBtn';
import { MainBtnReg } from './MainBtnReg';
import { MainBtnStyle } from './MainBtnStyle';

/** The round buttons that one menu, or one row of it, has borrowed. */
export class MenuButtons {
  private readonly buttons = new Map<string, BaseMainBtn>();

  constructor(private readonly style = MainBtnStyle.COMMON) {}

  get(uiId: string): CommonCircleBtn | undefined {
    return this.buttons.get(uiId)?.btnIns;
  }

  /** For a menu: a function gets its button when it opens, and keeps it while it is to be shown. True when one was added. */
  follow(rows: readonly UiSetting[], container: Node): boolean {
    let isAdded = false;
    for (const row of rows) {
      if (!MainBtnReg.checkIsShow(row)) {
        this.remove(row.id, container);
      } else if (this.isDue(row)) {
        // An open drawer may have it just now.
        const { node } = this.buttons.get(row.id) ?? MainBtnReg.ins.getIns(row.id, this.style);
        isAdded ||= !node.parent;
        this.take(row, node.parent ?? container).setData(row, true);
      }
    }
    return isAdded;
  }

  /** Whether `follow` would leave any button. */
  hasAnyOf(rows: readonly UiSetting[]): boolean {
    return rows.some((row) => MainBtnReg.checkIsShow(row) && this.isDue(row));
  }

  /** Exactly these buttons, in the order of their `sort`, wherever they stood before. */
  place(rows: readonly UiSetting[], container: Node): void {
    for (const uiId of this.buttons.keys()) if (!rows.some((row) => row.id === uiId)) this.remove(uiId, container);
    for (const row of rows) this.take(row, container).setData(row);
    orderButtons(container, (row) => row.sort);
  }

  removeAll(container: Node): void {
    for (const uiId of this.buttons.keys()) this.remove(uiId, container);
  }

  /** Some events run, and want to be seen, before their function has opened. */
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

/** The lowest rank first. */
export function orderButtons(container: Node, rankOf: (row: UiSetting) => number): void {
  const rank = (node: Node): number => {
    const row = node.getComponent(CommonCircleBtn)?.uiSettingLo;
    return row ? rankOf(row) : 0;
  };
  UIUtil.sortByPositionY(container, (a, b) => rank(a) - rank(b));
}
