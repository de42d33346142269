import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { SuperPetVoData } from '../model/SuperPetVoData';
import { SuperPetSuccessState } from '../superPetTypes';
import { SuperPetSuccessScene } from './SuperPetSuccessScene';

const PAUSE_MS = 200;

/** Presents new pets one after the other. */
@SingletonM
export class SuperPetRewardQueueMgr extends Listener {
  declare static readonly ins: SuperPetRewardQueueMgr;

  private _rewardQueList: SuperPetVoData[] = [];

  /** New login data end a hatching on the screen; its pet is presented all the same. */
  init(): void {
    this._rewardQueList = this._rewardQueList.filter((pet) => !pet.isRecover);
    this.showAfterPause();
  }

  push(pet: SuperPetVoData): void {
    this._rewardQueList.push(pet);
  }

  /** Opens the scene in the next frame, so that the pets of one reward open it once. */
  show(): void {
    this.timer.callLater(this, this.showNext);
  }

  /** Called when the scene has closed, whoever opened it. */
  showAfterPause(): void {
    if (this._rewardQueList.length > 0) this.timer.once(PAUSE_MS, this, this.show);
  }

  private showNext(): void {
    if (SuperPetSuccessScene.showing()) return;
    SuperPetSuccessScene.openUI({ state: SuperPetSuccessState.GET, petVo: this._rewardQueList.shift() });
  }
}
