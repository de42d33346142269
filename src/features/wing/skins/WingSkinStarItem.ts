import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, redDot } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import type { WingSkin } from '../starLevels';
import { WingModule } from '../WingModule';

const WingSkinStarItemH = bind(
  CBaseView,
  {
    qualityImg: image('', { x: 0, y: 0, w: 112, h: 112 }),
    heroImg: image('', { x: 0, y: 0, w: 92, h: 92 }),
    maskImg: image('ui_mask', { x: 0, y: 0, w: 104, h: 104, alpha: 0.55, stretch: true }),
    suoImg: image('icon_lock', { x: 0, y: 0, w: 44, h: 44 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 124, h: 124, stretch: true }),
    starBox: starRow({ x: 0, y: -60 }),
    redImg: redDot({ x: 48, y: 48 }),
  },
  { w: 124, h: 144 },
);

/** A skin in the list. */
@component('WingSkinStarItem')
export class WingSkinStarItem extends WingSkinStarItemH {
  declare dataSource: WingSkin;

  show(isSelected: boolean): void {
    const wing = WingModule.ins;
    const { id, quality, costs } = this.dataSource;
    this.heroImg.skin = wing.getWingSkinLo({ skinId: id })?.squareIcon ?? '';
    this.qualityImg.skin = QualityUtil.getQualityUrl(quality - 1);
    this.selectImg.visible = isSelected;
    this.maskImg.visible = this.suoImg.visible = !wing.checkIsActiveSkin(id);
    this.redImg.visible = wing.checkEnoughSkinUnLock(id);
    showStars(this.starBox, costs ? (wing.getCurSkinLevel(id) ?? 0) : 0, 22);
  }
}
