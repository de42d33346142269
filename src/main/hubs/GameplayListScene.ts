import { component } from '#engine/scene/ClassRegistry';
import { UIUtil } from '#ui/UIUtil';
import { MenuEvents } from '../menus/MenuEvents';
import { GameplayListItem } from './GameplayListItem';
import { GameplayListSceneH } from './GameplayListScene.h';

const ENTER_INTERVAL_MS = 100;
const SCROLL_AFTER_MS = 200;

/** The modes of the game, as buildings along a mountain trail. */
@component('GameplayListScene')
export class GameplayListScene extends GameplayListSceneH {
  /** The buildings in the order in which they enter. */
  private readonly buildings: GameplayListItem[] = [];
  private enteredCount = 0;

  override onInit(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    UIUtil.findComponent(this.mapBox, GameplayListItem, (building) => this.buildings.push(building));
  }

  override regView(): void {
    MenuEvents.ins.watch(this, this.showBuildings);
  }

  override onShow(): void {
    this.uiSpineJuanZhou.playAni('animation');
    this.uiSpineCloud.playAni('animation', true);
    this.uiSpineNiao.playAni('animation', true);
    this.uiSpineHuaBan.playAni('enter');
    this.enteredCount = 0;
    this.panel.vertical = false;
    for (const [place, building] of this.buildings.entries()) {
      building.startPlayAnim(place * ENTER_INTERVAL_MS, () => this.onEntered());
    }
  }

  override onHide(): void {
    for (const scenery of [this.uiSpineJuanZhou, this.uiSpineCloud, this.uiSpineNiao, this.uiSpineHuaBan]) {
      scenery.stopAni();
    }
  }

  /** The building of a function, for guides. It is scrolled to the middle, unless the player is browsing the map. */
  getFunction(uiId: string): GameplayListItem | undefined {
    const building = this.buildings.find(({ uiid }) => uiid === uiId);
    if (building && !this.panel.isBrowsed) this.panel.centreOn(building);
    return building;
  }

  private onEntered(): void {
    if (++this.enteredCount === this.buildings.length) this.timer.once(SCROLL_AFTER_MS, this, this.allowScrolling);
  }

  private allowScrolling(): void {
    this.panel.vertical = true;
  }

  private showBuildings(): void {
    for (const building of this.buildings) if (building.checkOpen()) building.upView();
  }
}
