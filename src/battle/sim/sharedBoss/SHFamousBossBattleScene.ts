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
/** Players run in from this many times the distance of a duel, and faster than they fight. */
const START = { distance: 4, haste: 1.5 };
const BOSS_STATES = [UnitState.IMMUNE_BREAK, UnitState.IMMUNE_CONTROL, UnitState.BIG_BOSS, UnitState.IMMOBILIZE];

/** What the server has to say of a battle that it shares out. */
export type SharedRecord = Extract<BattleRecord, { type: 'JOIN_SCENE' | 'EXIT_SCENE' | 'DEATH' | 'BOSS_HP' }>;
export type Dispatcher = (record: SharedRecord, playerIds: readonly string[]) => void;

export interface SharedBossInfo {
  type: string;
  seed: number;
  defendVo: BattleFighterVo;
}

/** How the battle stands for one player: those whom he sees, and the boss as the last. */
export interface SharedBossView {
  sceneId: string;
  seed: number;
  battleType: string;
  fighterVos: BattleFighterVo[];
}

/** One boss that stays where it is, and players who come and go while the battle runs. Nobody's death ends it but its own. */
export class SHFamousBossBattleScene extends SHBattleScene {
  protected boss: BattleFighterVo = {};
  protected grid = new AoiGrid(PLAYERS_OF_CELL);
  /** By player id, the fallen too. */
  protected readonly players = new Map<string, BattleFighterVo>();
  /** The player of each unit; the boss's have none. */
  protected readonly ownerOf = new Map<string, string>();
  protected dispatch: Dispatcher = () => {};

  /** The event is over after so many minutes of battle time. */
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

  /** A player who is here already leaves first. One who comes without life is known, but has no units. */
  joinScene(fighter: BattleFighterVo): SharedBossView | undefined {
    const { playerId } = fighter;
    if (playerId) this.exitScene(`${playerId}`);
    const view = this.enter(fighter);
    if (playerId && !isFallen(fighter)) this.tellJoin(fighter, this.grid.getNotifyIds(`${playerId}`));
    return view;
  }

  /** The player keeps his place among the others. */
  exitScene(playerId: string): void {
    const fighter = this.players.get(playerId);
    if (!fighter) return;
    this.players.delete(playerId);
    this.removeUnits(fighter);
    const record = { type: BattleReportType.EXIT_SCENE, owner: null, time: this.execTime, playerId } as const;
    this.dispatch(record, this.grid.getNotifyIds(playerId));
  }

  /** With all his life. */
  revive(playerId: string): SharedBossView | undefined {
    const fighter = this.players.get(playerId);
    if (!fighter) return undefined;
    this.removeUnits(fighter);
    for (const { values } of fighter.units ?? []) if (values) values.HP = values.HP_MAX ?? 0;
    const view = this.enter(fighter);
    this.tellJoin(fighter, [...new Set([...this.grid.getNotifyIds(playerId), playerId])]);
    return view;
  }

  /** The server says so, and everybody has heard it. He is still known, and may be revived. */
  playerDie(playerId: string): void {
    const fighter = this.players.get(playerId);
    if (fighter) this.removeUnits(fighter);
  }

  /** The life that the server says the boss has. */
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

  /** Time goes on: players still come and go. */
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

  /** Without telling anybody. */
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

  /** Those of its units that live, with their life and where they are now. */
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
