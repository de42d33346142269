import type { BuffRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import { SHBuffEffectType, SHBuffType } from './SHBuffEffectType';

/** One buff on a unit. Everything that its handler remembers about it stands here. */
export class SHBuffState<Content = unknown, Run = unknown> {
  /** Identity in the scene. */
  uuid = -1;
  configLO!: BuffRow;
  caster!: SHUnit;
  /** The unit that carries it. */
  target!: SHUnit;
  /** What the handler made of the row's content. */
  contentObj!: Content;
  /** The handler's working value. */
  runObj?: Run;
  addTime = 0;
  /** ms: a tick, or the whole life. */
  time = 0;
  endTime = 0;
  /** Ticks that are still due. */
  exceTimes = 0;
  /** Only for buffs that stack. */
  layer?: number;
  intensity = 1;
  /** The martial art to which its damage is credited. */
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

  /** All ticks again. The end of a timed buff does not move. */
  refresh(): void {
    this.exceTimes = this.configLO.effectTimes;
  }

  exce(): void {
    this.exceTimes--;
  }

  /** One more tick, or a later end. */
  delay(ms: number): void {
    if (this.configLO.buffType === SHBuffType.REPEAT) this.exceTimes++;
    else this.endTime += ms;
  }

  /** Whether its loss counts as the loss of a shield. */
  isShield(): boolean {
    const { effectType } = this.configLO;
    return effectType === SHBuffEffectType.HP_PER_SHILED || effectType === SHBuffEffectType.ATTACK_PER_SHILED;
  }
}
