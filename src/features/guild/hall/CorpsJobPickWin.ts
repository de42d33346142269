import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { image, label, list, title } from '#ui/layout/pieces';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsJobType } from '../CorpsJobType';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { sortedMembers } from '../guildRules';
import { CorpsMemberRow } from '../members/CorpsMemberRow';
import type { CorpsMember } from '../records';

const CorpsJobPickItemH = bind(CorpsMemberRow, {
  activeImg: image('', { x: 168, y: -24, w: 40, h: 40 }),
  activeTF: label('', { x: 196, y: -24, w: 72, align: 'left' }),
});

@component('CorpsJobPickItem')
class CorpsJobPickItem extends CorpsJobPickItemH {
  setData(member: CorpsMember, onTap?: () => void): void {
    this.showMember(member);
    this.activeImg.skin = CorpsHelper.activateIcon;
    this.activeTF.text = `${member.active ?? 0}`;
    this.setTap(onTap);
  }
}

const CorpsJobPickWinH = bind(CBaseWin, {
  titleTF: title('选择人选'),
  memberList: list(() => CorpsJobPickItem, { h: 760, empty: '帮中已无闲人，先去招揽新人' }),
});

/** Picks a plain member for a seat, in the place of its holder if there is one. */
@component('CorpsJobPickWin')
export class CorpsJobPickWin extends CorpsJobPickWinH {
  private job = '';
  private holderId: Id | undefined;

  override onInit(): void {
    this.memberList.renderHandler = (item) => {
      const member = item.dataSource as CorpsMember;
      item.setData(member, () => this.pick(member.id));
    };
  }

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_MENBERS_UP, this.draw);
  }

  override onShow(job: string, holderId?: Id): void {
    this.job = job;
    this.holderId = holderId;
    this.draw();
  }

  private draw(): void {
    this.memberList.array = sortedMembers(CorpsHelper.jobTypeMemberVos(CorpsJobType.MEMBER.name));
  }

  private pick(id: Id): void {
    const { job, holderId } = this;
    if (holderId !== undefined) CorpsNetCmd.ins.reqReplaceMemberJob(id, holderId, job);
    else if (CorpsHelper.checkCanSetJobType(job)) CorpsNetCmd.ins.reqSetMemberJob(id, job);
    this.closeSelf();
  }
}
