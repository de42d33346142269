import { SHHatredComp } from './SHHatredComp';
import type { SHUnit } from './SHUnit';

/** The AI of companions, who only cast when the main role's AI tells them to. */
export class SHPartnerHatredComp extends SHHatredComp {
  override onEnable(): void {
    const player = this.owner.fighter?.playerUnit;
    if (!player?.isDie()) super.onEnable();
  }

  override onDisable(): void {}

  override onUpdate(): void {}

  sing(): void {
    this.owner.skills.attack();
  }

  override findTarget(): SHUnit | null {
    return this.nearestEnemy(() => false);
  }
}
