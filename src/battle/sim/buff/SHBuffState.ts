import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import { SHBuffEffectType, SHBuffType } from './SHBuffEffectType';

/** One buff on a unit, with all that its handler remembers of it. */
export class SHBuffState<Content = unknown, Run = unknown> {
  /** The buff's id in the scene. */
  uuid = -1;
  configLO!: BuffRow;
  caster!: SHUnit;
  /** The unit that has the buff. */
  target!: SHUnit;
  /** The row's content as the handler has parsed it. */
  contentObj!: Content;
  /** The handler's own data for this buff. */
  runObj?: Run;
  addTime = 0;
  /** The time between ticks, or the whole duration, in ms. */
  time = 0;
  endTime = 0;
  /** The number of remaining ticks. */
  exceTimes = 0;
  /** The number of layers, for buffs that have them. */
  layer?: number;
  intensity = 1;
  /** The martial art to which the buff's damage is credited. */
  maId: string | number | null = null;

  init(caster: SHUnit, configLO: BuffRow, content: Content): this {
    const scene = caster.battleScene;
    this.caster = caster;
    this.configLO = configLO;
    this.contentObj = content;
    this.addTime = scene.execTime;
    this.uuid = scene.getBuffStateUuid();
    this.exceTimes = configLO.effectTimes;
    this.time = configLO.time;
    return this;
  }

  /** Restores all ticks. The end of a timed buff doesn't move. */
  refresh(): void {
    this.exceTimes = this.configLO.effectTimes;
  }

  exce(): void {
    this.exceTimes--;
  }

  /** Adds one tick, or moves the end by this time. */
  delay(ms: number): void {
    if (this.configLO.buffType === SHBuffType.REPEAT) this.exceTimes++;
    else this.endTime += ms;
  }

  /** True if the end of this buff counts as the loss of a shield. */
  isShield(): boolean {
    const { effectType } = this.configLO;
    return effectType === SHBuffEffectType.HP_PER_SHILED || effectType === SHBuffEffectType.ATTACK_PER_SHILED;
  }
}
