import type {
  CorpsMatchDefenderRecord,
  CorpsMatchSideInfo,
  FortressRecord,
  WarGuild,
} from '#features/guild/war/records';
import type { Id } from '#framework/requests/Commands';
import { disguised, type Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { CAST, castMember } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import { FORTRESSES } from '../tables/guildWar/war';
import type { Guild } from './Guild';
import { personVo } from './personVo';

/** How strong the hired guards are: from this place on among the cast. */
const FIRST_GUARD = 28;

/** One side of a guild war: its fortresses, each place held by a member or a hired guard. */
export class WarCamp {
  star = 0;
  score: number;
  /** The other side's fortresses that this one has marked. */
  marks: number[] = [];
  /** The members who have attacked in this round. */
  fighters: string[] = [];
  lastFighters: number;
  readonly fortresses: Required<FortressRecord>[] = FORTRESSES.map(({ id, enterNum, buff }) => ({
    fortressId: id,
    buffId: buff ? id : 0,
    isBroken: false,
    players: Array.from({ length: enterNum }, (_, place) => guard(id, place)),
  }));

  constructor(
    private readonly world: GameWorld,
    readonly guild: Guild,
    /** Whether this is a copy of a guild that is elsewhere; it bears no name. */
    readonly isMirror: boolean,
    before: Pick<WarCamp, 'score' | 'lastFighters'>,
  ) {
    this.score = before.score;
    this.lastFighters = before.lastFighters;
  }

  get id(): Id {
    return this.isMirror ? 0 : this.guild.vo.id;
  }

  get summary(): WarGuild {
    const { name, backgroundId, colorId, icon } = this.guild.vo;
    return { corpsId: this.id, name, backgroundId, colorId, icon, star: this.star, score: this.score };
  }

  get info(): CorpsMatchSideInfo {
    return {
      corpsMathFortressInfoVoMap: Object.fromEntries(this.fortresses.map((record) => [record.fortressId, record])),
      tabFortressList: [...this.marks],
      joinPlayers: [...this.fighters],
      lastJoinPlayerSize: this.lastFighters,
    };
  }

  find(fortressId: number): Required<FortressRecord> | undefined {
    return this.fortresses.find((fortress) => fortress.fortressId === fortressId);
  }

  placeOf(memberId: Id): CorpsMatchDefenderRecord | undefined {
    return this.fortresses
      .flatMap(({ players }) => players)
      .find(({ defPlayerId }) => `${defPlayerId}` === `${memberId}`);
  }

  /** What can be attacked now, from the front on. */
  get open(): Required<FortressRecord>[] {
    return this.fortresses.filter(({ fortressId, isBroken }) => !isBroken && this.isReached(fortressId));
  }

  isReached(fortressId: number): boolean {
    const { prelockIds = [] } = FORTRESSES.find(({ id }) => id === fortressId) ?? {};
    return prelockIds.length === 0 || prelockIds.some((id) => this.find(id)?.isBroken);
  }

  /** Takes the place of a hired guard; nothing when no such place is left. */
  enter(fortressId: number, memberId: string): CorpsMatchDefenderRecord | undefined {
    const place = this.find(fortressId)?.players.find(({ defPlayerId }) => Number(defPlayerId) <= 0);
    const playerInfo = personVo(this.world, memberId);
    if (place && playerInfo) Object.assign(place, { defPlayerId: memberId, fighterMirror: { playerInfo } });
    return place;
  }

  /** The member leaves the place, and a hired guard comes back. */
  leave(memberId: Id): CorpsMatchDefenderRecord | undefined {
    const place = this.placeOf(memberId);
    const players = this.find(place?.fortressId ?? 0)?.players ?? [];
    return place && Object.assign(place, guard(place.fortressId, players.indexOf(place)));
  }

  /** Puts the first members into the fortresses, some into each. */
  fill(memberIds: readonly string[]): void {
    for (const [index, id] of memberIds.entries()) this.enter(1 + (index % FORTRESSES.length), id);
  }

  fighterOf({ defPlayerId, fighterMirror }: CorpsMatchDefenderRecord): Fighter {
    const player = this.world.allPlayers().find(({ id }) => id === `${defPlayerId}`);
    if (player) return playerFighter(player);
    const member = castMember(`${defPlayerId}`);
    return member?.fighter() ?? disguised(captainOf(Number(defPlayerId)).fighter(), fighterMirror.playerInfo.name);
  }

  unmark(fortressId: number): void {
    this.marks = this.marks.filter((id) => id !== fortressId);
  }

  /** Marks a defender as beaten. True when it was the last one of the fortress. */
  defeat(place: CorpsMatchDefenderRecord): boolean {
    const fortress = this.find(place.fortressId);
    place.broken = true;
    if (!fortress) return false;
    fortress.isBroken = fortress.players.every(({ broken }) => broken);
    return fortress.isBroken;
  }
}

/** A hired guard, with an id of its own below 0. */
function guard(fortressId: number, place: number): CorpsMatchDefenderRecord {
  const defPlayerId = -(10 * fortressId + place);
  const { name } = FORTRESSES.find(({ id }) => id === fortressId) ?? { name: '' };
  const playerInfo = { ...captainOf(defPlayerId).baseVo, id: defPlayerId, name: `${name}守卫` };
  return { fortressId, defPlayerId, fighterMirror: { playerInfo }, broken: false };
}

/** The deeper a fortress lies, the stronger its guards. */
function captainOf(guardId: number) {
  const place = FIRST_GUARD + 3 * (FORTRESSES.length - Math.floor(-guardId / 10));
  return CAST[place] ?? (CAST[0] as (typeof CAST)[number]);
}
