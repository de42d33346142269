import type { AuctionCommands, Bidder, GoodsRecord, SiteRecord } from '#features/auction/records';
import type { Id } from '#framework/requests/Commands';
import { AuctionModuleIdx as Idx } from '#net/protocol/AuctionModuleIdx';
import { AuctionConfigValueLO } from '#tables/auction/AuctionConfigValueLO';
import { CAST } from '../cast/cast';
import { seeCast } from '../cast/presence';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { amountsOf, creditable } from '../game/records';
import { MINUTE_MS } from '../game/WorldClock';
import { SPOILS } from '../tables/famousBoss/spoils';
import { sendMail } from './mail';
import { baseVoOf } from './player';

const TYPE = 'FAMOUS_BOSS';
const BIDDING_MS = 30 * MINUTE_MS;
/** How long after the player's first bid for a goods a rival goes higher; the second bid stands. */
const RIVAL_MS = 4000;

interface Site extends SiteRecord {
  auctionItemInfos: GoodsRecord[];
}

/** Players who were there when an auction was announced can bid for the same goods, with the cast as rivals. */
interface House {
  infos: Site[];
}

/** The goods for which a rival has bid higher. */
const newContested = () => new Set<GoodsRecord>();

const gold = (amount: number) => ({ type: 'CURRENCY', code: 1, amount });
const rivalFor = ({ id }: GoodsRecord): Bidder | undefined => CAST[(3 * Number(id)) % CAST.length]?.baseVo;
const leads = (goods: GoodsRecord, player: Player) => goods.belongPlayer?.id === player.id;
const updateOf = (goodsInfo: GoodsRecord) => ({ type: TYPE, goodsInfo });

const auction = feature<House, AuctionCommands>({
  module: Idx.MODULE,
  state: () => ({ infos: [] }),
  stages: {
    veteran(house, player) {
      const now = player.world.now();
      const [running] = sitesIn(player.world);
      house.infos = [running ?? open(player.world, MINUTE_MS, now - 2 * MINUTE_MS)];
      if (running) return;
      const lots = lotsOf(house);
      for (const goods of lots.filter((_goods, index) => index % 3 === 1)) letRivalBid(goods, player.world);
      for (const goods of lots.slice(-3)) Object.assign(goods, { deal: true, dealTime: now, endTime: now });
      for (const goods of lots.slice(-1)) letRivalBid(goods, player.world);
    },
  },
  answers: {
    [Idx.GET_MODULE_INFO]: ({ infos }) => ({ infos }),
    [Idx.VIEW_AUCTION_RECORD]: (house) => lotsOf(house).filter(({ deal }) => deal),
    [Idx.ONCE_PRICE]: () => refuse(ErrorCode.NOT_HERE),
    [Idx.BIDDING](house, { goodsId, curPrice }, player) {
      const goods = findOpen(house, goodsId);
      if (curPrice !== goods.curPrice.amount) refuse('价格已有变动，请重新出价');
      const costs = player.stake(gold(curPrice + goods.addPrice));
      const rewardResults = replaceLeader(goods, player.world, () => raise(goods, baseVoOf(player)), player);
      player.tell('AUCTION_BID');
      const contested = player.world.shared(newContested);
      if (!contested.has(goods)) {
        contested.add(goods);
        player.world.at(player.world.now() + RIVAL_MS, () => outbid(goods, player.world));
      }
      return { costs, rewardResults, itemInfo: updateOf(goods) };
    },
    [Idx.BUY_OUT_THE_AUCTION](house, { goodsId }, player) {
      const goods = findOpen(house, goodsId);
      const bought = lotsOf(house).filter((each) => each.buyOutTheAuctionPlayer?.id === player.id).length;
      const price = gold(AuctionConfigValueLO.BUY_OUT_THE_AUCTION_NEED * (bought + 1));
      const costs = player.take(price);
      const buyer = baseVoOf(player);
      const sold = { belongPlayer: buyer, buyOutTheAuctionPlayer: buyer, curPrice: price, deal: true };
      const settle = () => Object.assign(goods, { ...sold, dealTime: player.world.now() });
      const rewardResults = replaceLeader(goods, player.world, settle, player);
      return { costs, rewardResults, rewards: player.give(goods.item ?? []), itemInfo: updateOf(goods) };
    },
  },
});
export default auction;

/** Announces a new auction, whose goods can be looked at for a while before the bidding begins. */
export function startAuction(player: Player, previewMs = MINUTE_MS): void {
  const { world } = player;
  const house = player.stateOf(auction);
  for (const running of house.infos) close(running, world);
  const announced = sitesIn(world).find(({ startTime }) => startTime === world.now());
  const site = announced ?? open(world, previewMs);
  house.infos = [site];
  player.push(Idx.MODULE, Idx.PUSH_AUCTION_START, site);
}

function open(world: GameWorld, previewMs: number, startTime = world.now()): Site {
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
  world.at(endTime, () => close(site, world));
  return site;
}

function sitesIn(world: GameWorld): Site[] {
  return world.allPlayers().flatMap((each) => each.stateOf(auction).infos);
}

function close(site: Site, world: GameWorld): void {
  const bidders = world.allPlayers().filter((each) => each.stateOf(auction).infos.includes(site));
  for (const goods of site.auctionItemInfos.filter(({ deal }) => !deal && bidders.length > 0)) {
    Object.assign(goods, { deal: true, dealTime: world.now() });
    for (const bidder of bidders) {
      bidder.push(Idx.MODULE, Idx.PUSH_AUCTION_ITEM, updateOf(goods));
      if (!leads(goods, bidder)) continue;
      bidder.tell('SPEND_CURRENCY_1', goods.curPrice.amount);
      sendMail(bidder, {
        title: '竞拍得手',
        content: `少侠出价${goods.curPrice.amount}元宝，拍得此物。`,
        rewards: goods.item ?? [],
      });
    }
  }
  for (const bidder of bidders) {
    bidder.stateOf(auction).infos = [];
    bidder.push(Idx.MODULE, Idx.PUSH_AUCTION_END, TYPE);
  }
}

function outbid(goods: GoodsRecord, world: GameWorld): void {
  if (!goods.deal) replaceLeader(goods, world, () => letRivalBid(goods, world));
}

function letRivalBid(goods: GoodsRecord, world: GameWorld): void {
  const rival = rivalFor(goods);
  seeCast(world, rival?.id ?? '');
  raise(goods, rival);
}

/** Gives the stake back to the one who led until now: with the answer if it is `by`, else by a push. */
function replaceLeader(goods: GoodsRecord, world: GameWorld, replace: () => void, by?: Player) {
  const former = world.allPlayers().find((each) => leads(goods, each));
  const rewardResults = former?.give(goods.curPrice) ?? [];
  replace();
  const itemInfo = updateOf(goods);
  for (const each of world.allPlayers()) {
    if (each === by || !lotsOf(each.stateOf(auction)).includes(goods)) continue;
    if (each === former) each.push(Idx.MODULE, Idx.PUSH_BE_BIDDING, creditable({ itemInfo, rewardResults }));
    else each.push(Idx.MODULE, goods.deal ? Idx.PUSH_AUCTION_ITEM : Idx.PUSH_UPDATE_AUCTION_ITEM, itemInfo);
  }
  return former === by ? rewardResults : [];
}

function raise(goods: GoodsRecord, bidder: Bidder | undefined): void {
  goods.curPrice = gold(goods.curPrice.amount + goods.addPrice);
  goods.belongPlayer = bidder;
}

function lotsOf({ infos }: House): GoodsRecord[] {
  return infos.flatMap((site) => site.auctionItemInfos);
}

function findOpen(house: House, goodsId: Id): GoodsRecord {
  return lotsOf(house).find(({ id, deal }) => `${id}` === `${goodsId}` && !deal) ?? refuse('该拍品已经落槌');
}
