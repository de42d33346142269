import type { TabView } from './TabContent';
import { TabData } from './TabData';

/** A tab that the published tables may not know. Without a row it has a title of its own, which may hold two as well. */
export class NamedTab extends TabData {
  constructor(
    uiId: string,
    private readonly ownTitle: string,
    viewCls: new () => TabView,
    viewAddtionData?: unknown[],
  ) {
    super(uiId, viewCls, viewAddtionData);
  }

  protected override get title(): string {
    return super.title || this.ownTitle;
  }
}
