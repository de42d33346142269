import type { Id } from '#framework/Commands';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { EmailModuleIdx as Idx } from '#net/protocol/EmailModuleIdx';
import { EmailFacade } from './EmailFacade';
import { EmailModule } from './EmailModule';
import type { MailTargets } from './records';

/** What the player does with mails. Only a reply with code 0 reaches the model. */
@SingletonM
export class EmailNetCmd extends EmailFacade {
  declare static readonly ins: EmailNetCmd;

  getMailBox(): void {
    this.netGetMailBox(({ code, content }) => {
      if (code === 0) EmailModule.ins.initData(content);
    });
  }

  sendUserMail(target: Id, title: string, content: string): void {
    this.netSendUserMail(target, title, content);
  }

  read(target: Id, mailIds: Id[]): void {
    this.netRead(target, mailIds, ({ code }) => {
      if (code === 0) EmailModule.ins.readAMail(mailIds);
    });
  }

  draw(target: Id, mailId: Id): void {
    this.netDraw(target, mailId, ({ code, content }) => {
      if (code === 0) EmailModule.ins.drawHandle(content, [mailId]);
    });
  }

  /** The server chooses the mails. */
  patchDrawEmailReward(): void {
    this.netPatchDrawEmailReward(({ code, content }) => {
      if (code === 0) EmailModule.ins.patchDrawEmailHandler(content);
    });
  }

  remove(targets: MailTargets): void {
    this.netRemove(targets, ({ code }) => {
      if (code === 0) EmailModule.ins.removeEmail(targets);
    });
  }

  /** The server chooses the mails and doesn't say which, so the box is fetched again. */
  removePatch(): void {
    this.netRemovePatch((code) => {
      if (code === 0) this.getMailBox();
    });
  }

  @PushNetCmd(Idx.COMMAND_ARRIVAL)
  pushSendMail(): void {
    EmailModule.ins.hasNew = true;
    EmailModule.ins.redHandler();
  }
}
