// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { CBaseView } from '../base/CBaseView';

/** Shows and hides other nodes together with its own. */
@component('FollowVisible')
export class FollowVisible extends CBaseView {
  followNodes: Node[] = [];

  override onShow(): void {
    this.node.on(NodeEvent.ACTIVE_IN_HIERARCHY_CHANGED, this, this.follow);
  }

  override onHide(): void {
    this.node.off(NodeEvent.ACTIVE_IN_HIERARCHY_CHANGED, this, this.follow);
  }

  private follow(): void {
    for (const node of this.followNodes) node.visible = this.node.visible;
  }
}
