import type { Card, CardPush, MonthlyCardCommands, MonthlyCardInfo } from '#features/monthlyCard/records';
import { MonthlyCardModuleIdx as Idx } from '#net/protocol/MonthlyCardModuleIdx';
import { MonthlyCardConfigLO } from '#tables/shop/MonthlyCardConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { DAY_MS } from '../game/WorldClock';
import { mailUnclaimed } from './mail';
import { paidSince, placeOrder } from './order';

type Cards = { [Field in keyof MonthlyCardInfo]-?: NonNullable<MonthlyCardInfo[Field]> };

/** All but the monthly card itself last a lifetime. */
const daysOf = ({ id }: Card) => (id === 'NORMAL_CARD' ? 30 : 36_500);

export default feature<Cards, MonthlyCardCommands>({
  module: Idx.MODULE,
  state: () => ({ hadDailyRewards: [], monthlyDate: {}, monthlyCardChargeMoneys: {} }),
  stages: {
    veteran(cards, player) {
      cards.monthlyDate.NORMAL_CARD = player.world.now() + 28 * DAY_MS;
      cards.monthlyCardChargeMoneys.SUPER_CARD = paidSince(0, player);
    },
  },
  /** Each day of a card is paid for, so a reward that was not taken comes by mail. */
  newDay(cards, player) {
    const { hadDailyRewards, monthlyDate } = cards;
    const missed = MonthlyCardConfigLO.getAll().filter(
      ({ id }) => (monthlyDate[id] ?? 0) > player.world.now() && !hadDailyRewards.includes(id),
    );
    mailUnclaimed(
      player,
      '月卡每日奖励',
      missed.map(({ dailyRewards }) => ({ rewards: dailyRewards })),
    );
    cards.hadDailyRewards = [];
  },
  hears(cards, { what, amount }, player) {
    if (what !== 'CHARGE') return;
    const charged = cards.monthlyCardChargeMoneys;
    for (const card of MonthlyCardConfigLO.getAll()) {
      if (card.chargeMoney <= 0 || cards.monthlyDate[card.id]) continue;
      const sum = (charged[card.id] ?? 0) + amount;
      charged[card.id] = sum;
      player.push(Idx.MODULE, Idx.PUSH_MONTHLY_CARD_CHARGE, { [card.id]: sum });
      if (sum >= card.chargeMoney) activate(cards, card, player);
    }
  },
  privileges: ({ monthlyDate }, { world }) =>
    MonthlyCardConfigLO.getAll()
      .filter(({ id }) => (monthlyDate[id] ?? 0) > world.now())
      .flatMap(({ privileges }) => privileges ?? []),
  answers: {
    [Idx.BUY_MONTHLY_CARD](cards, { monthlyCardId }, player) {
      const card = MonthlyCardConfigLO.get(monthlyCardId) ?? refuse(ErrorCode.NOT_FOUND);
      return { order: placeOrder(player, card.chargeId, () => activate(cards, card, player)) };
    },
    [Idx.DRAW_MONTHLY_REWARD]({ hadDailyRewards, monthlyDate }, { cardId }, player) {
      if ((monthlyDate[cardId] ?? 0) <= player.world.now()) refuse('月卡已过期');
      if (hadDailyRewards.includes(cardId)) refuse('今日已领取');
      hadDailyRewards.push(cardId);
      return { cardId, rewardResults: player.give(MonthlyCardConfigLO.get(cardId)?.dailyRewards) };
    },
  },
});

function activate({ monthlyDate }: Cards, card: Card, player: Player): void {
  const chargeDate = Math.max(player.world.now(), monthlyDate[card.id] ?? 0) + daysOf(card) * DAY_MS;
  monthlyDate[card.id] = chargeDate;
  const push: CardPush = { monthlyCardId: card.id, chargeDate, rewardResult: player.give(card.buyRewards) };
  player.push(Idx.MODULE, Idx.PUSH_MONTHLY_CARD, push);
}
