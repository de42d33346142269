import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { MartialArtsCulCostItem } from '../../hub/MartialArtsCulCostItem';
import type { PlanEntry, StarPlan } from '../starPlans';

const MartialArtsCulOnekeyUpstarItemH = bind(
  CBaseView,
  {
    costItem: view(() => MartialArtsCulCostItem, { x: 0, y: 0 }),
    checkItem: view(() => SelectCheckItem, { x: -240, y: 0 }),
  },
  { frame: 'card', w: 560, h: 196 },
);

const BESIDE_CHECK_BOX = 32;

interface Tick {
  isTicked: boolean;
  onTick(isTicked: boolean): void;
}

/** One card of the quick plan. */
@component('MartialArtsCulOnekeyUpstarItem')
export class MartialArtsCulOnekeyUpstarItem extends MartialArtsCulOnekeyUpstarItemH {
  /** With a `tick` the player may leave the card out, and change its materials. */
  setData(entry: PlanEntry, plan: StarPlan, tick: Tick | undefined): void {
    this.costItem.x = tick ? BESIDE_CHECK_BOX : 0;
    this.costItem.setOneKeyData(entry, plan, !!tick);
    this.checkItem.visible = !!tick;
    if (!tick) return;
    this.checkItem.isDefault = tick.isTicked;
    this.checkItem.setHandler(this, tick.onTick);
  }
}
