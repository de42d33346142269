import { component } from '#engine/scene/ClassRegistry';
import { serverName } from '#model/player/serverName';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CorpsMemberRow } from '../members/CorpsMemberRow';
import type { CorpsMember } from '../records';
import { GuildMenu } from './GuildMenu';
import { memberDeeds } from './memberDeeds';

const CorpsMemberItemH = bind(CorpsMemberRow, {
  areaTF: label('', { x: 16, y: 0, w: 136, size: TypeSize.small, align: 'left', color: Look.fadedInk }),
  donateTF: label('', { x: -40, y: -36, w: 168, size: TypeSize.small, align: 'left' }),
  editBtn: button('管理', { x: 208, y: -28, w: 112, h: 72, size: TypeSize.normal }),
});

/** A member of the player's guild, with what the player may do to them. */
@component('CorpsMemberItem')
export class CorpsMemberItem extends CorpsMemberItemH {
  declare dataSource: CorpsMember;

  override onShow(): void {
    this.addClick(this.editBtn, () => TipsMgr.show(this.editBtn, GuildMenu, memberDeeds(this.dataSource)));
  }

  setData(member: CorpsMember): void {
    this.showMember(member);
    this.areaTF.text = serverName(member.id);
    this.donateTF.text = `捐献 ${member.todayDonate ?? 0}/${member.currentDonate ?? 0}`;
    this.editBtn.visible = memberDeeds(member).length > 0;
  }
}
