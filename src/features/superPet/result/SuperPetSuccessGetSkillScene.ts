import { component } from '#engine/scene/ClassRegistry';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { box, image, spine, title, view } from '#ui/layout/pieces';
import { MIDDLE } from '../cell/pieces';
import type { SkillRecord } from '../records';
import { SuperPetGetSkillType } from '../superPetTypes';
import { SuperPetResultScene } from './SuperPetResultScene';
import { SuperPetSkillChange } from './SuperPetSkillChange';

export interface GainedSkill {
  type: SuperPetGetSkillType;
  getSkillVo: SkillRecord | undefined;
  replaceSkillVo?: SkillRecord | undefined;
  isAddPassive: boolean;
}

const SuperPetSuccessGetSkillSceneH = bind(SuperPetResultScene, {
  sheetBox: box(
    { w: 640, h: 360 },
    {
      sheetImg: image(LookPicture.window, { ...MIDDLE, w: 640, h: 360, stretch: true }),
      uiSpine: spine('gongxinhuode', { x: 0, y: 168, scale: 1.2 }),
      titleTF: title('习得技能', { x: 0, y: 184, size: 44 }),
      change: view(() => SuperPetSkillChange, { x: 0, y: -8, scale: 1.4 }),
    },
  ),
});

/** A passive skill that was gained by devouring or from a book. */
@component('SuperPetSuccessGetSkillScene')
export class SuperPetSuccessGetSkillScene extends SuperPetSuccessGetSkillSceneH {
  /** Nothing opens when no skill was gained. */
  static override openUI(gained: GainedSkill): void {
    if (gained.getSkillVo?.skillId) SuperPetSuccessGetSkillScene.openOn(LayerType.UI_UP, gained);
  }

  override onRefresh({ type, getSkillVo, replaceSkillVo, isAddPassive }: GainedSkill): void {
    this.uiSpine.playAni('animation');
    this.change.show(type === SuperPetGetSkillType.SKILL_BOOK ? replaceSkillVo : undefined, getSkillVo, isAddPassive);
  }
}
