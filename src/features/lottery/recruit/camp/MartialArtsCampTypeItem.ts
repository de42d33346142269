import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, image, redDot } from '#ui/layout/pieces';
import { MartialArtsCampTypeLotteryMgr } from '../pools/MartialArtsCampTypeLotteryMgr';

const SIZE = { w: 144, h: 400 };

const MartialArtsCampTypeItemH = bind(
  CBaseView,
  {
    btn: button(
      '',
      { ...SIZE, skin: '' },
      {
        bgImg: image('', { x: 0, y: 0, ...SIZE }),
        typeImg: image('', { x: 0, y: 0, w: 112, h: 224 }),
        redImg: redDot({ x: 52, y: 168 }),
      },
    ),
  },
  SIZE,
);

/** The hanging scroll of one weapon's pool. */
@component('MartialArtsCampTypeItem')
export class MartialArtsCampTypeItem extends MartialArtsCampTypeItemH {
  setData(type: string, isSelected: boolean, onTap: () => void): void {
    this.setTap(onTap, this.btn);
    this.bgImg.skin = isSelected ? 'img_gfzm_lianzixuanzhong' : 'img_gfzm_lianzi01';
    this.typeImg.skin = MartialArtsCampTypeLotteryMgr.typeIcon(type);
    this.typeImg.y = isSelected ? 32 : 8;
    this.typeImg.alpha = isSelected ? 1 : 0.7;
    this.redImg.visible = MartialArtsCampTypeLotteryMgr.ins.pool(type).isInviting;
  }
}
