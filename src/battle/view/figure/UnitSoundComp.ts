import { App } from '#framework/App';
import { LoaderConfig } from '#framework/loader/LoaderConfig';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';

/** The voice of a unit. A figure may have its own version of a sound, named with its model's id at the end. */
export class UnitSoundComp extends ActorComponent<BattleActorBase> {
  /** A room out of sight is silent; `onEnd` is called at once then. */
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
