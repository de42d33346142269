import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { GemstoneInlayConfigLO } from '#tables/gemstone/GemstoneInlayConfigLO';
import { GemstoneModule } from '../model/GemstoneModule';
import { EquipGemstoneMsg } from './EquipGemstoneMsg';
import { EquipGemstoneNetCmd } from './EquipGemstoneNetCmd';

/** One slot of one piece of gear. */
export interface EquipSlot {
  readonly equipId: Id;
  readonly equipType: number;
  readonly slotId: number;
}

/** The slots of the gear. The server knows no request that fills them, so nothing ever succeeds here. */
@SingletonM
export class EquipGemstoneInlayMgr extends Listener {
  declare static readonly ins: EquipGemstoneInlayMgr;

  isOpenSlot(slotId: number): boolean {
    const row = GemstoneInlayConfigLO.getMultiOne(['slot'], [slotId]);
    return !!row && ConditionMgr.checkCondition(row.condition);
  }

  slotRed(_slotId: number | undefined): boolean {
    return false;
  }

  replaceOrInlay(slot: EquipSlot, onlyId: string): void {
    const gem = GemstoneModule.ins.stock.gemstoneVoToOnlyId(onlyId);
    if (gem?.residueCount) EquipGemstoneNetCmd.ins.singleInlay(slot, onlyId);
    else if (gem) App.log.warn('该宝石数量不足');
  }

  oneKeyDeploy(_equipType: number, _equipId: Id): void {}

  singleInlaySuccessHandler({ equipType, slotId, equipId }: EquipSlot, onlyId: string): void {
    GemstoneModule.ins.stock.putIn(equipType, slotId, onlyId);
    AttributeMgr.ins.check(AttrSourceType.GEMSTONE);
    this.updateModel(EquipGemstoneMsg.GEMSTONE_DEPLOY, equipId);
  }

  unLoadSuccessHandler({ equipType, slotId, equipId }: EquipSlot): void {
    if (!GemstoneModule.ins.stock.gemstoneInlayInfo[equipType]) {
      App.log.warn(`该类型${equipType}没有找到对应的孔位`);
      return;
    }
    GemstoneModule.ins.stock.takeOut(equipType, slotId);
    AttributeMgr.ins.check(AttrSourceType.GEMSTONE);
    this.updateModel(EquipGemstoneMsg.GEMSTONE_UNLOAD, equipId);
  }
}
