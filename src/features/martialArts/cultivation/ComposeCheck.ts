import { CostSO } from '#model/reward/CostSO';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { MartialArtsCostVoData } from '../model/MartialArtsCostVoData';
import { ingredientsOf, isComposable, materialRecord } from './cultivationLines';

/** Whether a material can be composed from the stock, through any depth. What is needed twice is counted once. */
export class ComposeCheck {
  private readonly price = new MartialArtsCostVoData();
  private readonly reserved = new Map<number, number>();
  /** The materials that wait for the one in hand: one that is its own ingredient can't be made. */
  private readonly path = new Set<number>();

  /** With `showTip` the first thing that is short opens the ways to get more of it. */
  constructor(
    private readonly owned: (materialId: number) => number,
    private readonly showTip: boolean,
  ) {}

  checkItemCostIsEnough(materialId: number, amount: number): boolean {
    if (isComposable(materialId)) return this.compose(materialId, amount);
    if (this.reserve(materialId, amount) === amount) return true;
    if (this.showTip) new CostSO(materialRecord(materialId)).parser?.notEnoughHandler();
    return false;
  }

  private compose(materialId: number, amount: number): boolean {
    if (this.path.has(materialId)) return false;
    const costs = CultivationMaterialConfigLO.get(materialId)?.costs?.parserList;
    for (let made = 0; made < amount; made++) if (!this.price.addCosts(costs, this.showTip)) return false;
    this.path.add(materialId);
    const isEnough = ingredientsOf(materialId).every(({ code, amount: each }) => {
      const missing = each * amount - this.reserve(code, each * amount);
      return missing === 0 || this.checkItemCostIsEnough(code, missing);
    });
    this.path.delete(materialId);
    return isEnough;
  }

  /** Sets aside as much of the amount as there is left, and tells how much that was. */
  private reserve(materialId: number, amount: number): number {
    const before = this.reserved.get(materialId) ?? 0;
    const taken = Math.min(amount, Math.max(0, this.owned(materialId) - before));
    this.reserved.set(materialId, before + taken);
    return taken;
  }
}
