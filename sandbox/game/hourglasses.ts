import { coverWait } from '#features/speedUp/speedUps';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { refuse } from './feature';
import type { Player } from './Player';
import { items } from './records';

/** Takes no more hourglasses than the wait until `endTime` needs, and none once it is over. */
export function spendHourglasses(player: Player, itemId: number, num: number, endTime: number) {
  const each = Number(ItemConfigLO.get(itemId)?.useContent);
  const count = Math.min(num, coverWait(endTime - player.world.now(), each).count);
  if (!(count > 0)) refuse('无需加速');
  return { costs: player.take(items(itemId, count)), minutes: count * each };
}
