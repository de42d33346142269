import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CultivationModuleIdx } from '#net/protocol/CultivationModuleIdx';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsUpgradAttrChangeScence } from '../view/MartialArtsUpgradAttrChangeScence';
import { ComposeCheck } from './ComposeCheck';
import { CultivationMsg } from './CultivationMsg';
import { MATERIAL_REWARD } from './cultivationLines';
import type { MaterialSlots, MaterialStock } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    CultivationModule: CultivationModule;
  }
}

/** The stock of materials, which are no items of the bag, and what a reply does to a card that is cultivated. */
@MVCRegister('CultivationModule')
export class CultivationModule extends BaseModule {
  declare static readonly ins: CultivationModule;
  static override readonly moduleId = CultivationModuleIdx.MODULE;

  private stock: Record<number, number> = {};
  private justWorn: MaterialSlots | undefined;

  override onInit(loginInfo?: Partial<MaterialStock>): void {
    this.justWorn = undefined;
    this.updateOneKeyCompose(loginInfo?.material2Num);
  }

  material2Num(materialId: number): number {
    return this.stock[materialId] ?? 0;
  }

  topOneKeyComposeMateria(materialId: number, amount: number, showTip: boolean): boolean {
    return new ComposeCheck((id) => this.material2Num(id), showTip).checkItemCostIsEnough(materialId, amount);
  }

  /** The slots that were filled last; only the first caller gets them. */
  getPlayAniCultivateIds(): MaterialSlots | undefined {
    const { justWorn } = this;
    this.justWorn = undefined;
    return justWorn;
  }

  writeReward(reward: RewardRecord): void {
    this.add(reward, reward.amount);
  }

  writeCost(cost: RewardRecord): void {
    this.add(cost, -cost.amount);
  }

  updateOneKeyCompose(stock: Record<number, number> | undefined): void {
    this.stock = stock ?? {};
    this.updateModel(CultivationMsg.MATERIAL_UPDATE);
  }

  updateCultivate(onlyId: number, slots: MaterialSlots): void {
    this.train(onlyId, CultivationMsg.MATERIAL_UPDATE, (card) => {
      const before = card.roleShowAttrs().baseAttrs;
      card.updateMaterialIds(slots);
      MartialArtsUpgradAttrChangeScence.showGains(onlyId, before, card.roleShowAttrs().baseAttrs);
      this.justWorn = slots;
    });
  }

  updateUpTier(onlyId: number, spentIds: readonly number[]): void {
    const cards = MartialArtsModule.ins;
    if (spentIds.length > 0) cards.updateMaDecompose(spentIds);
    this.train(onlyId, CultivationMsg.MATERIAL_TIER_UPDATE, (card) => {
      card.updateTier();
      cards.updateCultivationHistoryLv(card.baseId, card.tierLv);
    });
  }

  updateBack(onlyId: number): void {
    this.train(onlyId, CultivationMsg.MATERIAL_UPDATE, (card) => card.updateCultivateBack());
  }

  private add({ type, code }: RewardRecord, amount: number): void {
    if (type !== MATERIAL_REWARD) return;
    this.stock[code] = this.material2Num(code) + amount;
    this.updateModel(CultivationMsg.MATERIAL_UPDATE);
  }

  private train(onlyId: number, event: CultivationMsg, change: (card: MartialArtsVoData) => void): void {
    if (!MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId)) return;
    MartialArtsModule.ins.updateCard(onlyId, change);
    this.updateModel(event);
  }
}
