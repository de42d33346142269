import { SHHatredComp } from './SHHatredComp';

/** The AI of monsters and bosses. */
export class SHMonsterHatredComp extends SHHatredComp {
  /** Time of the clock before which it does nothing. */
  startTime = 0;

  override onStart(): void {
    this.startTime = 0;
    super.onStart();
  }

  override onUpdate(): void {
    if (this.timer.currTimer >= this.startTime) super.onUpdate();
  }
}
