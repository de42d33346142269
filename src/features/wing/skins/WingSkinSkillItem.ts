import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, richText } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import { type StarLevel, skillNameOf } from '../starLevels';

const WingSkinSkillItemH = bind(
  CBaseView,
  {
    skillNameTF: label('', { x: -256, y: 28, size: 28, color: Look.cinnabar, align: 'left' }),
    starBox: starRow({ x: 256, y: 28, anchorX: 1 }),
    skillDescHtml: richText('', { x: -256, y: -20, w: 512, anchorX: 0, align: 'left' }),
  },
  { frame: 'card', w: 560, h: 120 },
);

/** A skin's skill at one star level. */
@component('WingSkinSkillItem')
export class WingSkinSkillItem extends WingSkinSkillItemH {
  show(starLevel: StarLevel | undefined): void {
    this.skillNameTF.text = starLevel ? skillNameOf(starLevel) : '';
    this.skillDescHtml.text = starLevel?.skillDesc ?? '';
    showStars(this.starBox, starLevel?.level ?? 0, 28);
  }
}
