import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, image, label } from '#ui/layout/pieces';
import { qulaityKIcon, showBuffName } from '../buffLook';
import { EndlessModule } from '../EndlessModule';
import type { EndlessBuffLvVo } from '../records';

const DemonTowerAdditionItem1H = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 0, w: 124, h: 124 }),
    descTF: label('', { x: 0, y: 8, w: 112, size: TypeSize.large }),
    levelTF: label('', { x: 0, y: -32, size: TypeSize.small, ...ON_PICTURE }),
    sameBox: backed(
      box({ x: 0, y: 56, w: 88, h: 32 }, { sameTF: label('可升级', { x: 0, y: 0, color: Look.paper, size: 22 }) }),
      LookPicture.ribbon,
    ),
    lightImg: image(LookPicture.selected, { x: 0, y: 0, w: 136, h: 136, stretch: true }),
  },
  { w: 124, h: 124 },
);

/** One buff on offer. */
@component('DemonTowerAdditionItem1')
export class DemonTowerAdditionItem1 extends DemonTowerAdditionItem1H {
  setData(buff: EndlessBuffLvVo, isPicked: boolean, onPick: () => void): void {
    this.iconImg.skin = qulaityKIcon(buff);
    showBuffName(this.descTF, buff);
    this.levelTF.text = `${buff.buffLv}级`;
    this.sameBox.visible = EndlessModule.ins.buffs.checkIsHaveSameBuff(buff);
    this.lightImg.visible = isPicked;
    this.setTap(onPick);
  }
}
