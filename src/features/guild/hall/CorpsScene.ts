import { ControlEvent } from '#engine/controls/ControlEvent';
import { component } from '#engine/scene/ClassRegistry';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { Listener } from '#framework/core/Listener';
import { MenuEvents } from '#main/menus/MenuEvents';
import { EdgeShade } from '#ui/list/EdgeShade';
import { UIUtil } from '#ui/UIUtil';
import { CorpsModule } from '../CorpsModule';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsListWin } from '../members/CorpsListWin';
import { CorpsRankWin } from './CorpsRankWin';
import { CorpsSceneH } from './CorpsScene.h';
import { CorpsTabBtnComponent } from './CorpsTabBtnComponent';
import { ExpeditionMgr } from './ExpeditionMgr';

/** How far the layers behind the buildings follow a finger. */
const [NEAR, FAR] = [0.3, 0.1];

/** The guild's home: a building for each of its functions. */
@component('CorpsScene')
export class CorpsScene extends CorpsSceneH {
  private readonly buildings: CorpsTabBtnComponent[] = [];

  /** A player without a guild looks for one instead. */
  static override openUI(): void {
    if (CorpsModule.ins.hasCrops) super.openUI();
    else CorpsListWin.openUI();
  }

  override onInit(): void {
    UIUtil.findComponent(this.mapBox, CorpsTabBtnComponent, (building) => this.buildings.push(building));
    // The hills go on behind the map: it has no edge.
    const shade = this.panel.getComponent(EdgeShade);
    if (shade) shade.content = null;
    this.panel.node.on(ControlEvent.SCROLLING, this, this.moveLayers);
  }

  override regView(): void {
    closeWithGuild(this);
    MenuEvents.ins.watch(this, this.draw);
    for (const model of [CorpsModule.ins, ...ExpeditionMgr.ins.models]) {
      this.regViewFun(model, Listener.ANY_CHANGE, this.draw);
    }
  }

  override get newsBelow() {
    return this.leaderBox;
  }

  override onShow(): void {
    this.addClick(this.rankBtn, () => CorpsRankWin.openUI());
    this.addClick(this.leaderBox, this.viewLeader);
    this.leafSpine.playAni('loop', true);
    this.panel.centreOn(this.hallBtn);
    this.draw();
    CorpsNetCmd.ins.loadCorps();
    CorpsNetCmd.ins.loadCorpsMembers();
  }

  override onHide(): void {
    this.leafSpine.stopAni();
  }

  getFunction(uiId: string): CorpsTabBtnComponent | undefined {
    return this.buildings.find(({ uiid, visible }) => uiid === uiId && visible);
  }

  private draw(): void {
    this.leaderTF.text = CorpsModule.ins.leader?.name ?? '帮主大侠';
    for (const building of this.buildings) building.draw();
  }

  private viewLeader(): void {
    const { leader } = CorpsModule.ins;
    if (leader) PlayerInfoWin.openUI(leader.id);
  }

  private moveLayers(): void {
    const { x } = this.panel.getScrollOffset();
    this.nearBox.wleft = -x * NEAR;
    this.farImg.wleft = -x * FAR;
  }
}
