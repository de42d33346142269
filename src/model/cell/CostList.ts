import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { followOwned } from '../followOwned';
import type { CostSOs } from '../reward/CostSOs';
import { CostItemComp } from './CostItemComp';

const SIZE = { w: 544, h: 40 };

const CostListH = bind(CBaseView, { priceBox: repeat(() => CostItemComp, { flow: 'row', ...SIZE, gap: 32 }) }, SIZE);

/** A price of several things, side by side. It follows what the player owns by itself. */
@component('CostList')
export class CostList extends CostListH {
  private costs: CostSOs | undefined;
  private times = 1;

  override regView(): void {
    followOwned(this, this.draw);
  }

  /** Shows `times` the price. */
  setCosts(costs: CostSOs | undefined, times = 1): void {
    this.costs = costs;
    this.times = times;
    this.draw();
  }

  private draw(): void {
    this.priceBox.show(this.costs?.list ?? [], (cell, cost) => cell.setTimes(cost, this.times));
  }
}
