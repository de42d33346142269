import { SHSceneTimer } from '../core/SHSceneTimer';
import { BattleConst } from '../data/BattleConst';
import type { BattleFighterVo, BattleUnitVo } from '../data/BattleInitInfo';
import type { BattleRecord } from '../data/BattleRecords';
import { BattleReportType } from '../data/BattleReportType';
import { BattleResult } from '../data/BattleResult';
import { BattleUnitType } from '../data/BattleUnitType';
import { SHBattleConfig } from '../data/SHBattleConfig';
import { SHBattleMoleType } from '../data/SHBattleMode';
import { UnitState } from '../data/UnitState';
import { type EndHandler, SHBattleScene } from '../scene/SHBattleScene';
import type { ReportHandler } from '../scene/SHSceneBase';
import { SHFighter } from '../unit/SHFighter';
import type { SHUnit } from '../unit/SHUnit';
import { AoiGrid } from './AoiGrid';

const PLAYERS_OF_CELL = 3;
/** Players start at this many times the distance of a duel, and run faster until they fight. */
const START = { distance: 4, haste: 1.5 };
const BOSS_STATES = [UnitState.IMMUNE_BREAK, UnitState.IMMUNE_CONTROL, UnitState.BIG_BOSS, UnitState.IMMOBILIZE];

/** The records of a shared battle that come from the server. */
export type SharedRecord = Extract<BattleRecord, { type: 'JOIN_SCENE' | 'EXIT_SCENE' | 'DEATH' | 'BOSS_HP' }>;
export type Dispatcher = (record: SharedRecord, playerIds: readonly string[]) => void;

export interface SharedBossInfo {
  type: string;
  seed: number;
  defendVo: BattleFighterVo;
}

/** The battle from one player's view: the players he can see, and the boss as the last one. */
export interface SharedBossView {
  sceneId: string;
  seed: number;
  battleType: string;
  fighterVos: BattleFighterVo[];
}

/** A boss that stays in place, and players who join and leave during the battle. No player's death ends it. */
export class SHFamousBossBattleScene extends SHBattleScene {
  protected boss: BattleFighterVo = {};
  protected grid = new AoiGrid(PLAYERS_OF_CELL);
  /** All players by id, including the dead. */
  protected readonly players = new Map<string, BattleFighterVo>();
  /** The player id of each unit. Those of the boss have none. */
  protected readonly ownerOf = new Map<string, string>();
  protected dispatch: Dispatcher = () => {};

  /** The event ends after this many minutes of battle time. */
  initFamousBoss(
    info: SharedBossInfo,
    minutes: number,
    dispatch: Dispatcher,
    onReport: ReportHandler | null = null,
    onEnd: EndHandler | null = null,
  ): void {
    this.beginAnew();
    this.onReport = onReport;
    this.setSteps();
    this.grid = new AoiGrid(PLAYERS_OF_CELL);
    this.players.clear();
    this.ownerOf.clear();
    this.takeSeed({ ...info, attackerVo: {} });
    this.setMode(SHBattleMoleType._1V1, true);
    this.onEnd = onEnd;
    this.dispatch = dispatch;
    this.boss = info.defendVo;
    this.joinScene(this.boss);
    this.timeout(60 * minutes);
    this.startTime = this.timer.currTimer;
    this.timer.resume();
  }

  /** A player who is already here leaves first. One who joins without HP is registered but gets no units. */
  joinScene(fighter: BattleFighterVo): SharedBossView | undefined {
    const { playerId } = fighter;
    if (playerId) this.exitScene(`${playerId}`);
    const view = this.enter(fighter);
    if (playerId && !isFallen(fighter)) this.tellJoin(fighter, this.grid.getNotifyIds(`${playerId}`));
    return view;
  }

  /** Removes the player's units. He keeps his place among the others. */
  exitScene(playerId: string): void {
    const fighter = this.players.get(playerId);
    if (!fighter) return;
    this.players.delete(playerId);
    this.removeUnits(fighter);
    const record = { type: BattleReportType.EXIT_SCENE, owner: null, time: this.execTime, playerId } as const;
    this.dispatch(record, this.grid.getNotifyIds(playerId));
  }

  /** Revives the player with full HP. */
  revive(playerId: string): SharedBossView | undefined {
    const fighter = this.players.get(playerId);
    if (!fighter) return undefined;
    this.removeUnits(fighter);
    for (const { values } of fighter.units ?? []) if (values) values.HP = values.HP_MAX ?? 0;
    const view = this.enter(fighter);
    this.tellJoin(fighter, [...new Set([...this.grid.getNotifyIds(playerId), playerId])]);
    return view;
  }

  /** Called when the server reports the death. The player stays registered, and can be revived. */
  playerDie(playerId: string): void {
    const fighter = this.players.get(playerId);
    if (fighter) this.removeUnits(fighter);
  }

  /** Sets the boss's HP to the server's value. */
  setBossHp(hp: number): void {
    this.bossUnit?.attrs.setHP(hp);
  }

  override builderFighter(fighterVo: BattleFighterVo, isAttack: boolean): SHUnit[] {
    const fighter = new SHFighter();
    return (fighterVo.units ?? []).map((vo) => {
      const unit = this.unitMgr.convertUnit(vo, isAttack, vo.id, fighter);
      this.setUnitPos(vo, unit, isAttack);
      if (unit.data.type === BattleUnitType.PLAYER) {
        fighter.playerUnit = unit;
        if (isAttack) this.hurry(unit);
      }
      return unit;
    });
  }

  override setUnitPos(_vo: BattleUnitVo, unit: SHUnit, isAttack: boolean): void {
    unit.pos(isAttack ? -START.distance * BattleConst.midDis : BattleConst.midDis / 2, SHBattleConfig.Y);
  }

  override checkEnd(): boolean {
    if (!this.isEnd() && this.allDeath(this.unitMgr.defenceUnits)) this.end(BattleResult.ATTACK);
    return this.isEnd();
  }

  /** The clock isn't stopped, as players still join and leave. */
  override end(result: BattleResult): void {
    if (!this.type || this.isEnd()) return;
    this.result = result;
    const owner = `${this.boss.id}`;
    this.addReport({ type: BattleReportType.END, owner, time: this.execTime, result: result.name, uploadVo: null });
  }

  protected get bossUnit(): SHUnit | null {
    return this.unitMgr.getUnitById(this.boss.units?.[0]?.id);
  }

  protected setSteps(): void {
    this.timer.setFrameRate(1);
  }

  /** Adds the player without a report. */
  protected enter(fighter: BattleFighterVo): SharedBossView | undefined {
    const playerId = fighter.playerId ? `${fighter.playerId}` : null;
    const units = isFallen(fighter) ? [] : this.builderFighter(fighter, !!playerId);
    for (const unit of units) {
      this.initEffect(unit);
      if (playerId) this.ownerOf.set(unit.id, playerId);
      else for (const state of BOSS_STATES) unit.addUnitState(state);
    }
    if (!playerId) return undefined;
    this.players.set(playerId, fighter);
    this.grid.entry(playerId);
    return this.viewOf(playerId);
  }

  protected tellJoin(fighterVo: BattleFighterVo, playerIds: readonly string[]): void {
    const record = { type: BattleReportType.JOIN_SCENE, owner: null, time: this.execTime, fighterVo } as const;
    this.dispatch({ ...record, battleType: this.type }, playerIds);
  }

  protected removeUnits({ units = [] }: BattleFighterVo): void {
    for (const { id } of units) {
      this.unitMgr.removeUnit(id);
      this.ownerOf.delete(id);
    }
  }

  private viewOf(playerId: string): SharedBossView {
    const seen = this.grid.getNotifyIds(playerId).flatMap((id) => this.players.get(id) ?? []);
    const fighterVos = [...seen, this.boss].map((fighter) => this.asItStands(fighter));
    return { sceneId: this.id, seed: this.seed, battleType: this.type, fighterVos };
  }

  /** The player's living units with their present HP and position. */
  private asItStands(fighter: BattleFighterVo): BattleFighterVo {
    const units = (fighter.units ?? []).flatMap((vo) => {
      const unit = this.unitMgr.getUnitById(vo.id);
      if (!unit) return [];
      const values = { ...vo.values, HP: unit.attrs.hp };
      return { ...vo, point: { x: unit.x, y: unit.y }, values, state: unit.state };
    });
    return { ...fighter, units };
  }

  private hurry(unit: SHUnit): void {
    const [x = 0, y = 0] = SHBattleConfig.PLAYER_MOVE_SPEED;
    const factor = this.timer.frameRate / SHSceneTimer.slow_frameRate;
    unit.ai?.setMoveSpeed([START.haste * x * factor, y * factor]);
  }
}

function isFallen({ units = [], playerId }: BattleFighterVo): boolean {
  const isPlayer = ({ unitModelInfo }: BattleUnitVo) => unitModelInfo.unitType === BattleUnitType.PLAYER;
  return !!playerId && units.some((unit) => isPlayer(unit) && (unit.values?.HP ?? 0) <= 0);
}
