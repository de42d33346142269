import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';

/** Tells the views under the celebration of a new realm that it is over. */
@SingletonM
export class BoundarySceneMgr extends Listener {
  declare static readonly ins: BoundarySceneMgr;
  static readonly BOUNDARYSCENE_CLOSE = 'BOUNDARYSCENE_CLOSE';

  closeBoundaryScene(): void {
    this.updateModel(BoundarySceneMgr.BOUNDARYSCENE_CLOSE);
  }
}
