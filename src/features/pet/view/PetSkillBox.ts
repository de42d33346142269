import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { QualityUtil } from '#model/quality/QualityUtil';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { starRow } from '../model/petRows';
import { PetPreviewSkillWin } from './PetPreviewSkillWin';

/** The word for a skill, by its place among those of its companion. */
const SKILL_KINDS = ['主动', '被动', '光环', '特技'];

const PetSkillBoxH = bind(
  CBaseView,
  {
    frameImg: image('', { x: 0, y: 0, w: 84, h: 84 }),
    iconImg: image('', { x: 0, y: 4, w: 64, h: 64 }),
    lockImg: image('icon_lock', { x: 0, y: 4, w: 40, h: 40 }),
    plateImg: image(LookPicture.plate, { x: 0, y: -30, w: 60, h: 26, stretch: true }),
    tagTF: label('', { x: 0, y: -30, size: TypeSize.small, ...ON_PICTURE }),
    levelTF: label('', { x: 28, y: 26, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 84, h: 84 },
);

/** One skill of a kind of companion at this many stars. A tap shows all its levels. */
@component('PetSkillBox')
export class PetSkillBox extends PetSkillBoxH {
  private shown: [tag: string, baseId: number, stage: number] | undefined;

  override onShow(): void {
    this.addClick(this, () => this.shown && PetPreviewSkillWin.openUI(...this.shown));
  }

  setData(tag: string, baseId: number, stage = 0): void {
    this.shown = [tag, baseId, stage];
    const { quality = 0, petSkills = [] } = PetBaseConfigLO.get(baseId) ?? {};
    const index = petSkills.indexOf(tag);
    const level = starRow(quality, stage || 1)?.skillLvList?.[index];
    const skill = moduleSkill(tag, level ?? 1);
    if (!skill) App.log.warn(`找不到技能${tag} 等级${level ?? 1}`);
    this.levelTF.text = `${level ?? 0}`;
    this.frameImg.skin = QualityUtil.getQualityUrl(quality);
    this.iconImg.skin = skill?.icon ?? '';
    this.tagTF.text = SKILL_KINDS[index] ?? '';
    this.plateImg.visible = index >= 0;
    this.lockImg.visible = index < 0;
  }
}
