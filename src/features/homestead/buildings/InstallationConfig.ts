import { withoutNoise } from '#framework/core/numbers';
import { RewardSO } from '#model/reward/RewardSO';
import { rowClass, rowOf } from '#tables/core/RowClasses';
import { InstallationConfigLO } from '#tables/home/InstallationConfigLO';
import { InstallationLevelConfig } from './InstallationLevelConfig';
import { InstallationType } from './InstallationType';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    InstallationConfigLO: InstallationConfig;
  }
}

interface Yield {
  reward: RewardSO | undefined;
  unitSeconds: number;
  storeSeconds: number;
}

/** A kind of building. */
@rowClass('InstallationConfigLO')
export class InstallationConfig extends rowOf(InstallationConfigLO) {
  #yield: Yield | undefined;

  get isResource(): boolean {
    return this.type === InstallationType.RESOURCE;
  }

  /** From the lowest to the highest. */
  get levels(): readonly InstallationLevelConfig[] {
    return InstallationLevelConfig.getMulti(['installationId'], [this.id]);
  }

  /** What it yields; the amount is said by its level. */
  get reward(): RewardSO | undefined {
    return this.yields.reward;
  }

  get gatherUnitTimeSecond(): number {
    return this.yields.unitSeconds;
  }

  /** Turns an amount per unit of time into that per minute. */
  perMinute(amount: number): number {
    return Math.floor(withoutNoise((6000 * amount) / this.gatherUnitTimeSecond)) / 100;
  }

  /** How many units of time fill its store. */
  get totalTimes(): number {
    const { storeSeconds, unitSeconds } = this.yields;
    return Math.floor(storeSeconds / unitSeconds);
  }

  private get yields(): Yield {
    if (!this.#yield) {
      const [reward, unitSeconds, storeSeconds] = this.content.split(';');
      this.#yield = {
        reward: RewardSO.CreateSO(reward),
        unitSeconds: Number(unitSeconds) || 1,
        storeSeconds: Number(storeSeconds) || 0,
      };
    }
    return this.#yield;
  }
}
