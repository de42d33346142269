import { TimerMgr } from '#framework/time/TimerMgr';
import { PlantLevelConfigLO } from '#tables/home/PlantLevelConfigLO';
import { InstallationModule } from '../buildings/InstallationModule';
import { PlantSeedConfig } from './PlantSeedConfig';
import type { FarmlandRecord } from './records';

export enum SoilState {
  LOCKED = 0,
  FREE = 1,
  GROWING = 2,
  RIPE = 3,
}

/** The number ends the names of a crop's pictures. */
export enum GrowthStage {
  SPROUT = 1,
  YOUNG = 2,
  GROWN = 3,
  RIPE = 4,
}

/** Where the stages end, as shares of the whole time. */
const STAGE_ENDS = [
  [GrowthStage.SPROUT, 0.3],
  [GrowthStage.YOUNG, 0.6],
  [GrowthStage.GROWN, 1],
] as const;

/** One soil of the field, and what grows on it. */
export class PlantSoil {
  private record: FarmlandRecord | undefined;

  constructor(readonly index: number) {}

  update(record: FarmlandRecord | undefined): void {
    this.record = record;
  }

  /** The level of the field's house that opens it; nothing while no level does. */
  get unlockLevel(): number | undefined {
    return PlantLevelConfigLO.getAll().find(({ unlockNum }) => unlockNum >= this.index)?.id;
  }

  get state(): SoilState {
    const level = InstallationModule.ins.firstOfType('PLANT')?.level ?? 0;
    if (level === 0 || level < (this.unlockLevel ?? Number.POSITIVE_INFINITY)) return SoilState.LOCKED;
    if (!this.seed) return SoilState.FREE;
    return this.stage === GrowthStage.RIPE ? SoilState.RIPE : SoilState.GROWING;
  }

  get seed(): PlantSeedConfig | undefined {
    return this.record?.seed ? PlantSeedConfig.get(this.record.seed) : undefined;
  }

  get ripeTime(): number {
    return this.record?.produceTimes ? 0 : (this.record?.nextRipeTime ?? 0);
  }

  get stage(): GrowthStage {
    return STAGE_ENDS.find(([, share]) => this.endOf(share) >= TimerMgr.time)?.[0] ?? GrowthStage.RIPE;
  }

  /** When its next stage begins: right after the last one has ended. Nothing for what is ripe. */
  get nextStageTime(): number | undefined {
    const ends = this.seed ? STAGE_ENDS.map(([, share]) => this.endOf(share)) : [];
    const end = ends.find((time) => time >= TimerMgr.time);
    return end === undefined ? undefined : end + 1;
  }

  private endOf(share: number): number {
    return this.ripeTime - (1 - share) * (this.seed?.cycleMs ?? 0);
  }
}
