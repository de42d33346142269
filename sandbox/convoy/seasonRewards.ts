import { extraRewardsOf } from '#features/convoy/ConvoyCart';
import type { GuardCorpsGoodsRecord } from '#features/convoy/records';
import { RankType } from '#features/ranking/RankType';
import type { Id } from '#framework/requests/Commands';
import { GuardCorpsRankConfigLO } from '#tables/convoy/GuardCorpsRankConfigLO';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { GuardPlayerRankConfigLO } from '#tables/convoy/GuardPlayerRankConfigLO';
import { sendMail } from '../features/mail';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, merged } from '../game/records';
import { guildOf } from '../guild/guilds';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { GROUP } from '../tables/convoy/convoys';
import { recordOf, roadOf } from './ConvoyRoad';

/** Pays the rewards for the player's own place and for that of the guild. */
export function payPlaces(player: Player): void {
  const title = '押镖赛季奖励';
  mailPlaceReward(player, {
    type: RankType.GUARD_PLAYER,
    rows: GuardPlayerRankConfigLO.getMulti(['group'], [GROUP]),
    title,
    greeting: '本季押镖，少侠功勋名列',
  });
  if (!guildOf(player)) return;
  mailPlaceReward(player, {
    type: RankType.GUARD_CORPS,
    rows: GuardCorpsRankConfigLO.getMulti(['group'], [GROUP]),
    title,
    greeting: '本季押镖，贵帮功勋名列',
  });
}

/** The rewards can't be reached after the season: what nobody has claimed comes by mail. */
export function payConvoys(
  player: Player,
  { guardGoodsIds, drawGoodsId }: { guardGoodsIds: readonly Id[]; drawGoodsId: Id[] },
): void {
  const guild = guildOf(player);
  const due = (guild ? roadOf(player.world).of(guild).carts : [])
    .map(recordOf)
    .filter(({ goodsId }) => guardGoodsIds.includes(goodsId) && !drawGoodsId.includes(goodsId));
  if (due.length === 0) return;
  drawGoodsId.push(...due.map(({ goodsId }) => goodsId));
  sendMail(player, {
    title: '押镖酬劳',
    content: `本季尚有${due.length}趟镖银未领，特此送上。`,
    rewards: merged(due.flatMap(loadOf)),
  });
}

/** What a convoy brings to those who have escorted it. */
export function loadOf({ baseId, curHp = 0 }: GuardCorpsGoodsRecord): Amount[] {
  const row = GuardGoodsConfigLO.get(baseId);
  const extra = extraRewardsOf(baseId, (curHp / (row?.hp ?? 1)) * 100);
  return [...amountsOf(row?.lowRewards), ...amountsOf(extra)];
}
