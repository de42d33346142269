import { CorpsLogType } from '#features/guild/CorpsLogType';
import type { AssistanceRecord, ChallengeRecord, TrialLevel } from '#features/guild/trial/records';
import { dayStartOf } from '#framework/time/midnights';
import { CorpsTrialModuleIdx as Idx } from '#net/protocol/CorpsTrialModuleIdx';
import { CorpsTrialKillRewardConfigLO } from '#tables/guildTrial/CorpsTrialKillRewardConfigLO';
import { CorpsTrialRankConfigLO } from '#tables/guildTrial/CorpsTrialRankConfigLO';
import { type Fighter, monsterFighter } from '../battles/heroFighter';
import { castMember } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { sendMail } from '../features/mail';
import type { GameWorld } from '../game/GameWorld';
import { DAY_MS, HOUR_MS } from '../game/WorldClock';
import { TRIAL_LEVELS } from '../tables/guildTrial/levels';
import { wounded } from './bossBattles';
import { CastShift } from './CastShift';
import type { Guild } from './Guild';
import { nameOf } from './personOf';

/** Older records are forgotten. */
const KEPT_RECORDS = 40;
const PAST_ASSISTS = 10;
/** The share of a boss's life that one of the cast takes. */
const BLOW = 0.012;
/** What guilds have left of the boss when the world begins, and since when they fight it. */
const [LEFT, HOURS_AGO] = [0.64, 5];

const trials = () => new Map<Guild, GuildTrial>();

export function trialOf(guild: Guild, world: GameWorld): GuildTrial {
  const known = world.shared(trials);
  const trial = known.get(guild) ?? new GuildTrial(guild, world);
  known.set(guild, trial);
  return trial;
}

/** How far one guild has come in the trial, and who has done what for it. */
export class GuildTrial {
  level: number;
  hp: number;
  readonly assists: AssistanceRecord[];
  /** How often each of the cast was helped today. */
  readonly helped = new Map<string, number>();
  private startTime: number;
  private readonly shift: CastShift;
  /** By level, what each member has done to its boss. */
  private readonly damages = new Map<number, Map<string, number>>();
  private readonly records = new Map<number, ChallengeRecord[]>();

  constructor(
    private readonly guild: Guild,
    private readonly world: GameWorld,
  ) {
    this.shift = new CastShift(guild, world);
    this.level = Math.max(1, guild.vo.level - 1);
    this.hp = guild.hasPast ? Math.round(LEFT * this.life) : this.life;
    this.startTime = world.now() - (guild.hasPast ? HOURS_AGO * HOUR_MS : 0);
    this.assists = guild.hasPast ? this.pastAssists() : [];
    for (let level = 1; guild.hasPast && level <= this.level; level++) this.tellThePast(level);
  }

  get life(): number {
    return this.row.life;
  }

  get vo(): TrialLevel {
    const { fight } = this.boss.units[0].unitModelInfo;
    return { level: this.level, hpPercentage: this.hp / this.life, fight, startTime: this.startTime };
  }

  get boss(): Fighter {
    return wounded(monsterFighter(this.row.monsterId), this.hp);
  }

  /** The record of one member helping another. */
  assistOf(assistId: string, beAssistId: string, time = this.world.now()): AssistanceRecord {
    const { world } = this;
    return { assistId, assistName: nameOf(world, assistId), beAssistId, beAssistName: nameOf(world, beAssistId), time };
  }

  /** Somebody has fought the boss of a level. Gives what that took from its life: by then it may have fallen. */
  strike(level: number, memberId: string, damage: number): number {
    if (level !== this.level || this.hp <= 0) return 0;
    const done = Math.min(damage, this.hp);
    const damages = this.damagesOf(level);
    damages.set(memberId, (damages.get(memberId) ?? 0) + done);
    this.hp -= done;
    const record = { name: nameOf(this.world, memberId), damage: done, hpPercentage: (100 * this.hp) / this.life };
    this.recordsOf(level).push({ ...record, time: this.world.now() });
    this.recordsOf(level).splice(0, this.recordsOf(level).length - KEPT_RECORDS);
    if (this.hp <= 0) this.fall(memberId);
    const hpPercentage = level === this.level ? this.hp / this.life : 0;
    this.guild.company.push(Idx.MODULE, Idx.PUSH_BOSS_HP_CHANGE, { level, hpPercentage });
    return done;
  }

  damagesOf(level: number): Map<string, number> {
    const damages = this.damages.get(level) ?? new Map<string, number>();
    this.damages.set(level, damages);
    return damages;
  }

  recordsOf(level: number): ChallengeRecord[] {
    const records = this.records.get(level) ?? [];
    this.records.set(level, records);
    return records;
  }

  /** The cast fights on while somebody looks at the boss. The last blow is left to the players. */
  liveOn(): void {
    this.shift.begin((id, index) => {
      const damage = Math.round(this.life * BLOW * (1 + 0.1 * (index % 4)));
      if (damage < this.hp) this.strike(this.level, id, damage);
    });
  }

  private get row() {
    const row = TRIAL_LEVELS[this.level - 1];
    if (!row) throw new Error(`Sandbox: the trial has no level ${this.level}`);
    return row;
  }

  private fall(memberId: string): void {
    const hours = (this.world.now() - this.startTime) / HOUR_MS;
    const tiers = CorpsTrialKillRewardConfigLO.getMulti(['level'], [this.level]);
    const rewards = tiers.filter((tier) => tier.hours <= hours).at(-1)?.rewards;
    const places = [...this.damagesOf(this.level)].sort(([, a], [, b]) => b - a).map(([id]) => id);
    const bands = CorpsTrialRankConfigLO.getMulti(['level'], [this.level]);
    for (const player of this.guild.company.players) {
      sendMail(player, { title: '试炼告捷', content: `帮派合力击破${this.row.name}首领，特此犒赏。`, rewards });
      const place = 1 + places.indexOf(player.id);
      const band = bands.filter(({ rank }) => rank <= place).at(-1);
      if (band)
        sendMail(player, {
          title: '试炼放榜',
          content: `此役论伤害，少侠位居第${place}。这份彩头是你的。`,
          rewards: band.rewards,
        });
    }
    this.guild.log(CorpsLogType.BEAT_BOSS, [memberId]);
    if (this.level >= TRIAL_LEVELS.length) return;
    this.level++;
    this.hp = this.life;
    this.startTime = this.world.now();
  }

  /** Yesterday each of the cast helped the next one. */
  private pastAssists(): AssistanceRecord[] {
    const cast = this.guild.company.seats.filter(({ id }) => castMember(id)).slice(0, 1 + PAST_ASSISTS);
    const evening = dayStartOf(this.world.now()) - 3 * HOUR_MS;
    return cast.slice(1).map(({ id }, place) => {
      const helper = cast[place]?.id ?? id;
      return this.assistOf(helper, id, evening + (place * HOUR_MS) / 4);
    });
  }

  /** Each boss before has taken the guild a day. The members share what has been done, the first the most. */
  private tellThePast(level: number): void {
    const { life = 0 } = TRIAL_LEVELS[level - 1] ?? {};
    const isPresent = level === this.level;
    const end = isPresent ? this.world.now() : this.startTime - (this.level - level - 1) * DAY_MS;
    const start = isPresent ? this.startTime : end - DAY_MS;
    const cast = this.guild.company.seats.filter(({ id }) => castMember(id));
    const weights = cast.map((_seat, place) => 0.9 ** place);
    const sum = weights.reduce((all, weight) => all + weight, 0);
    const done = isPresent ? life - this.hp : life;
    let left = life;
    for (const [turn, { id }] of [...cast].reverse().entries()) {
      const damage = Math.round((done * (weights[cast.length - 1 - turn] ?? 0)) / sum);
      left = Math.max(0, left - damage);
      this.damagesOf(level).set(id, damage);
      const time = start + ((end - start) * (turn + 1)) / cast.length;
      seeCast(this.world, id, time);
      this.recordsOf(level).push({ name: nameOf(this.world, id), damage, hpPercentage: (100 * left) / life, time });
    }
    const [last] = cast;
    if (last && !isPresent) this.guild.log(CorpsLogType.BEAT_BOSS, [last.id], end);
  }
}
