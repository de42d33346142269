import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { CommonMenuAlign, type CommonMenuData, type MenuKey } from './CommonMenuData';
import { CommonMenuItemH } from './CommonMenuItem.h';

const SIDE_MARGIN = 10;

/** One entry of an open drop-down menu. */
@component('CommonMenuItem')
export class CommonMenuItem extends CommonMenuItemH {
  declare dataSource: CommonMenuData;
  private handler: ((entry: CommonMenuData) => void) | null = null;

  override onShow(): void {
    this.addClick(this, this.select);
    this.iconImg.node.on(NodeEvent.SIZE_CHANGED, this, this.placeContent);
  }

  override onHide(): void {
    this.iconImg.node.off(NodeEvent.SIZE_CHANGED, this, this.placeContent);
  }

  setData(selectKey: MenuKey | undefined, handler: (entry: CommonMenuData) => void, isLast: boolean): void {
    const entry = this.dataSource;
    const isSelected = entry.hasKey(selectKey);
    this.handler = handler;
    this.iconImg.visible = entry.image !== '';
    this.iconImg.skin = entry.image;
    this.titleTF.text = entry.name;
    this.titleTF.fontColor = isSelected ? entry.selectColor : entry.color;
    const strokeColor = isSelected ? entry.selectStrokeColor : entry.strokeColor;
    this.titleTF.stroke = strokeColor ? 2 : 0;
    if (strokeColor) this.titleTF.strokeColor = strokeColor;
    this.xianImg.visible = !isLast;
    this.selectImg.visible = isSelected;
    this.xianImg.w = this.selectImg.w = this.w;
    this.placeContent();
  }

  private placeContent(): void {
    const entry = this.dataSource;
    const layout = this.contentBox.getComponent(Layout);
    if (!entry || !layout) return;
    const isWide = !entry.image && entry.align !== CommonMenuAlign.CENTER;
    layout.isRightToLeft = isWide && entry.align === CommonMenuAlign.RIGHT;
    layout.justify = isWide ? 'start' : 'center';
    layout.resizeMode = isWide ? 'none' : 'container';
    if (isWide) this.contentBox.w = this.w - 2 * SIDE_MARGIN;
    layout.updateLayout();
  }

  private select(): void {
    this.handler?.(this.dataSource);
  }
}
