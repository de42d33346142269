import { EffectPlayer } from '../EffectPlayer';

/** The editor can move the camera in its preview; the game leaves it to the room. */
export class CameraAnimEffectPlayer extends EffectPlayer {
  play(): void {
    this.playOver();
  }
}
