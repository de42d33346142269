import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

export const hints: Hints = {
  withoutButton: { 'no auction has a fixed price': 'Auction.ONCE_PRICE' },
  windows: { AuctionGoodsList: journey('FAMOUS_BOSS_AUCTION', 'recordBtn') },
};
