import { App } from '#framework/App';
import type { Id } from '#framework/Commands';
import { SingletonM } from '#framework/decorators';
import { onClaimed } from '#model/reward/onClaimed';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { EquipmentFacade } from './EquipmentFacade';
import { EquipmentModule } from './EquipmentModule';

/** What the player does with artifact souls. Only a good reply reaches the model. */
@SingletonM
export class EquipmentNetCmd extends EquipmentFacade {
  declare static readonly ins: EquipmentNetCmd;

  wearEquip(id: Id): void {
    this.netWearEquip(id, (code) => {
      if (code >= 0) EquipmentModule.ins.wearOrReplaceHandler(id);
      else App.log.log('穿戴失败');
    });
  }

  refineLevelOne(type: string): void {
    this.netRefineLevelOne(type, ({ code }) => {
      if (code === 0) EquipmentModule.ins.strengthenHandler(type);
      else App.log.log('强化失败');
    });
  }

  /** The server chooses the slots and how far they rise. */
  refineLevel(): void {
    this.netRefineLevel(({ code, content }) => {
      if (code === 0 && content) EquipmentModule.ins.allStrengthenHandler(content.slotInfos);
      else App.log.log('快速强化失败');
    });
  }

  decomposeEquip(ids: readonly Id[]): void {
    if (ids.length === 0) {
      App.log.log('没有选择任何器魂');
      return;
    }
    this.netDecomposeEquip(
      ids,
      onClaimed(() => EquipmentModule.ins.decomposeEquipmentHandler(ids)),
    );
  }

  washNew(id: Id, lockedIndexes: readonly number[]): void {
    this.netWash(id, lockedIndexes, ({ code, content }) => {
      if (code === 0 && content) EquipmentModule.ins.washEquipmentHandler(id, content.equipmentInfo);
    });
  }

  /** Not while a wash is unanswered: it would decide on a result that the player has not seen. */
  saveWash(id: Id, save: boolean): void {
    if (this.washLock.isLocked) return;
    this.netSaveWash(id, save, (code) => {
      if (code === 0) EquipmentModule.ins.washSaveEquipmentHandler(id, save);
    });
  }

  active(baseIds: readonly number[]): void {
    this.netActive(baseIds, ({ code, content }) => {
      if (code !== 0) {
        App.log.log('激活失败', baseIds);
        return;
      }
      RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
      EquipmentModule.ins.activeHandBook(baseIds);
    });
  }

  openSlot(): void {
    this.netOpenSlot(({ code }) => {
      if (code === 0) EquipmentModule.ins.openSlotHandler();
    });
  }

  locked(id: Id, isLocked: boolean): void {
    this.netLocked(id, isLocked, (code) => {
      if (code === 0) EquipmentModule.ins.lockedHandler(id, isLocked);
    });
  }
}
