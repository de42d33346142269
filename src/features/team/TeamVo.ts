import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerModule } from '#model/player/PlayerModule';
import type { TeamRecord } from './records';

const MAX_MEMBERS = 3;
/** Stands before the id of the player whom a hired mirror copies. */
const MIRROR = '-';

/** A team: the player's own, or one of a list. */
export class TeamVo<Info = unknown> {
  constructor(public vo: TeamRecord<Info>) {}

  get teamId(): number {
    return this.vo.teamId;
  }

  get teamName(): string {
    return this.vo.teamName;
  }

  /** What the team's mode knows of it. */
  get moduleInfo(): Info | null | undefined {
    return this.vo.moduleInfo;
  }

  /** The members by their positions. They are made anew at every call: keep ids. */
  getMembers(): TeamMember[] {
    const players = Object.entries(this.vo.position2Player ?? {});
    return players
      .map(([position, player]) => new TeamMember(this, Number(position), player))
      .sort((a, b) => a.position - b.position);
  }

  get isFull(): boolean {
    return this.getMembers().length >= MAX_MEMBERS;
  }

  /** Whether the player leads it. */
  get isCaptain(): boolean {
    return isSameId(this.vo.captainId, PlayerModule.ins.id);
  }

  get isReadyed(): boolean {
    return this.getMembers().every(({ isReady }) => isReady);
  }

  getCaptain(): TeamMember | undefined {
    return this.getMemberById(this.vo.captainId);
  }

  /** The player as a member. */
  getSelf(): TeamMember | undefined {
    return this.getMemberById(PlayerModule.ins.id);
  }

  getMemberById(id: Id): TeamMember | undefined {
    return this.getMembers().find((member) => isSameId(id, member.id));
  }

  getMemberByPosition(position: number): TeamMember | undefined {
    return this.getMembers().find((member) => member.position === position);
  }

  /** Whether a player is in the team, as themselves or as a hired mirror. */
  isInTeam(playerId: Id): boolean {
    return this.getMembers().some(({ id }) => isSameId(playerId, id) || isSameId(`${MIRROR}${playerId}`, id));
  }

  /** A newcomer is ready. */
  add(position: number, player: PlayerBaseVo): void {
    this.vo.position2Player = { ...this.vo.position2Player, [position]: player };
    this.changeMemberReadyState(player.id, true);
  }

  removeMember(id: Id): void {
    const { position } = this.getMemberById(id) ?? {};
    if (position !== undefined) delete this.vo.position2Player?.[position];
    this.changeMemberReadyState(id, false);
  }

  changeMemberReadyState(id: Id, isReady: boolean): void {
    const others = (this.vo.readyIds ?? []).filter((each) => !isSameId(each, id));
    this.vo.readyIds = isReady ? [...others, id] : others;
  }

  /** A copy that stays as the team is now. */
  copy(): TeamVo<Info> {
    return new TeamVo({ ...this.vo, position2Player: { ...this.vo.position2Player } });
  }

  /** A member who came after the captain chose the places is not named: he stays, or takes a place that was left. */
  updateMemberPosition(position2PlayerId: Readonly<Record<number, Id>>): void {
    const members = this.getMembers();
    const placed: Record<number, PlayerBaseVo> = {};
    for (const [position, id] of Object.entries(position2PlayerId)) {
      const player = this.getMemberById(id)?.player;
      if (player) placed[Number(position)] = player;
    }
    const named = Object.values(placed);
    for (const { player, position } of members.filter((member) => !named.includes(member.player))) {
      const free = [position, ...members.map((member) => member.position)].find((place) => !placed[place]);
      placed[free ?? position] = player;
    }
    this.vo.position2Player = placed;
  }
}

/** A member of a team, as they were at that moment. */
export class TeamMember {
  constructor(
    private readonly team: TeamVo,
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
    return isSameId(this.id, this.team.vo.captainId);
  }

  /** A hired copy of another player, which the server plays. */
  get isMirror(): boolean {
    return `${this.id}`.startsWith(MIRROR);
  }

  /** The captain and hired mirrors are always ready. */
  get isReady(): boolean {
    return this.isCaptain || this.isMirror || !!this.team.vo.readyIds?.some((id) => isSameId(id, this.id));
  }
}
