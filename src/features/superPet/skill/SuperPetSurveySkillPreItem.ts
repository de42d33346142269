import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, richText } from '#ui/layout/pieces';
import type { QualityRow, SkillLevelRow } from '../model/rows';
import { SuperPetModule } from '../model/SuperPetModule';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';

const SuperPetSurveySkillPreItemH = bind(
  CBaseView,
  {
    headBox: box(
      { w: 512, h: 56 },
      {
        titleBgImg: image('', { x: -136, y: 0, w: 240, h: 56, stretch: true }),
        skillNameTF: label('', { x: -136, y: 0, w: 192, size: TypeSize.large }),
        curAttTF: label('', { x: 248, y: 0, align: 'right', color: Look.jade }),
        nextAttTF: label('', { x: 248, y: 0, align: 'right', color: Look.fadedInk }),
        qualityTF: label('', { x: 128, y: 0, align: 'right' }),
      },
    ),
    skillDescHtml: richText('', { w: 496 }),
  },
  { frame: 'card', align: 'start', pad: [16, 24, 24, 24], w: 560, gap: 12 },
);

/** One level of a skill: what it does, and whether the pet has it or can get it. */
@component('SuperPetSurveySkillPreItem')
export class SuperPetSurveySkillPreItem extends SuperPetSurveySkillPreItemH {
  setData({ level, skillDesc }: SkillLevelRow, skill: SuperPetSkillVoData, quality: QualityRow | undefined): void {
    const isReached = skill.skillLevel >= level;
    const isAllowed = level <= (quality?.skillLevelLimit ?? 0);
    const needed = isReached || isAllowed ? undefined : SuperPetModule.ins.getSkillPreQuality(level);
    this.skillNameTF.text = `${skill.skillName} ${level}级`;
    this.skillDescHtml.text = skillDesc;
    this.titleBgImg.skin = isReached ? 'img_cw_lanbiaotidi' : 'img_cw_anhuibiaotidi';
    this.curAttTF.visible = isReached;
    if (skill.isMaxLevel) this.curAttTF.text = '已满级';
    else this.curAttTF.text = skill.skillLevel === level && isAllowed ? '当前效果' : '已解锁';
    this.nextAttTF.visible = !isReached;
    this.nextAttTF.text = isAllowed ? '下一级效果' : '可继续升级';
    this.qualityTF.text = needed?.qualityName ?? '';
    this.qualityTF.fontColor = needed?.handbookColor || Look.ink;
    fitView(this.node);
  }
}
