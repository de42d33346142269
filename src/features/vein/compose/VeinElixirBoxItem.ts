import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { VeinPointItemVo } from '../VeinPointItemVo';

const VeinElixirBoxItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 96, h: 96 }),
    rewardImg: image('', { x: 0, y: 0, w: 68, h: 68 }),
    addImg: image('img_common_tzs_jia', { x: 0, y: 0, w: 40, h: 40 }),
    downImg: image('icon_minus', { x: 32, y: 32, w: 32, h: 32 }),
    nameTF: label('', { x: 0, y: -60, w: 100, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 100, h: 100 },
);

/** One slot of the furnace. */
@component('VeinElixirBoxItem')
export class VeinElixirBoxItem extends VeinElixirBoxItemH {
  setData(kind: VeinPointItemVo | undefined, onSelect: () => void): void {
    const parser = kind?.reward.parser;
    this.setTap(onSelect);
    this.bgImg.skin = `img_common_ypzk0${parser ? parser.quality + 1 : 0}`;
    this.rewardImg.skin = parser?.getShowImg(120, 120) ?? '';
    this.nameTF.text = parser?.getName() ?? '';
    this.addImg.visible = !parser;
    this.downImg.visible = !!parser;
  }
}
