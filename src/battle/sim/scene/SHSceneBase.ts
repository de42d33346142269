import { hostSources } from '#framework/core/hostSources';
import { FixedPool } from '../core/FixedPool';
import { PitySystem } from '../core/PitySystem';
import { SeededRandom } from '../core/SeededRandom';
import { SHSceneTimer } from '../core/SHSceneTimer';
import { SNode } from '../core/SNode';
import type { BattleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { SHBattleMode } from '../data/SHBattleMode';
import type { SHUnit } from '../unit/SHUnit';
import { SHUnitMgr } from '../unit/SHUnitMgr';
import type { BattleStatistics } from './BattleStatistics';

/** A moment to wait, because the buff that killed a monster still uses it. */
const AFTER_THE_TICK_MS = 1;

export type ReportHandler = (record: BattleRecord) => void;

/** The parts of a battle that its units use: time, random numbers, rules and the output of records. */
export abstract class SHSceneBase extends SNode {
  id = '';
  /** Name of the `BattleType`. */
  type = '';
  readonly pool = new FixedPool<SHSceneBase>(this);
  readonly unitMgr = new SHUnitMgr();
  isPause = false;
  seed = hostSources.now();
  random = new SeededRandom(this.seed);
  buffIdBuilder = 0;
  readonly battleMode = new SHBattleMode();
  readonly pitySystem = new PitySystem();
  /** When a unit last leaped aside to dodge. */
  dodgeBodyTime = 0;
  qinggongTime = 0;
  statistics: BattleStatistics | null = null;
  /** Called at every loss of HP. */
  damageListener: ((caster: SHUnit, target: SHUnit, change: number) => void) | null = null;
  protected onReport: ReportHandler | null = null;

  /** See `SHSceneTimer.setFrameRate`. */
  constructor(frameRate?: number) {
    super();
    this.timer = new SHSceneTimer(frameRate);
    this._active = false;
  }

  override get active(): boolean {
    return this._active;
  }

  /** Doesn't change the components' own state. */
  override set active(value: boolean) {
    if (this._active === value) return;
    this._active = value;
    if (value) this.resume();
    else this.pause();
  }

  /** Battle time in ms, which is the due time of the running clock entry. */
  get execTime(): number {
    return this.timer.sceneTime;
  }

  get trustTime(): number {
    return this.timer.currTimer;
  }

  /** The attacking player unit. */
  get mainRole(): SHUnit | null {
    return this.unitMgr.mainRole;
  }

  pause(): void {
    if (this.isPause) return;
    this.isPause = true;
    this.timer.pause();
  }

  resume(): void {
    if (!this.isPause) return;
    this.isPause = false;
    this.timer.resume();
  }

  setSpeed(speed: number): void {
    this.timer.setScale(speed);
  }

  /** All records leave the simulation by this method. */
  addReport(record: BattleRecord): void {
    this.statistics?.addReport(record);
    if (record.type === BattleReportType.DEATH) {
      record.time = this.execTime;
      this.unitMgr.onDie(record.owner);
    } else if (this.battleMode.canMove) {
      for (const id of deathsInside(record)) this.timer.once(AFTER_THE_TICK_MS, this, this.clearAway, [id], false);
    }
    if (this._active) this.tell(record);
  }

  /** Passes the record on. Battles of several phases set the time of their phase here. */
  protected tell(record: BattleRecord): void {
    record.realtime = this.trustTime;
    this.onReport?.(record);
  }

  /** Draws one of the battle's random numbers at each call. */
  isHit(chance: number): boolean {
    return this.random.nextInt(0, 99) < 100 * chance;
  }

  /** Decides by chance on a buff. Against enemies by formula, and adjusted after series of hits or misses. */
  isEffectHit(caster: SHUnit, target: SHUnit, chance: number): boolean {
    if (caster.isAttack === target.isAttack) return this.isHit(chance);
    return this.pitySystemHit(`${caster.id}_EFFECT_HIT`, caster.formula.SKILL_EFFECT_HIT(target, chance));
  }

  pitySystemHit(key: string, chance: number): boolean {
    return this.pitySystem.hit(key, chance, this.random);
  }

  /** Draws no random number for a list of one entry. */
  randomArray<T>(list: readonly T[]): T {
    return list[this.random.nextInt(0, list.length - 1)] as T;
  }

  getBuffStateUuid(): number {
    return this.buffIdBuilder++;
  }

  sceneTimePause(ms: number, unit: SHUnit): void {
    this.timer.sceneTimePause(ms, unit);
  }

  private clearAway(id: string): void {
    if (this.unitMgr.getUnitById(id)?.isDie()) this.unitMgr.onDie(id);
  }
}

/** Deaths by bleeding or poison, which have no record of their own but are inside that of the buff. */
function deathsInside(record: BattleRecord): string[] {
  const inner = ('valueReports' in record && record.valueReports) || [];
  return inner.flatMap((each) => (each.type === BattleReportType.DEATH ? (each.owner ?? []) : deathsInside(each)));
}
