import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';

declare module '#framework/core/Listener' {
  interface EventData {
    EQUIPMENT_PUT: Id;
    EQUIPMENT_REMOVE: never;
    EQUIPMENT_WASH_CHECK: [index: number, isSelect: boolean];
  }
}

/** What the views of artifact souls tell each other, on the next frame. */
@SingletonM
export class EquipmentUIMgr extends Listener {
  declare static readonly ins: EquipmentUIMgr;
  static readonly EQUIPMENT_FILTER = 'EQUIPMENT_FILTER';
  static readonly EQUIPMENT_WASH_CHECK = 'EQUIPMENT_WASH_CHECK';
  static readonly EQUIPMENT_NEW_CHANGE = 'EQUIPMENT_NEW_CHANGE';
  static readonly EQUIPMENT_PUT = 'EQUIPMENT_PUT';
  static readonly EQUIPMENT_REMOVE = 'EQUIPMENT_REMOVE';
  static readonly EQUIPMENT_DECOMPOSITION_CHECK = 'EQUIPMENT_DECOMPOSITION_CHECK';

  /** A quality was ticked or unticked for decomposition. */
  equipmentFilter(): void {
    this.updateModel(EquipmentUIMgr.EQUIPMENT_FILTER);
  }

  /** A single soul was ticked or unticked. */
  equipmentDecompositionCheck(): void {
    this.updateModel(EquipmentUIMgr.EQUIPMENT_DECOMPOSITION_CHECK);
  }

  equipmentWashCheck(index: number, isSelect: boolean): void {
    this.updateModel(EquipmentUIMgr.EQUIPMENT_WASH_CHECK, [index, isSelect]);
  }

  /** A soul has lost its new mark. */
  equipmentNewStateChange(): void {
    this.updateModel(EquipmentUIMgr.EQUIPMENT_NEW_CHANGE);
  }

  /** This soul goes into the wash slot. */
  equipmentPutChange(id: Id): void {
    this.updateModel(EquipmentUIMgr.EQUIPMENT_PUT, id);
  }

  equipmentRmoveChange(): void {
    this.updateModel(EquipmentUIMgr.EQUIPMENT_REMOVE);
  }
}
