import { component } from '#engine/scene/ClassRegistry';
import { TeamMsg } from '#features/team/TeamMsg';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { followReconnection } from '#login/account/followReconnection';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list, title } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { TeamDungeonModule } from '../TeamDungeonModule';
import { JiangHuOrderAssistItem } from './JiangHuOrderAssistItem';

const JiangHuOrderAssistWinH = bind(CBaseWin, {
  titleTF: title('雇佣侠士'),
  hintTF: label('侠士的化身会随队出战，无需准备', { color: Look.fadedInk }),
  list: list(() => JiangHuOrderAssistItem, { h: 720, empty: '此刻无人应征，稍后再来' }),
});

/** Hires copies of other players, who fight without them. */
@component('JiangHuOrderAssistWin')
export class JiangHuOrderAssistWin extends JiangHuOrderAssistWinH {
  override regView(): void {
    this.regViewFun(TeamDungeonModule.ins, TeamMsg.UPDATE_TEAM, () => this.list.reload());
    // The list may have been lost with the line.
    followReconnection(this, () => this.list.array.length === 0 && void this.load());
  }

  override onShow(): void {
    void this.load();
  }

  getFirstEmployBtn() {
    return itemInSight(this.list, 0)?.getComponent(JiangHuOrderAssistItem)?.getEmployBtn();
  }

  private async load(): Promise<void> {
    this.list.clear();
    const players = await TeamNetCmd.ins.getInviteMirror(TeamDungeonModule.ins);
    if (!players || !this.isValid) return;
    this.list.array = players;
    GuideMgr.ins.delayUpDis();
    GuideTriggerMgr.ins.upDis();
  }
}
