import type { Node } from '#engine/scene/Node';
import { SingletonM } from '#framework/decorators';
import { createView } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import { RewardDropItem } from './RewardDropItem';

/** Enough for a wave; what a rare shower of drops needs beyond that is not kept for ever. */
const MOST_KEPT = 6;

/** The containers of drops, which all rooms share. One that waits here is in no room, so none takes it along. */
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
