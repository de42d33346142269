import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

/** Where figures and flags stand. */
export const PODIUM_TOP = -40;
export const VACANT = '虚位以待';

const PodiumPlaceH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 40, w: 216, h: 216 }),
    bg2Img: image('', { x: 0, y: PODIUM_TOP, anchorY: 1 }),
    nameTF: label('', { x: 0, y: -76, w: 152, ...ON_PICTURE }),
    valueTF: label('', { x: 0, y: -110, w: 152, size: TypeSize.small, ...ON_PICTURE }),
    rankImg: image('', { x: -64, y: -28, w: 56, h: 56 }),
  },
  { w: 176, h: 272 },
);

/** One of the three steps of a podium, without the figure or flag on it. */
export class PodiumPlace extends PodiumPlaceH {
  setRank(place: number): void {
    this.rankImg.skin = `img_phb_no${place}`;
    this.bgImg.skin = `img_phb_no${place}bg`;
    this.bg2Img.skin = `img_phb_no${place}wzdk`;
  }
}
