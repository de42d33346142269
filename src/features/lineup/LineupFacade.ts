import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { LineupModuleIdx as Idx } from '#net/protocol/LineupModuleIdx';
import type { LineupCommands } from './records';

/** The requests of the saved lineups. */
export class LineupFacade extends BaseNetModule<LineupCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netDeploy = this.command(Idx.DEPLOY, ['lineupInfos']);
  readonly netDeployChoice = this.command(Idx.DEPLOY_CHOICE, ['type', 'lineupIndexes']);
}
