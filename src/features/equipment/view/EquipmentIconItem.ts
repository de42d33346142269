// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { EquipmentBaseItem } from './EquipmentBaseItem';

/** The cell of a soul in any other list: frame, icon and new mark. */
@component('EquipmentIconItem')
export class EquipmentIconItem extends EquipmentBaseItem {
  allowClick(isAllowed: boolean): void {
    this.node.isTouchPaused = !isAllowed;
  }
}
