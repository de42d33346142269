import { SHHatredComp } from './SHHatredComp';

/** The AI of monsters and bosses. */
export class SHMonsterHatredComp extends SHHatredComp {
  /** Clock time before which the monster does nothing. */
  startTime = 0;

  override onStart(): void {
    this.startTime = 0;
    super.onStart();
  }

  override onUpdate(): void {
    if (this.timer.currTimer >= this.startTime) super.onUpdate();
  }
}
