import type { BossHealth, BossRecord } from '#features/guild/boss/records';
import { CorpsLogType } from '#features/guild/CorpsLogType';
import { dayStartOf } from '#framework/time/midnights';
import { CorpsBossModuleIdx as Idx } from '#net/protocol/CorpsBossModuleIdx';
import { CorpsBossValueConfigLO as Values } from '#tables/guildBoss/CorpsBossValueConfigLO';
import { type Fighter, namedMonster } from '../battles/heroFighter';
import { castMember } from '../cast/cast';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { GUILD_BOSSES } from '../tables/guildBoss/bosses';
import { wounded } from './bossBattles';
import { CastShift } from './CastShift';
import type { Guild } from './Guild';

/** The share of a boss's life that one of the cast takes. */
const BLOW = 0.02;
/** Where the day begins for those who come later. */
const [FIRST_BOSS, LEFT] = [3, 0.55];

const bosses = () => new Map<Guild, GuildBoss>();

export function bossOf(guild: Guild, world: GameWorld): GuildBoss {
  const known = world.shared(bosses);
  const boss = known.get(guild) ?? new GuildBoss(guild, world);
  known.set(guild, boss);
  return boss;
}

/** The boss that one guild fights today. */
export class GuildBoss {
  bossId = FIRST_BOSS;
  hp: number;
  buffTimes = 2;
  assistFightEndTime: number;
  private readonly shift: CastShift;
  private readonly damages: Map<string, number>;
  private today: number;

  constructor(
    private readonly guild: Guild,
    private readonly world: GameWorld,
  ) {
    this.shift = new CastShift(guild, world);
    this.hp = Math.round(LEFT * this.life);
    this.today = dayStartOf(world.now());
    this.assistFightEndTime = world.now() + 25 * MINUTE_MS;
    const cast = guild.company.seats.filter(({ id }) => castMember(id)).slice(0, 12);
    this.damages = new Map(cast.map(({ id }, place) => [id, Math.round(1_500_000 * 0.86 ** place)]));
    if (!guild.hasPast) this.beginAnew();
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

  /** `onFall` is told when it was the last blow, with the boss that has fallen. */
  strike(memberId: string, damage: number, onFall: (bossId: number, members: Player[]) => void): void {
    this.damages.set(memberId, (this.damages.get(memberId) ?? 0) + damage);
    this.hp = Math.max(0, this.hp - damage);
    if (this.hp === 0) {
      const fallen = this.bossId;
      this.guild.log(CorpsLogType.BEAT_BOSS, [memberId]);
      this.bossId = Math.min(GUILD_BOSSES.length, fallen + 1);
      this.hp = this.life;
      onFall(fallen, this.guild.company.players);
    }
    this.guild.company.push(Idx.MODULE, Idx.PUSH_OTHER_CHALLENGE, this.health);
  }

  inspire(): void {
    this.assistFightEndTime =
      Math.max(this.assistFightEndTime, this.world.now()) + Values.ASSIST_FIGHT_VALUE_TIME * MINUTE_MS;
    this.buffTimes++;
    this.guild.company.push(Idx.MODULE, Idx.PUSH_OTHER_ASSIST_FIGHT, null);
  }

  /** The last blow is left to the players. */
  liveOn(): void {
    this.shift.begin((id, index) => {
      const damage = Math.round(this.life * BLOW * (1 + 0.1 * (index % 4)));
      if (damage < this.hp) this.strike(id, damage, () => {});
    });
  }

  /** Once for all members, whoever's day begins first. */
  beginDay(): void {
    const today = dayStartOf(this.world.now());
    if (today === this.today) return;
    this.today = today;
    this.beginAnew();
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
