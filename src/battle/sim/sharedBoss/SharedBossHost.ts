// Offered to servers, data and hosts: nothing in the game calls it.

import { MINUTE_MS } from '#framework/core/durations';
import type { BattleFighterVo } from '../data/BattleInitInfo';
import type { BattleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { BattleResult } from '../data/BattleResult';
import { BattleUnitType } from '../data/BattleUnitType';
import type { SHUnit } from '../unit/SHUnit';
import { SHFamousBossBattleScene, type SharedBossView, type SharedRecord } from './SHFamousBossBattleScene';

const STEP_MS = 100;
const TELL_HP_MS = 5000;
const TELL_CENTRE_MS = 10_000;
const TELL_DAMAGE_MS = 2000;
const SHARED: ReadonlySet<string> = new Set(['JOIN_SCENE', 'EXIT_SCENE', 'DEATH', 'BOSS_HP']);

export interface SharedBossOutcome {
  _cls_: 'battle.model.upload.BattleSceneResultVo';
  sceneId: string;
  battleResult: string;
  bossCurHp: number;
  bossMaxHp: number;
}

/** Gets the results of the event. */
export interface SharedBossListener {
  /** The HP by unit id, or by scene id if the boss has no unit left. */
  unitHpChange(sceneId: string, hpById: ReadonlyMap<string, number>): void;
  /** The damage by player since the last call, as negative numbers. */
  playerDamage(sceneId: string, damage: ReadonlyMap<string, number>): void;
  battleEnd(outcome: SharedBossOutcome): void;
}

/** The battle that decides. It tells the players who joins, leaves and dies, and the boss's HP. */
export class SharedBossHost extends SHFamousBossBattleScene {
  private readonly listeners: SharedBossListener[] = [];
  private damage = new Map<string, number>();

  override initFamousBoss(...start: Parameters<SHFamousBossBattleScene['initFamousBoss']>): void {
    super.initFamousBoss(...start);
    this.damage.clear();
    this.damageListener = (caster, _target, change) => this.countDamage(caster, change);
  }

  /** Collects the results until the scene is released after this many minutes. */
  serverInit(minutes: number): void {
    this.timer.once(TELL_HP_MS, this, this.syncBossHp);
    this.timer.once(TELL_CENTRE_MS, this, this.syncBossHp2Center);
    this.timer.once(minutes * MINUTE_MS, this, this.recoverScene);
    this.timer.loop(TELL_DAMAGE_MS, this, this.dispatchDamage);
  }

  addListener(listener: SharedBossListener): void {
    this.listeners.push(listener);
  }

  /** Like `joinScene`, but other players are only told by `notifyJoin`. */
  serverJoinScene(fighter: BattleFighterVo): SharedBossView | undefined {
    if (fighter.playerId) this.exitScene(`${fighter.playerId}`);
    return this.enter(fighter);
  }

  notifyJoin(fighter: BattleFighterVo): void {
    this.tellJoin(fighter, this.grid.getNotifyIds(`${fighter.playerId}`));
  }

  notifyPlayerDie(playerId: string): void {
    const isPlayer = ({ unitModelInfo }: { unitModelInfo: { unitType: BattleUnitType } }) =>
      unitModelInfo.unitType === BattleUnitType.PLAYER;
    const unit = this.players.get(playerId)?.units?.find(isPlayer);
    if (unit) this.addReport({ type: BattleReportType.DEATH, owner: unit.id, time: this.execTime });
  }

  /** Sets the boss's remaining HP after the damage of all scenes, as they fight the same boss. */
  synchronousBossHp(hp: number): void {
    const { bossUnit, bossId: owner, execTime: time } = this;
    this.setBossHp(hp);
    if (!bossUnit || hp <= 0) this.addReport({ type: BattleReportType.DEATH, owner, time, hp: 0 });
    if (bossUnit) this.addReport({ type: BattleReportType.BOSS_HP, owner, time, hp });
  }

  /** Other records aren't sent, since the clients compute them. */
  override addReport(record: BattleRecord): void {
    if (!SHARED.has(record.type)) return;
    const playerId = this.ownerOf.get(record.owner ?? '');
    const notified = playerId ? this.grid.getNotifyIds(playerId) : this.grid.all;
    this.dispatch({ ...record, battleType: this.type } as SharedRecord, notified);
    if (this.damageListener && this.allDeath(this.unitMgr.defenceUnits)) this.pushEnd();
  }

  protected override setSteps(): void {
    this.timer.setFrameRateNotSort(STEP_MS);
  }

  private get bossId(): string {
    return this.boss.units?.[0]?.id ?? '';
  }

  private countDamage({ id }: SHUnit, change: number): void {
    const playerId = this.ownerOf.get(id);
    if (playerId && change < 0) this.damage.set(playerId, (this.damage.get(playerId) ?? 0) + Math.floor(change));
  }

  private dispatchDamage(): void {
    const { damage } = this;
    this.damage = new Map();
    for (const listener of this.listeners) listener.playerDamage(this.id, damage);
  }

  private syncBossHp(): void {
    const hp = this.tellBossHp();
    this.addReport({ type: BattleReportType.BOSS_HP, owner: this.bossId, time: this.execTime, hp });
    if (hp > 0) this.timer.once(TELL_HP_MS, this, this.syncBossHp);
  }

  private syncBossHp2Center(): void {
    if (this.tellBossHp() > 0) this.timer.once(TELL_CENTRE_MS, this, this.syncBossHp2Center);
  }

  private tellBossHp(): number {
    const { bossUnit } = this;
    const hp = bossUnit?.attrs.hp ?? 0;
    for (const listener of this.listeners) {
      try {
        listener.unitHpChange(this.id, new Map([[bossUnit?.id ?? this.id, hp]]));
      } catch {
        // Ignored, as the next report contains it again.
      }
    }
    return hp;
  }

  /** Reports the end only once, so that hits on a dead boss earn nothing. */
  private pushEnd(): void {
    this.damageListener = null;
    const isWon = this.result === BattleResult.ATTACK;
    const outcome: SharedBossOutcome = {
      _cls_: 'battle.model.upload.BattleSceneResultVo',
      sceneId: this.id,
      battleResult: BattleResult.ATTACK.name,
      bossCurHp: isWon ? 0 : (this.bossUnit?.attrs.hp ?? 0),
      bossMaxHp: isWon ? 0 : (this.bossUnit?.attrs.hpMax ?? 0),
    };
    for (const listener of this.listeners) listener.battleEnd(outcome);
  }

  private recoverScene(): void {
    this.dispatchDamage();
    this.timer.clearAll();
    this.finishOnce();
    this.players.clear();
    this.ownerOf.clear();
  }
}
