import { component } from '#engine/scene/ClassRegistry';
import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat } from '#ui/layout/pieces';
import { EquipmentUIMgr } from '../EquipmentUIMgr';
import { EquipmentDelaoyCheckItem } from './EquipmentDelaoyCheckItem';

const EquipmentDelaoyFilterItemH = bind(
  CBaseView,
  { checkBox: repeat(() => EquipmentDelaoyCheckItem, { flow: 'row', gap: 0, w: 640, h: 72 }) },
  { w: 640, h: 72 },
);

/** The qualities to be decomposed. Ticking one ticks all below it; unticking takes back that one alone. */
@component('EquipmentDelaoyFilterItem')
export class EquipmentDelaoyFilterItem extends EquipmentDelaoyFilterItemH {
  /** Shows the qualities with nothing ticked. */
  show(): void {
    this.checkBox.show(EquipmentQualityConfigLO.getAll(), (check, row) => check.setData(row, () => this.toggle(check)));
  }

  curCheckQualitys(): number[] {
    return this.checkBox.items.filter((check) => check.checkState).map((check) => check.qualityId);
  }

  private toggle(tapped: EquipmentDelaoyCheckItem): void {
    if (tapped.checkState) tapped.checkState = false;
    else for (const check of this.checkBox.items) check.checkState ||= check.qualityId <= tapped.qualityId;
    EquipmentUIMgr.ins.equipmentFilter();
  }
}
