import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { EquipmentModuleIdx as Idx } from '#net/protocol/EquipmentModuleIdx';
import type { EquipmentCommands } from './records';

const LOCK = { timeoutMs: 2000 };
const newLock = () => new RequestLock(LOCK);

/** The requests of the artifact souls. */
export class EquipmentFacade extends BaseNetModule<EquipmentCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The next wash drops the result of this one, which has to be seen first. */
  readonly washLock = new RequestLock({ ...LOCK, changesButton: true });
  private readonly refineLock = newLock();

  readonly netDecomposeEquip = this.command(Idx.DECOMPOSE_EQUIP, ['equipIds'], newLock());
  readonly netWearEquip = this.command(Idx.WEAR_EQUIP, ['equipId'], new RequestLocks());
  readonly netRefineLevel = this.command(Idx.REFINE_LEVEL, [], this.refineLock);
  readonly netRefineLevelOne = this.command(Idx.REFINE_LEVEL_ONE, ['type'], this.refineLock);
  readonly netWash = this.command(Idx.WASH, ['equipId', 'lockIds'], this.washLock);
  readonly netSaveWash = this.command(Idx.SAVE_WASH, ['equipId', 'save'], newLock());
  readonly netActive = this.command(Idx.ACTIVE, ['equipBaseIds'], newLock());
  readonly netOpenSlot = this.command(Idx.OPEN_SLOT, [], newLock());
  readonly netLocked = this.command(Idx.LOCKED, ['equipId', 'locked'], new RequestLocks());
}
