import { component } from '#engine/scene/ClassRegistry';
import { plainPercent, shownChances } from '../odds';
import type { OddsRow } from '../records';
import { oddsGroupOf } from '../view/OddsGroup';
import { WishLotteryOddItem } from '../view/WishLotteryOddItem';

/** The martial arts of one quality, with their chances. */
@component('MartialArtsLotteryPoolOddItem')
export class MartialArtsLotteryPoolOddItem extends oddsGroupOf(() => WishLotteryOddItem) {
  show(row: OddsRow): void {
    this.showGroup(row.name, plainPercent(row.odd), shownChances(row));
  }
}
