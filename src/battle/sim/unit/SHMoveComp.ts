import { SHUnitComp } from './SHUnitComp';

/** Does nothing: units move in steps of their AI or their skill, so there is no movement to stop. */
export class SHMoveComp extends SHUnitComp {
  stop(): void {}
}
