import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { offered } from '#model/lateModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { InstallationModule } from '../buildings/InstallationModule';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { InstallationMainScene } from './InstallationMainScene';
import { InstallationMapView } from './InstallationMapView';
import { FIELD_PLACE } from './mapPlaces';

declare module '#model/lateModel' {
  interface Managers {
    InstallationUIMgr: InstallationUIMgr;
  }
}

/** How long the map is kept for a player who looks around elsewhere and comes back. */
const KEPT_MS = 120_000;

/** The way to the homestead's map. What only shows something does nothing while the player is elsewhere. */
@offered('InstallationUIMgr')
@SingletonM
export class InstallationUIMgr {
  declare static readonly ins: InstallationUIMgr;
  private map: InstallationMapView | undefined;
  /** Where the player looked when the last map was dropped. */
  private lastPlace: Point = FIELD_PLACE;
  /** One building after the other is unveiled. */
  private isCelebrating = false;

  /** The scene of the homestead, while it is seen. */
  getInsMainScene(): InstallationMainScene | undefined {
    const scene = App.gui.getUI(InstallationMainScene);
    return scene?.visible ? scene : undefined;
  }

  /** Made with the first visit, and again after a long absence. */
  getMapView(): InstallationMapView {
    this.map ??= this.makeMap();
    return this.map;
  }

  get hasMap(): boolean {
    return !!this.map;
  }

  setMapSeen(isSeen: boolean): void {
    if (isSeen) {
      this.getMapView();
      App.timer.clear(this, this.dropMap);
    } else App.timer.once(KEPT_MS, this, this.dropMap);
    this.map?.world.setSeen(isSeen);
  }

  /** A battle takes the screen, or gives it back. */
  changeInsMainSceneVisible(isFree: boolean): void {
    this.map?.world.setFree(isFree);
    if (isFree) this.checkOpenSuccessWin();
  }

  compelHideOrShow(isHidden: boolean): void {
    this.getInsMainScene()?.compelHideOrShow(isHidden);
  }

  local(slot: InstallationVoData): void {
    this.shownMap?.locate(slot);
  }

  localScale(slot: InstallationVoData): void {
    this.shownMap?.locateScale(slot);
  }

  moveTo(slot: InstallationVoData, done?: () => void): void {
    this.shownMap?.moveTo(slot, done);
  }

  buildCom(slot: InstallationVoData): void {
    this.celebrate(slot, 'buildCom');
  }

  upgradCom(slot: InstallationVoData): void {
    this.celebrate(slot, 'upgradCom');
  }

  /** What a building has yielded by itself pops out of it. */
  pushReward(slot: InstallationVoData, rewards: readonly RewardRecord[]): void {
    this.shownMap?.getMapBtn(slot)?.pushReward(rewards);
  }

  /** What the player has fetched flies to where it is kept. */
  drawReward(slot: InstallationVoData, rewards: readonly RewardRecord[]): void {
    this.shownMap?.getMapBtn(slot)?.drawReward(rewards);
  }

  /** The next building to be unveiled. */
  get finished(): InstallationVoData | undefined {
    return InstallationModule.ins.slots.find((slot) => slot.isBuildFinish || slot.isUpgradFinish);
  }

  /** Unveils what has been finished, also what was while the player was elsewhere. */
  checkOpenSuccessWin(): void {
    if (!this.shownMap || this.isCelebrating) return;
    const { finished } = this;
    if (finished?.isBuildFinish) finished.openBuildSuccessWin();
    else finished?.openUpgradSuccessWin();
  }

  /** Opens the homestead with a building in the middle. */
  openInstallationScene(showTips: boolean, baseId: number, index = 1): void {
    const slot = InstallationModule.ins.getIndexVoData(baseId, index);
    // The map may still be covered by the scene that the player comes from, so this waits until it is there.
    if (slot && InstallationModule.ins.isOpen(showTips))
      InstallationMainScene.openUI(() => this.getMapView().locate(slot));
  }

  /** Drops the map, because no other scene has as many pictures. */
  private dropMap(): void {
    if (!this.map) return;
    const { x, y } = this.map.cameraController.camera.node;
    this.lastPlace = { x, y };
    this.map.node.destroy();
    this.map = undefined;
    // An effect that was running has gone with the map.
    this.isCelebrating = false;
  }

  /** The map may be asked for while it isn't seen, and is dropped again then. */
  private makeMap(): InstallationMapView {
    const map = InstallationMapView.create();
    map.cameraController.focusOn(this.lastPlace.x, this.lastPlace.y);
    App.timer.once(KEPT_MS, this, this.dropMap);
    return map;
  }

  private get shownMap(): InstallationMapView | undefined {
    return this.map?.world.isRunning && this.getInsMainScene() ? this.map : undefined;
  }

  private celebrate(slot: InstallationVoData, effect: 'buildCom' | 'upgradCom'): void {
    const building = this.shownMap?.getMapBtn(slot);
    if (!building) return;
    this.isCelebrating = true;
    building[effect](() => {
      this.isCelebrating = false;
      this.checkOpenSuccessWin();
    });
  }
}
