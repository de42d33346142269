import type { AuctionCommands, Bidder, GoodsRecord, SiteRecord } from '#features/auction/records';
import type { Id } from '#framework/requests/Commands';
import { AuctionModuleIdx as Idx } from '#net/protocol/AuctionModuleIdx';
import { AuctionConfigValueLO } from '#tables/auction/AuctionConfigValueLO';
import { CAST } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, creditable } from '../game/records';
import { MINUTE_MS } from '../game/WorldClock';
import { SPOILS } from '../tables/famousBoss/spoils';
import { sendMail } from './mail';
import { baseVoOf } from './player';

const TYPE = 'FAMOUS_BOSS';
const BIDDING_MS = 30 * MINUTE_MS;
/** So long after the player's first bid for a goods a rival goes higher; the second bid stands. */
const RIVAL_MS = 4000;

interface Site extends SiteRecord {
  auctionItemInfos: GoodsRecord[];
}

/** Each player has a house of their own, with the cast as rivals. */
interface House {
  infos: Site[];
  contested: Id[];
}

const gold = (amount: number) => ({ type: 'CURRENCY', code: 1, amount });
const rivalFor = ({ id }: GoodsRecord): Bidder | undefined => CAST[(3 * Number(id)) % CAST.length]?.baseVo;
const leads = (goods: GoodsRecord, player: Player) => goods.belongPlayer?.id === player.id;
const updateOf = (goodsInfo: GoodsRecord) => ({ type: TYPE, goodsInfo });

const auction = feature<House, AuctionCommands>({
  module: Idx.MODULE,
  state: () => ({ infos: [], contested: [] }),
  loginData: ({ infos }) => ({ infos }),
  stages: {
    veteran(house, player) {
      const now = player.world.now();
      const lots = open(house, player, MINUTE_MS, now - 2 * MINUTE_MS).auctionItemInfos;
      for (const goods of lots.filter((_goods, index) => index % 3 === 1)) raise(goods, rivalFor(goods));
      for (const goods of lots.slice(-3)) Object.assign(goods, { deal: true, dealTime: now, endTime: now });
      for (const goods of lots.slice(-1)) raise(goods, rivalFor(goods));
    },
  },
  answers: {
    [Idx.GET_MODULE_INFO]: ({ infos }) => ({ infos }),
    [Idx.VIEW_AUCTION_RECORD]: (house) => lotsOf(house).filter(({ deal }) => deal),
    [Idx.ONCE_PRICE]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.BIDDING](house, { goodsId, curPrice }, player) {
      const goods = findOpen(house, goodsId);
      if (curPrice !== goods.curPrice.amount) refuse('价格已有变动，请重新出价');
      const costs = player.take(gold(curPrice + goods.addPrice));
      const rewardResults = refund(goods, player);
      raise(goods, baseVoOf(player));
      player.tell('AUCTION_BID');
      if (!house.contested.includes(goods.id)) {
        house.contested.push(goods.id);
        player.world.at(player.world.now() + RIVAL_MS, () => outbid(goods, player));
      }
      return { costs, rewardResults, itemInfo: updateOf(goods) };
    },
    [Idx.BUY_OUT_THE_AUCTION](house, { goodsId }, player) {
      const goods = findOpen(house, goodsId);
      const bought = lotsOf(house).filter((each) => each.buyOutTheAuctionPlayer?.id === player.id).length;
      const price = gold(AuctionConfigValueLO.BUY_OUT_THE_AUCTION_NEED * (bought + 1));
      const costs = player.take(price);
      const rewardResults = refund(goods, player);
      goods.belongPlayer = goods.buyOutTheAuctionPlayer = baseVoOf(player);
      Object.assign(goods, { curPrice: price, deal: true, dealTime: player.world.now() });
      return { costs, rewardResults, rewards: player.give(goods.item ?? []), itemInfo: updateOf(goods) };
    },
  },
});
export default auction;

/** Announces a new auction, whose goods can be looked at for a while before the bidding begins. */
export function startAuction(player: Player, previewMs = MINUTE_MS): void {
  player.push(Idx.MODULE, Idx.PUSH_AUCTION_START, open(player.stateOf(auction), player, previewMs));
}

function open(house: House, player: Player, previewMs: number, startTime = player.world.now()): Site {
  for (const running of house.infos) close(house, running, player);
  const readyTime = startTime + previewMs;
  const endTime = readyTime + BIDDING_MS;
  const auctionItemInfos = SPOILS.map(([thing, price], index) => ({
    id: index + 1,
    item: amountsOf(thing)[0],
    basePrice: gold(price),
    curPrice: gold(price),
    addPrice: price / 10,
    endTime,
    deal: false,
    sort: SPOILS.length - index,
  }));
  const site = { type: TYPE, curAuctionId: startTime, startTime, readyTime, endTime, auctionItemInfos };
  Object.assign(house, { infos: [site], contested: [] });
  player.world.at(endTime, () => close(house, site, player));
  return site;
}

function close(house: House, site: Site, player: Player): void {
  if (!house.infos.includes(site)) return;
  for (const goods of site.auctionItemInfos.filter(({ deal }) => !deal)) {
    Object.assign(goods, { deal: true, dealTime: player.world.now() });
    player.push(Idx.MODULE, Idx.PUSH_AUCTION_ITEM, updateOf(goods));
    if (leads(goods, player))
      sendMail(player, { title: '竞拍得手', content: '少侠所拍之物，现已送到。', rewards: goods.item ?? [] });
  }
  house.infos = [];
  player.push(Idx.MODULE, Idx.PUSH_AUCTION_END, TYPE);
}

function outbid(goods: GoodsRecord, player: Player): void {
  if (goods.deal) return;
  const rewardResults = refund(goods, player);
  raise(goods, rivalFor(goods));
  player.push(Idx.MODULE, Idx.PUSH_BE_BIDDING, creditable({ itemInfo: updateOf(goods), rewardResults }));
}

function raise(goods: GoodsRecord, bidder: Bidder | undefined): void {
  goods.curPrice = gold(goods.curPrice.amount + goods.addPrice);
  goods.belongPlayer = bidder;
}

function refund(goods: GoodsRecord, player: Player) {
  return leads(goods, player) ? player.give(goods.curPrice) : [];
}

function lotsOf({ infos }: House): GoodsRecord[] {
  return infos.flatMap((site) => site.auctionItemInfos);
}

function findOpen(house: House, goodsId: Id): GoodsRecord {
  return lotsOf(house).find(({ id, deal }) => `${id}` === `${goodsId}` && !deal) ?? refuse('该拍品已经落槌');
}
