import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import { MIDDLE } from './pieces';
import { SuperPetSkillTile } from './SuperPetSkillTile';

const SuperPetDevelopSkillBaseItemH = bind(SuperPetSkillTile, {
  uiSpine: spine('fx_chongwu_shanshuo', { ...MIDDLE, visible: false }),
});

/** A skill that flashes when it has changed. */
@component('SuperPetDevelopSkillBaseItem', 'SuperPetDevelopActiveSkillItem')
export class SuperPetDevelopSkillBaseItem extends SuperPetDevelopSkillBaseItemH {
  override onHide(): void {
    this.uiSpine.visible = false;
  }

  setData(skill: SuperPetSkillVoData | undefined, isSelected = false): void {
    this.showSkill(skill);
    this.selectImg.visible = isSelected;
  }

  /** The icon alone. */
  setData2Detail(skill: SuperPetSkillVoData): void {
    this.setData(skill);
    this.levelTF.visible = false;
  }

  /** `done` runs at once while the effect has not been loaded. */
  playFlashAnimation(done?: () => void): void {
    this.uiSpine.visible = true;
    this.uiSpine.playAni('enter');
    this.timer.once(this.uiSpine.getAnimTime('enter'), this, this.endFlash, [done]);
  }

  private endFlash(done?: () => void): void {
    this.uiSpine.visible = false;
    done?.();
  }
}
