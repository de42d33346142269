import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { DartsModule } from '../DartsModule';
import { DartsStateMgr } from '../DartsStateMgr';
import { DartsSlotState } from '../dartsTypes';
import type { SlotRow } from '../rows';
import { MIDDLE } from '../view/pieces';
import { weaponReward } from '../view/shown';

const DartsDeploySlotItemH = bind(
  CBaseView,
  {
    groundImg: image('img_pz_0', { ...MIDDLE, w: 110, h: 110 }),
    jiaBox: image('plus', { ...MIDDLE, w: 48, h: 48 }),
    lockBox: image('lock', { ...MIDDLE, w: 48, h: 48 }),
    rewardItem: view(() => RewardCell, MIDDLE),
    nameTF: label('', { x: 0, y: -58, anchorY: 1, w: 120, wrap: true, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 120, h: 120 },
);

/** A slot: a tap gives it the weapon that waits, or empties it. */
@component('DartsDeploySlotItem')
export class DartsDeploySlotItem extends DartsDeploySlotItemH {
  private slot: SlotRow | undefined;

  override onInit(): void {
    this.rewardItem.allowClick(false);
    this.addClick(this, () => this.slot && DartsStateMgr.ins.onSlotPutInHandler(this.slot));
  }

  setData(slot: SlotRow): void {
    const state = DartsModule.ins.GetSlotState(slot);
    const weapon = state === DartsSlotState.USED ? DartsModule.ins.GetSlotData(slot.id) : undefined;
    this.slot = slot;
    this.lockBox.visible = state === DartsSlotState.LOCKED;
    this.jiaBox.visible = state === DartsSlotState.EMPTY;
    this.rewardItem.visible = !!weapon;
    this.rewardItem.setData(weapon && weaponReward(weapon.code));
    this.nameTF.text = this.lockBox.visible ? ConditionMgr.conditionDesc(slot.conditionId) : (weapon?.lo.name ?? '');
  }
}
