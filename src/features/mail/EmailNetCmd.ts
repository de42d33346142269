import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { EmailModuleIdx as Idx } from '#net/protocol/EmailModuleIdx';
import { EmailFacade } from './EmailFacade';
import { EmailModule } from './EmailModule';
import type { MailTargets } from './records';

/** What the player does with mails. Only a good reply reaches the model. */
@SingletonM
export class EmailNetCmd extends EmailFacade {
  declare static readonly ins: EmailNetCmd;

  getMailBox(): void {
    this.netGetMailBox((mailbox) => EmailModule.ins.initData(mailbox));
  }

  sendUserMail(target: Id, title: string, content: string): void {
    this.netSendUserMail(target, title, content);
  }

  read(target: Id, mailIds: Id[]): void {
    this.netRead(target, mailIds, () => EmailModule.ins.readAMail(mailIds));
  }

  draw(target: Id, mailId: Id): void {
    this.netDraw(target, mailId, (rewards) => EmailModule.ins.drawHandle(rewards, [mailId]));
  }

  /** The server chooses the mails. */
  patchDrawEmailReward(): void {
    this.netPatchDrawEmailReward((drawn) => EmailModule.ins.patchDrawEmailHandler(drawn));
  }

  remove(targets: MailTargets): void {
    this.netRemove(targets, () => EmailModule.ins.removeEmail(targets));
  }

  /** The server chooses the mails and doesn't say which, so the box is fetched again. */
  removePatch(): void {
    this.netRemovePatch(() => this.getMailBox());
  }

  @PushNetCmd(Idx.COMMAND_ARRIVAL)
  pushSendMail(): void {
    EmailModule.ins.hasNew = true;
  }
}
