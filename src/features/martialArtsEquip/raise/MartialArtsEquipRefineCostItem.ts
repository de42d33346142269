import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, label, view } from '#ui/layout/pieces';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import { EquipItems, type ItemRow } from '../model/EquipItems';
import { MartialArtsEquipRefineCostVoData } from '../model/MartialArtsEquipRefineCostVoData';

const COUNT = { x: -24, y: 52 };

const MartialArtsEquipRefineCostItemH = bind(
  CBaseView,
  {
    rewItem: view(() => RewardCell, { x: 0, y: 0 }),
    numDiImg: image(LookPicture.plate, { ...COUNT, w: 64, h: 32, stretch: true }),
    numTF: label('', { ...COUNT, w: 56, color: Look.paper }),
    expTF: label('', { x: 0, y: -72, size: TypeSize.small, color: Look.fadedInk }),
    clickBox: box({ x: 0, y: 0, w: 112, h: 112 }),
    jianBtn: box({ x: 52, y: 52, w: 64, h: 64 }, { jianImg: image('minus', { x: 0, y: 0, w: 44, h: 44 }) }),
  },
  { w: 152, h: 176 },
);

/** An experience item. A tap adds one to the choice or takes one back; holding does so every frame. */
@component('MartialArtsEquipRefineCostItem')
export class MartialArtsEquipRefineCostItem extends MartialArtsEquipRefineCostItemH {
  declare dataSource: ItemRow;
  private onChange: (() => void) | undefined;

  override onInit(): void {
    this.rewItem.allowClick(false);
    this.addPress(this.clickBox, true);
    this.addPress(this.jianBtn, false);
  }

  setData(onChange: () => void): void {
    this.onChange = onChange;
    this.rewItem.setData(EquipItems.ins.parserOf(this.dataSource));
    this.rewItem.setAmount(EquipItems.ins.ownedOf(this.dataSource));
    this.expTF.text = `经验+${this.dataSource.useContent}`;
  }

  showChosen(): void {
    const amount = MartialArtsEquipRefineCostVoData.ins.amount(this.dataSource.id);
    this.numTF.text = `${amount}`;
    this.numDiImg.visible = this.numTF.visible = this.jianBtn.visible = amount > 0;
  }

  private addPress(node: Node, isAdding: boolean): void {
    const press = node.addComponent(LongPressBtn);
    const repeat = () => {
      if (press.isLongPress && this.change(isAdding)) this.timer.frameOnce(1, this, repeat);
    };
    press.intervalTime = Number.POSITIVE_INFINITY;
    press.onClick = () => this.change(isAdding);
    press.onLongPressDown = repeat;
  }

  private change(isAdding: boolean): boolean {
    const isChanged = MartialArtsEquipRefineCostVoData.ins.costNum(this.dataSource, isAdding);
    this.onChange?.();
    return isChanged;
  }
}
