import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { image, label, title } from '#ui/layout/pieces';
import { frameOf, type GemLevel } from '../../model/gemRows';

const GemstoneCurGemItemH = bind(
  CBaseView,
  {
    qualityKImg: image('', { x: 0, y: 40, w: 168, h: 168 }),
    iconImg: image('', { x: 0, y: 40, w: 120, h: 120 }),
    nameTF: title('', { x: 0, y: -72, ...ON_PICTURE }),
    levelTF: label('', { x: 0, y: -112, ...ON_PICTURE }),
  },
  { w: 200, h: 256 },
);

/** The gem that is to be made. Its owner takes the taps. */
@component('GemstoneCurGemItem')
export class GemstoneCurGemItem extends GemstoneCurGemItemH {
  setData({ quality, img, name, level }: GemLevel): void {
    this.qualityKImg.skin = frameOf(quality);
    this.iconImg.skin = img;
    this.nameTF.text = name;
    this.levelTF.text = `${level}级`;
  }
}
