import type { PalaceContent, PalaceDrawn } from '#features/rebornPalace/records';
import { RebornPalaceBaseConfigLO } from '#tables/rebornPalace/RebornPalaceBaseConfigLO';
import { RebornPalaceCostConditionConfigLO } from '#tables/rebornPalace/RebornPalaceCostConditionConfigLO';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import { pushContent } from './activity';

export default activityType<Required<Omit<PalaceContent, 'tasks'>>>({
  type: 'REBORN_PALACE',
  content: () => ({ amount: 0, round: 1, draws: [] }),
  veteran({ id, content }) {
    Object.assign(content, { amount: 1350, draws: [id * 100 + 1] });
  },
  hears({ id, content }, { what, amount }, player) {
    if (what !== 'SPEND_CURRENCY_1') return;
    content.amount += amount;
    pushContent(player, id);
  },
  unclaimed: ({ id: activityId, content: { amount, draws } }) =>
    RebornPalaceCostConditionConfigLO.getMulti(['baseId'], [activityId]).filter(
      ({ id, costAmount }) => costAmount <= amount && !draws.includes(id),
    ),
  draw({ id: activityId, content }, { itemId }, player): PalaceDrawn {
    const layers = RebornPalaceCostConditionConfigLO.getMulti(['baseId'], [activityId]);
    const layer = layers.find(({ id }) => id === Number(itemId)) ?? refuse(ErrorCode.NOT_FOUND);
    if (content.draws.includes(layer.id) || content.amount < layer.costAmount) refuse('暂无可领取的奖励');
    content.draws.push(layer.id);

    // What was spent beyond the top counts for the next round.
    const hasNextRound = content.round < (RebornPalaceBaseConfigLO.get(activityId)?.roundLimit ?? 0);
    if (hasNextRound && content.draws.length === layers.length) {
      content.amount -= layers.at(-1)?.costAmount ?? 0;
      content.round++;
      content.draws = [];
    }
    return { rewardResults: player.give(layer.rewards), additional: content };
  },
});
