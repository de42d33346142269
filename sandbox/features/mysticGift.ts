import type { MysticGiftCommands, MysticGiftInfo } from '#features/gifts/mystic/records';
import type { Id } from '#framework/requests/Commands';
import { MysticGiftModuleIdx as Idx } from '#net/protocol/MysticGiftModuleIdx';
import { MysticGiftConfigLO } from '#tables/gifts/MysticGiftConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { HOUR_MS } from '../game/WorldClock';
import { placeOrder } from './order';

interface Offers {
  gifts: MysticGiftInfo[];
  lastId: number;
}

/** Each type of packs, the block of the main line whose victory brings it, the last of a chapter, and for how long. */
const OCCASIONS = [
  { type: 'WANDERER', block: 20, hours: 2 },
  { type: 'TREASURE', block: 30, hours: 3 },
];

function addGifts(offers: Offers, type: string, player: Player): MysticGiftInfo[] {
  const { hours } = OCCASIONS.find((occasion) => occasion.type === type) ?? refuse(ErrorCode.NOT_FOUND);
  const endTime = player.world.now() + hours * HOUR_MS;
  const added = MysticGiftConfigLO.getMulti(['type'], [type]).map(({ id }) => ({
    id: ++offers.lastId,
    configId: id,
    endTime,
  }));
  offers.gifts.push(...added);
  return added;
}

function trigger(offers: Offers, type: string, player: Player): void {
  player.push(Idx.MODULE, Idx.PUSH_TRIGGER_GIFT, addGifts(offers, type, player));
}

function order(offers: Offers, giftId: Id, player: Player) {
  const gift = offers.gifts.find(({ id, endTime }) => id === giftId && endTime > player.world.now());
  const pack = MysticGiftConfigLO.get(gift?.configId ?? 0) ?? refuse(ErrorCode.NOT_FOUND);
  return placeOrder(player, pack.chargeGoodsId, () => {
    offers.gifts = offers.gifts.filter((each) => each !== gift);
    player.push(Idx.MODULE, Idx.PUSH_FINISH_GIFT, { id: giftId, rewardResults: player.give(pack.rewards) });
  });
}

export default feature<Offers, MysticGiftCommands>({
  module: Idx.MODULE,
  state: () => ({ gifts: [], lastId: 0 }),
  loginData: ({ gifts }, player) => ({ mysticGiftInfos: gifts.filter(({ endTime }) => endTime > player.world.now()) }),
  stages: {
    veteran(offers, player) {
      for (const { type } of OCCASIONS) addGifts(offers, type, player);
    },
  },
  hears(offers, { what, amount }, player) {
    const occasion = what === 'HANG_BLOCK' && OCCASIONS.find(({ block }) => block === amount);
    if (occasion && !player.stages.has('veteran')) trigger(offers, occasion.type, player);
  },
  answers: {
    [Idx.ORDER]: (offers, { giftId }, player) => order(offers, giftId, player),
    [Idx.PATCH_ORDER]: (offers, { giftId }, player) => order(offers, giftId, player),
    [Idx.DRAW_GIFT]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.CHOICE_REWARD]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.GIFT_POP_WINDOWS]() {},
    // Here a condition is the type of the packs.
    [Idx.GET_GIFT_INFO]: (offers, { condition }, player) => trigger(offers, condition, player),
  },
});
