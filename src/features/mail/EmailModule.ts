import { Dictionary } from '#framework/core/Dictionary';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { keepRedPoints } from '#model/keepRedPoints';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { EmailModuleIdx } from '#net/protocol/EmailModuleIdx';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { redKeyOf } from '#ui/frames/functionRed';
import { EmailMsg } from './EmailMsg';
import { canDraw } from './mailRules';
import type { DrawnMails, Mail, Mailbox, MailTargets } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    EmailModule: EmailModule;
  }
}

/** The player's mailbox. Login data and every fetch replace all its mails: keep a mail's id, not the mail. */
@MVCRegister('EmailModule')
export class EmailModule extends BaseModule {
  declare static readonly ins: EmailModule;
  static override readonly moduleId = EmailModuleIdx.MODULE;

  /** The box as it last came. */
  vo: Mailbox | undefined;
  readonly mailMap = new Dictionary<Mail>();
  private isNewMailWaiting = false;

  override onInit(mailbox?: Mailbox): void {
    this.initData(mailbox, false);
  }

  override onEnterGame(): void {
    const row = UiSettingLO.get(UiId.EMAIL);
    keepRedPoints(UiId.EMAIL, [this], {
      [row ? redKeyOf(row) : UiId.EMAIL]: () => this.hasNew || this.mails.some((mail) => !mail.readed || canDraw(mail)),
    });
  }

  get mails(): readonly Mail[] {
    return this.mailMap.getValues();
  }

  /** The server has a mail that is not in the box yet. */
  get hasNew(): boolean {
    return this.isNewMailWaiting;
  }
  set hasNew(hasNew: boolean) {
    this.isNewMailWaiting = hasNew;
    if (hasNew) this.updateModel(EmailMsg.EMAIL_NEW);
  }

  initData(mailbox: Mailbox | undefined, notify = true): void {
    this.vo = mailbox;
    this.mailMap.clear();
    for (const mail of mailbox?.receives ?? []) this.mailMap.push(mail.id, mail);
    this.hasNew = false;
    if (notify) this.updateModel(EmailMsg.EMAIL_CHANGE);
  }

  readAMail(ids: readonly Id[]): void {
    for (const mail of this.mailsOf(ids)) mail.readed = true;
    this.updateModel(EmailMsg.EMAIL_READ);
  }

  /** Only shows the rewards: they are in their models before a reply is handled. */
  drawHandle(rewards: readonly RewardRecord[] | undefined, ids: readonly Id[]): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    this.drawAllMail(ids);
  }

  patchDrawEmailHandler({ rewardResults, drawEmailId }: DrawnMails): void {
    this.drawHandle(rewardResults, drawEmailId ?? []);
  }

  drawAllMail(ids: readonly Id[]): void {
    for (const mail of this.mailsOf(ids)) mail.drawed = mail.readed = true;
    this.updateModel(EmailMsg.EMAIL_DRAW);
  }

  removeEmail(targets: MailTargets): void {
    for (const id of Object.keys(targets)) this.mailMap.removeByKey(id);
    this.updateModel(EmailMsg.EMAIL_CHANGE);
  }

  private mailsOf(ids: readonly Id[]): Mail[] {
    return ids.flatMap((id) => this.mailMap.getByKey(id) ?? []);
  }
}
