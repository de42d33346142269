import { component } from '#engine/scene/ClassRegistry';
import type { TableRow } from '#tables/core/TableRow';
import type { VeinInfoConfigLO } from '#tables/vein/VeinInfoConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { box, button, image, label, progress, repeat, title } from '#ui/layout/pieces';
import { bonusText } from '../attrTexts';
import { VeinModule } from '../VeinModule';
import { VeinNetCmd } from '../VeinNetCmd';
import { VeinTextItem } from '../view/VeinTextItem';

const VeinQJPointItemH = bind(
  CBaseView,
  {
    titleTF: title('', { x: -136, y: 40, size: 28, color: Look.cinnabar }),
    attrContentBox: repeat(() => VeinTextItem, { x: -136, y: -20, gap: 0 }),
    conditionTF: label('', { x: 144, y: 40, size: TypeSize.small, color: Look.fadedInk }),
    progressBox: box(
      { x: 144, y: -16 },
      {
        progress: progress({ x: 0, y: 0, w: 208 }),
        progressTF: label('', { x: 0, y: 0, size: TypeSize.small, ...ON_PICTURE }),
      },
    ),
    activedImg: image('seal_已激活', { x: 144, y: -20, scale: 0.8 }),
    actvieBtn: button('激活', { main: true, x: 144, y: -20, w: 176, h: 72 }),
  },
  { frame: 'card', w: 560, h: 144 },
);

/** One QJ bonus. Those far ahead keep their numbers secret. */
@component('VeinQJPointItem')
export class VeinQJPointItem extends VeinQJPointItemH {
  declare dataSource: TableRow<typeof VeinInfoConfigLO>;

  override onShow(): void {
    this.addClick(this.actvieBtn, () => VeinNetCmd.ins.ciVein(this.dataSource.id));
  }

  show(isTold: boolean): void {
    const { id, needPoint, fixedValues = [] } = this.dataSource;
    const points = VeinModule.ins.QJPoint;
    const isReached = isTold && points >= needPoint;
    this.titleTF.text = this.dataSource.title;
    this.progress.progress = isTold && !isReached ? points / needPoint : 0;
    this.progressTF.text = isTold ? `${points}/${needPoint}` : '???/???';
    this.conditionTF.text = `奇针点达到${isTold ? needPoint : '???'}点`;
    this.progressBox.visible = !isReached;
    this.activedImg.visible = VeinModule.ins.isVeinActive(id);
    this.actvieBtn.visible = isReached && !VeinModule.ins.isVeinActive(id);
    this.attrContentBox.show(fixedValues, (line, attr) => line.setData(bonusText(attr, isTold ? undefined : '???%')));
  }
}
