import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import type { AbattoirOpponent } from './records';

/** One step of the ladder as the scene shows it. */
export interface AbattoirOpponentData {
  rank: number;
  id: Id;
  playerInfo: NonNullable<AbattoirOpponent['fighterShowVo']>['playerInfo'];
  /** Where the opponent stands from the player: those above are challenged, those below only swept. */
  side: 'above' | 'own' | 'below';
}

/** The best first. The player stands among them only when they are ranked and somebody is below them. */
export function ladderOf(
  opponents: readonly AbattoirOpponent[],
  own: Omit<AbattoirOpponentData, 'side'>,
): AbattoirOpponentData[] {
  const others = opponents
    .filter(({ id }) => !isSameId(id, own.id))
    .sort((a, b) => a.rank - b.rank)
    .map(({ rank, id, fighterShowVo }): AbattoirOpponentData => {
      const side = own.rank > 0 && rank > own.rank ? 'below' : 'above';
      return { rank, id, playerInfo: fighterShowVo?.playerInfo, side };
    });
  const place = others.findIndex(({ side }) => side === 'below');
  if (place >= 0) others.splice(place, 0, { ...own, side: 'own' });
  return others;
}
