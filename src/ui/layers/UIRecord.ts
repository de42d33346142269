import type { Node } from '#engine/scene/Node';
import type { CBasePanel } from '../base/CBasePanel';
import type { ViewParams } from './ViewParams';

/** What the layers know of one view. */
export class UIRecord {
  /** The view is wanted; false also drops one that is still loading. */
  valid = false;
  node: Node | null = null;
  cPanel: CBasePanel | null = null;
  /** From its first showing until its closing begins. */
  isShow = false;
  /** Its node is being taken off the screen; who asks for the view now gets it right after. */
  isLeaving = false;
  /** Counts the showings and closings, so that an animation's end knows whether it still matters. */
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
