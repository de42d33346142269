import type { ChatRecord } from '#features/chat/records';
import { CorpsLogType } from '#features/guild/CorpsLogType';
import type { Corps, CorpsLog, CorpsMember } from '#features/guild/records';
import type { Id } from '#framework/requests/Commands';
import { dayStartOf } from '#framework/time/midnights';
import { CorpsModuleIdx as Idx } from '#net/protocol/CorpsModuleIdx';
import { CorpsLevelLimitLO } from '#tables/guild/CorpsLevelLimitLO';
import { Company } from '../cast/Company';
import { castMember } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { baseVoOf } from '../features/player';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { nameOf, personOf } from './personOf';

/** What a guild keeps; the rest of its record follows from its members. */
export type GuildRecord = Omit<Corps, 'id' | 'memberCount' | 'corpsFight' | 'leader'> & { id: string };

type Counts = Pick<CorpsMember, 'todayDonate' | 'currentDonate' | 'todayDonateTimes' | 'totalDonateTimes' | 'active'>;

export interface GuildSeat extends Counts {
  readonly id: string;
  job: string;
  joinedTime: number;
}

export function newSeat(id: string, joinedTime: number, more: Partial<GuildSeat> = {}): GuildSeat {
  const counts = { todayDonate: 0, currentDonate: 0, todayDonateTimes: 0, totalDonateTimes: 0, active: 0 };
  return { id, job: 'MEMBER', joinedTime, ...counts, ...more };
}

/** One guild of the local world, with everything that its members have in common. */
export class Guild {
  readonly company: Company<GuildSeat>;
  readonly logs: CorpsLog[] = [];
  /** The lines of its channel. */
  readonly talk: ChatRecord[] = [];
  /** Ids of those who have asked to join. */
  applicants: string[] = [];
  /** Until when the cast's gifts of today are planned. */
  busyUntil = 0;
  /** Whether the guild is older than the world: it has then fought wars, and worn bosses down. */
  hasPast = false;
  private today = 0;
  /** Change it as you like, and then `tellAll`. */
  readonly vo: GuildRecord;

  constructor(
    private readonly world: GameWorld,
    record: GuildRecord,
    seats: GuildSeat[],
  ) {
    this.vo = { ...record };
    this.company = new Company(world, seats);
  }

  /** As the client gets it. */
  get corps(): Corps {
    const members = this.members;
    const corpsFight = members.reduce((sum, { fight }) => sum + fight, 0);
    return { ...this.vo, memberCount: members.length, corpsFight };
  }

  get members(): CorpsMember[] {
    return this.company.seats.map((seat) => this.memberOf(seat));
  }

  /** How rankings and profiles name the chief. */
  get chief() {
    const id = this.seatOfJob('CHIEF')?.id ?? '';
    const player = this.company.players.find((each) => each.id === id);
    return player ? baseVoOf(player) : castMember(id)?.baseVo;
  }

  get isFull(): boolean {
    return this.company.seats.length >= (CorpsLevelLimitLO.get(this.vo.level)?.num ?? 0);
  }

  memberOf(seat: GuildSeat): CorpsMember {
    return { ...personOf(this.world, seat.id), ...seat, corpsId: this.vo.id };
  }

  seatOf(id: Id): GuildSeat | undefined {
    return this.company.seatOf(id);
  }

  seatOfJob(job: string): GuildSeat | undefined {
    return this.company.seats.find((seat) => seat.job === job);
  }

  /** Adds a member. Everybody is told, the newcomer too. */
  join(id: string): void {
    const seat = newSeat(id, this.world.now());
    this.company.seats.push(seat);
    seeCast(this.world, id);
    this.log(CorpsLogType.JOIN_CORPS, [id]);
    this.company.push(Idx.MODULE, Idx.PUSH_MEMBER_JOINED, this.memberOf(seat));
    for (const player of this.company.players) if (player.id === id) player.tell('CORPS_JOIN');
  }

  leave(id: string, type = CorpsLogType.EXIT_CORPS): void {
    this.company.remove(id);
    this.log(type, [id]);
    this.tellAll(Idx.PUSH_MEMBER_CHANGED);
  }

  apply(id: string): void {
    if (!this.applicants.includes(id)) this.applicants.push(id);
    this.tellAll(Idx.PUSH_APPLY_CHANGED);
  }

  /** Takes somebody off the list of applicants. */
  drop(id: string): void {
    if (!this.applicants.includes(id)) return;
    this.applicants = this.applicants.filter((each) => each !== id);
    this.tellAll(Idx.PUSH_APPLY_CHANGED);
  }

  /** Sends one of the pushes without content, after which the clients ask anew. */
  tellAll(push: number, exceptId?: Id): void {
    this.company.push(Idx.MODULE, push, null, exceptId);
  }

  /** `ids` are the players whom the entry is about. */
  log(type: CorpsLogType, ids: readonly string[], createdAt = this.world.now()): void {
    const player = ids.map((id) => ({ id, name: nameOf(this.world, id) }));
    this.logs.push({ type: type.name, content: JSON.stringify({ player }), createdAt });
    this.tellAll(Idx.PUSH_LOG_CHANGED);
  }

  /** Notes a gift in the log as well as in the member's record. */
  noteDonation(seat: GuildSeat, contribution: number, time = this.world.now()): void {
    seat.totalDonateTimes++;
    seat.currentDonate += contribution;
    if (time >= dayStartOf(this.world.now())) {
      seat.todayDonateTimes++;
      seat.todayDonate += contribution;
    }
    seeCast(this.world, seat.id, time);
    this.log(CorpsLogType.DONATE, [seat.id], time);
  }

  gainActive(amount: number, earnerId: string): void {
    const seat = this.seatOf(earnerId);
    if (seat) seat.active += amount;
    this.vo.dailyActive += amount;
    this.company.push(Idx.MODULE, Idx.PUSH_CUR_ACTIVE, this.vo.dailyActive);
    this.gainExp(amount);
  }

  /** Begins the day for all members, once, when the first one's does. `pay` is for each, before the day is cleared. */
  beginDay(pay: (member: Player) => void): void {
    const today = dayStartOf(this.world.now());
    if (today === this.today) return;
    this.today = today;
    for (const member of this.company.players) pay(member);
    this.vo.dailyActive = 0;
    for (const seat of this.company.seats) seat.todayDonate = seat.todayDonateTimes = seat.active = 0;
  }

  private gainExp(amount: number): void {
    const { vo } = this;
    const needed = CorpsLevelLimitLO.get(vo.level)?.exp ?? 0;
    vo.exp += amount;
    if (vo.exp >= needed && CorpsLevelLimitLO.has(vo.level + 1)) {
      vo.exp -= needed;
      vo.level++;
      this.log(CorpsLogType.CORPS_UPGRADE, []);
    }
    this.company.push(Idx.MODULE, Idx.PUSH_CORPS_UPGRADE, { level: vo.level, exp: vo.exp });
  }
}
