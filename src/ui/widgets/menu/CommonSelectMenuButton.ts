import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import type { CommonMenuData, MenuKey } from './CommonMenuData';
import { CommonSelectMenu } from './CommonSelectMenu';
import { CommonSelectMenuButtonH } from './CommonSelectMenuButton.h';

/** A button that shows the present choice and opens the list of all choices. */
@component('CommonSelectMenuButton')
export class CommonSelectMenuButton extends CommonSelectMenuButtonH {
  /** The list opens upwards. */
  isUp = false;
  /** The greatest height of the list; 0 or less: as high as all entries. */
  maxH = 0;
  /** Covers the screen while the list is open, and closes it when tapped. */
  closeMaskNode: Node | null = null;
  onSelectHandler: ((entry: CommonMenuData) => void) | null = null;
  private menu: CommonSelectMenu | null = null;

  override onShow(): void {
    this.addClick(this.selectBtn, this.toggle);
  }

  /** Shows the first entry; its handler is not called. */
  setMenu<Data>(
    entries: readonly CommonMenuData<Data>[],
    onSelect: (entry: CommonMenuData<Data>) => void,
    closeMaskNode: Node | null = null,
  ): void {
    this.onSelectHandler = onSelect as (entry: CommonMenuData) => void;
    this.closeMaskNode = closeMaskNode;
    this.menu ??= this.createMenu();
    this.selectTF.text = entries[0]?.name ?? '';
    this.menu.setMenu(entries, this.onSelect);
  }

  /** Chooses an entry as the player does: the handler is called. */
  readonly onSelect = (entry: CommonMenuData): void => {
    this.selectTF.text = entry.name;
    this.hideMenu();
    this.onSelectHandler?.(entry);
  };

  /** Marks the entry with this key; the handler is not called. An unknown key leaves the button's text. */
  showKeySelect(key: MenuKey): void {
    const { menu } = this;
    if (!menu) return;
    menu.setSelectKey(key);
    if (menu.selectData) this.selectTF.text = menu.selectData.name;
  }

  showMenu(): void {
    const { menu, node, closeMaskNode } = this;
    if (!menu || !node.parent) return;
    node.parent.addChildLast(menu);
    menu.show();
    menu.pos(node.x, this.isUp ? node.y + node.h / 2 + menu.h : node.y - node.h / 2);
    this.selectIconImg.scaleXY(-1, -1);
    if (!closeMaskNode) return;
    closeMaskNode.visible = true;
    closeMaskNode.on(NodeEvent.TOUCH_END, this, this.hideMenu);
    const at = menu.node.localToWorld({ x: 0, y: 0 });
    closeMaskNode.worldToLocal(at);
    closeMaskNode.addChildLast(menu);
    menu.pos(at.x, at.y);
  }

  hideMenu(): void {
    const { menu, node, closeMaskNode } = this;
    if (!menu) return;
    node.parent?.addChildLast(menu);
    if (closeMaskNode) {
      closeMaskNode.off(NodeEvent.TOUCH_END, this, this.hideMenu);
      closeMaskNode.visible = false;
    }
    menu.hide();
    this.selectIconImg.scaleXY(1, 1);
  }

  private toggle(): void {
    if (this.menu?.visible) this.hideMenu();
    else this.showMenu();
  }

  private createMenu(): CommonSelectMenu {
    const menu = this.menuPrefab.instantiate().getComponent(CommonSelectMenu) as CommonSelectMenu;
    menu.maxH = this.maxH;
    menu.w = this.w;
    this.parent?.addChildLast(menu);
    menu.hide();
    return menu;
  }
}

/** What some features call it. */
export { CommonSelectMenuButton as DropDownMenu };
