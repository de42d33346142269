import type { CardRecord, MartialArtsCommands, UpStarCostParam } from '#features/martialArts/records';
import { MartialArtsModuleIdx as Idx } from '#net/protocol/MartialArtsModuleIdx';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsDeployConfigLO } from '#tables/martialArts/MartialArtsDeployConfigLO';
import { MartialArtsLevelCostConfigLO } from '#tables/martialArts/MartialArtsLevelCostConfigLO';
import { MartialArtsRollbackConfigLO } from '#tables/martialArts/MartialArtsRollbackConfigLO';
import { MartialArtsStageCostConfigLO } from '#tables/martialArts/MartialArtsStageCostConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, merged } from '../game/records';
import { makeUp, needsOf, openNeeds, rowsBetween, spareMaterials } from '../martialArts/cardCosts';
import { addCard, findCard, isDeployed, noteStar, type School, spendCards } from '../martialArts/cards';
import { cardIdsOf, payWithCards } from '../martialArts/payWithCards';
import { levelRefund, starRefund } from '../martialArts/refunds';
import { campRefund, cultivationRefund } from '../martialArts/trainingRefunds';
import { MARTIAL_ARTS } from '../tables/martialArts/martialArts';
import gemstone from './gemstone';
import bag from './item';
import lineup from './lineup';
import martialArts from './martialArts';
import { hasLevelFor } from './player';

const schoolOf = (player: Player) => player.stateOf(martialArts);
const sum = (numbers: readonly number[]) => numbers.reduce((a, b) => a + b, 0);

const starRow = (baseId: number, star: number) =>
  MartialArtsStarConfigLO.getMultiOne(['baseId', 'star'], [baseId, star]) ?? refuse('已达最高星级');

const stageRow = (stage: number) => MartialArtsStageCostConfigLO.get(stage) ?? refuse('已达最高阶');

/** The lowest of a card's limits: by its star, by its stage, and by the other cards. */
function levelLimitOf(school: School, card: CardRecord, player: Player): number {
  const slots = MartialArtsDeployConfigLO.getAll().filter((row) => !row.assistSlot && hasLevelFor(row.conId, player));
  const levels = school.vos.map(({ level }) => level).sort((a, b) => b - a);
  const keepingUp = levels.slice(1, slots.length).at(-1) ?? 0;
  const cap = Math.max(keepingUp + MartialArtsValueConfigLO.MARTIAL_ARTS_LEVEL_RANGE, levels[0] ?? 0);
  return Math.min(cap, starRow(card.baseId, card.star).maxLevel, stageRow(card.stage).levelLimit);
}

function addLevels(card: CardRecord, count: number, player: Player) {
  if (count < 1 || card.level + count > levelLimitOf(schoolOf(player), card, player)) refuse('已达等级上限');
  const rows = Array.from({ length: count }, (_, i) => MartialArtsLevelCostConfigLO.get(card.level + i));
  const costs = player.take(merged(rows.flatMap((row) => amountsOf(row?.costItems))));
  card.level += count;
  player.tell('MARTIAL_ARTS_LEVEL_UP', count);
  player.tellReached('MARTIAL_ARTS_LEVEL', card.level);
  player.tell(`${MartialArtsConfigLO.get(card.baseId)?.type}_LEVEL_UP`, count);
  // A card beyond a star counts for that star's tasks, too: the guide's hand may lead to such a card.
  for (let star = firstStarOf(card); star <= card.star; star++) player.tell(`STAR_${star}_LEVEL_UP`, count);
  return costs;
}

/** Returns the prizes for all stars on the way that no card of the kind has had before. */
function setStar(card: CardRecord, star: number, player: Player): Amount[] {
  const school = schoolOf(player);
  const known = Math.max(card.star, school.historyStars[card.baseId] ?? 0);
  const stars = Array.from({ length: Math.max(0, star - known) }, (_, index) => known + 1 + index);
  player.tell('MARTIAL_ARTS_STAR_UP', star - card.star);
  card.star = star;
  noteStar(school, card);
  player.tellReached('MARTIAL_ARTS_STAR', star);
  player.tellReached('MARTIAL_ARTS_STARS_GAINED', star - firstStarOf(card));
  if (Object.values(school.mainSlot2Id).includes(card.id)) player.tellReached('MARTIAL_ARTS_DEPLOYED_STAR', star);
  return stars.length > 0 ? amountsOf(`0_1_${10 * sum(stars)}`) : [];
}

function firstStarOf({ baseId }: CardRecord): number {
  return MARTIAL_ARTS.find(({ id }) => id === baseId)?.star ?? refuse(ErrorCode.NOT_FOUND);
}

/** One entry for each item of the bag that the picks have left, up to more than any up-star takes. */
function itemsLeft(player: Player, picks: readonly UpStarCostParam[]): number[] {
  return player.stateOf(bag).itemVos.flatMap(({ baseId, amount }) => {
    const left = amount - picks.filter(({ itemId }) => itemId === baseId).length;
    return Array.from({ length: Math.min(left, 999) }, () => baseId);
  });
}

/** Levels, stages and stars of the cards, and the ways back. */
export default feature<undefined, MartialArtsCommands>({
  module: Idx.MODULE,
  stages: {
    /** Cards of 5 stars: enough for a same-name up-star that has to make its material. */
    manyCards(_state, player) {
      for (const baseId of [6, 18, 20, 22, 23]) for (let i = 0; i < 8; i++) addCard(schoolOf(player), baseId);
      player.give('0_0_2000000');
    },
    /** Cards of all kinds, up to 1,000. */
    hoarder(_state, player) {
      const school = schoolOf(player);
      for (let count = school.vos.length; count < 1000; count++) {
        addCard(school, MARTIAL_ARTS[count % MARTIAL_ARTS.length]?.id ?? 0);
      }
    },
  },
  answers: {
    [Idx.LEVEL_UP](_state, { maId, level }, player) {
      const card = findCard(schoolOf(player), maId);
      return { costs: addLevels(card, level, player), vo: { ...card } };
    },
    [Idx.UP_TOP](_state, { maId }, player) {
      const card = findCard(schoolOf(player), maId);
      for (let count = levelLimitOf(schoolOf(player), card, player) - card.level; ; count--) {
        try {
          return { costs: addLevels(card, count, player), level: card.level, stage: card.stage };
        } catch (refusal) {
          if (count <= 1) throw refusal;
        }
      }
    },
    [Idx.STAGE_UP](_state, { maId, costIds }, player) {
      const card = findCard(schoolOf(player), maId);
      const { levelLimit, costItems, starCosts } = stageRow(card.stage);
      const next = stageRow(card.stage + 1);
      if (card.level < levelLimit) refuse('等级不足，无法突破');
      const count = sum(starCosts?.values ?? []);
      const costs = payWithCards(schoolOf(player), player, {
        raised: [card],
        picks: costIds ?? [],
        count,
        price: costItems,
      });
      card.stage = next.id;
      player.tell('MARTIAL_ARTS_STAGE_UP');
      player.tellReached('MARTIAL_ARTS_STAGE', card.stage);
      return { costs };
    },
    [Idx.STAR_UP](_state, { params }, player) {
      const school = schoolOf(player);
      const raised = params.map(({ id }) => findCard(school, id));
      const rows = raised.map(({ baseId, star }) => starRow(baseId, star));
      for (const { baseId, star } of raised) starRow(baseId, star + 1);
      const picks = params.flatMap(({ costIds }) => costIds.flat());
      const count = needsOf(rows).length;
      for (const [index, { costIds }] of params.entries()) {
        openNeeds(school, needsOf(rows.slice(index, index + 1)), costIds.flat());
      }
      const price = merged(rows.flatMap((row) => amountsOf(row.costs)));
      const costs = payWithCards(school, player, { raised, picks, count, price });
      const prizes = raised.flatMap((card) => setStar(card, card.star + 1, player));
      const martialArtsVos = raised.map((card) => ({ ...card }));
      return { costs, costIds: cardIdsOf(picks), martialArtsVos, rewardResults: player.give(merged(prizes)) };
    },
    [Idx.ONE_KEY_STAR_UP](_state, { maId, upStar, num, costBaseIds, typeCostIds, allCostIds }, player) {
      const school = schoolOf(player);
      const card = findCard(school, maId);
      starRow(card.baseId, upStar);
      const sent = [costBaseIds, typeCostIds, allCostIds].flatMap((list) => list ?? []);
      const spent = cardIdsOf(sent);
      const equals = school.vos.filter(
        ({ id, baseId, star }) => id !== maId && baseId === card.baseId && star === card.star && !spent.includes(id),
      );
      const raised = [card, ...equals].slice(0, num);
      if (raised.length < num || upStar <= card.star) refuse(ErrorCode.NOT_ENOUGH);
      const rows = raised.flatMap(() => rowsBetween(card.baseId, card.star, upStar));
      const styled = Object.keys(player.stateOf(gemstone).gemstoneStyleInfo).map(Number);
      const inLineups = Object.values(player.stateOf(lineup).lineupInfos).flatMap((saved) => [
        ...Object.values(saved.mainSlot2Id),
        ...Object.values(saved.assistSlot2Id),
      ]);
      const kept = [...spent, ...raised.map(({ id }) => id), ...styled, ...inLineups];
      const spares = spareMaterials(school, itemsLeft(player, sent), kept);
      const made = makeUp(openNeeds(school, needsOf(rows), sent), spares);
      const picks = [...sent, ...made.picks];
      const price = merged([...rows, ...made.rows].flatMap((row) => amountsOf(row.costs)));
      const costs = payWithCards(school, player, { raised, picks, count: picks.length, price });
      // The cards that are made on the way rise, too.
      player.tell('MARTIAL_ARTS_STAR_UP', made.rows.length);
      const prizes = raised.flatMap((each) => setStar(each, upStar, player));
      const martialArtsVos = raised.map((each) => ({ ...each }));
      return { costs, costIds: cardIdsOf(picks), martialArtsVos, rewardResults: player.give(merged(prizes)) };
    },
    [Idx.RESET](_state, { maIds }, player) {
      const cards = maIds.map((id) => findCard(schoolOf(player), id));
      const refund = merged(cards.flatMap(levelRefund));
      for (const card of cards) Object.assign(card, { level: 1, stage: 1 });
      return player.trade(undefined, refund);
    },
    [Idx.MA_DECOMPOSE](_state, { maIds }, player) {
      const kinds = spendCards(schoolOf(player), maIds, player).map(({ baseId }) => MartialArtsConfigLO.get(baseId));
      return player.give(merged(kinds.flatMap((kind) => amountsOf(kind?.decomposeRewards))));
    },
    [Idx.MA_ROLLBACK](_state, { maIds }, player) {
      const school = schoolOf(player);
      const cards = maIds.map((id) => findCard(school, id));
      if (maIds.some((id) => isDeployed(school, id))) refuse('上阵的功法不可回退');
      const rows = cards.map(({ star }) => MartialArtsRollbackConfigLO.get(star) ?? refuse('该星级不可回退'));
      const refund = merged(
        cards.flatMap((card) => [
          ...starRefund(card),
          ...levelRefund(card),
          ...cultivationRefund(card),
          ...campRefund(school, card),
        ]),
      );
      const result = player.trade(
        rows.flatMap((row) => amountsOf(row.costItems)),
        refund,
      );
      for (const card of cards) {
        const drawn = { level: 1, stage: 1, star: firstStarOf(card), tierLv: 0, materialIds: {}, material2Num: {} };
        Object.assign(card, drawn);
        delete school.campInfoMap[card.id];
      }
      return result;
    },
  },
});
