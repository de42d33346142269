import type { BargainContent, CardParams, CutAKnifeCommands, CutPush, Helper } from '#features/cutAKnife/records';
import type { Id } from '#framework/requests/Commands';
import { CutAKnifeModuleIdx as Idx } from '#net/protocol/CutAKnifeModuleIdx';
import { CutAKnifeConfigLO } from '#tables/smallEvents/CutAKnifeConfigLO';
import bargainType, { cutPrice, newBargain, priceOf, roomOf } from '../activities/bargain';
import type { CastMember } from '../cast/CastMember';
import { CAST } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { BARGAIN } from '../tables/smallEvents/activities';
import { activityOf } from './activity';
import { say, speakerOf } from './chat';

const WORLD = 1;
/** After a card, the cast comes to help, and one of them asks for help in turn. */
const HELP_AFTER_MS = [3000, 8000, 15_000];
const ASK_AFTER_MS = 5000;
/** What a player gets for helping for the first time. */
const HELPER_TITLE = [{ type: 'TITLE', code: 4, amount: 1 }] as const;

interface Card {
  activityId: number;
  bargain: BargainContent;
  expiresAt: number;
  /** The player who asks for help; left out for one of the cast. */
  owner?: Player;
}

/** The bargain cards by their cut id, which counts from 1. */
const newCards = (): Card[] => [];

export default feature<{ hasHelped: boolean }, CutAKnifeCommands>({
  module: Idx.MODULE,
  state: () => ({ hasHelped: false }),
  loginData: () => ({}),
  stages: {
    veteran: (_state, player) => postCastCard(player, 21),
  },
  answers: {
    [Idx.SEND_CUT_CHAT](_state, { activityId, channelId }, player) {
      const { world } = player;
      const card = post(player, player, { activityId, channel: channelId });
      for (const delayMs of HELP_AFTER_MS) world.at(world.now() + delayMs, () => castHelps(card));
      world.at(world.now() + ASK_AFTER_MS, () => postCastCard(player, 20 + (world.shared(newCards).length % 30)));
    },
    [Idx.HELP_CUT](state, { cutId }, player) {
      const card = player.world.shared(newCards)[Number(cutId) - 1] ?? refuse(ErrorCode.NOT_FOUND);
      const { activityId, bargain } = card;
      if (player.world.now() > card.expiresAt) refuse(ErrorCode.BARGAIN_EXPIRED);
      if (bargain.playerIds?.[player.id]) refuse(ErrorCode.BARGAIN_HELPED);
      if (bargain.buyTime) refuse(ErrorCode.BARGAIN_BOUGHT);
      if (roomOf(activityId, bargain) <= 0) refuse(ErrorCode.BARGAIN_LOWEST);
      const curPrice = priceOf(bargain);
      const rewardResults = state.hasHelped ? [] : player.give(HELPER_TITLE);
      state.hasHelped = true;
      return { cut: help(card, player), curPrice, rewardResults };
    },
    [Idx.BUY_GOODS](_state, { activityId }, player) {
      const { id, content } = activityOf(player, bargainType, activityId);
      if (content.buyTime) refuse(ErrorCode.BARGAIN_BOUGHT);
      const bought = player.trade([priceOf(content)], CutAKnifeConfigLO.get(id)?.rewards);
      content.buyTime = player.world.now();
      return bought;
    },
  },
});

/** The one of the cast at `place` asks the world for help, with a bargain that may be past it. */
export function postCastCard(reader: Player, place: number, fault?: 'expired' | 'bought' | 'lowest'): void {
  const member = CAST[place] ?? refuse(ErrorCode.NOT_FOUND);
  const card = post(reader, member, { activityId: BARGAIN, channel: WORLD });
  for (const helper of CAST.slice(0, fault === 'lowest' ? 20 : 2)) help(card, helper);
  if (fault === 'expired') card.expiresAt = 0;
  if (fault === 'bought') card.bargain.buyTime = reader.world.now();
}

/** The cast's bargains end with that of `player`. */
function post(player: Player, owner: Player | CastMember, to: { activityId: Id; channel: number }): Card {
  const { world } = player;
  const { id: activityId, content, endTime } = activityOf(player, bargainType, to.activityId);
  const expiresAt = world.now() + (CutAKnifeConfigLO.get(activityId)?.duration ?? 0) * MINUTE_MS;
  const card: Card =
    owner === player
      ? { activityId, expiresAt, bargain: content, owner: player }
      : { activityId, expiresAt, bargain: newBargain(activityId) };
  const params = { id: world.shared(newCards).push(card), activityId, endTime } satisfies CardParams;
  say(world, { ...speakerOf(owner), channel: to.channel, content: '就差少侠这一刀了！', type: 'CUT_A_KNIFE', params });
  return card;
}

function castHelps(card: Card): void {
  const { activityId, bargain } = card;
  const member = CAST.find(({ id }) => !bargain.playerIds?.[id]);
  if (member && !bargain.buyTime && roomOf(activityId, bargain) > 0) help(card, member);
}

function help({ activityId, bargain, owner }: Card, { id, name }: Helper): number {
  const cut = cutPrice(activityId, bargain, { id, name });
  owner?.push(Idx.MODULE, Idx.PUSH_FINISH_CUT, { cut, help: { id, name } } satisfies CutPush);
  return cut;
}
