import type { TeamQuery, TeamRecord } from '#features/team/records';
import type { TeamType } from '#features/team/TeamType';
import type { Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { TeamModuleIdx as Idx } from '#net/protocol/TeamModuleIdx';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { Company } from '../cast/Company';
import { castMember } from '../cast/cast';
import { baseVoOf } from '../features/player';
import { refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';

const POSITIONS = [1, 2, 3] as const;
const MIRROR = '-';

export interface TeamSeat {
  readonly id: string;
  position: number;
}

/** What a mode knows of its teams. `State` is where such a team stands. */
export interface TeamMode<State = unknown> {
  readonly type: TeamType;
  /** Where the cast's own teams stand: always where the list looks. */
  stateFor(query: TeamQuery, world: GameWorld): State;
  fits(state: State, query: TeamQuery): boolean;
  /** What the members are told of the team. */
  infoOf(team: Team<State>): unknown;
  /** All are ready, and the captain begins. Refuses when somebody may not fight. */
  fight(team: Team<State>): void;
  /** Called when somebody has gone, and the others know. */
  afterLeaving?(team: Team<State>): void;
}

/** A team of real players, cast and hired mirrors. */
export class Team<State = unknown> extends Company<TeamSeat> {
  readonly readyIds = new Set<string>();
  readonly applicants = new Set<string>();
  autoAgree = false;

  constructor(
    world: GameWorld,
    readonly mode: TeamMode<State>,
    readonly id: number,
    readonly name: string,
    public captainId: string,
    public state: State,
  ) {
    super(world, [{ id: captainId, position: 1 }]);
  }

  get isFull(): boolean {
    return this.seats.length >= POSITIONS.length;
  }

  get isAllReady(): boolean {
    return this.seats.every(({ id }) => id === this.captainId || isMirror(id) || this.readyIds.has(id));
  }

  get record(): TeamRecord {
    const places = this.seats.map(({ id, position }) => [position, this.baseVoOf(id)] as const);
    return {
      teamType: this.mode.type,
      teamId: this.id,
      teamName: this.name,
      captainId: this.captainId,
      position2Player: Object.fromEntries(places),
      readyIds: [...this.readyIds],
      autoAgree: this.autoAgree,
      moduleInfo: this.mode.infoOf(this),
    };
  }

  /** The fighters in the order of their positions. */
  get fighters(): Fighter[] {
    const byPosition = [...this.seats].sort((a, b) => a.position - b.position);
    return byPosition.map(({ id }) => {
      const player = this.playerOf(id);
      return player ? playerFighter(player) : (castMember(withoutMark(id)) ?? refuse('查无此人')).comrade();
    });
  }

  /** A newcomer is ready, and hears like the others that somebody has joined. */
  join(id: Id): void {
    const newcomer = `${id}`;
    const position = POSITIONS.find((place) => !this.seats.some((seat) => seat.position === place));
    if (!position) refuse('队伍已满');
    this.applicants.delete(newcomer);
    this.seats.push({ id: newcomer, position });
    this.readyIds.add(newcomer);
    this.playerOf(newcomer)?.push(Idx.MODULE, Idx.PUSH_AGREE, this.record);
    this.tell(Idx.PUSH_JOIN_TEAM, { position, playerBaseVo: this.baseVoOf(newcomer) });
    this.tellInfo(newcomer);
    if (this.isFull) this.turnAway(this.applicants);
  }

  turnAway(ids: Iterable<Id>): void {
    for (const id of ids) {
      this.applicants.delete(`${id}`);
      this.playerOf(id)?.push(Idx.MODULE, Idx.PUSH_REFUSE, { teamType: this.mode.type, teamId: this.id });
    }
  }

  /** A member who is not the captain has gone; `tell` pushes it in the right words. */
  removeMember(id: Id): void {
    this.remove(id);
    this.readyIds.delete(`${id}`);
  }

  setReady(id: string, isReady: boolean): void {
    if (isReady) this.readyIds.add(id);
    else this.readyIds.delete(id);
    this.tell(isReady ? Idx.PUSH_READY : Idx.PUSH_CANCEL_READY, { playerId: id });
  }

  /** Tells the members that the mode's part of the record has changed. */
  tellInfo(exceptId?: Id): void {
    this.tell(Idx.PUSH_UPDATE_MODULE_INFO, { moduleInfo: this.mode.infoOf(this) }, exceptId);
  }

  /** Sends a push of the team's own module; each says which kind of team it means. */
  tell(command: number, body: object, exceptId?: Id): void {
    this.push(Idx.MODULE, command, { teamType: this.mode.type, ...body }, exceptId);
  }

  baseVoOf(id: string): PlayerBaseVo {
    return baseVoIn(this.world, id);
  }

  playerOf(id: Id) {
    return realPlayer(this.world, id);
  }
}

/** How the wire names a member: a real player, one of the cast or a hired mirror. */
export function baseVoIn(world: GameWorld, id: string): PlayerBaseVo {
  const player = realPlayer(world, id);
  if (player) return baseVoOf(player);
  return { ...(castMember(withoutMark(id)) ?? refuse('查无此人')).baseVo, id };
}

function realPlayer(world: GameWorld, id: Id) {
  return world.allPlayers().find((player) => player.id === `${id}`);
}

export function isMirror(id: string): boolean {
  return id.startsWith(MIRROR);
}

export function mirrorOf(id: Id): string {
  return `${MIRROR}${id}`;
}

function withoutMark(id: string): string {
  return isMirror(id) ? id.slice(MIRROR.length) : id;
}
