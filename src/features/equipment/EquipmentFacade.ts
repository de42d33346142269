import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { EquipmentModuleIdx as Idx } from '#net/protocol/EquipmentModuleIdx';
import type { EquipmentCommands } from './records';

const newLock = () => new RequestLock({ timeoutMs: 2000 });

/** The requests of the artifact souls. */
export class EquipmentFacade extends BaseNetModule<EquipmentCommands> {
  static override readonly moduleId = Idx.MODULE;
  readonly washLock = newLock();
  private readonly refineLock = newLock();

  readonly netDecomposeEquip = this.commandWithReply(Idx.DECOMPOSE_EQUIP, ['equipIds'], newLock());
  readonly netWearEquip = this.commandWithReply(Idx.WEAR_EQUIP, ['equipId']);
  readonly netRefineLevel = this.commandWithReply(Idx.REFINE_LEVEL, [], this.refineLock);
  readonly netRefineLevelOne = this.commandWithReply(Idx.REFINE_LEVEL_ONE, ['type'], this.refineLock);
  readonly netWash = this.commandWithReply(Idx.WASH, ['equipId', 'lockIds'], this.washLock);
  readonly netSaveWash = this.commandWithReply(Idx.SAVE_WASH, ['equipId', 'save'], newLock());
  readonly netActive = this.commandWithReply(Idx.ACTIVE, ['equipBaseIds'], newLock());
  readonly netOpenSlot = this.commandWithReply(Idx.OPEN_SLOT, [], newLock());
  readonly netLocked = this.commandWithReply(Idx.LOCKED, ['equipId', 'locked']);
}
