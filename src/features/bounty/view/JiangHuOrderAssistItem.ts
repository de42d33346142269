import { component } from '#engine/scene/ClassRegistry';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { App } from '#framework/App';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';
import { TeamDungeonModule } from '../TeamDungeonModule';

const JiangHuOrderAssistItemH = bind(PlayerRow, {
  employBtn: button('雇佣', { x: 192, y: 0, w: 136, h: 72 }),
  isEmployTF: label('已雇佣', { x: 192, y: 0, w: 136, color: Look.jade }),
});

/** A player whose mirror can be hired. */
@component('JiangHuOrderAssistItem')
export class JiangHuOrderAssistItem extends JiangHuOrderAssistItemH {
  declare dataSource: PlayerBaseVo;

  override onShow(): void {
    this.addClick(this.employBtn, this.hire);
  }

  getEmployBtn() {
    return this.employBtn;
  }

  setData(player: PlayerBaseVo): void {
    this.showPlayer(player);
    this.isEmployTF.visible = !!TeamDungeonModule.ins.team?.isInTeam(player.id);
    this.employBtn.visible = !this.isEmployTF.visible;
  }

  private hire(): void {
    const { team, teamType } = TeamDungeonModule.ins;
    if (!team) App.tips.toast('请先加入队伍');
    else if (team.isFull) App.tips.toast('队伍已满');
    else TeamNetCmd.ins.netInviteMirror(teamType, this.dataSource.id);
  }
}
