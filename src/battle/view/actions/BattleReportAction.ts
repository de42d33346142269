import { App } from '#framework/App';
import { BattleConst } from '../../sim/data/BattleConst';
import type { BattleRecord, UnitAttrChange } from '../../sim/data/BattleRecords';
import type { BattleRoom } from '../base/BattleRoom';

/** Most records are played at once and without a promise, so that the next ones are played in the same frame. */
export type Played = Promise<void> | void;

export type ActorOf<Room extends BattleRoom> = NonNullable<Room['unitMgr']['attackPlayer']>;

/** Plays one record on the actors of a room. Returned to the room's pool afterwards. */
export abstract class BattleReportAction<Report extends BattleRecord, Room extends BattleRoom = BattleRoom> {
  /** Set by `init`, which the room's pool calls. */
  declare room: Room;
  declare report: Report;
  /** Name of the record in the battle log. Without it, the record isn't logged. */
  protected readonly logName: string | undefined;

  protected abstract onPlay(report: Report): Played;

  /** The actor of the record's owner. */
  get actor(): ActorOf<Room> | null {
    return this.room.unitMgr.getActorById(this.report.owner);
  }

  init(room: Room, report: Report): void {
    this.room = room;
    this.report = report;
  }

  play(): Played {
    const { room, report, logName } = this;
    if (BattleConst.LOG && logName) App.log.log(`战斗.[${room.battleType}]-${logName}`, JSON.stringify(report));
    const playing = this.onPlay(report);
    return playing ? playing.then(() => this.playEnd()) : this.playEnd();
  }

  protected playEnd(): void {
    this.room.poolMgr.recover(this);
  }

  /** `hitState` holds `DamageState` bits. */
  protected applyChanges(changes: UnitAttrChange | null, hitState = 0, casterId = this.report.owner): void {
    for (const id in changes) this.room.unitMgr.getActorById(id)?.attrs?.updateAttrs(changes[id], hitState, casterId);
  }

  protected playNested({ valueReports }: { valueReports: BattleRecord[] | null }): Played {
    return this.room.actionMgr.playActions(valueReports);
  }
}

/** An action that only runs if its owner has an actor. */
export abstract class UnitAction<
  Report extends BattleRecord,
  Room extends BattleRoom = BattleRoom,
> extends BattleReportAction<Report, Room> {
  protected abstract playOn(actor: ActorOf<Room>, report: Report): Played;

  protected override onPlay(report: Report): Played {
    const { actor } = this;
    return actor ? this.playOn(actor, report) : undefined;
  }
}

export type ActionClass = new () => { play(): Played };
