import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { followReconnection } from '#login/account/followReconnection';
import { RewardModel } from '#model/reward/RewardModel';
import { fitView } from '#ui/layout/bind';
import { EmailModule } from '../EmailModule';
import { EmailMsg } from '../EmailMsg';
import { EmailNetCmd } from '../EmailNetCmd';
import { canDraw, hasAttachment } from '../mailRules';
import { bodyOf, titleOf } from '../mailTexts';
import type { Mail } from '../records';
import { EmailContentWinH } from './EmailContentWin.h';

/** One mail, opened: its words, its attachment, and a button that takes it or deletes the mail. */
@component('EmailContentWin')
export class EmailContentWin extends EmailContentWinH {
  private mailId: Id = '';

  override regView(): void {
    this.regViewFun(EmailModule.ins, [EmailMsg.EMAIL_DRAW, EmailMsg.EMAIL_CHANGE], this.showMail);
    followReconnection(this, this.showMail);
  }

  override onShow(): void {
    this.addClick(this.drawBtn, this.draw);
    this.addClick(this.deleteBtn, this.remove);
  }

  override onRefresh(mail: Mail): void {
    this.mailId = mail.id;
    this.showMail();
    this.panel.scrollToTop();
    this.rewList.scrollTo(0);
  }

  private get mail(): Mail | undefined {
    return EmailModule.ins.mailMap.getByKey(this.mailId);
  }

  private showMail(): void {
    const { mail } = this;
    if (!mail) {
      this.closeSelf();
      return;
    }
    this.titleTF.text = titleOf(mail);
    this.contentHtml.text = bodyOf(mail);
    this.authorTF.text = `发件人:${mail.sender || '神秘人'}`;
    this.timeTF.text = `发件时间：${DateUtil.getFormatTime2(mail.createTime)}`;
    this.rewardBox.visible = hasAttachment(mail);
    this.rewList.array = RewardModel.ins.mergeReward(mail.attachment ?? []);
    this.rewList.alpha = mail.drawed ? 0.55 : 1;
    this.drawImg.visible = mail.drawed;
    this.drawBtn.visible = canDraw(mail);
    this.deleteBtn.visible = !canDraw(mail);
    fitView(this.node);
  }

  private draw(): void {
    const { mail } = this;
    if (mail) EmailNetCmd.ins.draw(mail.groupTarget, mail.id);
  }

  private remove(): void {
    const { mail } = this;
    if (mail) EmailNetCmd.ins.remove({ [mail.id]: mail.groupTarget });
    this.closeSelf();
  }
}
