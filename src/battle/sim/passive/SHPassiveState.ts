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
  /** Who gave it, when that was another unit or a buff. */
  caster: SHUnit | null = null;
  params: PassiveParams;
  /** Remaining uses. */
  times: number;
  /** ms */
  cd: number;
  /** Battle time before which it rests; 0: it is ready. */
  nextExectTime = 0;
  skillOnce: boolean;
  maSkillInfo: BattleMAInfoVo | null = null;
  /** The martial art whose skill added it. */
  originMaId: string | number | null = null;
  /** The immortal that lent it. */
  originId: string | number | null = null;
  immortal = false;
  /** Uses in the present cast, and how many there may be; 0: any number. */
  skillEffectTimes = 0;
  skillEffectMaxTimes = 0;
  /** How many runs of it are under way, one inside the other. */
  answering = 0;
  private runs = 0;
  private runsEnd = 0;
  /** Run right after this one, in the present run. */
  afterPassive: SHPassiveState[] = [];
  /** Changes that it holds on its owner and that end with it. */
  tempAttrs: Record<string, number> | null = null;
  /** What its effect remembers between two uses. */
  runObj: unknown = null;
  /** The buff that carries it. */
  buffState: SHBuffState | null = null;

  constructor(
    readonly definition: PassiveDefinition,
    readonly configLO: PassiveRow,
    readonly owner: SHUnit,
    /** The martial art it is bound to. */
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

  /** How many runs it has had since that stretch of battle time began, this one included. */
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

  /** Rests for that long from now on. */
  skillCd(ms: number): void {
    this.nextExectTime = this.owner.battleScene.execTime + ms;
  }

  /** The unit has lost it. */
  remove(): void {
    if (this.definition.unsubscribes) this.dispose();
  }

  /** Nothing of it is left in the scene. */
  dispose(): void {
    if (this.definition.events) this.owner.battleScene.offAllCaller(this);
  }
}
