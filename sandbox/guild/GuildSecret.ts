import type { SecretInfo, SecretRankItem } from '#features/guild/secret/records';
import type { RankedPlayer } from '#features/ranking/records';
import { dayStartOf } from '#framework/time/midnights';
import { Schedule } from '#framework/time/Schedule';
import { CorpsSceretModuleIdx as Idx } from '#net/protocol/CorpsSceretModuleIdx';
import { CorpsSceretConfigValueLO as Values } from '#tables/guildSecret/CorpsSceretConfigValueLO';
import { type Fighter, namedMonster } from '../battles/heroFighter';
import { castMember } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { SECRET_BOSS, SECRET_LEVELS } from '../tables/guildSecret/secret';
import { wounded } from './bossBattles';
import { CastShift } from './CastShift';
import type { Guild } from './Guild';
import { personVo } from './personVo';

/** The share of the boss's life that one of the cast takes. */
const BLOW = 0.02;
/** How long after somebody has come to the sleeping boss a chief of the cast wakes it. */
const WAKE_MS = 20_000;

const secrets = () => new Map<Guild, GuildSecret>();

export function secretOf(guild: Guild, world: GameWorld): GuildSecret {
  const known = world.shared(secrets);
  const secret = known.get(guild) ?? new GuildSecret(guild, world);
  known.set(guild, secret);
  return secret;
}

/** The secret bosses of all guilds that players have been in. */
export function secretsOf(world: GameWorld): GuildSecret[] {
  return [...world.shared(secrets).values()];
}

/** The secret boss of one guild. It sleeps until an officer wakes it. */
export class GuildSecret {
  /** The boss's difficulty; 0 while it sleeps. */
  level = 0;
  hp = 0;
  openTimes = 0;
  private readonly damages = new Map<string, number>();
  private readonly shift: CastShift;
  private today: number;
  private wakesAt = 0;

  constructor(
    private readonly guild: Guild,
    private readonly world: GameWorld,
  ) {
    this.shift = new CastShift(guild, world);
    this.today = dayStartOf(world.now());
  }

  get life(): number {
    return SECRET_LEVELS[this.level - 1]?.life ?? 0;
  }

  get fighter(): Fighter {
    return wounded(namedMonster(SECRET_BOSS.monsterId, SECRET_BOSS.name), this.hp);
  }

  get rankItems(): SecretRankItem[] {
    return [...this.damages].flatMap(([id, damage]) => {
      const playerVo: RankedPlayer | undefined = personVo(this.world, id);
      return playerVo ? [{ damage, playerVo }] : [];
    });
  }

  /** What all members share. */
  get info(): SecretInfo {
    const { level, hp: currentHp, life: totalHp, rankItems, openTimes: dailyOpenTimes } = this;
    return { baseId: level ? SECRET_BOSS.id : null, level, currentHp, totalHp, rankItems, dailyOpenTimes };
  }

  wake(): void {
    this.openTimes++;
    this.level = Math.min(SECRET_LEVELS.length, this.openTimes);
    this.hp = this.life;
    this.damages.clear();
    this.guild.company.push(Idx.MODULE, Idx.PUSH_OPEN_SCERET, null);
  }

  /** Begins the day for all members, once. `pay` is for those who have fought a boss that still lives. */
  beginDay(pay: (own: GuildSecret, member: Player) => void): void {
    const today = dayStartOf(this.world.now());
    if (today === this.today) return;
    this.today = today;
    if (this.hp > 0) for (const member of this.guild.company.players) pay(this, member);
    this.sleep();
  }

  sleep(): void {
    this.level = this.hp = this.openTimes = 0;
    this.damages.clear();
  }

  /** Gives how much of the damage was taken from the boss's life. */
  strike(memberId: string, damage: number): number {
    if (this.hp <= 0) return 0;
    const done = Math.min(damage, this.hp);
    this.damages.set(memberId, (this.damages.get(memberId) ?? 0) + done);
    this.hp -= done;
    this.guild.company.push(Idx.MODULE, Idx.PUSH_BOSS_HP, { currentHp: this.hp, rankItems: this.rankItems });
    return done;
  }

  /** The cast fights on while somebody looks at the boss. The last blow is left to the players. */
  liveOn(): void {
    if (this.openTimes === 0) this.wakeSoon();
    this.shift.begin((id, index) => {
      const damage = Math.round(this.life * BLOW * (1 + 0.1 * (index % 4)));
      if (damage < this.hp) this.strike(id, damage);
    });
  }

  /** A chief of the cast wakes the boss once a day, in its hours. A player who is the chief does it himself. */
  private wakeSoon(): void {
    const now = this.world.now();
    const chief = this.guild.seatOfJob('CHIEF');
    const isInTime =
      Schedule.next(Values.OPEN_SCERET_END_CRON, now) <= Schedule.next(Values.OPEN_SCERET_START_CRON, now);
    if (!chief || !castMember(chief.id) || !isInTime || this.wakesAt > now) return;
    this.wakesAt = now + WAKE_MS;
    this.guild.company.soon(WAKE_MS, chief.id, () => this.openTimes === 0 && this.wake());
  }

  /** For stages: the cast has fought it since the morning. */
  wearDown(share: number): void {
    const cast = this.guild.company.seats.filter(({ id }) => castMember(id)).slice(0, 9);
    for (const [place, { id }] of cast.entries()) {
      this.strike(id, Math.round((this.life * share * 2 * (cast.length - place)) / (cast.length * (cast.length + 1))));
    }
  }
}
