import type { CultivationCommands, MaterialStock } from '#features/martialArts/cultivation/records';
import type { CardRecord } from '#features/martialArts/records';
import { CultivationModuleIdx as Idx } from '#net/protocol/CultivationModuleIdx';
import { CultivationMaterialConfigLO } from '#tables/cultivation/CultivationMaterialConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, merged } from '../game/records';
import { findCard } from '../martialArts/cards';
import { payWithCards } from '../martialArts/payWithCards';
import { cultivationRefund, materials, tiersOf } from '../martialArts/trainingRefunds';
import martialArts from './martialArts';

/** By main slot: the tier of a veteran's card, and how many of its slots are filled. */
const VETERAN_TIERS = [
  [1, 2, 1],
  [2, 7, 0],
  [3, 4, 4],
] as const;

const cardOf = (player: Player, maId: number) => findCard(player.stateOf(martialArts), maId);
const tierOf = (card: CardRecord) =>
  tiersOf(card).find(({ level }) => level === card.tierLv) ?? refuse(ErrorCode.NOT_FOUND);
const recipeOf = (id: number) => CultivationMaterialConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);

/** Takes the ingredients out of `stock`, composing those that are missing, and gives what that costs besides. */
function composeFrom(stock: Record<number, number>, id: number, times: number): Amount[] {
  const { composeCosts, costs } = recipeOf(id);
  const further = amountsOf(composeCosts ?? refuse(ErrorCode.NOT_ENOUGH), times).flatMap(({ code, amount }) => {
    const missing = amount - (stock[code] ?? 0);
    stock[code] = Math.max(0, -missing);
    return missing > 0 ? composeFrom(stock, code, missing) : [];
  });
  return [...amountsOf(costs, times), ...further];
}

export default feature<MaterialStock, CultivationCommands>({
  module: Idx.MODULE,
  state: () => ({ material2Num: {} }),
  stages: {
    veteran(state, player) {
      const school = player.stateOf(martialArts);
      state.material2Num = { 1: 120, 2: 1, 3: 60 };
      for (const [slot, tierLv, filled] of VETERAN_TIERS) {
        const card = Object.assign(cardOf(player, school.mainSlot2Id[slot] ?? 0), { tierLv });
        card.materialIds = Object.fromEntries((tierOf(card).needMaterial ?? []).slice(0, filled).entries());
        school.cultivationHistoryLv[card.baseId] = tierLv;
      }
    },
  },
  holds: {
    CULTIVATION_MATERIAL: {
      change({ material2Num }, id, amount) {
        const left = (material2Num[id] ?? 0) + amount;
        if (left < 0) return null;
        material2Num[id] = left;
        return left;
      },
    },
  },
  answers: {
    [Idx.CULTIVATE](_, { maId, materialIds }, player) {
      const card = cardOf(player, maId);
      const fits = (slot: number) =>
        !card.materialIds?.[slot] && tierOf(card).needMaterial?.[slot] === materialIds[slot];
      if (!Object.keys(materialIds).map(Number).every(fits)) refuse('素材不符');
      const costs = player.take(materials(Object.values(materialIds)));
      card.materialIds = { ...card.materialIds, ...materialIds };
      const placed = { ...card.material2Num };
      for (const id of Object.values(materialIds)) placed[id] = (placed[id] ?? 0) + 1;
      card.material2Num = placed;
      player.tell('CULTIVATE_MATERIAL', costs.length);
      return { costs };
    },
    [Idx.UP_TIER](_, { maId, costMAIds }, player) {
      const school = player.stateOf(martialArts);
      const card = cardOf(player, maId);
      const { needMaterial, upLevelCosts: price, costIdentityAmount: count } = tierOf(card);
      if (Object.keys(card.materialIds ?? {}).length !== needMaterial?.length) refuse('潜修素材不足');
      const picks = (costMAIds ?? []).map((martialArtsId) => ({ martialArtsId, itemId: null }));
      const costs = payWithCards(school, player, { raised: [card], picks, count, price });
      Object.assign(card, { tierLv: card.tierLv + 1, materialIds: {} });
      school.cultivationHistoryLv[card.baseId] = Math.max(school.cultivationHistoryLv[card.baseId] ?? 0, card.tierLv);
      return { costs };
    },
    [Idx.COMPOSE](_, { materialId, amount }, player) {
      const { composeCosts, costs } = recipeOf(materialId);
      const taken = player.take(
        [...amountsOf(composeCosts ?? refuse(ErrorCode.NOT_FOUND)), ...amountsOf(costs)],
        amount,
      );
      player.tell('CULTIVATE_COMPOSE', amount);
      return { costs: taken, rewardResults: player.give(materials([materialId]), amount) };
    },
    [Idx.ONE_KEY_COMPOSE](state, { materialId, amount }, player) {
      const stock = { ...state.material2Num };
      const costs = player.take(merged(composeFrom(stock, materialId, amount)));
      state.material2Num = { ...stock, [materialId]: (stock[materialId] ?? 0) + amount };
      player.tell('CULTIVATE_COMPOSE', amount);
      return { costs, material2Num: state.material2Num };
    },
    [Idx.BACK](_, { maId }, player) {
      const card = cardOf(player, maId);
      const refund = merged(cultivationRefund(card));
      if (refund.length === 0) refuse('没有可重置的');
      const result = player.trade(tierOf(card).backCosts, refund);
      Object.assign(card, { tierLv: 0, materialIds: {}, material2Num: {} });
      return result;
    },
  },
});
