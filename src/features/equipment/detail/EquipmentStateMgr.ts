import { SingletonM } from '#framework/decorators';
import type { EquipmentState } from '../EquipmentState';
import type { EquipmentVoData } from '../EquipmentVoData';
import { EquipmentWearReplaceWin } from './EquipmentWearReplaceWin';

/** Where every tap on a soul leads. */
@SingletonM
export class EquipmentStateMgr {
  declare static readonly ins: EquipmentStateMgr;

  openReplaceWin(soul: EquipmentVoData | undefined, state: EquipmentState): void {
    if (soul?.id) EquipmentWearReplaceWin.openUI(soul.id, state);
  }
}
