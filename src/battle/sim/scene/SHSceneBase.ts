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

/** The buff that felled a monster still holds it. */
const AFTER_THE_TICK_MS = 1;

export type ReportHandler = (record: BattleRecord) => void;

/** What the units of a battle need of it: its time, its chance, its rules, and the way out for records. */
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
  /** When a unit last dodged with its body. */
  dodgeBodyTime = 0;
  qinggongTime = 0;
  statistics: BattleStatistics | null = null;
  /** Hears of every loss of HP. */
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

  /** Its components stay as they are. */
  override set active(value: boolean) {
    if (this._active === value) return;
    this._active = value;
    if (value) this.resume();
    else this.pause();
  }

  /** Battle time in ms: that of the clock entry that runs now. */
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

  /** Where every record leaves the simulation. */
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

  /** Hands the record on. A battle of several phases gives it the time of its phase here. */
  protected tell(record: BattleRecord): void {
    record.realtime = this.trustTime;
    this.onReport?.(record);
  }

  /** Takes one number from the battle's chance at each call. */
  isHit(chance: number): boolean {
    return this.random.nextInt(0, 99) < 100 * chance;
  }

  /** A buff's chance: against the other side by formula and with pity. */
  isEffectHit(caster: SHUnit, target: SHUnit, chance: number): boolean {
    if (caster.isAttack === target.isAttack) return this.isHit(chance);
    return this.pitySystemHit(`${caster.id}_EFFECT_HIT`, caster.formula.SKILL_EFFECT_HIT(target, chance));
  }

  pitySystemHit(key: string, chance: number): boolean {
    return this.pitySystem.hit(key, chance, this.random);
  }

  /** A list of one draws nothing. */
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

/** A death by bleeding or poison has no record of its own: it is told inside the buff's. */
function deathsInside(record: BattleRecord): string[] {
  const inner = ('valueReports' in record && record.valueReports) || [];
  return inner.flatMap((each) => (each.type === BattleReportType.DEATH ? (each.owner ?? []) : deathsInside(each)));
}
