import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentDeployItem } from '../view/EquipmentDeployItem';

const EquipmentSlotViewH = bind(
  CBaseView,
  {
    emptyImg: image('dizuo_0', { w: 96, h: 96, alpha: 0.25 }),
    typeTF: label('', { color: Look.paper }),
    deployItem: view(() => EquipmentDeployItem),
  },
  { flow: 'stack', w: 104, h: 104 },
);

/** One of the twelve slots. Its node bears the slot's type; while it is empty it says what belongs there. */
@component('EquipmentSlotView')
export class EquipmentSlotView extends EquipmentSlotViewH {
  setData({ equipType, name }: { equipType: string; name: string }): void {
    this.node.name = equipType;
    this.deployItem.setData(EquipmentModule.ins.equipmentTypeVo(equipType));
    this.typeTF.text = this.deployItem.data ? '' : name;
  }
}
