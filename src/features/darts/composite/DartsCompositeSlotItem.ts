import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { DartsStateMgr } from '../DartsStateMgr';
import { type DartsRow, placeCostOf } from '../rows';
import { MIDDLE } from '../view/pieces';
import { fragmentReward } from '../view/shown';

const DartsCompositeSlotItemH = bind(
  CBaseView,
  {
    groundImg: image('img_pz_0', { ...MIDDLE, w: 110, h: 110 }),
    item: view(() => RewardCell, MIDDLE),
    subImg: image('minus', { x: -44, y: 44, w: 40, h: 40 }),
  },
  { w: 112, h: 112 },
);

/** One place of a combination; a tap empties it. */
@component('DartsCompositeSlotItem')
export class DartsCompositeSlotItem extends DartsCompositeSlotItemH {
  private index = -1;

  get config(): DartsRow | undefined {
    return DartsStateMgr.ins.GetComposite(this.index);
  }

  override onInit(): void {
    this.item.allowClick(false);
    this.addClick(this, () => this.config && DartsStateMgr.ins.SubTempComposite(this.index));
  }

  setData(index: number): void {
    this.index = index;
    const { config } = this;
    this.item.visible = this.subImg.visible = !!config;
    this.item.setData(config && fragmentReward(config.id, placeCostOf(config.quality)));
  }
}
