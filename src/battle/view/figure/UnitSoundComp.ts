import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';

/** The sounds of a unit. A figure can have its own version of a sound, with its model id at the end of the name. */
export class UnitSoundComp extends ActorComponent<BattleActorBase> {
  /** Silent if the room isn't visible. Then `onEnd` is called at once. */
  play(path: string | null | undefined, onEnd?: () => void): void {
    if (!path || !this.room.active) {
      onEnd?.();
      return;
    }
    const { modelId } = this.actor.data;
    const own = `${path}_${modelId}`;
    App.audio.playEffect(modelId && LoaderConfig.hasAsset(own) ? own : path, onEnd);
  }
}
