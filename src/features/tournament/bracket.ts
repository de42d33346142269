import { isSameId } from '#framework/isSameId';
import type { Avatar } from '#model/player/view/PlayerHead';

/** Players of one bracket. A round with more of them has several. */
export const BRACKET_SIZE = 8;

export interface BracketSide {
  /** None for a bye, and while the player isn't known yet. */
  player?: (Avatar & { readonly name: string }) | null | undefined;
  /** Stands on the head. */
  power?: string;
  /** Below the name, up to two lines: the server, the popularity. */
  notes?: readonly string[];
}

export interface BracketMatch {
  /** The attacker first. */
  sides: readonly [BracketSide, BracketSide];
  isOver: boolean;
  isAttackerWin: boolean;
  /** Leaves out the button when there is nothing to see. */
  onReplay?: (() => void) | undefined;
}

export interface BracketPlace extends BracketSide {
  isOut: boolean;
  isBye: boolean;
}

export type Round = readonly (BracketMatch | undefined)[];

/** The match whose winner comes to a side of a match in the next round: of n matches, the i-th meets the one n/2 after. */
export function feederOf(matches: number, match: number, side: number): number {
  return match + (side * matches) / 2;
}

/** Servers list the matches of a round in any order: once their winners have met, each stands where `feederOf` looks. */
export function inDrawnOrder(rounds: readonly Round[]): readonly Round[] {
  const drawn: Round[] = [];
  for (const round of [...rounds].reverse()) {
    const [next = []] = drawn;
    const half = round.length / 2;
    const rest = [...round];
    const found = round.map((_, index) => {
      const player = next[index % half]?.sides[index < half ? 0 : 1].player;
      const at = player ? rest.findIndex((match) => isSameId(winnerOf(match)?.player?.id, player.id)) : -1;
      return at < 0 ? undefined : rest.splice(at, 1)[0];
    });
    drawn.unshift(found.map((match) => match ?? rest.shift()));
  }
  return drawn;
}

export function winnerOf(match: BracketMatch | undefined): BracketSide | undefined {
  return match?.isOver ? match.sides[match.isAttackerWin ? 0 : 1] : undefined;
}

/** The player at a side of a match. Before the match is known, that is the winner of the match before it. */
export function placeOf(rounds: readonly Round[], round: number, match: number, side: number): BracketPlace {
  const found = rounds[round]?.[match];
  const before = rounds[round - 1];
  const comer = before && winnerOf(before[feederOf(before.length, match, side)]);
  if (!found) return { ...comer, isOut: false, isBye: false };
  const winnerId = comer?.player?.id;
  const own = winnerId ? found.sides.findIndex(({ player }) => isSameId(player?.id, winnerId)) : -1;
  const at = own < 0 ? side : own;
  const shown = found.sides[at as 0 | 1];
  return {
    ...shown,
    isOut: found.isOver && found.isAttackerWin !== (at === 0),
    isBye: !shown.player && !!found.sides[at === 0 ? 1 : 0].player,
  };
}
