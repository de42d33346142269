// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { ConditionOpenBtn } from './ConditionOpenBtn';
import { MenuEvents } from './MenuEvents';

/** Like `ConditionOpenBtn`, for conditions that tasks, activities or battles may meet. */
@component('ConditionOpenEventBtn')
export class ConditionOpenEventBtn extends ConditionOpenBtn {
  override regView(): void {
    MenuEvents.ins.watch(this, this.onShow);
  }
}
