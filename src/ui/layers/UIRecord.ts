import type { Node } from '#engine/scene/Node';
import type { CBasePanel } from '../base/CBasePanel';
import type { ViewParams } from './ViewParams';

/** The state of one view. */
export class UIRecord {
  /** True while the view is needed. If it becomes false, a view that is still loading isn't opened. */
  valid = false;
  node: Node | null = null;
  cPanel: CBasePanel | null = null;
  /** True from the opening of the view until its closing begins. */
  isShow = false;
  /** True while the node is being removed. A call that opens the view meanwhile is handled right after. */
  isLeaving = false;
  /** Counts openings and closings, so that the end of an older animation is ignored. */
  turn = 0;

  constructor(
    readonly key: string,
    public config: ViewParams,
  ) {}

  clear(): void {
    this.config.clearData();
    this.node = null;
    this.cPanel = null;
  }
}
