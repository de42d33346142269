import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label, view } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import { DartsStateMgr } from '../DartsStateMgr';
import { type DartsRow, placeCostOf } from '../rows';
import { fragmentReward } from '../view/shown';

const DartsCompositeItemH = bind(
  CBaseView,
  {
    item: view(() => RewardCell, { x: 0, y: 16 }),
    gouBox: image('badge_选', { x: -40, y: 56, w: 40, h: 40 }),
    amountTF: label('', { x: 0, y: -56, w: 120 }),
  },
  { w: 120, h: 152 },
);

/** The spare fragments of one weapon; a tap puts some into the next place. */
@component('DartsCompositeItem')
export class DartsCompositeItem extends DartsCompositeItemH {
  private shown: DartsRow | undefined;

  override onInit(): void {
    this.item.allowClick(false);
    this.addClick(this, this.add);
  }

  setData(row: DartsRow): void {
    const owned = DartsModule.ins.GetDartsFragmentAmount(row.id);
    const used = DartsStateMgr.ins.GetCompositeNum(row.id) * placeCostOf(row.quality);
    this.shown = row;
    this.item.setData(fragmentReward(row.id));
    this.gouBox.visible = used > 0;
    this.amountTF.text = used > 0 ? `${used}/${owned}` : `${owned}`;
  }

  private add(): void {
    if (this.shown && DartsStateMgr.ins.canPlace(this.shown)) DartsStateMgr.ins.AddTempComposite(this.shown);
  }
}
