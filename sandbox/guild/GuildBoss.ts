import type { BossHealth, BossRecord } from '#features/guild/boss/records';
import { CorpsLogType } from '#features/guild/CorpsLogType';
import { dayStartOf } from '#framework/time/midnights';
import { Schedule } from '#framework/time/Schedule';
import { CorpsBossModuleIdx as Idx } from '#net/protocol/CorpsBossModuleIdx';
import { CorpsBossRankConfigLO } from '#tables/guildBoss/CorpsBossRankConfigLO';
import { CorpsBossValueConfigLO as Values } from '#tables/guildBoss/CorpsBossValueConfigLO';
import { type Fighter, namedMonster } from '../battles/heroFighter';
import { castMember } from '../cast/cast';
import { seeCast } from '../cast/presence';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { shareSince } from '../ranking/shareSince';
import { GUILD_BOSSES } from '../tables/guildBoss/bosses';
import { wounded } from './bossBattles';
import { CastShift } from './CastShift';
import type { Guild } from './Guild';

/** The share of a boss's life that one of the cast takes. */
const BLOW = 0.02;
/** What a guild has done to its bosses once the cast has fought, which takes the first hours of the boss's day. */
const [DAYS_DAMAGE, FIGHT_HOURS] = [28_800_000, 4];
/** How many of the cast fight, and which share of the damage of the one before each of them does. */
const [FIGHTERS, FALL] = [12, 0.86];

/** Told of a last blow: the boss that has fallen, and all players of the guild. */
export type OnFall = (bossId: number, members: Player[]) => void;

const bosses = () => new Map<Guild, GuildBoss>();

export function bossOf(guild: Guild, world: GameWorld): GuildBoss {
  const known = world.shared(bosses);
  const boss = known.get(guild) ?? new GuildBoss(guild, world);
  known.set(guild, boss);
  return boss;
}

/** The bosses of all guilds that players have been in. */
export function bossesOf(world: GameWorld): GuildBoss[] {
  return [...world.shared(bosses).values()];
}

/** The share of the day's fights that the cast has behind it. */
export function shareFought(now: number): number {
  return shareSince(Schedule.previous(Values.START_CRON, now), now, FIGHT_HOURS * HOUR_MS);
}

/** The boss that stands before the guild after this much damage. */
export function bossAfter(damage: number): number {
  let left = damage;
  for (const { id, life } of GUILD_BOSSES) {
    if (left < life) return id;
    left -= life;
  }
  return GUILD_BOSSES.length;
}

/** The boss that one guild fights today. */
export class GuildBoss {
  bossId = 1;
  hp: number;
  buffTimes = 0;
  assistFightEndTime = 0;
  private readonly shift: CastShift;
  private readonly damages = new Map<string, number>();
  private today = 0;

  constructor(
    private readonly guild: Guild,
    private readonly world: GameWorld,
  ) {
    this.shift = new CastShift(guild, world);
    this.hp = this.life;
    if (guild.hasPast) this.tellThePast();
    this.awaitEnd();
  }

  /** The damage of the whole guild. */
  get total(): number {
    return [...this.damages.values()].reduce((sum, damage) => sum + damage, 0);
  }

  get health(): BossHealth {
    return { bossId: this.bossId, curHp: this.hp, totalHp: this.life };
  }

  get fighter(): Fighter {
    return wounded(namedMonster(this.row.monsterId, this.row.name), this.hp);
  }

  get records(): BossRecord[] {
    return [...this.damages].map(([id, damage]) => ({ id, damage }));
  }

  /** By how much the guild's inspiration raises what is done now. */
  get factor(): number {
    return this.assistFightEndTime > this.world.now() ? 1 + this.buffTimes * Values.ADDITION : 1;
  }

  strike(memberId: string, damage: number, onFall: OnFall): void {
    seeCast(this.world, memberId);
    this.damages.set(memberId, (this.damages.get(memberId) ?? 0) + damage);
    this.hp = Math.max(0, this.hp - damage);
    if (this.hp === 0) {
      const fallen = this.bossId;
      this.guild.log(CorpsLogType.BEAT_BOSS, [memberId]);
      this.bossId = Math.min(GUILD_BOSSES.length, fallen + 1);
      this.hp = this.life;
      onFall(fallen, this.guild.company.players);
    }
    this.guild.company.push(Idx.MODULE, Idx.PUSH_OTHER_CHALLENGE, this.health, memberId);
  }

  inspire(memberId: string): void {
    this.assistFightEndTime =
      Math.max(this.assistFightEndTime, this.world.now()) + Values.ASSIST_FIGHT_VALUE_TIME * MINUTE_MS;
    this.buffTimes++;
    this.guild.company.push(Idx.MODULE, Idx.PUSH_OTHER_ASSIST_FIGHT, null, memberId);
  }

  /** The cast fights on while somebody looks at the boss. The last blow is left to the players. */
  liveOn(): void {
    this.shift.begin((id, index) => {
      const damage = Math.round(this.life * BLOW * (1 + 0.1 * (index % 4)) * this.factor);
      if (damage < this.hp) this.strike(id, damage, () => {});
    });
  }

  /** Begins the day for all members at once, when the first one's does. */
  beginDay(onFall: OnFall): void {
    const today = dayStartOf(this.world.now());
    if (today === this.today) return;
    this.today = today;
    this.beginAnew();
    const start = Schedule.next(Values.START_CRON, today);
    for (let hour = 1; hour <= FIGHT_HOURS; hour++) {
      this.world.at(start + hour * HOUR_MS, () => {
        const share = this.factor / FIGHT_HOURS;
        for (const { id, damage } of this.daysWork) this.strike(id, Math.round(damage * share), onFall);
      });
    }
  }

  /** What each of the cast does in a day. */
  private get daysWork(): { id: string; damage: number }[] {
    const cast = this.guild.company.seats.filter(({ id }) => castMember(id)).slice(0, FIGHTERS);
    const most = (DAYS_DAMAGE * (1 - FALL)) / (1 - FALL ** FIGHTERS);
    return cast.map(({ id }, place) => ({ id, damage: most * FALL ** place }));
  }

  /** When the boss goes, every member who has fought is paid for the guild's place. */
  private awaitEnd(): void {
    const { guild, world } = this;
    const duration = Values.DURATION_MINUTE * MINUTE_MS;
    world.at(Schedule.next(Values.START_CRON, world.now() - duration) + duration, () => {
      for (const member of guild.company.players.filter(({ id }) => this.damages.has(id))) {
        mailPlaceReward(member, {
          type: 'CORPS_BOSS_CORPS',
          rows: CorpsBossRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards })),
          title: '帮派首领放榜',
          greeting: '今日讨伐首领，贵帮名列',
        });
      }
      this.awaitEnd();
    });
  }

  /** What the cast has done since the boss has come today. */
  private tellThePast(): void {
    const now = this.world.now();
    const start = Schedule.previous(Values.START_CRON, now);
    if (start < dayStartOf(now)) return;
    const share = shareFought(now);
    const cast = this.daysWork;
    for (const { id, damage } of cast) {
      this.damages.set(id, Math.round(share * damage));
      seeCast(this.world, id, (start + now) / 2);
    }
    const done = this.total;
    let fallen = 0;
    for (; done >= fallen + this.life; this.bossId++) {
      fallen += this.life;
      const time = start + ((now - start) * fallen) / done;
      const killer = cast[this.bossId % cast.length];
      if (killer) this.guild.log(CorpsLogType.BEAT_BOSS, [killer.id], time);
    }
    this.hp = this.life - (done - fallen);
    this.buffTimes = Math.floor(2 * share);
    if (this.buffTimes) this.assistFightEndTime = now + 25 * MINUTE_MS;
  }

  private beginAnew(): void {
    this.damages.clear();
    this.bossId = 1;
    this.hp = this.life;
    this.buffTimes = this.assistFightEndTime = 0;
  }

  private get life(): number {
    return this.row.life;
  }

  private get row() {
    const row = GUILD_BOSSES.find(({ id }) => id === this.bossId);
    if (!row) throw new Error(`Sandbox: no boss ${this.bossId}`);
    return row;
  }
}
