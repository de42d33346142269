import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { SavageWildModuleIdx as Idx } from '#net/protocol/SavageWildModuleIdx';

/** The requests of an exploration in teams, for which there are no screens. */
export class SavageWildFacade extends BaseNetModule {
  static override readonly moduleId = Idx.MODULE;

  readonly netModuleInfo = this.command(Idx.MODULE_INFO);
  readonly netInfo = this.command(Idx.INFO);
  readonly netCreateTeam = this.command(Idx.CREATE_TEAM, ['name']);
  readonly netLeaveTeam = this.command(Idx.LEAVE_TEAM);
  readonly netFindTeam = this.command(Idx.FIND_TEAM, ['teamId']);
  readonly netGetTeamList = this.command(Idx.GET_TEAM_LIST, ['sameServer', 'pageIndex', 'pageSize']);
  readonly netApplyTeam = this.command(Idx.APPLY_TEAM, ['teamId']);
  readonly netViewApplyInfo = this.command(Idx.VIEW_APPLY_INFO);
  readonly netCheckEnqueue = this.command(Idx.CHECK_ENQUEUE, ['target', 'agree']);
  readonly netCancelApply = this.command(Idx.CANCEL_APPLY, ['teamId']);
  readonly netChangeMap = this.command(Idx.CHANGE_MAP, ['costItems']);
  readonly netExplore = this.command(Idx.EXPLORE);
  readonly netView = this.command(Idx.VIEW);
  readonly netFinish = this.command(Idx.FINISH);
  readonly netSign = this.command(Idx.SIGN);
  readonly netEventCharge = this.command(Idx.EVENT_CHARGE, ['eventId']);
  readonly netShowHelpInfo = this.command(Idx.SHOW_HELP_INFO);
  readonly netHelp = this.command(Idx.HELP, ['targetId']);
  readonly netBuyGift = this.command(Idx.BUY_GIFT, ['giftId']);
  readonly netChargeGift = this.command(Idx.CHARGE_GIFT, ['giftId']);
  readonly netKickTeam = this.command(Idx.KICK_TEAM, ['targetId']);
  readonly netDissolveTeam = this.command(Idx.DISSOLVE_TEAM);
  readonly netShowTeam = this.command(Idx.SHOW_TEAM);
  readonly netShowOtherTeam = this.command(Idx.SHOW_OTHER_TEAM, ['teamId']);
  readonly netDrawHelp = this.command(Idx.DRAW_HELP);
}
