import { component } from '#engine/scene/ClassRegistry';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { PetQualityConfigLO } from '#tables/pet/PetQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, title } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';

const PetNameBoxH = bind(
  CBaseView,
  {
    qualityImg: image('', { x: 0, y: 18, w: 224, h: 52 }),
    nameTF: title('', { x: 0, y: 18, w: 176, size: 32, stroke: Look.ink }),
    starBgImg: image(LookPicture.plate, { x: 0, y: -26, w: 160, h: 32, stretch: true }),
    starBox: starRow({ x: 0, y: -26 }),
  },
  { w: 224, h: 88 },
);

/** A companion's name on the plate of its quality, with its stars below. */
@component('PetNameBox')
export class PetNameBox extends PetNameBoxH {
  setData(kind: PetBaseConfig | undefined, stars = 0): void {
    const look = PetQualityConfigLO.get(kind?.quality ?? 0);
    this.nameTF.text = kind?.name ?? '';
    this.nameTF.strokeColor = look?.nameStorkeColor ?? Look.ink;
    this.qualityImg.skin = look?.nameBgImg ?? '';
    this.starBgImg.visible = stars > 0;
    showStars(this.starBox, stars, 28);
  }
}
