import type { TabView } from './TabContent';
import { TabData } from './TabData';

/** A tab whose function the tables may lack. Then it has its own title, which may also have two parts. */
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
