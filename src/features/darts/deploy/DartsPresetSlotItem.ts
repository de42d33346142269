import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { DartsModule } from '../DartsModule';
import { NO_WEAPON } from '../dartsTypes';
import type { SlotRow } from '../rows';
import { fillPresetMenu } from '../view/actions';
import { MIDDLE } from '../view/pieces';
import { weaponReward } from '../view/shown';

const DartsPresetSlotItemH = bind(
  CBaseView,
  {
    rewardItem: view(() => RewardCell, { x: -216, y: 0, scale: 0.8 }),
    nameTF: label('', { x: -152, y: 0, align: 'left', size: TypeSize.large }),
    descTF: label('', { ...MIDDLE, color: Look.fadedInk }),
    menu: view(() => CommonSelectMenuButton, { x: 156, y: 0 }),
  },
  { frame: 'card', w: 560, h: 120 },
);

/** The weapon of one slot, and the moment that the player is choosing for it. */
@component('DartsPresetSlotItem')
export class DartsPresetSlotItem extends DartsPresetSlotItemH {
  code = NO_WEAPON;
  presetId = 0;

  override onHide(): void {
    this.code = NO_WEAPON;
  }

  setData(slot: SlotRow): void {
    const weapon = DartsModule.ins.GetSlotData(slot.id);
    const code = weapon?.code ?? NO_WEAPON;
    // A timing that the player has chosen outlasts a reconnection.
    if (code !== this.code) this.presetId = weapon?.presetId ?? 0;
    this.code = code;
    this.rewardItem.visible = this.menu.visible = !!weapon;
    this.rewardItem.setData(weapon && weaponReward(weapon.code));
    this.nameTF.text = weapon?.lo.name ?? '';
    this.descTF.text = weapon ? '' : '未装配';
    fillPresetMenu(this.menu, (presetId) => {
      this.presetId = presetId;
    });
    this.menu.showKeySelect(this.presetId);
  }
}
