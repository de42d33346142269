import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, richText, scroll } from '#ui/layout/pieces';
import type { OwnedPower } from '../run/PetDungeonDataMgr';
import { lookOf } from './powerLook';

const TEXT_HEIGHT = 232;

const PetDungeonSkillChooseItemH = bind(
  CBaseView,
  {
    kImg: image('', { x: 0, y: 104, w: 212, h: 240, stretch: true }),
    qualityNameTF: label('', { ...ON_PICTURE, x: 0, y: 192, size: TypeSize.small }),
    iconImg: image('', { x: 0, y: 106, w: 128, h: 128 }),
    nameTF: label('', { ...ON_PICTURE, x: 0, y: 12, w: 200, size: TypeSize.large }),
    textBox: backed(
      box(
        { x: 0, y: -148, w: 208, h: 272 },
        // A longer description scrolls.
        {
          panel: scroll(
            { x: 0, y: 0, w: 188, h: TEXT_HEIGHT },
            { descHtml: richText('', { w: 188, size: TypeSize.small, align: 'center', color: Look.ink }) },
          ),
        },
      ),
      LookPicture.card,
    ),
  },
  { w: 212, h: 504 },
);

/** A card with a skill or a buff that can be chosen. */
@component('PetDungeonSkillChooseItem')
export class PetDungeonSkillChooseItem extends PetDungeonSkillChooseItemH {
  setData(power: OwnedPower, onTap: () => void): void {
    this.setTap(onTap);
    const look = lookOf(power, 'PetDungeonSkillChooseItem');
    if (!look) return;
    this.kImg.skin = `pz_kapai_${look.quality}`;
    this.iconImg.skin = look.icon;
    this.nameTF.text = look.name;
    this.qualityNameTF.text = QualityUtil.qualityName(look.quality);
    this.descHtml.text = look.desc;
    // A short description stands in the middle.
    this.panel.h = Math.min(this.descHtml.h, TEXT_HEIGHT);
    this.panel.scrollToTop();
  }
}
