import { pageGlobals } from '#engine/host/HostPage';
import { OrderModule } from '#features/payment/OrderModule';
import { OrderMsg } from '#features/payment/OrderMsg';
import type { Order } from '#features/payment/records';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { SdkFacade } from '#login/channel/SdkFacade';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { FissionModule } from './FissionModule';
import { FissionMsg } from './FissionMsg';
import { FissionNetCmd } from './FissionNetCmd';
import { FirstReward, InviteTab } from './kinds';
import type { FissionInfo, Invitee } from './records';

/** What a host answers when the player has shared. */
const SHARED = 1;

/** Invitations: what the player has shared, which players came by it, and which rewards were claimed. */
@SingletonM
export class FissionMgr extends Listener {
  declare static readonly ins: FissionMgr;

  // Values, though their given names are those of methods

  /** The player's own invitation code, which a share carries. */
  getInviteCode: string | undefined;
  getFirstInvite: Invitee | undefined;

  /** Invited players by id, as of the login: one who reaches the level later counts, but is listed after the next. */
  private readonly inviteeRecords = new Map<string, Invitee>();
  /** The serial numbers of all unpaid orders for a completion: the player may pay any of them. */
  private readonly serials = new Set<string>();
  private isInviterTold = false;

  get info(): FissionInfo {
    return FissionModule.ins.info;
  }

  get getPlayerInformations(): Invitee[] {
    return [...this.inviteeRecords.values()];
  }

  /** Called after every login on a channel with invitations. */
  start(): void {
    const server = FissionNetCmd.ins;
    this.regViewFun(OrderModule.ins, OrderMsg.INVITE_CHANGE_INVITE, this.onOrdersPaid);
    if (!this.isInviterTold && pageGlobals.inviteCode) server.writeInviteCode(`${pageGlobals.inviteCode}`);
    this.isInviterTold = true;
    if (!this.getInviteCode) server.getInviteCode();
    if (this.info.invitees.length > 0) {
      server.getFirstInvite();
      server.getInviteList();
    }
    this.announce();
  }

  zeroReset(): void {
    this.info.drewDailyInviteReward = [];
    this.info.dailyInviteTimes = 0;
    this.announce();
  }

  /** Opens the host's share panel. */
  fissionInviteOrShare(): void {
    pageGlobals.shareTime = undefined;
    pageGlobals.isClickShare = true;
    SdkFacade.share(this, this.dailyShareBack, { inviteCode: this.getInviteCode, share: true });
  }

  requestDrawFirstInviteReward(): void {
    FissionNetCmd.ins.drawFirstInviteReward();
  }

  requestDrawFirstShareReward(): void {
    FissionNetCmd.ins.drawShareReward();
  }

  requestDrawDailyInviteReward(rowId: number): void {
    FissionNetCmd.ins.drawDailyInviteReward(rowId);
  }

  requestDrawAccInviteReward(rowId: number): void {
    FissionNetCmd.ins.drawAccInviteReward(rowId);
  }

  updateShareSuccess(): void {
    this.info.dailyInviteTimes++;
    this.announce();
  }

  updateFirstInviteReward(kind: FirstReward): void {
    if (kind === FirstReward.INVITE) this.info.drawFirstInvite = true;
    else {
      this.info.drawFirstShare = true;
      ClientDataModule.ins.setValue('fission_invite_first_share', '');
    }
    this.announce();
  }

  updateDrawnReward(rowId: number, tab: InviteTab): void {
    (tab === InviteTab.DAILY ? this.info.drewDailyInviteReward : this.info.drewAccInviteReward).push(rowId);
    this.announce();
  }

  updateGetFirstInvite(invitee: Invitee): void {
    this.getFirstInvite = invitee;
    this.updateModel(FissionMsg.FISSION_INVITE_INFORMATION_UPDATE);
  }

  updateInviteList(invitees: readonly Invitee[]): void {
    for (const invitee of invitees) this.inviteeRecords.set(`${invitee.id}`, invitee);
    this.updateModel(FissionMsg.FISSION_INVITE_INFORMATION_UPDATE);
  }

  updateInviteArriveLevel(invitee: Id): void {
    const { invitees } = this.info;
    if (!invitees.some((known) => `${known}` === `${invitee}`)) {
      invitees.push(invitee);
      if (invitees.length === 1) FissionNetCmd.ins.getFirstInvite();
    }
    this.announce();
  }

  updateChargeId({ serial }: Order): void {
    this.serials.add(`${serial}`);
  }

  /** The adapter sets `shareTime` when it has really opened the panel. */
  private dailyShareBack(result: unknown): void {
    if (result !== SHARED || !pageGlobals.shareTime || !pageGlobals.isClickShare) {
      App.tips.toast('分享失败');
      return;
    }
    pageGlobals.shareTime = undefined;
    pageGlobals.isClickShare = false;
    App.tips.toast('分享成功');
    FissionNetCmd.ins.inviteSuccess();
  }

  private onOrdersPaid(_event: string, gameOrderIds: readonly unknown[] = []): void {
    for (const gameOrderId of gameOrderIds) {
      const [playerId, serial = ''] = `${gameOrderId}`.split('_');
      if (playerId !== `${PlayerModule.ins.id}` || !this.serials.delete(serial)) continue;
      this.info.chargeFinishInviteTimes++;
      this.announce();
    }
  }

  private announce(): void {
    FissionModule.ins.inviteRedPoint();
    this.updateModel(FissionMsg.FISSION_INVITE_UPDATE);
  }
}
