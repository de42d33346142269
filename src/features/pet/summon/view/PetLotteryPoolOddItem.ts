import { component } from '#engine/scene/ClassRegistry';
import { allChances, plainPercent } from '#features/lottery/recruit/odds';
import type { OddsRow } from '#features/lottery/recruit/records';
import { oddsGroupOf } from '#features/lottery/recruit/view/OddsGroup';
import { PetLotteryPoolOddBox } from './PetLotteryPoolOddBox';

/** The companions of one quality, with their chances. */
@component('PetLotteryPoolOddItem')
export class PetLotteryPoolOddItem extends oddsGroupOf(() => PetLotteryPoolOddBox) {
  show(row: Pick<OddsRow, 'name' | 'odd' | 'rews' | 'pros'>): void {
    this.showGroup(row.name, plainPercent(row.odd), allChances(row));
  }
}
