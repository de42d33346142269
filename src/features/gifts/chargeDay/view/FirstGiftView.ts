import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsParser } from '#features/martialArts/MartialArtsParser';
import { PetRewardParser } from '#features/pet/PetRewardParser';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { PetQualityConfigLO } from '#tables/pet/PetQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE } from '#ui/layout/look';
import { box, image, label, view } from '#ui/layout/pieces';
import { GiftShowcase, type NamePlate } from '../../view/GiftShowcase';
import type { DayPack, FirstGiftParser } from '../FirstGiftParser';
import { PackDaysView } from './PackDaysView';

const FirstGiftViewH = bind(CBaseView, {
  headBox: box(
    { w: 560, h: 320 },
    {
      showcase: view(() => GiftShowcase, { x: 0, y: 0 }),
      rimImg: image(LookPicture.selected, { x: 136, y: 0, w: 200, h: 280, stretch: true }),
      descImg: image('', { x: -252, y: 28, anchorX: 0, scale: 0.7 }),
      descTF: label('', { wleft: 32, wtop: 168, w: 240, align: 'left', ...ON_PICTURE }),
      greatImg: image('img_wx_pz04', { x: -240, y: -80, w: 44, h: 44 }),
    },
  ),
  daysView: view(() => PackDaysView),
});

function plateOf(thing: BaseRewardParser): NamePlate {
  const { quality } = thing;
  const name = thing.getName();
  if (thing instanceof PetRewardParser) {
    const look = PetQualityConfigLO.get(quality);
    return { name, plate: look?.nameBgImg ?? '', stroke: look?.nameStorkeColor };
  }
  return {
    name,
    plate: LookPicture.ribbon,
    color: QualityTextUtil.getQuailtyColor(quality),
  };
}

/** One pack of the first charge. */
@component('FirstGiftView')
export class FirstGiftView extends FirstGiftViewH {
  onUpdate(parser: FirstGiftParser, pack: DayPack): void {
    const headline = pack.showRew?.parser;
    this.showcase.show({ color: 'red', titleImg: pack.titleIcon, picture: pack.bgImg, skeleton: pack.spine });
    this.showcase.showName(headline && plateOf(headline));
    this.rimImg.visible = !pack.spine;
    this.greatImg.visible = headline instanceof MartialArtsParser && !!headline.lo?.isGreat;
    this.descImg.skin = pack.descImg;
    this.descTF.text = pack.desc;
    this.daysView.show(parser, pack);
  }
}
