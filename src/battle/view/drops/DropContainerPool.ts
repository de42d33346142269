import type { Node } from '#engine/scene/Node';
import { SingletonM } from '#framework/decorators';
import { createView } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import { RewardDropItem } from './RewardDropItem';

/** Enough for one wave. Containers beyond this number aren't kept after a rare large drop. */
const MOST_KEPT = 6;

/** The containers of drops, shared by all rooms. Those in this pool are in no room, so that no room destroys them. */
@SingletonM
export class DropContainerPool {
  declare static readonly ins: DropContainerPool;

  private readonly cacheDropContainers: RewardDropItem[] = [];

  getDropContainer(parent: Node): RewardDropItem {
    const container = this.cacheDropContainers.pop() ?? createView(RewardDropItem);
    if (container.node.layer !== parent.layer) UIUtil.changeUILayer(container.node, parent.layer);
    parent.addChild(container);
    return container;
  }

  recycleDropContainer(container: RewardDropItem): void {
    if (!container.isValid) return;
    if (this.cacheDropContainers.length < MOST_KEPT) this.cacheDropContainers.push(container.removeSelf());
    else container.node.destroy();
  }
}
