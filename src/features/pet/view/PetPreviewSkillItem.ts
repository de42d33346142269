import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, richText, row } from '#ui/layout/pieces';
import { NEVER_UNLOCKED, PetLookups, type PetSkill } from '../model/PetLookups';

const UNLOCKED_COLOR = '#ba7b29';
const LOCKED_COLOR = Look.fadedInk;
const COLOR_CODE = /#(?:[\da-f]{3}){1,2}\b/i;

const PetPreviewSkillItemH = bind(
  CBaseView,
  {
    headBox: row(
      { gap: 0 },
      {
        nameTF: label('', { w: 340, size: 28, align: 'left' }),
        lockTF: label('', { w: 204, size: TypeSize.small, align: 'right' }),
      },
    ),
    descHTML: richText('', { w: 544, align: 'left' }),
    lineImg: image('divider', { w: 544, h: 8, stretch: true, alpha: 0.4 }),
  },
  { w: 544, gap: 8, align: 'start' },
);

/** One level of a skill, and the stars that bring it. */
@component('PetPreviewSkillItem')
export class PetPreviewSkillItem extends PetPreviewSkillItemH {
  set lineVisible(isVisible: boolean) {
    this.lineImg.visible = isVisible;
  }

  setData({ tag, name, level, desc, buffDesc }: PetSkill, baseId: number, stage = 0): void {
    const stars = PetLookups.getUnlockSkillLevel(baseId, tag, level);
    const isUnlocked = stage >= stars;
    const text = desc + buffDesc;
    this.nameTF.text = `${name}(Lv.${level})`;
    this.nameTF.fontColor = isUnlocked ? UNLOCKED_COLOR : LOCKED_COLOR;
    const need = stars === NEVER_UNLOCKED ? '侠魂加强' : `侠客${stars}星解锁`;
    this.lockTF.text = isUnlocked ? '已解锁' : stars <= 1 ? '召唤后解锁' : need;
    this.lockTF.fontColor = isUnlocked ? Look.jade : Look.cinnabar;
    this.descHTML.text = isUnlocked ? text : text.replace(COLOR_CODE, LOCKED_COLOR);
    fitView(this.node);
  }
}
