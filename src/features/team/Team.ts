import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import type { TeamRecord } from './records';

const MAX_MEMBERS = 3;
/** Stands before the id of the player whom a hired mirror copies. */
const MIRROR = '-';

/** A team: the player's own, or one of a list. */
export class Team<Info = unknown> {
  constructor(public record: TeamRecord<Info>) {}

  get id(): number {
    return this.record.teamId;
  }

  get name(): string {
    return this.record.teamName;
  }

  /** What the team's mode knows of it. */
  get info(): Info | null | undefined {
    return this.record.moduleInfo;
  }

  /** By their positions. They are made anew at every call: keep ids. */
  get members(): TeamMember[] {
    const players = Object.entries(this.record.position2Player ?? {});
    return players
      .map(([position, player]) => new TeamMember(this, Number(position), player))
      .sort((a, b) => a.position - b.position);
  }

  get isFull(): boolean {
    return this.members.length >= MAX_MEMBERS;
  }

  /** Whether the player leads it. */
  get isCaptain(): boolean {
    return isSameId(this.record.captainId, PlayerModule.ins.id);
  }

  get isAllReady(): boolean {
    return this.members.every(({ isReady }) => isReady);
  }

  get captain(): TeamMember | undefined {
    return this.memberOf(this.record.captainId);
  }

  /** The player as a member. */
  get self(): TeamMember | undefined {
    return this.memberOf(PlayerModule.ins.id);
  }

  memberOf(id: Id): TeamMember | undefined {
    return this.members.find((member) => isSameId(id, member.id));
  }

  memberAt(position: number): TeamMember | undefined {
    return this.members.find((member) => member.position === position);
  }

  /** As themselves, or as a hired mirror. */
  has(playerId: Id): boolean {
    return this.members.some(({ id }) => isSameId(playerId, id) || isSameId(`${MIRROR}${playerId}`, id));
  }

  /** A newcomer is ready. */
  add(position: number, player: PlayerBaseVo): void {
    this.record.position2Player = { ...this.record.position2Player, [position]: player };
    this.setReady(player.id, true);
  }

  remove(id: Id): void {
    const { position } = this.memberOf(id) ?? {};
    if (position !== undefined) delete this.record.position2Player?.[position];
    this.setReady(id, false);
  }

  setReady(id: Id, isReady: boolean): void {
    const others = (this.record.readyIds ?? []).filter((each) => !isSameId(each, id));
    this.record.readyIds = isReady ? [...others, id] : others;
  }

  /** It stays as the team is now. */
  copy(): Team<Info> {
    return new Team({ ...this.record, position2Player: { ...this.record.position2Player } });
  }

  place(position2PlayerId: Readonly<Record<number, Id>>): void {
    const placed = Object.entries(position2PlayerId).flatMap(([position, id]) => {
      const player = this.memberOf(id)?.player;
      return player ? [[position, player] as const] : [];
    });
    this.record.position2Player = Object.fromEntries(placed);
  }
}

/** Somebody in a team, at that moment. */
export class TeamMember {
  constructor(
    private readonly team: Team,
    readonly position: number,
    readonly player: PlayerBaseVo,
  ) {}

  get id(): Id {
    return this.player.id;
  }

  get name(): string {
    return this.player.name;
  }

  get isSelf(): boolean {
    return isSameId(this.id, PlayerModule.ins.id);
  }

  get isCaptain(): boolean {
    return isSameId(this.id, this.team.record.captainId);
  }

  /** A hired copy of another player, which the server plays. */
  get isMirror(): boolean {
    return `${this.id}`.startsWith(MIRROR);
  }

  /** Nobody waits for the captain or a mirror. */
  get isReady(): boolean {
    return this.isCaptain || this.isMirror || !!this.team.record.readyIds?.some((id) => isSameId(id, this.id));
  }
}
