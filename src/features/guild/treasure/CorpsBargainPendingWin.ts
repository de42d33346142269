import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsMemberRow } from '../members/CorpsMemberRow';
import type { CorpsMember } from '../records';
import { CorpsBusinessModule } from './CorpsBusinessModule';
import { CorpsBusinessMsg } from './CorpsBusinessMsg';
import { closeWithTreasure } from './closeWithTreasure';

@component('CorpsBargainPendingItem')
class CorpsBargainPendingItem extends CorpsMemberRow {
  setData(member: CorpsMember): void {
    this.showMember(member);
  }
}

const CorpsBargainPendingWinH = bind(CBaseWin, {
  titleTF: title('尚未议价'),
  memberList: list(() => CorpsBargainPendingItem, { h: 720, empty: '人人都已议价，此价不可多得' }),
});

/** The members who could still lower the treasure's price. */
@component('CorpsBargainPendingWin')
export class CorpsBargainPendingWin extends CorpsBargainPendingWinH {
  override regView(): void {
    closeWithGuild(this);
    closeWithTreasure(this);
    this.regViewFun(CorpsBusinessModule.ins, CorpsBusinessMsg.CORP_TREASURE_PRICE_CHANGE, this.draw);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_MENBERS_UP, this.draw);
  }

  override onShow(): void {
    this.draw();
  }

  private draw(): void {
    this.memberList.array = CorpsBusinessModule.ins.noBargainMembers;
  }
}
