import { component } from '#engine/scene/ClassRegistry';
import { type CorpsFlag, CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, view } from '#ui/layout/pieces';

const CorpsFlagItemH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { x: 0, y: 0, w: 128, h: 136, stretch: true }),
    flagView: view(() => CorpsFlagBaseCell, { x: 0, y: 0, scale: 0.8 }),
    useImg: image(LookPicture.selected, { x: 0, y: 0, w: 136, h: 144, stretch: true }),
  },
  { w: 128, h: 136 },
);

/** The flag as it would be with one other part. */
@component('CorpsFlagItem')
export class CorpsFlagItem extends CorpsFlagItemH {
  show(flag: CorpsFlag, isUsed: boolean, onTap: () => void): void {
    this.flagView.setData(flag);
    this.useImg.visible = isUsed;
    this.setTap(onTap);
  }
}
