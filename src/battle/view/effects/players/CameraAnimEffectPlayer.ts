import { EffectPlayer } from '../EffectPlayer';

/** Does nothing. The editor can move the camera in its preview, but in the game the room does this. */
export class CameraAnimEffectPlayer extends EffectPlayer {
  play(): void {
    this.playOver();
  }
}
