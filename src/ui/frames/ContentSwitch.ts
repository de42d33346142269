import type { Node } from '#engine/scene/Node';
import { TabContent, type TabView } from './TabContent';
import { TabData } from './TabData';

/** Shows one of several views in the same place. Each is made when it is first needed, and kept. */
export class ContentSwitch {
  private readonly contents = new Map<new () => TabView, TabContent>();
  private shown: TabContent | undefined;

  /** The function of the game that the views belong to. */
  constructor(private readonly uiId: string) {}

  /** The view that is shown already stays as it is. */
  show(box: Node, viewCls: new () => TabView): void {
    const content = this.contents.get(viewCls) ?? new TabContent();
    this.contents.set(viewCls, content);
    if (content === this.shown) return;
    this.shown?.hide();
    this.shown = content;
    void content.show(box, new TabData(this.uiId, viewCls));
  }

  hide(): void {
    this.shown?.hide();
    this.shown = undefined;
  }
}
