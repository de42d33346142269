import { MINUTE_MS } from '#framework/core/durations';
import { RewardSO } from '#model/reward/RewardSO';
import { RewardType } from '#model/reward/RewardType';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { PlantSeedConfigLO } from '#tables/home/PlantSeedConfigLO';
import { PlantModule } from './PlantModule';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    PlantSeedConfigLO: PlantSeedVoData;
  }
}

/** A kind of seed, and the fruit that it bears. */
@rowClass('PlantSeedConfigLO')
export class PlantSeedVoData extends rowOf(PlantSeedConfigLO) {
  #fruit: RewardSO | undefined;

  /** One fruit of this kind. */
  get reward(): RewardSO {
    this.#fruit ??= new RewardSO({ type: RewardType.PLANT_FRUIT.name, code: this.id, amount: 1 });
    return this.#fruit;
  }

  /** The time from sowing to harvest. */
  get cycleMs(): number {
    return this.obtainMinute * MINUTE_MS;
  }

  /** How many soils can be sown with it; seeds that cost nothing never run out. */
  get owned(): number {
    return this.serverCost ? (this.costItems?.parser?.getTotalNum() ?? 0) : Number.POSITIVE_INFINITY;
  }

  get isUnlock(): boolean {
    return (PlantModule.ins.getBuild()?.level ?? 0) >= this.unlockLevel;
  }
}
