import { component } from '#engine/scene/ClassRegistry';
import { MallModule } from '#features/mall/MallModule';
import { MallMsg } from '#features/mall/MallMsg';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { EmailModule } from '../EmailModule';
import { EmailMsg } from '../EmailMsg';
import { EmailNetCmd } from '../EmailNetCmd';
import { canDraw, type EmailType, isDone, mailsOfType, typeOf } from '../mailRules';
import { EmailTabWinH } from './EmailTabWin.h';

const TYPE_OF_TAB: Readonly<Record<string, EmailType>> = { [UiId.EMAIL_SYSTEM]: 'SYSTEM', [UiId.EMAIL_DAILY]: 'DAILY' };
const tabIds = () => UiSettingLO.get(UiId.EMAIL)?.storageBoxData ?? Object.keys(TYPE_OF_TAB);

/** The mails, a tab for each type. The two buttons act on the mails of all tabs. */
@component('EmailTabWin')
export class EmailTabWin extends EmailTabWinH {
  private emailType: EmailType = 'SYSTEM';

  override regView(): void {
    this.regViewFun(EmailModule.ins, [EmailMsg.EMAIL_CHANGE, EmailMsg.EMAIL_READ, EmailMsg.EMAIL_DRAW], this.showMails);
    followReconnection(this, this.showMails);
    // Several mails may come at once, as at midnight.
    this.regViewFun(EmailModule.ins, EmailMsg.EMAIL_NEW, () => this.timer.callLater(this, this.fetch));
  }

  override onShow(): void {
    this.addClick(this.delredBtn, this.deleteRead);
    this.addClick(this.getallBtn, this.drawAll);
    this.fetch();
    // A mail may tell of new goods in the mall: its open views look again.
    MallModule.ins.updateModel(MallMsg.MALL_CHANGE);
  }

  /** The window around it calls this when the view is shown: it begins at its first tab. */
  onUpdate(): void {
    this.select(tabIds()[0] ?? '');
  }

  private fetch(): void {
    EmailNetCmd.ins.getMailBox();
  }

  private select(uiId: string): void {
    this.emailType = TYPE_OF_TAB[uiId] ?? this.emailType;
    this.showMails();
    this.emailList.scrollTo(0);
  }

  private showMails(): void {
    const { mails } = EmailModule.ins;
    this.emailList.array = mailsOfType(mails, this.emailType);
    this.tabContentBox.show(tabIds(), (item, uiId) => {
      const type = TYPE_OF_TAB[uiId];
      const isWaiting = mails.some((mail) => typeOf(mail) === type && !isDone(mail));
      item.setData(uiId, type === this.emailType, isWaiting);
      item.setTap(() => this.select(uiId));
    });
  }

  private deleteRead(): void {
    if (EmailModule.ins.mails.some(isDone)) EmailNetCmd.ins.removePatch();
    else App.tips.toast('没有可操作邮件');
  }

  private drawAll(): void {
    if (EmailModule.ins.mails.some(canDraw)) EmailNetCmd.ins.patchDrawEmailReward();
    else App.tips.toast('没有附件可收取');
  }
}
