import { TimerMgr } from '#framework/time/TimerMgr';
import { PlantLevelConfigLO } from '#tables/home/PlantLevelConfigLO';
import { PlantModule } from './PlantModule';
import { PlantSeedVoData } from './PlantSeedVoData';
import type { PlantFarmlandInfo } from './records';

export enum PlantSoilState {
  Locked = 0,
  Plantable = 1,
  Planted = 2,
  Harvestable = 3,
}

/** The number ends the names of a crop's pictures. */
export enum PlantGrowthStage {
  Sprout = 1,
  Young = 2,
  Growth = 3,
  Maturity = 4,
}

/** Where the stages end, as shares of the whole time. */
const STAGE_ENDS = [
  [PlantGrowthStage.Sprout, 0.3],
  [PlantGrowthStage.Young, 0.6],
  [PlantGrowthStage.Growth, 1],
] as const;

/** One soil of the field, and what grows on it. */
export class PlantSoilVoData {
  private record: PlantFarmlandInfo | undefined;

  constructor(readonly index: number) {}

  update(record: PlantFarmlandInfo | undefined): void {
    this.record = record;
  }

  /** The level of the field's house that opens it; nothing while no level does. */
  getUnlockLevel(): number | undefined {
    return PlantLevelConfigLO.getAll().find(({ unlockNum }) => unlockNum >= this.index)?.id;
  }

  getState(): PlantSoilState {
    const level = PlantModule.ins.getBuild()?.level ?? 0;
    if (level === 0 || level < (this.getUnlockLevel() ?? Number.POSITIVE_INFINITY)) return PlantSoilState.Locked;
    if (!this.getSeed()) return PlantSoilState.Plantable;
    return this.getCycle() === PlantGrowthStage.Maturity ? PlantSoilState.Harvestable : PlantSoilState.Planted;
  }

  getSeed(): PlantSeedVoData | undefined {
    return this.record?.seed ? PlantSeedVoData.get(this.record.seed) : undefined;
  }

  get ripeTime(): number {
    return this.record?.produceTimes ? 0 : (this.record?.nextRipeTime ?? 0);
  }

  getCycle(): PlantGrowthStage {
    return STAGE_ENDS.find(([, share]) => this.endOf(share) >= TimerMgr.time)?.[0] ?? PlantGrowthStage.Maturity;
  }

  /** When its next stage begins: right after the last one has ended. Nothing for what is ripe. */
  get nextStageTime(): number | undefined {
    const ends = this.getSeed() ? STAGE_ENDS.map(([, share]) => this.endOf(share)) : [];
    const end = ends.find((time) => time >= TimerMgr.time);
    return end === undefined ? undefined : end + 1;
  }

  private endOf(share: number): number {
    return this.ripeTime - (1 - share) * (this.getSeed()?.cycleMs ?? 0);
  }
}
