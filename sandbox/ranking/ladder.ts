import type { BattleUploadVo } from '#battle/sim/data/BattleRecords';
import type { SubKey } from '#features/ranking/records';
import type { Id } from '#framework/requests/Commands';
import { type Battle, battleInitInfo, battleReport, hasAttackerWon, laterReport } from '../battles/battleReport';
import { playerFighter } from '../battles/playerFighter';
import type { CastMember } from '../cast/CastMember';
import { castMember } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { DAY_MS } from '../game/WorldClock';
import { type Board, defineRanking, standingsOf } from './boards';

interface Rules extends Pick<Board, 'complete' | 'subKeys' | 'rivals'> {
  rankType: string;
  /** Name of the `BattleType`. */
  battleType: string;
  /** The score of the best of the cast, and of a newcomer: at 0 newcomers have no rank before their first victory. */
  top: number;
  start: number;
  /** What a battle brings the winner, and costs the loser: the same for all, or by the scores of both. */
  stakes: number | ((own: number, rival: number) => number);
  /** Whether a player who beats somebody above them takes that place and gives up their own. */
  swaps?: boolean;
  /** What a battle changes for the other side, if that isn't the opposite of the player's gain. */
  rivalGain?(battle: Pick<LadderRecord, 'isAttack' | 'gain'>): number;
  /** The one of several rankings in which the player stands. */
  subOf?(player: Player): SubKey;
}

/** What one battle changes for the player, where that isn't the same for all. */
interface Gains {
  won: number;
  lost: number;
}

/** Somebody who comes for revenge takes back less than a victory brings, or no player would ever rise. */
export const REVENGE: Gains = { won: 0, lost: -10 };

export interface Rival {
  member: CastMember;
  rank: number;
  score: number;
}

/** One battle as the player sees it. */
export interface LadderRecord {
  id: number;
  rival: CastMember;
  isAttack: boolean;
  isWin: boolean;
  /** Both scores before the battle. */
  score: number;
  rivalScore: number;
  /** Both places before the battle; 0 is unranked. */
  rank: number;
  rivalRank: number;
  /** The player's place after the battle. */
  newRank: number;
  /** The change of the player's score, and of the other one's. */
  gain: number;
  rivalGain: number;
  /** How strong the player was, where the mode tells it. */
  fight?: number;
  time: number;
  reportAddress: string;
}

interface Climber {
  score: number;
  /** Newest first. */
  records: LadderRecord[];
  /** Counts how often opponents were dealt. */
  deals: number;
}

/** How a battle has ended for the player. */
interface Outcome extends Pick<LadderRecord, 'isWin' | 'isAttack' | 'reportAddress'> {
  rivalId: Id;
  /** What the battle changes, in place of what the ladder's rules say. */
  gains?: Gains;
}

/** A new list of opponents takes one in this many of the nearest. */
const SPREAD = 3;

/** A ranking whose places are fought for against the cast. Ranking, podium and opponents always agree. */
export class Ladder {
  private readonly newState = () => ({
    climbers: new Map<Player, Climber>(),
    changes: new Map<string, number>(),
    records: 0,
  });

  constructor(private readonly rules: Rules) {
    const { rankType, top, complete, subKeys, rivals } = rules;
    defineRanking(rankType, {
      top,
      own: (player, sub) => (`${sub || ''}` === `${this.subOf(player) || ''}` ? this.scoreOf(player) : 0),
      change: (player, rivalId) => player.world.shared(this.newState).changes.get(`${rivalId}`) ?? 0,
      complete,
      subKeys,
      rivals,
    });
  }

  scoreOf(player: Player): number {
    return this.climber(player).score;
  }

  /** The player's place; 0 is unranked. */
  rankOf(player: Player): number {
    return standingsOf(player, this.rules.rankType, this.subOf(player)).own?.rank ?? 0;
  }

  /** For the stages: sets the player's score. */
  setScore(player: Player, score: number): void {
    this.climber(player).score = score;
  }

  /** Some of those around the player, the best first; others at each call. */
  opponents(player: Player, count: number): Rival[] {
    const own = this.rankOf(player);
    const distance = ({ rank }: Rival) => (own ? Math.abs(rank - own) : -rank);
    const near = this.rivals(player)
      .sort((a, b) => distance(a) - distance(b))
      .slice(0, count * SPREAD);
    const deal = this.climber(player).deals++;
    return near.filter((_, index) => index % SPREAD === deal % SPREAD).sort((a, b) => a.rank - b.rank);
  }

  /** For a ladder of places: the next one below, and some above who stand the further apart the higher they are. */
  around(player: Player, count: number): Rival[] {
    const own = this.rankOf(player) || Infinity;
    const rivals = this.rivals(player);
    const above = rivals.filter(({ rank }) => rank < own).reverse();
    const below = rivals.slice(above.length);
    const step = Math.max(1, Math.floor(above.length / count));
    const first = this.climber(player).deals++ % step;
    const reached = above.filter((_, index) => index % step === first).slice(0, below.length ? count - 1 : count);
    return [...reached.reverse(), ...below.slice(0, count - reached.length)];
  }

  /** A battle that is decided here and now. */
  fight(player: Player, rivalId: Id, gains?: Gains) {
    const report = battleReport(player.world, this.battle(player, rivalId));
    const outcome = { rivalId, isWin: hasAttackerWon(report), isAttack: true, gains };
    const record = this.settle(player, { ...outcome, reportAddress: report.battleReportAddress ?? '' });
    return { report, record };
  }

  /** Begins a battle that the client fights. Its result goes to `finish`. */
  begin(player: Player, rivalId: Id) {
    const battle = this.battle(player, rivalId);
    const info = battleInitInfo(player.world, battle);
    const finish = (isWin: boolean, { angerManualInfos }: Pick<BattleUploadVo, 'angerManualInfos'>) => {
      const reportAddress = laterReport(player.world, () => ({ ...battle, seed: info.seed, angerManualInfos }));
      return this.settle(player, { rivalId, isWin, isAttack: true, reportAddress });
    };
    return { battleInitInfo: info, finish };
  }

  /** One of the cast attacks the player, whose push gets the record. The battle is fought when somebody watches it. */
  attack(rivalId: Id, player: Player, isWin = false, gains?: Gains): LadderRecord {
    seeCast(player.world, rivalId);
    return this.remember(rivalId, player, isWin, false, gains);
  }

  /** For the stages: a battle of former days that ended so. */
  remember(rivalId: Id, player: Player, isWin: boolean, isAttack = true, gains?: Gains): LadderRecord {
    const reportAddress = laterReport(player.world, () => {
      const { type, attacker, defender } = this.battle(player, rivalId);
      const winner = isWin === isAttack ? 'A' : 'D';
      return isAttack ? { type, attacker, defender, winner } : { type, attacker: defender, defender: attacker, winner };
    });
    return this.settle(player, { rivalId, isWin, isAttack, reportAddress, gains });
  }

  /** The player's attacks and defences, newest first. */
  records(player: Player): readonly LadderRecord[] {
    return this.climber(player).records;
  }

  /** The records of the last seven days: some logs say that they go no further back. */
  recordsOfWeek(player: Player): readonly LadderRecord[] {
    return this.records(player).filter(({ time }) => time > player.world.now() - 7 * DAY_MS);
  }

  /** The player and the cast begin again. The battles of the last week can still be read. */
  newSeason(player: Player): void {
    const { world } = player;
    const records = this.recordsOfWeek(player);
    const { climbers, changes } = world.shared(this.newState);
    climbers.delete(player);
    this.climber(player).records.push(...records);
    // Cleared a little later, as others may still be paid for the places that they have now.
    world.at(world.now(), () => changes.clear());
  }

  /** For the stages: the player has never fought. */
  forget(player: Player): void {
    const { climbers, changes } = player.world.shared(this.newState);
    climbers.delete(player);
    changes.clear();
  }

  private settle(player: Player, { rivalId, isWin, reportAddress, isAttack, gains }: Outcome): LadderRecord {
    const climber = this.climber(player);
    const state = player.world.shared(this.newState);
    const rival = this.rivals(player).find(({ member }) => member.id === `${rivalId}`);
    const member = memberOf(rivalId);
    const before = climber.score;
    const { score: rivalScore = 0, rank: rivalRank = 0 } = rival ?? {};
    const rank = this.rankOf(player);
    const change = gains ? gains[isWin ? 'won' : 'lost'] : this.changeOf(before, rivalScore, isWin, isAttack);
    climber.score = Math.max(0, before + change);
    const gain = climber.score - before;
    const rivalGain = this.rules.rivalGain?.({ isAttack, gain }) ?? -gain;
    state.changes.set(member.id, (state.changes.get(member.id) ?? 0) + rivalGain);
    const time = player.world.now();
    const id = ++state.records;
    const scores = { score: before, rivalScore, gain, rivalGain };
    const ranks = { rank, rivalRank, newRank: this.rankOf(player) };
    const record = { id, rival: member, isAttack, isWin, ...scores, ...ranks, time, reportAddress };
    climber.records.unshift(record);
    return record;
  }

  /** How much a battle between these two scores brings. */
  stakesOf(own: number, rival: number): number {
    const { stakes } = this.rules;
    return typeof stakes === 'number' ? stakes : stakes(own, rival);
  }

  private changeOf(own: number, rival: number, isWin: boolean, isAttack: boolean): number {
    const { swaps } = this.rules;
    const stakes = this.stakesOf(own, rival);
    if (!swaps) return isWin ? stakes : -stakes;
    const isAboveRival = own > rival;
    return isWin === isAttack && isAttack !== isAboveRival ? rival - own : 0;
  }

  private battle(player: Player, rivalId: Id): Battle {
    return {
      type: this.rules.battleType,
      attacker: playerFighter(player),
      defender: memberOf(rivalId).fighter(),
    };
  }

  /** All of the cast who are ranked, the best first. */
  rivals(player: Player): Rival[] {
    return standingsOf(player, this.rules.rankType, this.subOf(player)).entries.flatMap(({ rank, value, playerVo }) => {
      const member = playerVo && castMember(playerVo.id);
      return member ? { member, rank, score: value } : [];
    });
  }

  private subOf(player: Player): SubKey {
    return this.rules.subOf?.(player);
  }

  private climber(player: Player): Climber {
    const { climbers } = player.world.shared(this.newState);
    const climber = climbers.get(player) ?? { score: this.rules.start, records: [], deals: 0 };
    climbers.set(player, climber);
    return climber;
  }
}

/** How far apart a player's last battles lie, the usual time or less: all are of the season that has begun then. */
export function stepOfPast(seasonStart: number, now: number, battles: number, usualMs: number): number {
  return Math.max(0, Math.min(usualMs, (now - seasonStart) / (battles + 1)));
}

function memberOf(id: Id): CastMember {
  return castMember(id) ?? refuse(ErrorCode.NOT_FOUND);
}
