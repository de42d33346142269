import type { ImmortalInfo } from '../../sim/data/BattleInitInfo';
import type { UnitReport } from '../../sim/data/BattleRecords';
import type { BattleUnitType } from '../../sim/data/BattleUnitType';
import type { BattlePool } from '../base/BattlePool';
import type { BattleRoom } from '../base/BattleRoom';
import type { BattleActorBase } from './BattleActorBase';
import { BattleUnitHelper } from './BattleUnitHelper';

const SHADOW_WIDTH = 150;
const TILT_DEGREES = 1;

/** The actors of a room, by the id of their unit. */
export abstract class UnitMgrBase<Actor extends BattleActorBase = BattleActorBase> {
  /** The player of each side, if the room has one. */
  attackPlayer: Actor | null = null;
  enemyPlayer: Actor | null = null;
  protected readonly actors = new Map<string, Actor>();
  protected readonly infos = new Map<string, ImmortalInfo>();

  constructor(readonly room: BattleRoom) {}

  /** Creates the actor of a unit from its record. */
  abstract createUnit(unit: UnitReport): Actor | undefined;

  get poolMgr(): BattlePool {
    return this.room.poolMgr;
  }

  getActorById(id: string | null | undefined): Actor | null {
    return (id && this.actors.get(id)) || null;
  }

  /** The existing actors with these ids. */
  getActorsByIds(ids: readonly string[]): Actor[] {
    return ids.flatMap((id) => this.actors.get(id) ?? []);
  }

  getActorListByType(type: BattleUnitType): Actor[] {
    return this.filter((actor) => actor.type === type);
  }

  getInfoById(id: string | number): ImmortalInfo | null {
    return this.infos.get(`${id}`) ?? null;
  }

  filter(isWanted: (actor: Actor) => boolean): Actor[] {
    return [...this.actors.values()].filter(isWanted);
  }

  forEach(visit: (actor: Actor) => void): void {
    for (const actor of this.actors.values()) visit(actor);
  }

  forEachInfos(visit: (info: ImmortalInfo) => void): void {
    for (const info of this.infos.values()) visit(info);
  }

  /** Also removes the actor's effects. */
  removeActor(actor: Actor): void {
    if (this.actors.get(actor.unitId) !== actor) return;
    this.actors.delete(actor.unitId);
    if (this.attackPlayer === actor) this.attackPlayer = null;
    if (this.enemyPlayer === actor) this.enemyPlayer = null;
    this.room.effectMgr.delectById(actor.unitId);
    this.poolMgr.recover(actor);
  }

  removeUnitById(id: string): void {
    const actor = this.actors.get(id);
    if (actor) this.removeActor(actor);
  }

  stop(): void {
    this.forEach((actor) => {
      actor.spine?.pause();
      actor.pops?.pause();
    });
  }

  resume(): void {
    this.forEach((actor) => {
      actor.spine?.resume();
      actor.pops?.resume();
    });
  }

  /** With 1, the skeletons apply a changed speed of the room. */
  setSpeed(rate: number): void {
    for (const actor of this.actors.values()) actor.spine?.setSpeedRate(rate, true);
  }

  exit(): void {
    for (const actor of this.actors.values()) this.removeActor(actor);
    this.infos.clear();
  }

  destroy(): void {
    for (const actor of this.actors.values()) actor.destroy();
    this.actors.clear();
    this.infos.clear();
    this.attackPlayer = this.enemyPlayer = null;
  }

  /** Creates an actor from the pool with empty data except for id and type. It replaces an actor with the same id. */
  protected addUnitActor(cls: new () => Actor, type: BattleUnitType, id: string): Actor {
    this.removeUnitById(id);
    const actor = this.poolMgr.get(cls);
    actor.data.disposeObj();
    actor.data.id = id;
    actor.data.type = type;
    actor.name = `${id}_${type}`;
    actor.angle = TILT_DEGREES;
    BattleUnitHelper.addShadow(actor, SHADOW_WIDTH);
    this.actors.set(id, actor);
    return actor;
  }
}
