import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, spine, view } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import { EquipmentModule } from '../EquipmentModule';
import { EquipmentDeployItem } from '../view/EquipmentDeployItem';

const EquipmentSlotViewH = bind(
  CBaseView,
  {
    emptyImg: image('dizuo_0', { w: 96, h: 96, alpha: 0.25 }),
    typeTF: label('', { color: Look.paper }),
    deployItem: view(() => EquipmentDeployItem),
    flashSpine: spine('', { scale: 0.5, visible: false }),
  },
  { flow: 'stack', w: 104, h: 104 },
);

const CAPTIONS: Readonly<Record<string, string>> = {
  WEAPON: '兵刃',
  HELMET: '头盔',
  ARMOR: '战甲',
  SHIELD: '盾牌',
  GLOVE: '手甲',
  SHOES: '战靴',
  SHOULDER: '肩甲',
  WRISTBAND: '护腕',
  BELT: '腰带',
  PANTS: '胫甲',
  NECKLACE: '项链',
  JEWELRY: '宝珠',
};

/** One of the twelve slots. Its node bears the slot's type; while it is empty it says what belongs there. */
@component('EquipmentSlotView')
export class EquipmentSlotView extends EquipmentSlotViewH {
  /** The soul and the refine level that the player sees here. */
  private seen: string | undefined;

  override onHide(): void {
    this.seen = undefined;
    this.flashSpine.visible = false;
  }

  /** A new soul, or a higher level, comes with a flash. */
  setData(equipType: string): void {
    const soul = EquipmentModule.ins.equipmentTypeVo(equipType);
    const present = `${soul?.id}:${EquipmentModule.ins.equipmentSlotLevel(equipType)}`;
    if (this.seen !== undefined && this.seen !== present) void playOnce(this.flashSpine, 'fx_zhuangbei_jihuo', 'enter');
    this.seen = present;
    this.node.name = equipType;
    this.deployItem.setData(soul);
    this.typeTF.text = soul ? '' : (CAPTIONS[equipType] ?? '');
  }
}
