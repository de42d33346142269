import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { TabContent, type TabView } from './TabContent';
import { TabData } from './TabData';

/** Shows one of several views at the same place. Each is created when it is first needed, and then kept. */
export class ContentSwitch {
  private readonly contents = new Map<new () => TabView, TabContent>();
  private shown: TabContent | undefined;

  /** `uiId` is the function to which the views belong. */
  constructor(private readonly uiId: string) {}

  /** Shows a view of this class. If it is visible already, nothing changes. */
  show(box: Node, viewCls: new () => TabView): void {
    const content = this.contents.get(viewCls) ?? new TabContent();
    this.contents.set(viewCls, content);
    if (content === this.shown) return;
    this.shown?.hide();
    this.shown = content;
    box.on(NodeEvent.SIZE_CHANGED, this, this.fit);
    void content.show(box, new TabData(this.uiId, viewCls));
  }

  hide(): void {
    this.shown?.hide();
    this.shown = undefined;
  }

  private fit(): void {
    this.shown?.fit();
  }
}
