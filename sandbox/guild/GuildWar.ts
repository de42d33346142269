import type {
  CorpsMatchDefenderRecord,
  WarLine,
  WarPlaceChange,
  WarRound,
  WarTimes,
} from '#features/guild/war/records';
import { isRoundWon } from '#features/guild/war/warTexts';
import type { Id } from '#framework/requests/Commands';
import { dayStartOf } from '#framework/time/midnights';
import { Schedule } from '#framework/time/Schedule';
import { CorpsMatchModuleIdx as Idx } from '#net/protocol/CorpsMatchModuleIdx';
import { CorpsMatchRankConfigLO } from '#tables/guildWar/CorpsMatchRankConfigLO';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { castMember } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { sendMail } from '../features/mail';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { DAY_MS, HOUR_MS, MINUTE_MS } from '../game/WorldClock';
import { valueAt } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { CastShift } from './CastShift';
import type { Guild } from './Guild';
import { guildsOf } from './guilds';
import { nameOf } from './personOf';
import { strengthened } from './strengthened';
import { WarCamp } from './WarCamp';

/** Hours after the beginning of a round. */
const HOURS = { memberDefEnd: 2, battle: 3, end: 17 };
/** What an attack earns. */
export const STARS = { win: 3, loss: 1 };
/** What a round brings the winner, and costs the loser. */
const STAKES = { won: 30, lost: -12 };
/** The past of guilds when the world begins: which rounds they have won, and how many fought in the last one. */
const [PAST_ROUNDS, PAST_FIGHTERS] = [[true, false, true, true, false], 16];
/** The score with which a guild begins each season. */
const FIRST_SCORE = 1480;
const KEPT_LINES = 60;
/** How often the cast attacks while nobody looks on, and how many attacks that makes at most. */
const [UNSEEN_MS, UNSEEN_ATTACKS] = [5 * MINUTE_MS, 11];

/** The score of the cast's best guild. */
export const BEST_SCORE = 1800;

/** The days of a season in which the cast's guilds come to their places, as all begin it alike. */
const SETTLING_DAYS = 2;

/** By season and guild, what those of the cast have won and lost against those of the players. */
const newChanges = () => new Map<string, number>();
const seasonOf = (world: GameWorld) => Schedule.previous(Values.SEASON_START_CRON, world.now());
const keyOf = (world: GameWorld, guildId: Id) => `${seasonOf(world)} ${guildId}`;
const castGuilds = (world: GameWorld) => guildsOf(world).filter(({ company }) => company.players.length === 0);

/** By how much a guild of the cast differs from what its place is worth. */
export function changeOf(world: GameWorld, guildId: Id): number {
  const place = castGuilds(world).findIndex(({ vo }) => vo.id === `${guildId}`);
  const days = Math.floor((world.now() - seasonOf(world)) / DAY_MS);
  const toCome = 1 - Math.min(1, days / SETTLING_DAYS);
  const won = world.shared(newChanges).get(keyOf(world, guildId)) ?? 0;
  return won + Math.round(toCome * (FIRST_SCORE - valueAt(BEST_SCORE, place)));
}

const wars = () => new Map<Guild, GuildWar>();

export function warOf(guild: Guild, world: GameWorld): GuildWar {
  const known = world.shared(wars);
  const war = known.get(guild) ?? new GuildWar(guild, world);
  known.set(guild, war);
  return war;
}

/** The war that one guild fights, round after round, each against another guild of the cast. */
export class GuildWar {
  times: WarTimes;
  /** The number of the round, counted from the first. */
  round = PAST_ROUNDS.length;
  wins: number;
  own: WarCamp;
  enemy: WarCamp;
  readonly rounds: WarRound[];
  lines: WarLine[] = [];
  private readonly shift: CastShift;
  private awaitedEnd = 0;

  constructor(
    private readonly guild: Guild,
    private readonly world: GameWorld,
  ) {
    this.shift = new CastShift(guild, world);
    this.rounds = guild.hasPast ? this.pastRounds() : [];
    this.wins = this.rounds.filter(isRoundWon).length;
    this.own = this.campOf(guild, false, { score: FIRST_SCORE, lastFighters: 0 });
    this.enemy = this.nextEnemy();
    this.times = timesFrom(Schedule.previous(Values.START_CRON, world.now()));
    this.begin(this.times.startTime);
    this.awaitNext();
  }

  get phase(): 'garrison' | 'command' | 'attack' | 'over' {
    const now = this.world.now();
    if (now >= this.times.endTime || this.sitsOut) return 'over';
    if (now >= this.times.battleTime) return 'attack';
    return now >= this.times.memberDefEndTime ? 'command' : 'garrison';
  }

  /** Begins a round that started at this time: the members of the cast who are needed by now take their places. */
  begin(startTime: number): void {
    const { seasonStartTime } = this.times;
    this.times = timesFrom(startTime);
    const { times, phase } = this;
    const score = times.seasonStartTime === seasonStartTime ? this.own.score : FIRST_SCORE;
    const lastFighters = this.own.fighters.length || (this.guild.hasPast ? PAST_FIGHTERS : 0);
    this.own = this.campOf(this.guild, false, { score, lastFighters });
    this.enemy = this.nextEnemy();
    this.lines = [];
    this.own.fill(castOf(this.guild).slice(0, phase === 'garrison' ? 5 : 12));
    this.enemy.fill(castOf(this.enemy.guild).slice(0, 14));
    if (phase === 'attack') this.fightUnseen();
    this.world.at(times.endTime, () => this.times === times && this.finish());
    this.awaitSeasonEnd();
  }

  /** While somebody looks on, the cast takes places, attacks, and is attacked. */
  liveOn(): void {
    if (this.phase === 'attack') this.fightUnseen();
    this.shift.begin((id, index) => {
      if (this.phase === 'garrison' && !this.own.placeOf(id)) this.move(id, 1 + (index % 7));
      if (this.phase === 'attack') this.castAttacks(index);
    });
  }

  /**
   * A member takes a place in a fortress, or without one leaves the place they have. False: there is none. The member
   * who has ordered it gets the answer, the others are told.
   */
  move(memberId: string, fortressId?: number, ordererId?: string): boolean {
    const free = this.own.find(fortressId ?? 0)?.players.find(({ defPlayerId }) => Number(defPlayerId) <= 0);
    const lastDefPlayerId = fortressId ? free?.defPlayerId : memberId;
    const place = fortressId ? this.own.enter(fortressId, memberId) : this.own.leave(memberId);
    if (!place || lastDefPlayerId === undefined) return false;
    const { defPlayerId, fighterMirror } = place;
    const change: WarPlaceChange = { fortressId: place.fortressId, lastDefPlayerId, defPlayerId, fighterMirror };
    this.guild.company.push(Idx.MODULE, Idx.PUSH_DEF_SHOW_INFO, change, ordererId);
    return true;
  }

  /** Somebody leaves the guild: until the attacks begin a hired guard takes their place. */
  dismiss(memberId: string): void {
    if (this.phase === 'garrison' || this.phase === 'command') this.move(memberId);
  }

  /** The fortresses that have fallen help the attackers, those that stand their defenders. */
  fightersOf(player: Player, place: CorpsMatchDefenderRecord): { attacker: Fighter; defender: Fighter } {
    const { own, enemy } = this;
    const fallen = enemy.fortresses.filter(({ isBroken }) => isBroken);
    const standing = enemy.fortresses.filter(({ isBroken }) => !isBroken);
    return {
      attacker: strengthened(playerFighter(player), fallen, own.lastFighters),
      defender: strengthened(enemy.fighterOf(place), standing, enemy.lastFighters),
    };
  }

  /** Notes an attack on a defender, and gives the line of the log that everybody reads. */
  strike(
    attacker: WarCamp,
    attackerId: string,
    place: CorpsMatchDefenderRecord,
    kill: boolean,
    time = this.world.now(),
  ): WarLine {
    const attacked = attacker === this.own ? this.enemy : this.own;
    const { fortressId, defPlayerId } = place;
    const line: WarLine = {
      attackCorpsId: attacker.id,
      attackerId,
      attackerName: nameOf(this.world, attackerId),
      defenderFortressId: fortressId,
      defenderPlayerId: defPlayerId,
      defendName: place.fighterMirror.playerInfo.name,
      obtainStar: kill ? STARS.win : STARS.loss,
      kill,
      broken: kill && attacked.defeat(place),
      time,
    };
    seeCast(this.world, attackerId, time);
    attacker.star += line.obtainStar;
    if (line.broken) attacker.unmark(fortressId);
    if (!attacker.fighters.includes(attackerId)) attacker.fighters.push(attackerId);
    this.lines = [...this.lines, line].slice(-KEPT_LINES);
    this.guild.company.push(Idx.MODULE, Idx.PUSH_CHALLENGE_RECORD, line);
    return line;
  }

  private finish(): void {
    if (this.sitsOut) return;
    this.fightUnseen();
    const { own, enemy } = this;
    const [gain, loss] = own.star >= enemy.star ? [STAKES.won, STAKES.lost] : [STAKES.lost, STAKES.won];
    const round: WarRound = {
      ...enemy.summary,
      ownerObtain: own.star,
      opponentStar: enemy.star,
      ownerInitScore: own.score,
      ownerObtainScore: gain,
      opponentInitScore: enemy.score,
      opponentObtainScore: loss,
      opponentId: enemy.id,
      opponentName: enemy.guild.vo.name,
    };
    own.score += gain;
    const changes = this.world.shared(newChanges);
    const key = keyOf(this.world, enemy.guild.vo.id);
    changes.set(key, (changes.get(key) ?? 0) + loss);
    this.rounds.push(round);
    const isWin = isRoundWon(round);
    if (isWin) this.wins++;
    this.guild.company.push(Idx.MODULE, Idx.PUSH_PERIOD_RECORD, round);
    const rewards = isWin ? Values.WHEEL_WIN_REWARDS : Values.WHEEL_FAIL_REWARDS;
    const content = `本轮对阵${round.opponentName}，${isWin ? '大获全胜' : '惜败一着'}，特此奉上宝箱。`;
    for (const player of this.guild.company.players) {
      if (own.fighters.includes(player.id)) sendMail(player, { title: '帮派挑战赛战果', content, rewards });
    }
  }

  /** Each season is paid once, whichever of its rounds was the last. */
  private awaitSeasonEnd(): void {
    const { seasonEndTime } = this.times;
    if (seasonEndTime <= this.world.now() || seasonEndTime === this.awaitedEnd) return;
    this.awaitedEnd = seasonEndTime;
    this.world.at(seasonEndTime, () => {
      for (const player of this.guild.company.players) {
        mailPlaceReward(player, {
          type: 'CORPS_MATCH',
          rows: CorpsMatchRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards })),
          title: '帮派挑战赛赛季奖励',
          greeting: '本赛季帮派挑战赛，贵帮名列',
        });
      }
    });
  }

  private awaitNext(): void {
    this.world.at(Schedule.next(Values.START_CRON, this.world.now()), () => {
      this.round++;
      this.begin(this.world.now());
      this.guild.company.push(Idx.MODULE, Idx.PUSH_ACTIVITY_START, this.times);
      this.awaitNext();
    });
  }

  /** Whether the guild takes no part, as it was founded after the round had begun. New members do the same. */
  private get sitsOut(): boolean {
    return this.guild.company.seats.every(({ joinedTime }) => joinedTime > this.times.startTime);
  }

  /** What the cast has done before anybody looked. */
  private fightUnseen(): void {
    if (this.lines.length > 0) return;
    const { battleTime, endTime } = this.times;
    const passed = Math.min(this.world.now(), endTime) - battleTime;
    const count = Math.min(UNSEEN_ATTACKS, Math.floor(passed / UNSEEN_MS));
    for (let index = 0; index < count; index++) {
      this.castAttacks(index, battleTime + (passed * (index + 1)) / (count + 1));
    }
  }

  /** The cast of both sides attacks in turn. The last defender of a fortress is left to the players. */
  private castAttacks(index: number, time = this.world.now()): void {
    const [attacker, attacked] = index % 3 === 2 ? [this.enemy, this.own] : [this.own, this.enemy];
    const fighters = castOf(attacker.guild);
    const fighter = fighters[(index * 5 + this.round) % fighters.length];
    const fortress = attacked.open.find(({ players }) => players.filter(({ broken }) => !broken).length > 1);
    const place = fortress?.players.find(({ broken }) => !broken);
    if (fighter && place) this.strike(attacker, fighter, place, index % 4 !== 3, time);
  }

  private campOf(guild: Guild, isMirror: boolean, before: Pick<WarCamp, 'score' | 'lastFighters'>): WarCamp {
    return new WarCamp(this.world, guild, isMirror, before);
  }

  private nextEnemy(): WarCamp {
    const rival = this.rivalOf(this.round);
    return this.campOf(rival, false, { score: this.scoreOf(rival), lastFighters: 12 });
  }

  /** The score of a guild of the cast, as the ranking shows it. */
  private scoreOf(rival: Guild): number {
    return valueAt(BEST_SCORE, this.rivals.indexOf(rival)) + changeOf(this.world, rival.vo.id);
  }

  /** The guilds of the cast, without this one, which is among them once the last player has left it. */
  private get rivals(): Guild[] {
    return castGuilds(this.world).filter((guild) => guild !== this.guild);
  }

  private rivalOf(round: number): Guild {
    const { rivals } = this;
    return rivals[round % Math.min(8, rivals.length)] ?? this.guild;
  }

  /** The rounds that have led both sides to their present scores. */
  private pastRounds(): WarRound[] {
    const gainOf = (isWon: boolean) => (isWon ? STAKES.won : STAKES.lost);
    let score = FIRST_SCORE - PAST_ROUNDS.reduce((sum, isWon) => sum + gainOf(isWon), 0);
    return PAST_ROUNDS.map((isWon, index) => {
      const rival = this.rivalOf(index);
      const { name, backgroundId, colorId, icon, id } = rival.vo;
      const [ownerInitScore, ownerObtainScore, opponentObtainScore] = [score, gainOf(isWon), gainOf(!isWon)];
      score += ownerObtainScore;
      return {
        ...{ backgroundId, colorId, icon },
        // One of the opponents was a mirror.
        opponentId: index === 2 ? 0 : id,
        opponentName: name,
        ownerObtain: isWon ? 52 + index : 31,
        opponentStar: 40 + index,
        ownerInitScore,
        ownerObtainScore,
        opponentInitScore: this.scoreOf(rival) - opponentObtainScore,
        opponentObtainScore,
      };
    });
  }
}

function castOf(guild: Guild): string[] {
  return guild.company.seats.map(({ id }) => id).filter((id: Id) => castMember(`${id}`));
}

/** Seasons end with the Sunday. */
function timesFrom(startTime: number): WarTimes {
  return {
    seasonStartTime: Schedule.previous(Values.SEASON_START_CRON, startTime),
    seasonEndTime: dayStartOf(Schedule.next(Values.SEASON_START_CRON, startTime)),
    startTime,
    memberDefEndTime: startTime + HOURS.memberDefEnd * HOUR_MS,
    battleTime: startTime + HOURS.battle * HOUR_MS,
    endTime: startTime + HOURS.end * HOUR_MS,
  };
}
