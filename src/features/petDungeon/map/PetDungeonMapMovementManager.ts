import type { NodeLike } from '#engine/scene/Component';
import { SingletonM } from '#framework/decorators';
import { offered } from '#model/lateModel';
import { PetDungeonModule } from '../PetDungeonModule';
import { RunFlow } from '../run/RunFlow';

declare module '#model/lateModel' {
  interface Managers {
    PetDungeonMapMovementManager: PetDungeonMapMovementManager;
  }
}

/** The picture of an event on the map. */
export interface EventMarker {
  playHideMonster?(): Promise<void>;
  playBoxAni?(): Promise<void>;
  playBoxOpenState?(): Promise<void>;
}

/** The walk through the landscape. */
@offered('PetDungeonMapMovementManager')
@SingletonM
export class PetDungeonMapMovementManager {
  declare static readonly ins: PetDungeonMapMovementManager;

  /** By the battles. */
  changeInsMainSceneVisible(_isShown: boolean): void {}

  /** After a login. */
  reconnect(): void {}

  /** The action panel shows what can be done now. */
  updateEventBtnState(): void {}

  /** Goes to the event that the run has now, and starts it there. */
  startCheckNewEvent(): void {
    void this.checkAndMove();
  }

  private async checkAndMove(): Promise<void> {
    await RunFlow.ins.chooseBuffs();
    PetDungeonModule.ins.run.currentEvent?.start();
  }

  getCurrentEventVoUI(): EventMarker | undefined {
    return undefined;
  }

  /** From where rewards fly into the pack. */
  getDefaultFlyBox(): NodeLike | undefined {
    return undefined;
  }

  /** The run is over: its markers go, and the entrance is shown. */
  resetScene(): void {}

  /** The season is over. */
  closeScene(): void {}
}
