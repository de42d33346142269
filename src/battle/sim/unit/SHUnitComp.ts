import { SHComponent } from '../core/SHComponent';
import type { SHBattleScene } from '../scene/SHBattleScene';
import type { SHUnit } from './SHUnit';

/** Base class of the components of units. */
export abstract class SHUnitComp extends SHComponent<SHUnit> {
  get battleScene(): SHBattleScene {
    return this.owner.battleScene;
  }

  get pool(): SHBattleScene['pool'] {
    return this.owner.battleScene.pool;
  }
}
