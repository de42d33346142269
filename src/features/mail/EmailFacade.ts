import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { EmailModuleIdx as Idx } from '#net/protocol/EmailModuleIdx';
import type { EmailCommands } from './records';

/** The requests of the mail. */
export class EmailFacade extends BaseNetModule<EmailCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** One lock for both ways to take an attachment, so that none is asked for twice. */
  private readonly drawLock = new RequestLock();

  readonly netGetMailBox = this.question(Idx.COMMAND_GET_MAILBOX);
  readonly netSendUserMail = this.command(Idx.COMMAND_SEND_USERMAIL, ['target', 'title', 'content']);
  readonly netDraw = this.command(Idx.COMMAND_DRAW_USER, ['target', 'mailId'], this.drawLock);
  readonly netRead = this.command(Idx.COMMAND_READ_MAIL, ['target', 'mailId']);
  readonly netRemove = this.command(Idx.COMMAND_REMOVE_MAIL, ['targets']);
  readonly netPatchDrawEmailReward = this.command(Idx.PATCH_DRAW_EMAIL_REWARD, [], this.drawLock);
  readonly netRemovePatch = this.command(Idx.COMMAND_PATCH_REMOVE_MAIL);
}
