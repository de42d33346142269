export interface KnockoutMatch<Player> {
  attacker: Player | undefined;
  /** Only in the first rounds may a player have nobody to fight. */
  defender: Player | undefined;
  isAttackerWin: boolean;
}

/** Eight meet in three rounds: then their winners are put into new groups of eight. */
const GROUP = 8;
const ROUNDS_OF_GROUP = 3;
/** Who is drawn against whom, by strength: the two best of a group can only meet at its end. */
const DRAW = [0, 7, 1, 6, 3, 4, 2, 5];
/** A tenth more fight power wins two matches of three, half as much again all but one of 12. */
const WEIGHT_OF_POWER = 6;

export interface Contender {
  readonly id: string;
  /** The fight power. */
  readonly fight: number;
}

/**
 * A contest in rounds. Who meets whom and who wins follow from its players and its seed: it can be made anew at any
 * time and keeps nothing. Of n matches of a group, the winner of the i-th meets that of the one n/2 after it.
 */
export class Knockout<Player extends Contender> {
  /** By round, then by group. */
  readonly rounds: KnockoutMatch<Player>[][][] = [];
  /** By id, in which round somebody was beaten. */
  private readonly lastRounds = new Map<string, number>();

  /** `players` are the strongest first. `wins` says of some how many rounds they win, whatever the draw. */
  constructor(
    private readonly players: readonly Player[],
    size: number,
    private readonly seed: number,
    private readonly wins: Readonly<Record<string, number>> = {},
  ) {
    let field: (Player | undefined)[] = Array.from({ length: size }, (_, place) => players[place]);
    while (field.length >= GROUP) {
      const count = field.length / GROUP;
      // Dealt back and forth, so that the group with the best player gets the weakest of the next ones.
      const seedOf = (place: number, group: number) => place * count + (place % 2 ? count - 1 - group : group);
      const drawn = Array.from({ length: count }, (_, group) => DRAW.map((place) => field[seedOf(place, group)]));
      field = this.play(drawn);
    }
  }

  /** All players as they stand after this many rounds; after all of them, the champion first. */
  rankingAfter(rounds: number): Player[] {
    const reached = ({ id }: Player) => Math.min(rounds, this.lastRounds.get(id) ?? rounds);
    return [...this.players].sort((a, b) => reached(b) - reached(a));
  }

  /** In which round somebody was beaten; none for the champion. */
  lastRoundOf(id: string): number | undefined {
    return this.lastRounds.get(id);
  }

  /** Rounds count from 0, the groups of eight from 1. */
  matches(round: number, group: number): readonly KnockoutMatch<Player>[] {
    return this.rounds[round]?.[group - 1] ?? [];
  }

  private play(drawn: readonly (Player | undefined)[][]): (Player | undefined)[] {
    let comers = drawn;
    for (let step = 0; step < ROUNDS_OF_GROUP; step++) {
      const round = this.rounds.length;
      const matches = comers.map((players) =>
        Array.from({ length: players.length / 2 }, (_, index) => {
          const [attacker, defender] = players.slice(2 * index, 2 * index + 2);
          const isAttackerWin = this.isWon(attacker, defender, round);
          const loser = isAttackerWin ? defender : attacker;
          if (loser) this.lastRounds.set(loser.id, round);
          return { attacker, defender, isAttackerWin };
        }),
      );
      this.rounds.push(matches);
      comers = matches.map((group) => pairUp(group.map(winnerOf)));
    }
    return comers.flat();
  }

  private isWon(attacker: Player | undefined, defender: Player | undefined, round: number): boolean {
    if (!attacker || !defender) return !!attacker;
    const [own, other] = [this.wins[attacker.id], this.wins[defender.id]];
    if (own !== undefined) return round < own;
    if (other !== undefined) return round >= other;
    const chance = 1 / (1 + (defender.fight / attacker.fight) ** WEIGHT_OF_POWER);
    return diceOf(`${this.seed}/${attacker.id}/${defender.id}`) < 100 * chance;
  }
}

function winnerOf<Player>({ attacker, defender, isAttackerWin }: KnockoutMatch<Player>): Player | undefined {
  return isAttackerWin ? attacker : defender;
}

/** Puts those side by side who meet next. */
function pairUp<Player>(winners: readonly Player[]): Player[] {
  const half = winners.length / 2;
  return half < 1
    ? [...winners]
    : winners.slice(0, half).flatMap((winner, index) => [winner, winners[index + half] as Player]);
}

/** A number from 0 to 99, for one text always the same. */
function diceOf(text: string): number {
  let hash = 2_166_136_261;
  for (const sign of text) hash = Math.imul(hash ^ sign.charCodeAt(0), 16_777_619);
  return (hash >>> 8) % 100;
}
