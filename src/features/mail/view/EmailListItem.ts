import { component } from '#engine/scene/ClassRegistry';
import { DateUtil } from '#framework/time/DateUtil';
import { RewardModel } from '#model/reward/RewardModel';
import { EmailNetCmd } from '../EmailNetCmd';
import { hasAttachment, isDone } from '../mailRules';
import { titleOf } from '../mailTexts';
import type { Mail } from '../records';
import { EmailContentWin } from './EmailContentWin';
import { EmailListItemH } from './EmailListItem.h';

/** One mail in the list; a tap opens it. */
@component('EmailListItem')
export class EmailListItem extends EmailListItemH {
  declare dataSource: Mail;

  override onShow(): void {
    this.addClick(this, this.open, true);
  }

  setData(): void {
    const mail = this.dataSource;
    const isTaken = hasAttachment(mail) && mail.drawed;
    this.nameTF.text = titleOf(mail);
    this.bgImg.skin = mail.readed ? 'img_yj_lb02' : 'img_yj_lb01';
    this.emailImg.skin = mail.readed ? 'img_yj_icon03' : 'img_yj_icon02';
    this.redImg.visible = !isDone(mail);
    this.rewardStrip.array = RewardModel.ins.mergeReward(mail.attachment ?? []);
    this.rewardStrip.alpha = isTaken ? 0.55 : 1;
    this.maskImg.visible = isTaken;
    this.stateTF.visible = !isTaken;
    this.stateTF.set(mail.createTime);
    this.dateTF.visible = !hasAttachment(mail);
    this.dateTF.text = DateUtil.getFormatTime(mail.createTime).replace('年0', '年');
  }

  private open(): void {
    const mail = this.dataSource;
    if (!mail.readed) {
      // Before the reply, so that a second tap sends nothing.
      mail.readed = true;
      EmailNetCmd.ins.read(mail.groupTarget, [mail.id]);
    }
    EmailContentWin.openUI(mail);
  }
}
