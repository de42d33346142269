import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { EquipGemstoneCompositeMgr } from './EquipGemstoneCompositeMgr';

declare module '#framework/core/Listener' {
  interface EventData {
    GEMSTONE_CHOOSE_EQUIP: Id;
  }
}

/** Carries the player's choices between views of the screen that don't know each other. */
@SingletonM
export class EquipGemstoneSelectMgr extends Listener {
  declare static readonly ins: EquipGemstoneSelectMgr;
  static readonly GEMSTONE_CHOOSE_EQUIP = 'GEMSTONE_CHOOSE_EQUIP';
  static readonly GEMSTONE_COMPOSITE_PUT = 'GEMSTONE_COMPOSITE_PUT';

  chooseEquip(equipId: Id): void {
    this.updateModel(EquipGemstoneSelectMgr.GEMSTONE_CHOOSE_EQUIP, equipId);
  }

  compositePut(cell: number, onlyId: string): void {
    EquipGemstoneCompositeMgr.ins.addCompsite(cell, onlyId);
    this.updateModel(EquipGemstoneSelectMgr.GEMSTONE_COMPOSITE_PUT);
  }
}
