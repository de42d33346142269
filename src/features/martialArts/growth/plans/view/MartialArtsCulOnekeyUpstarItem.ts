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

/** One card of the quick plan. */
@component('MartialArtsCulOnekeyUpstarItem')
export class MartialArtsCulOnekeyUpstarItem extends MartialArtsCulOnekeyUpstarItemH {
  /** With `excluded` the player may leave the card out, and change its materials. */
  show(entry: PlanEntry, plan: StarPlan, excluded: Set<number> | undefined): void {
    this.costItem.x = excluded ? BESIDE_CHECK_BOX : 0;
    this.costItem.setOneKeyData(entry, plan, !!excluded);
    this.checkItem.visible = !!excluded;
    this.checkItem.isDefault = !excluded?.has(entry.id);
    this.checkItem.setHandler(this, (isTicked) => (isTicked ? excluded?.delete(entry.id) : excluded?.add(entry.id)));
  }
}
