import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, title } from '#ui/layout/pieces';
import type { GiftChoice } from './scoreGifts';

const SIZE = { w: 128, h: 200 };

const MartialArtsLotteryExchangeItemH = bind(
  CBaseView,
  {
    diImg: image('', { x: 0, y: 0, ...SIZE }),
    iconImg: image('', { x: 0, y: 24, w: 96, h: 96 }),
    nameTF: title('', { x: 0, y: -60, size: 32, stroke: Look.ink }),
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: SIZE.w + 12, h: SIZE.h + 12, stretch: true }),
  },
  SIZE,
);

/** One type of martial art that points can be spent on. */
@component('MartialArtsLotteryExchangeItem')
export class MartialArtsLotteryExchangeItem extends MartialArtsLotteryExchangeItemH {
  show({ preview }: GiftChoice, isSelected: boolean, onTap: () => void): void {
    this.setTap(onTap);
    this.diImg.skin = preview.typeDiIcon;
    this.iconImg.skin = preview.typeIcon;
    this.nameTF.text = MartialArtsTypeConfigLO.get(preview.type)?.name ?? '';
    this.selectImg.visible = isSelected;
  }
}
