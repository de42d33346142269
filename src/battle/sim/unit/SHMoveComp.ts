import { SHUnitComp } from './SHUnitComp';

/** Where movement is told to end. Units move in steps of their AI or their skill, so nothing is left to halt. */
export class SHMoveComp extends SHUnitComp {
  stop(): void {}
}
