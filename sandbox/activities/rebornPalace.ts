import type { PalaceContent, PalaceDrawn } from '#features/rebornPalace/records';
import { RebornPalaceBaseConfigLO } from '#tables/rebornPalace/RebornPalaceBaseConfigLO';
import { RebornPalaceCostConditionConfigLO } from '#tables/rebornPalace/RebornPalaceCostConditionConfigLO';
import { pushContent } from '../features/activity';
import { activityType } from '../game/activityType';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';

type Palace = Required<Omit<PalaceContent, 'tasks'>>;

const layersOf = (activityId: number) => RebornPalaceCostConditionConfigLO.getMulti(['baseId'], [activityId]);

/** What was spent beyond the top counts for the next round, if there is one. */
function roundAfter(activityId: number, { amount, round }: Palace): Palace | undefined {
  const beyond = amount - (layersOf(activityId).at(-1)?.costAmount ?? 0);
  const isLast = round >= (RebornPalaceBaseConfigLO.get(activityId)?.roundLimit ?? 0);
  return isLast || beyond < 0 ? undefined : { amount: beyond, round: round + 1, draws: [] };
}

/** The layers that are reached and not claimed, in this round and in the next ones. */
function layersDue(activityId: number, content: Palace): ReturnType<typeof layersOf> {
  const { amount, draws } = content;
  const due = layersOf(activityId).filter(({ id, costAmount }) => costAmount <= amount && !draws.includes(id));
  const next = roundAfter(activityId, content);
  return next ? [...due, ...layersDue(activityId, next)] : due;
}

export default activityType<Palace>({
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
  unclaimed: ({ id, content }) => layersDue(id, content),
  draw({ id: activityId, content }, { itemId }, player): PalaceDrawn {
    const layers = layersOf(activityId);
    const layer = layers.find(({ id }) => id === Number(itemId)) ?? refuse(ErrorCode.NOT_FOUND);
    if (content.draws.includes(layer.id) || content.amount < layer.costAmount) refuse('暂无可领取的奖励');
    content.draws.push(layer.id);

    if (content.draws.length === layers.length) Object.assign(content, roundAfter(activityId, content));
    return { rewardResults: player.give(layer.rewards), additional: content };
  },
});
