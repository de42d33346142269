import { component } from '#engine/scene/ClassRegistry';
import { AttrTextItem } from '#model/attribute/view/AttrTextItem';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { EquipModule } from '../../EquipModule';
import { BETTER_ARROW, WORSE_ARROW } from '../detailSheet';

const EquipDetailAttrItemH = bind(AttrTextItem, { stateImg: image('', { x: 120, y: 0 }) });

/** An attribute of a piece of gear, with a mark that compares it with the piece that the player wears. */
@component('EquipDetailAttrItem', 'AttrCompareItem')
export class EquipDetailAttrItem extends EquipDetailAttrItemH {
  override show(equipType = 0, isBase = true, compares = false): void {
    super.show();
    this.stateImg.visible = compares;
    const attr = this.dataSource;
    if (!compares || !attr) return;
    const worn = EquipModule.ins.oldEquip(equipType)?.equipAttr(isBase, attr.type);
    this.stateImg.skin = markOf(attr.value, worn?.value);
    const scale = worn ? 0.6 : 0.8;
    this.stateImg.scaleXY(scale, scale);
  }

  /** Shows the attribute without a comparison. */
  setData(): void {
    this.show();
  }
}

function markOf(value: number, worn: number | undefined): string {
  if (worn === undefined) return 'img_zb_xinhuode';
  if (worn === value) return '';
  return worn < value ? BETTER_ARROW : WORSE_ARROW;
}
