import { ClassRegistry } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import type { CBaseView } from '../base/CBaseView';
import { arrangeView } from '../layout/bind';
import { UIUtil } from '../UIUtil';
import type { TabData } from './TabData';

/** The view of a tab. It fills the room that the tabs leave. */
export interface TabView extends CBaseView {
  /** Called at every selection, with the tab's own data. */
  // biome-ignore lint/suspicious/noExplicitAny: every view names its own parameters
  onUpdate?(...data: any[]): void;
  onHideView?(): void;
}

/** Creates the view of one tab at its first selection, and keeps it as the player has left it. */
export class TabContent {
  view: TabView | null = null;
  private data: TabData | undefined;
  private viewCls: TabData['viewCls'] | undefined;
  private isSelected = false;
  private isLoading = false;

  /** Null if the tab has no such view, or while an earlier call is still creating it. */
  async show(box: Node, data: TabData): Promise<TabView | null> {
    this.isSelected = true;
    this.data = data;
    if (this.isLoading) return null;
    if (!this.view?.isValid) this.viewCls = undefined;
    while (this.viewCls !== this.data.viewCls) await this.load(box, this.data);
    if (this.view && box.isValid) this.attach(this.view, box, this.data);
    return this.view;
  }

  hide(): void {
    this.isSelected = false;
    if (!this.view?.isValid) return;
    if (this.view.visible) this.view.onHideView?.();
    this.view.visible = false;
  }

  /** Gives the view the size of its box. */
  fit(): void {
    const box = this.view?.parent;
    if (!this.view || !box) return;
    this.view.pos(0, 0).size(box.w, box.h);
    arrangeView(this.view.node);
  }

  private async load(box: Node, { viewCls }: TabData): Promise<void> {
    this.isLoading = true;
    this.view?.release();
    this.viewCls = viewCls;
    try {
      this.view = await UIUtil.imlpComponent(true, box, viewCls);
    } finally {
      this.isLoading = false;
    }
    if (!this.view) App.log.error('没有找到组件', ClassRegistry.nameOf(viewCls) ?? viewCls.name);
  }

  private attach(view: TabView, box: Node, data: TabData): void {
    box.addChildLast(view);
    // Meanwhile the player may have selected another tab.
    view.visible = this.isSelected;
    if (!this.isSelected) return;
    this.fit();
    view.onUpdate?.(...(data.viewAddtionData ?? []));
  }
}
