import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { box, image, label } from '#ui/layout/pieces';
import type { MartialArtsCard } from '../model/MartialArtsCard';
import type { MartialArtsFeatureConfig } from '../model/rows/MartialArtsFeatureConfig';

const MartialArtsFeatureItemH = bind(
  CBaseView,
  {
    stripImg: image('art_strip', { sidedAlign: 0, w: 560, stretch: true }),
    iconBox: box({ w: 48, h: 48 }, { iconImg: image('', { x: 0, y: 0, w: 48, h: 48 }) }),
    descTF: label('', { w: 464, wrap: true, align: 'left' }),
  },
  { flow: 'row', w: 560, pad: 12 },
);

/** One feature of a card, green once it is active. */
@component('MartialArtsFeatureItem')
export class MartialArtsFeatureItem extends MartialArtsFeatureItemH {
  declare dataSource: MartialArtsFeatureConfig;

  setData(card: MartialArtsCard, index: number): void {
    const { id, skillTag2Lv, actualDesc } = this.dataSource;
    const isActive = card.featureIsActivate(id);
    const dot = isActive ? 'img_common_dian02' : 'img_common_dian';
    const size = skillTag2Lv ? 48 : 24;
    this.iconImg.skin = skillTag2Lv ? 'img_wx_txicon' : dot;
    this.iconImg.size(size, size);
    this.iconImg.gray = !!skillTag2Lv && !isActive;
    this.descTF.text = actualDesc;
    this.descTF.fontColor = isActive ? '#299315' : '#495365';
    this.stripImg.visible = index % 2 === 1;
    fitView(this.node);
  }
}
