import type { AttrSums, AttrValue } from '#model/attribute/AttrValue';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CultivationValueConfigLO } from '#tables/cultivation/CultivationValueConfigLO';
import { isIdle, sortedBy } from '../growth/materials/cardCosts';
import { cardRewards, sumsOf } from '../model/cardAttrs';
import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { CultivationModule } from './CultivationModule';
import {
  canCompose,
  ingredientsOf,
  isComposable,
  materialAttrs,
  materialRecord,
  type TierRow,
  tierRow,
  tierRows,
} from './cultivationLines';

/** A place for a material in a card's present tier. */
export interface MaterialSlot {
  readonly index: number;
  readonly materialId: number;
  readonly isWorn: boolean;
}

const isOwned = ({ materialId }: MaterialSlot) => CultivationModule.ins.material2Num(materialId) > 0;

export const canWear = (slot: MaterialSlot): boolean => !slot.isWorn && isOwned(slot);

/** The slot's material needs an ingredient that is composed itself, and the player can pay for the first of these. */
export function needsNestedCompose(slot: MaterialSlot): boolean {
  if (slot.isWorn || isOwned(slot)) return false;
  const ingredient = ingredientsOf(slot.materialId).find(({ code }) => isComposable(code));
  return !!ingredient && canCompose(ingredient.code);
}

/** The rules of a card's cultivation: it fills the slots of its tier with materials, and then pays for the next. */
export class MartialArtsCultivationOutsideVoData {
  constructor(readonly vo: MartialArtsVoData) {}

  get lineId(): number {
    return this.vo.baseLo.cultivateId;
  }

  get minCultivateLo(): TierRow | undefined {
    return tierRows(this.lineId)[0];
  }

  get tierLo(): TierRow | undefined {
    return tierRow(this.lineId, this.vo.tierLv);
  }

  get nextTierLo(): TierRow | undefined {
    return tierRow(this.lineId, this.vo.tierLv + 1);
  }

  /** The present tier, while there is one above it. */
  get openTierLo(): TierRow | undefined {
    return this.nextTierLo && this.tierLo;
  }

  get materialIds(): number[] {
    return Object.values(this.vo.materialMap);
  }

  /** None at the last tier. */
  get slots(): MaterialSlot[] {
    const needed = this.openTierLo?.needMaterial ?? [];
    return needed.map((materialId, index) => ({
      index,
      materialId,
      isWorn: this.vo.materialMap[index] === materialId,
    }));
  }

  isNeverCultivate(): boolean {
    return this.materialIds.length === 0 && !tierRow(this.lineId, this.vo.tierLv - 1);
  }

  isFilled(): boolean {
    return this.slots.every(({ isWorn }) => isWorn);
  }

  /** The cards that the next tier would take, untouched ones first; fewer than it asks for while there are not enough. */
  copiesToSpend(): number[] {
    const { costIdentityAmount = 0, needStar = 0 } = this.openTierLo ?? {};
    const { baseId, onlyId } = this.vo;
    const model = MartialArtsModule.ins;
    const copies = model.cardsOf(model.getMartialArtsOnlyIds(baseId, needStar, onlyId));
    return sortedBy(copies, (card) => card.level + (card.isTrained() || !isIdle(card) ? 1e6 : 0))
      .slice(0, costIdentityAmount)
      .map((card) => card.onlyId);
  }

  checkIsCanUpTier(): boolean {
    const tier = this.openTierLo;
    if (!tier || !this.isFilled() || tier.upLevelCosts?.isEnough() === false) return false;
    return this.copiesToSpend().length >= tier.costIdentityAmount;
  }

  /** The attributes of all materials that the card has ever worn, and of its tier. */
  material2Attrs(): AttrValue[] {
    return [
      ...this.passedTiers().flatMap(({ needMaterial }) => materialAttrs(needMaterial)),
      ...materialAttrs(this.materialIds),
      ...(this.tierLo?.attrs ?? []),
    ];
  }

  material2RateAttrs(): Readonly<AttrSums> {
    return sumsOf(this.tierLo?.addRate ?? []);
  }

  materialBackRewards(): readonly RewardRecord[] {
    const paid = this.passedTiers().flatMap(({ needMaterial, upLevelCosts, costIdentityAmount: copies, needStar }) => [
      ...(needMaterial ?? []).map((id) => materialRecord(id)),
      ...(upLevelCosts ? [upLevelCosts] : []),
      ...(copies > 0 ? cardRewards(this.vo.baseId, needStar, copies) : []),
    ]);
    return RewardModel.ins.mergeReward([...paid, ...this.materialIds.map((id) => materialRecord(id))]);
  }

  materialRed(): boolean {
    return this.isCanWearMaterial() || (this.isOpen() && this.checkIsCanUpTier());
  }

  isCanWearMaterial(): boolean {
    return this.isOpen() && this.slots.some(canWear);
  }

  isComposeMaterial(): boolean {
    return this.isOpen() && this.slots.some(needsNestedCompose);
  }

  isOpen(): boolean {
    return this.vo.star >= CultivationValueConfigLO.CULTIVATE_STAR_CONDITION;
  }

  private passedTiers(): TierRow[] {
    return tierRows(this.lineId).filter(({ level }) => level < this.vo.tierLv);
  }
}
