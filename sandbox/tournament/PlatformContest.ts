import {
  FINAL_ROUNDS,
  GROUP_ROUNDS,
  FightingPlatformPhase as Phase,
} from '#features/fightingPlatform/FightingPlatformPhase';
import type { Bout } from '#features/fightingPlatform/records';
import { phaseDates } from '#features/tournament/phaseDates';
import type { Phase as DatedPhase } from '#framework/time/PhaseClock';
import { Schedule } from '#framework/time/Schedule';
import { FightingPlatformGlobalSettingLO as Setting } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { FightingPlatformTimeSettingLO } from '#tables/fightingPlatform/FightingPlatformTimeSettingLO';
import { laterReport } from '../battles/battleReport';
import type { Fighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { CAST, FELLOWS } from '../cast/cast';
import { baseVoOf } from '../features/player';
import type { Player } from '../game/Player';
import { DAY_MS, MINUTE_MS } from '../game/WorldClock';
import { CONTESTANTS } from '../tables/fightingPlatform/season';
import { type Contender, Knockout, type KnockoutMatch } from './knockout';

const SEASON_START = '0 0 5 ? * 1';
const SEASON_MS = 7 * DAY_MS;
const GROUPS = CONTESTANTS / 8;
/** Where the player is drawn: in the first group, which is seen first. */
const OWN_PLACE = 15;
/** The winner of a match wins the first and the last bout of three. */
const BOUTS = [true, false, true];

export const ROUNDS: readonly Phase[] = [...GROUP_ROUNDS, ...FINAL_ROUNDS];

export interface Contestant extends Contender {
  baseVo(): ReturnType<typeof baseVoOf>;
  fighter(): Fighter;
}

export type ContestMatch = KnockoutMatch<Contestant>;

const hasPart = ({ attacker, defender }: ContestMatch, id: string) => attacker?.id === id || defender?.id === id;

/** How many rounds the player wins, where a stage has decided it; null: not admitted. */
type Wins = number | 'fought' | null;

/** The seasons of the fighting platform as one player lives through them. */
export class PlatformContest {
  /** When the present season began. Stages move it as they like. */
  start: number;
  wins: Wins = null;
  formerWins: Wins = null;
  private number = 12;
  /** The player's best place in the seasons up to the last one; 0 is none. */
  private formerTop = 0;
  private readonly knockouts = new Map<string, Knockout<Contestant>>();
  private readonly reports = new Map<string, string>();

  constructor(private readonly player: Player) {
    this.start = Schedule.previous(SEASON_START, player.world.now());
  }

  get end(): number {
    return this.start + SEASON_MS;
  }

  nextSeason(): void {
    this.formerTop = this.topRank;
    // The same two may meet again, and the file of their last match has expired.
    this.reports.clear();
    this.number++;
    this.start = this.end;
    this.formerWins = this.wins;
    this.wins = null;
  }

  /** Moves the season: that phase has run for this many minutes. */
  beginIn(phase: Phase, minutes: number): void {
    this.start += this.player.world.now() - this.dateOf(phase) - minutes * MINUTE_MS;
  }

  get phase(): Phase {
    const name = this.dates.filter(({ from }) => from <= this.player.world.now()).at(-1)?.name;
    return Phase.getTypeFromName(name ?? '') ?? Phase.PREPARE;
  }

  dateOf(phase: Phase): number {
    return this.dates.find(({ name }) => name === phase.name)?.from ?? 0;
  }

  fightTime(round: Phase): number {
    return this.dateOf(round) + Setting.START_BET_INTERVAL * 1000;
  }

  resultTime(round: Phase): number {
    return this.fightTime(round) + Setting.SHOW_RESULT_INTERVAL * 1000;
  }

  /** The results of this many rounds are out. */
  roundsOver(isFormer = false): number {
    return ROUNDS.filter((round) => isFormer || this.resultTime(round) <= this.player.world.now()).length;
  }

  /** The present places. Until the last round is over, players who have come equally far share the worst of theirs. */
  ranking(isFormer = false): { contestant: Contestant; rank: number }[] {
    const over = this.roundsOver(isFormer);
    const knockout = this.knockoutOf(isFormer);
    const ranking = knockout.rankingAfter(over);
    const roundsOf = ({ id }: Contestant) => Math.min(over, knockout.lastRoundOf(id) ?? over);
    return ranking.map((contestant, place) => {
      const equalOrBetter = ranking.filter((each) => roundsOf(each) >= roundsOf(contestant)).length;
      return { contestant, rank: over === ROUNDS.length ? place + 1 : equalOrBetter };
    });
  }

  /** The player's place; 0 without a result. */
  rankOf(isFormer: boolean): number {
    if (this.roundsOver(isFormer) === 0) return 0;
    return this.ranking(isFormer).find(({ contestant }) => contestant.id === this.player.id)?.rank ?? 0;
  }

  /** The player's best place in all seasons; the present one counts when it is decided. */
  get topRank(): number {
    const isDecided = this.roundsOver() === ROUNDS.length;
    const ranks = [this.formerTop, this.rankOf(true), isDecided ? this.rankOf(false) : 0].filter(Boolean);
    return ranks.length ? Math.min(...ranks) : 0;
  }

  /** The last round has a second match, for the third place. */
  matchesOf(round: number, group: number, isFormer = false): readonly ContestMatch[] {
    const knockout = this.knockoutOf(isFormer);
    const matches = knockout.matches(round, group);
    if (round < ROUNDS.length - 1) return matches;
    const [attacker, defender] = knockout.rankingAfter(ROUNDS.length).slice(2);
    return [...matches, { attacker, defender, isAttackerWin: true }];
  }

  /** Somebody's match of a round, if there is one. */
  matchOf(round: number, id: string): ContestMatch | undefined {
    const groups = round < GROUP_ROUNDS.length ? GROUPS : 1;
    const all = Array.from({ length: groups }, (_, index) => this.matchesOf(round, index + 1)).flat();
    return all.find((match) => hasPart(match, id));
  }

  /** The round in which the player is beaten; none for the champion. */
  get lostRound(): number | undefined {
    return this.knockoutOf(false).lastRoundOf(this.player.id);
  }

  /** The player's group, or the first one for players who take no part. */
  get ownGroup(): number {
    const groups = Array.from({ length: GROUPS }, (_, index) => index + 1);
    return groups.find((group) => this.matchesOf(0, group).some((match) => hasPart(match, this.player.id))) ?? 1;
  }

  boutsOf({ attacker, defender, isAttackerWin }: ContestMatch): Bout[] {
    if (!attacker || !defender) return [];
    return BOUTS.map((isFavourites, bout) => {
      const winner = isFavourites === isAttackerWin ? 'A' : 'D';
      const key = [attacker.id, defender.id, bout, winner].join('/');
      const file = () =>
        laterReport(this.player.world, () => {
          return { type: 'GROUP_FIGHTING', attacker: attacker.fighter(), defender: defender.fighter(), winner };
        });
      const battleReportUrl = this.reports.get(key) ?? file();
      this.reports.set(key, battleReportUrl);
      return { battleReportUrl };
    });
  }

  private get dates(): DatedPhase[] {
    return phaseDates(FightingPlatformTimeSettingLO.getAll(), this.start);
  }

  private knockoutOf(isFormer: boolean): Knockout<Contestant> {
    const { player } = this;
    const wins = isFormer ? this.formerWins : this.wins;
    const season = this.number - Number(isFormer);
    const key = `${season}/${wins}`;
    const known = this.knockouts.get(key);
    if (known) return known;
    const players: Contestant[] = [...CAST, ...FELLOWS]
      .sort((a, b) => b.level - a.level)
      .map((member) => ({
        id: member.id,
        fight: member.fight,
        baseVo: () => member.baseVo,
        fighter: () => member.fighter(),
      }));
    const baseVo = () => baseVoOf(player);
    const own = { id: player.id, fight: baseVo().score, baseVo, fighter: () => playerFighter(player) };
    if (wins !== null) players.splice(OWN_PLACE, 0, own);
    const decided = typeof wins === 'number' ? { [player.id]: wins } : {};
    const made = new Knockout(players.slice(0, CONTESTANTS), CONTESTANTS, season, decided);
    this.knockouts.set(key, made);
    return made;
  }
}

const newContests = () => new Map<Player, PlatformContest>();

export function contestOf(player: Player): PlatformContest {
  const contests = player.world.shared(newContests);
  const contest = contests.get(player) ?? new PlatformContest(player);
  contests.set(player, contest);
  return contest;
}
