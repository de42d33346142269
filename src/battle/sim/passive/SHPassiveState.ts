import type { SHBuffState } from '../buff/SHBuffState';
import type { BattleMAInfoVo } from '../data/BattleInitInfo';
import type { PassiveRow } from '../data/rows';
import type { SHUnit } from '../unit/SHUnit';
import type { PassiveDefinition } from './PassiveDefinition';
import type { PassiveParams } from './PassiveParams';
import { SHPassivePhase } from './SHPassivePhase';

const ALL_PHASES: readonly SHPassivePhase[] = Object.values(SHPassivePhase);

/** One passive of one unit, or of one skill. */
export class SHPassiveState {
  /** The unit that gave the passive, itself or by a buff. */
  caster: SHUnit | null = null;
  params: PassiveParams;
  /** Remaining uses. */
  times: number;
  /** ms */
  cd: number;
  /** Battle time at which it can run again. 0 if it is ready. */
  nextExectTime = 0;
  skillOnce: boolean;
  maSkillInfo: BattleMAInfoVo | null = null;
  /** The martial art whose skill has added it. */
  originMaId: string | number | null = null;
  /** The immortal that gave it. */
  originId: string | number | null = null;
  immortal = false;
  /** Uses in the present cast, and their maximum. 0 means no limit. */
  skillEffectTimes = 0;
  skillEffectMaxTimes = 0;
  /** The number of its nested runs. */
  answering = 0;
  private runs = 0;
  private runsEnd = 0;
  /** Passives that run right after this one. */
  afterPassive: SHPassiveState[] = [];
  /** The changes of its owner that end with the passive. */
  tempAttrs: Record<string, number> | null = null;
  /** Data that its effect keeps between uses. */
  runObj: unknown = null;
  /** The buff that has brought it. */
  buffState: SHBuffState | null = null;

  constructor(
    readonly definition: PassiveDefinition,
    readonly configLO: PassiveRow,
    readonly owner: SHUnit,
    /** The martial art to which it is bound. */
    readonly maId: string | number | null,
  ) {
    this.times = configLO.times;
    this.cd = configLO.cd;
    this.skillOnce = configLO.skillOnce;
    this.params = definition.content(configLO.content);
  }

  get priority(): number {
    return this.configLO.priority;
  }

  getSupportPhase(): readonly SHPassivePhase[] {
    return this.definition.phases ?? ALL_PHASES;
  }

  hasPhase(phase: SHPassivePhase): boolean {
    return this.configLO.phases?.includes(phase) ?? false;
  }

  isCD(now: number): boolean {
    return this.nextExectTime !== 0 && now < this.nextExectTime;
  }

  /** Counts one use. */
  execTime(now: number): void {
    this.times--;
    this.nextExectTime = Math.max(now + this.cd, this.nextExectTime);
  }

  /** The number of runs in the present period of battle time, including this one. */
  countRun(now: number, stretchMs: number): number {
    if (now >= this.runsEnd) {
      this.runsEnd = now + stretchMs;
      this.runs = 0;
    }
    return ++this.runs;
  }

  changeCd(ms: number): void {
    this.cd = ms;
  }

  reduceCD(ms: number): void {
    this.nextExectTime -= ms;
  }

  /** Starts a cooldown of this length. */
  skillCd(ms: number): void {
    this.nextExectTime = this.owner.battleScene.execTime + ms;
  }

  /** Called when the unit has lost the passive. */
  remove(): void {
    if (this.definition.unsubscribes) this.dispose();
  }

  /** Removes all its listeners from the scene. */
  dispose(): void {
    if (this.definition.events) this.owner.battleScene.offAllCaller(this);
  }
}
