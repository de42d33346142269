import { BRACKET_SIZE } from '#features/tournament/bracket';
import { MatchBook } from '#features/tournament/MatchBook';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { KingBattleTimeSettingLO } from '#tables/seekWay/KingBattleTimeSettingLO';
import { type KingBattlePhase, PHASE_TABS, type PhaseTab } from './KingBattlePhase';
import type { Bet, KingMatch, KingMatches } from './records';

const FIRST_TAB = PHASE_TABS[0] as PhaseTab;

interface Source {
  /** Undefined after a refusal. */
  askBets(): Promise<readonly Bet[] | undefined>;
  /** Undefined after a refusal, and null while the server has no matches. Either ends the search. */
  askMatches(phase: KingBattlePhase, group: number): Promise<KingMatches | null | undefined>;
  /** Whether the player could bet now, if there was a match. */
  canBet(): boolean;
  phase(): KingBattlePhase | undefined;
  onFound(): void;
}

export function tabOf(phase: KingBattlePhase | undefined): PhaseTab {
  return PHASE_TABS.find((tab) => phase && tab.includes(phase)) ?? FIRST_TAB;
}

/** How many groups of eight begin in a phase. */
export function groupsOf(phase: KingBattlePhase): number {
  return Math.max(1, Math.ceil((KingBattleTimeSettingLO.get(phase.name)?.round ?? 0) / BRACKET_SIZE));
}

/** The matches of the season as far as they are known, the player's bets on them, and whether one still takes a bet. */
export class BetBook extends MatchBook<KingMatch> {
  bets: readonly Bet[] = [];
  hasOpenMatch = false;
  private knowsBets = false;
  private isLooking = false;
  private isStale = false;

  constructor(private readonly source: Source) {
    super();
  }

  betOn(match: KingMatch): Bet | undefined {
    return this.bets.find(({ battleId }) => isSameId(battleId, match.battleId));
  }

  setBets(bets: readonly Bet[] | null | undefined): void {
    this.bets = bets ?? [];
    this.knowsBets = true;
  }

  /** Bets on one side of a match add up. */
  addBet(match: KingMatch, target: Id, betAmount: number): void {
    const { battleId } = match;
    const known = this.betOn(match);
    const others = this.bets.filter((bet) => bet !== known);
    this.bets = [...others, { battleId, target, betAmount: betAmount + (known?.betAmount ?? 0) }];
    if (isSameId(match.attackerId, target)) match.aBetAmount = (match.aBetAmount ?? 0) + betAmount;
    else match.dBetAmount = (match.dBetAmount ?? 0) + betAmount;
  }

  /** Runs one search at a time. A call during a search makes it look once more afterwards. */
  async look(): Promise<void> {
    this.isStale = true;
    if (this.isLooking) return;
    this.isLooking = true;
    let found = false;
    while (this.isStale) {
      this.isStale = false;
      found = await this.find();
    }
    this.isLooking = false;
    if (found === this.hasOpenMatch) return;
    this.hasOpenMatch = found;
    this.source.onFound();
  }

  private async find(): Promise<boolean> {
    const { source } = this;
    if (!source.canBet()) return false;
    if (!this.knowsBets) {
      const bets = await source.askBets();
      if (bets === undefined) return false;
      this.setBets(bets);
    }
    const now = source.phase();
    // Until the rounds begin, bets are on the first.
    const phase = now?.isRound ? now : FIRST_TAB[0];
    const [first] = tabOf(phase);
    for (let group = 1; group <= groupsOf(first); group++) {
      if (!this.has(phase, group)) {
        const reply = await source.askMatches(first, group);
        if (!reply) return false;
        this.merge({ [phase.name]: { [group]: [] }, ...reply });
      }
      if (this.matchesOf(phase, group).some((match) => this.takesBet(match))) return true;
    }
    return false;
  }

  private takesBet(match: KingMatch): boolean {
    return !match.end && !!match.attackerShowVo && !!match.defenderShowVo && !this.betOn(match);
  }
}
