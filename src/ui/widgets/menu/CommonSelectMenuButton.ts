import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { COVER_SIDE } from '../../layout/darken';
import { UIUtil } from '../../UIUtil';
import type { CommonMenuData, MenuKey } from './CommonMenuData';
import { CommonSelectMenu } from './CommonSelectMenu';
import { CommonSelectMenuButtonH } from './CommonSelectMenuButton.h';

/** A button that shows the present choice and opens the list of all. A tap elsewhere closes the list. */
@component('CommonSelectMenuButton')
export class CommonSelectMenuButton extends CommonSelectMenuButtonH {
  /** Whether the list opens upwards. */
  isUp = false;
  /** Greatest height of the list. With 0 or less it is as high as its entries. */
  maxH = 0;
  onSelectHandler: ((entry: CommonMenuData) => void) | null = null;
  /** Contains the open list, above everything else in the window, and takes taps beside it. */
  private readonly cover = new Node('menuCover').size(COVER_SIDE, COVER_SIDE);
  private menu: CommonSelectMenu | null = null;

  override onShow(): void {
    this.addClick(this.selectBtn, this.showMenu);
    this.addListener(this.cover, NodeEvent.TOUCH_END, this.hideMenu);
  }

  override onHide(): void {
    this.hideMenu();
  }

  override onNXDestroy(): void {
    super.onNXDestroy();
    this.cover.destroy();
  }

  /** Sets the entries and shows the first one, without calling the handler. */
  setMenu<Data>(entries: readonly CommonMenuData<Data>[], onSelect: (entry: CommonMenuData<Data>) => void): void {
    this.onSelectHandler = onSelect as (entry: CommonMenuData) => void;
    this.menu ??= this.createMenu();
    this.selectTF.text = entries[0]?.name ?? '';
    this.menu.setMenu(entries, this.onSelect);
  }

  /** Selects an entry as a tap does, with a call of the handler. */
  readonly onSelect = (entry: CommonMenuData): void => {
    this.selectTF.text = entry.name;
    this.hideMenu();
    this.onSelectHandler?.(entry);
  };

  /** Selects the entry with this key, without calling the handler. For an unknown key the text stays. */
  showKeySelect(key: MenuKey): void {
    const { menu } = this;
    if (!menu) return;
    menu.setSelectKey(key);
    if (menu.selectData) this.selectTF.text = menu.selectData.name;
  }

  showMenu(): void {
    const { menu, node, cover } = this;
    const owner = UIUtil.findUIInScene(node)?.node ?? node.parent;
    if (!menu || !owner) return;
    owner.addChildLast(cover.pos(0, 0));
    menu.show();
    const { x, y } = node.localToGlobal({ x: 0, y: this.isUp ? node.h / 2 + menu.h : -node.h / 2 }, cover);
    menu.pos(x, y);
    this.selectIconImg.scaleXY(-1, -1);
  }

  hideMenu(): void {
    this.menu?.hide();
    this.cover.removeSelf();
    this.selectIconImg.scaleXY(1, 1);
  }

  private createMenu(): CommonSelectMenu {
    const menu = this.menuPrefab.instantiate().getComponent(CommonSelectMenu) as CommonSelectMenu;
    menu.maxH = this.maxH;
    menu.w = this.w;
    this.cover.addChildLast(menu);
    menu.hide();
    return menu;
  }
}
