import type { CardRecord, UpStarCostParam } from '#features/martialArts/records';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, type Things } from '../game/records';
import { findCard, isDeployed, type School, spendCards } from './cards';

export const cardIdsOf = (picks: readonly UpStarCostParam[]) => picks.flatMap((pick) => pick.martialArtsId || []);

interface Bill {
  /** The cards that are raised: they can't pay for themselves. */
  raised: readonly CardRecord[];
  picks: readonly UpStarCostParam[];
  /** How many picks the step asks for. */
  count: number;
  price: Things;
}

/** Takes the picked cards and items and the price, or refuses and takes nothing. Gives the records of the items. */
export function payWithCards(school: School, player: Player, { raised, picks, count, price }: Bill) {
  const ids = cardIdsOf(picks);
  const involved = [...raised.map(({ id }) => id), ...ids];
  if (picks.length < count || new Set(involved).size < involved.length) refuse(ErrorCode.NOT_ENOUGH);
  if (ids.some((id) => isDeployed(school, findCard(school, id).id))) refuse('上阵的功法不可消耗');
  const items = picks.flatMap(({ itemId }) => (itemId ? { type: 'ITEM', code: itemId, amount: 1 } : []));
  const costs = player.take([...amountsOf(price), ...items]);
  spendCards(school, ids, player);
  return costs;
}
