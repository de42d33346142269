import { AdvertisementNetCmd } from '#features/advertisement/AdvertisementNetCmd';
import type { AdvertisementOffer } from '#features/advertisement/view/AdvertisementBtn';
import { purchasesToCover } from '#features/mall/buyCounts';
import { MallHelper } from '#features/mall/MallHelper';
import { MallNetCmd } from '#features/mall/MallNetCmd';
import { CommonBuyWin } from '#features/mall/view/CommonBuyWin';
import { App } from '#framework/App';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { LotteryNetCmd, type OnDrawn } from './LotteryNetCmd';
import type { LotteryPool } from './pools/LotteryPool';
import type { DrawRow } from './records';

/** A pool of martial arts, with what its tab and its results need of its manager. */
export interface DrawSource {
  readonly pool: LotteryPool;
  /** Tells the player when the pool has ended. */
  mayDraw(): boolean;
}

/** Draws the row, or offers what the player lacks for it. Of a pool that ends meanwhile no tickets are sold. */
export function drawOrBuy(row: DrawRow | undefined, onDrawn: OnDrawn, mayDraw = () => true): void {
  // A video that is being asked for ends in a draw of its own, which another one must not block.
  if (!row || AdvertisementNetCmd.ins.isAsking) return;
  if (LotteryNetCmd.ins.isLottery) App.tips.toast('正在招募中~~~');
  else if (row.costs?.isEnough() ?? true) LotteryNetCmd.ins.lottery(row, onDrawn);
  else {
    const goodsId = row.costMallId;
    const buy = (count: number) => {
      if (mayDraw()) MallNetCmd.ins.buyExchange(goodsId, count);
      else CommonBuyWin.closeUI();
    };
    MallHelper.ins.chehckBuyHandle(GoodsSettingLO.get(goodsId), 0, row.costs, buy);
  }
}

/** Whether the player has the price, or can buy what of it is missing. */
export function canDrawOrBuy(row: DrawRow | undefined): boolean {
  const ticket = row?.costs;
  if (!ticket || ticket.isEnough()) return !!row;
  const goods = GoodsSettingLO.get(row.costMallId);
  const lack = ticket.amount - (ticket.parser?.getTotalNum() ?? 0);
  return !!goods?.costs?.isEnough(false, purchasesToCover(goods, lack));
}

/** For guides to the large draw: a player with too few tickets for it is led to use them singly before buying any. */
export function drawsSingly(many: DrawRow | undefined, one: DrawRow | undefined): boolean {
  const isOwned = (row: DrawRow | undefined) => !!row && (row.costs?.isEnough() ?? true);
  return isOwned(one) && !isOwned(many);
}

/** The free row for a video. It is this pool's, whatever the player looks at when the video ends. */
export function advertisedDraw(pool: LotteryPool, onDrawn: OnDrawn, mayDraw = () => true): AdvertisementOffer {
  const row = pool.freeLotteryLo;
  return {
    type: row?.advertisement,
    mayWatch: () => !LotteryNetCmd.ins.isLottery && mayDraw(),
    onWatched: () => row && LotteryNetCmd.ins.lottery(row, onDrawn),
  };
}
