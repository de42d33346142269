import { component } from '#engine/scene/ClassRegistry';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, richText, scroll } from '#ui/layout/pieces';
import type { OwnedPower } from '../run/RunValues';
import { lookOf } from './powerLook';

/** A longer description scrolls. */
const TEXT_HEIGHT = 170;

const PetDungeonSkillChooseItemH = bind(
  CBaseView,
  {
    kImg: image('', { x: 0, y: 0, w: 208, h: 424, stretch: true }),
    qualityNameTF: label('', { size: TypeSize.small, color: Look.paper }),
    iconImg: image('', { w: 120, h: 120 }),
    nameTF: label('', { w: 184, size: TypeSize.large, color: Look.paper }),
    panel: scroll({ w: 184, h: TEXT_HEIGHT }, { descHtml: richText('', { w: 176, size: TypeSize.small }) }),
  },
  { w: 208, h: 424, gap: 8 },
);

/** A card with a skill or a buff that can be chosen. */
@component('PetDungeonSkillChooseItem')
export class PetDungeonSkillChooseItem extends PetDungeonSkillChooseItemH {
  setData(power: OwnedPower, onTap: () => void): void {
    this.setTap(onTap);
    const look = lookOf(power);
    if (!look) return;
    this.kImg.skin = LookPicture.card;
    this.iconImg.skin = look.icon;
    this.nameTF.text = look.name;
    this.qualityNameTF.text = QualityUtil.qualityName(look.quality);
    this.qualityNameTF.fontColor = QualityTextUtil.getQuailtyColor(look.quality);
    this.descHtml.text = look.desc;
    this.panel.scrollToTop();
  }
}
