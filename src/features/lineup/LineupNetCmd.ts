import { SingletonM } from '#framework/decorators';
import { LineupFacade } from './LineupFacade';
import { LineupModule } from './LineupModule';
import type { LineupRecord } from './records';

/** Saves the lineups, and tells the server which of them a mode uses. */
@SingletonM
export class LineupNetCmd extends LineupFacade {
  declare static readonly ins: LineupNetCmd;

  deploy(lineups: Record<number, LineupRecord>, showsToast: boolean): void {
    this.netDeploy(lineups, () => LineupModule.ins.onDeploy(lineups, showsToast));
  }

  /** `onAnswered` hears of a refusal too. */
  deployChoice(type: string, lineupIndexes: readonly number[], onAnswered: () => void): void {
    this.netDeployChoice(type, lineupIndexes, onAnswered, onAnswered);
  }
}
