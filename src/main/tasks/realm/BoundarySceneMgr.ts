import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';

/** Tells the views below the celebration of a new realm when that has closed. */
@SingletonM
export class BoundarySceneMgr extends Listener {
  declare static readonly ins: BoundarySceneMgr;
  static readonly BOUNDARYSCENE_CLOSE = 'BOUNDARYSCENE_CLOSE';

  closeBoundaryScene(): void {
    this.updateModel(BoundarySceneMgr.BOUNDARYSCENE_CLOSE);
  }
}
