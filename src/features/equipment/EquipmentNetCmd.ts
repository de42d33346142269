import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { EquipmentFacade } from './EquipmentFacade';
import { EquipmentModule } from './EquipmentModule';

/** What the player does with artifact souls. Only a good reply reaches the model. */
@SingletonM
export class EquipmentNetCmd extends EquipmentFacade {
  declare static readonly ins: EquipmentNetCmd;

  wearEquip(id: Id): void {
    const onWorn = () => EquipmentModule.ins.wearOrReplaceHandler(id);
    this.netWearEquip(id, onWorn, () => App.log.log('穿戴失败'));
  }

  refineLevelOne(type: string): void {
    const onRisen = () => EquipmentModule.ins.strengthenHandler(type);
    this.netRefineLevelOne(type, onRisen, () => App.log.log('强化失败'));
  }

  /** The server chooses the slots and how far they rise. */
  refineLevel(): void {
    const fail = () => App.log.log('快速强化失败');
    this.netRefineLevel((risen) => (risen ? EquipmentModule.ins.allStrengthenHandler(risen.slotInfos) : fail()), fail);
  }

  decomposeEquip(ids: readonly Id[]): void {
    if (ids.length === 0) {
      App.log.log('没有选择任何器魂');
      return;
    }
    this.netDecomposeEquip(ids, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      EquipmentModule.ins.decomposeEquipmentHandler(ids);
    });
  }

  washNew(id: Id, lockedIndexes: readonly number[]): void {
    this.netWash(id, lockedIndexes, (washed) => {
      if (washed) EquipmentModule.ins.washEquipmentHandler(id, washed.equipmentInfo);
    });
  }

  /** Does nothing while a wash is unanswered, as the player has not seen the result on which this would decide. */
  saveWash(id: Id, save: boolean): void {
    if (this.washLock.isLocked) return;
    this.netSaveWash(id, save, () => EquipmentModule.ins.washSaveEquipmentHandler(id, save));
  }

  active(baseIds: readonly number[]): void {
    const onActive = (rewards: RewardRecord[]) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      EquipmentModule.ins.activeHandBook(baseIds);
    };
    this.netActive(baseIds, onActive, () => App.log.log('激活失败', baseIds));
  }

  openSlot(): void {
    this.netOpenSlot(() => EquipmentModule.ins.openSlotHandler());
  }

  locked(id: Id, isLocked: boolean): void {
    this.netLocked(id, isLocked, () => EquipmentModule.ins.lockedHandler(id, isLocked));
  }
}
