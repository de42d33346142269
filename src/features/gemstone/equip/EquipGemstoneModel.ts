import type { EquipVoData } from '#features/equip/EquipVoData';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followOwned } from '#model/followOwned';
import { GemstoneMsg } from '../GemstoneMsg';
import { GemstoneModule } from '../model/GemstoneModule';
import type { GemstoneVoData } from '../model/GemstoneVoData';
import { EquipGemstoneCompositeMgr } from './EquipGemstoneCompositeMgr';
import { EquipGemstoneMsg } from './EquipGemstoneMsg';

/**
 * The gems as the screen of the gear sees them. They are the martial arts' gems and are counted there, so neither
 * screen offers what the other has spent.
 */
@SingletonM
export class EquipGemstoneModel extends Listener {
  declare static readonly ins: EquipGemstoneModel;

  onEnterGame(): void {
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_GET_OR_RECOVER, this.followGems);
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_WEAR_TAKEOFF, this.followSlots);
    followOwned(this, this.updateRed);
    for (const uiId of [UiId.GEMSTONE, UiId.GEMSTONE_COMPOSITE]) {
      ConditionMgr.regViewFunByUiSettingId(uiId, this, this.updateRed);
    }
  }

  isOpen(): boolean {
    return ConditionMgr.checkConditionByUiId(UiId.GEMSTONE);
  }

  /** The free gems of a type and level. */
  getGemstoneShowNum(typeKey: string): number {
    return GemstoneModule.ins.stock.getGemstoneVosByType(typeKey).reduce((sum, gem) => sum + gem.residueCount, 0);
  }

  /** Gear and cards share one map of slots; of several wearers the last counts. */
  getGemstoneVoBySlotId(slot: number): GemstoneVoData | undefined {
    const wearer = this.wearers.reverse().find((id) => GemstoneModule.ins.stock.gemstoneWearOnlyId(id, slot));
    return wearer === undefined ? undefined : GemstoneModule.ins.stock.wornIn(wearer, slot);
  }

  /** The attributes of every inlaid gem, not summed. */
  getAttr(): AttrValue[] {
    const gems = this.isOpen() ? this.wearers.flatMap((id) => GemstoneModule.ins.stock.wornBy(id)) : [];
    return gems.flatMap((gem) => gem.baseAttrs);
  }

  /** Lights only the red point of composing, as nothing can be inlaid here. The points above it follow. */
  updateRed(): void {
    EquipGemstoneCompositeMgr.ins.updateRed();
  }

  // No piece of gear has slots in this game.

  /** The piece that is shown first, among the gear or among the jewellery. */
  getDefaultWearEquip(_isEquip = true): EquipVoData | undefined {
    return undefined;
  }

  getSlotIdByEquipType(_equipType: number): number[] {
    return [];
  }

  getEquipTypeBySlotId(_slot: number): number | undefined {
    return undefined;
  }

  /** The gems that fit its slots. */
  getGemstoneVoByEquipType(_equipType: number | undefined): GemstoneVoData[] {
    return [];
  }

  private get wearers(): number[] {
    return Object.keys(GemstoneModule.ins.stock.gemstoneInlayInfo).map(Number);
  }

  private followGems(): void {
    this.updateRed();
    this.updateModel(EquipGemstoneMsg.GEMSTONE_GET);
  }

  private followSlots(): void {
    this.updateRed();
    this.updateModel(EquipGemstoneMsg.GEMSTONE_UPDATE);
  }
}
