import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { EquipModuleIdx as Idx } from '#net/protocol/EquipModuleIdx';
import type { EquipCommands } from './records';

const LOCK = { timeoutMs: 2000 };

/** The requests of the gear. */
export class EquipFacade extends BaseNetModule<EquipCommands> {
  static override readonly moduleId = Idx.MODULE;
  protected readonly decomposeLock = new RequestLock(LOCK);
  protected readonly wearLock = new RequestLock(LOCK);
  private readonly refineLock = new RequestLock(LOCK);

  readonly netDecomposeCurEquip = this.command(Idx.DECOMPOSE_CUR_EQUIP, ['equipIds'], this.decomposeLock);
  readonly netWearEquip = this.command(Idx.WEAR_EQUIP, ['equipId'], this.wearLock);
  readonly netRefineLevel = this.command(Idx.REFINE_LEVEL, ['oneKey'], this.refineLock);
  readonly netRefineStage = this.command(Idx.REFINE_STAGE, [], this.refineLock);
  readonly netTrammelsUpLevel = this.command(Idx.TRAMMELS_UP_LEVEL, [], this.refineLock);
}
