import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, redDot, view } from '#ui/layout/pieces';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import { DartsModule } from '../DartsModule';
import { DartsStateMgr } from '../DartsStateMgr';
import { DartsDetailWin } from '../detail/DartsDetailWin';
import type { DartsRow } from '../rows';
import { DartsExpBar } from '../view/DartsExpBar';
import { cardProgress, weaponReward } from '../view/shown';

const CELL_Y = 16;

const DartsDeployItemH = bind(
  CBaseView,
  {
    rewardItem: view(() => RewardCell, { x: 0, y: CELL_Y }),
    lockBox: image('lock', { x: 0, y: CELL_Y, w: 48, h: 48 }),
    wearBox: image('seal_已装', { x: -40, y: 56, w: 56, h: 56 }),
    upgradeBox: image('badge_升', { x: 44, y: 58, w: 40, h: 40 }),
    levelTF: label('', { x: 48, y: -22, size: TypeSize.small, align: 'right', ...ON_PICTURE }),
    expBar: view(() => DartsExpBar, { x: 0, y: -58, w: 112 }),
    redImg: redDot({ x: 50, y: 66, visible: false }),
  },
  { w: 120, h: 156 },
);

/** A weapon on the deploy tab: a tap puts it on or takes it off, a long press describes it. */
@component('DartsDeployItem')
export class DartsDeployItem extends DartsDeployItemH {
  private shown: DartsRow | undefined;

  override onInit(): void {
    this.rewardItem.allowClick(false);
    const press = this.node.addComponent(LongPressBtn);
    press.onClick = () => this.onTap();
    press.onLongPressDown = () => this.inspect();
  }

  setData(row: DartsRow): void {
    const model = DartsModule.ins;
    const weapon = model.GetDartsData(row.id);
    this.shown = row;
    this.rewardItem.setData(weaponReward(row.id));
    this.rewardItem.alpha = weapon ? 1 : 0.45;
    this.lockBox.visible = !weapon;
    this.wearBox.visible = !!weapon && model.IsInDeploy(row.id) && !DartsStateMgr.ins.IsSelectDart(row.id);
    this.upgradeBox.visible = !!weapon?.IsCanUpgrade();
    this.levelTF.text = weapon ? `Lv.${weapon.level}` : '';
    this.expBar.show(cardProgress(row));
    this.redImg.visible = model.canMake(row);
    if (this.redImg.visible) DartsStateMgr.ins.addCompositeFragmentId(row.id);
  }

  private onTap(): void {
    const weapon = this.shown && DartsModule.ins.GetDartsData(this.shown.id);
    if (!weapon) this.inspect();
    else if (DartsModule.ins.IsInDeploy(weapon.code)) DartsStateMgr.ins.takeOffHandler(weapon.code);
    else DartsStateMgr.ins.takeOnHandler(weapon);
  }

  private inspect(): void {
    const { shown } = this;
    const state = DartsStateMgr.ins;
    if (!shown || state.IsSelectDart(shown.id)) return;
    if (DartsModule.ins.canMake(shown)) {
      state.addCompositeFragmentId(shown.id);
      state.getDartsCompositeFragmentIds();
    } else DartsDetailWin.openUI(shown);
  }
}
