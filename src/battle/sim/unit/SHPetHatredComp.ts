import { SHActionState } from '../core/SHActionState';
import { SHHatredComp } from './SHHatredComp';
import type { SHUnit } from './SHUnit';

/** The AI of pets, which cast whenever a skill finds a target. */
export class SHPetHatredComp extends SHHatredComp {
  override onUpdate(): void {
    const { owner } = this;
    if (this._isStop || !this.battleScene.active) return;
    if (!owner.canActon(SHActionState.IDLE) || !this.getTarget()) return;
    const skill = owner.skills.takeupSkill();
    if (!skill || skill.selector.exec().length === 0) return;
    owner.skills.updateSkill(skill);
    skill.play();
  }

  /** A placeholder, as the skills find their own targets. Defending pets only act if the attackers have a pet, too. */
  override findTarget(): SHUnit | null {
    return this.battleScene.unitMgr.petUnit;
  }
}
