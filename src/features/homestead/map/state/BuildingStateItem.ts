import type { Node } from '#engine/scene/Node';
import { PetModule } from '#features/pet/model/PetModule';
import { PetMsg } from '#features/pet/PetMsg';
import { TimerMgr } from '#framework/time/TimerMgr';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { BuildingState, MarkerState } from '../../buildings/buildingStates';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import { InstallationSpeedUpQueueWin } from '../../queues/InstallationSpeedUpQueueWin';
import type { Marker } from './BuildingMarker';
import { BuildingStateItemH } from './BuildingStateItem.h';

/** Beside a roof, or over the weeds where nothing is built yet. */
const MARKER_PLACE = { house: [-84, 148], plot: [0, 72] } as const;

/** What stands written beside a building: its name and level, the time that it still grows, and what to do next. */
export abstract class BuildingStateItem extends BuildingStateItemH {
  /** The place is free, and the player wants to build there. */
  onOrder: (() => void) | null = null;
  protected slot: InstallationVoData | undefined;
  private shownMarker: MarkerState = MarkerState.NONE;

  /** The marker for what can be fetched from the building, if there is anything. */
  protected abstract harvestOf(slot: InstallationVoData): Marker | undefined;

  override regView(): void {
    const { INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_FURNITURE_LEVEL } = InstallationMsg;
    const changes = [INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_FURNITURE_LEVEL];
    // The building itself tells of a new level, and may hold the news back until it is unveiled.
    this.regViewFun(InstallationModule.ins, changes, this.updateSoon);
    followLevel(this, this.updateSoon);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_STEP, this.updateSoon);
    this.regViewFun(PetModule.ins, PetMsg.ADD_PET, this.updateSoon);
    followOwned(this, this.updateSoon);
  }

  override onShow(): void {
    this.setTap(() => this.slot && InstallationSpeedUpQueueWin.openUI(this.slot), this.upProBox);
    this.updateView();
  }

  /** Without a slot nothing is shown. */
  initData(slot: InstallationVoData | undefined): void {
    this.slot = slot;
    // A hidden sign is drawn when it shows.
    if (this.enabledInHierarchy) this.updateSoon();
  }

  getUpgradBtn(): Node | undefined {
    return this.markerIn(MarkerState.UPGRADE);
  }

  getEnterBtn(): Node | undefined {
    return this.markerIn(MarkerState.STATION);
  }

  getResBtn(): Node | undefined {
    return this.markerIn(MarkerState.HARVEST);
  }

  /** Draws the sign once a frame: a purchase changes several things at once, and there are many signs. */
  protected updateSoon(): void {
    this.timer.frameOnce(1, this, this.updateView);
  }

  protected updateView(): void {
    const { slot } = this;
    this.signBox.visible = !!slot;
    if (!slot) return;
    const isComplete = slot.isBuildComplete();
    const state = slot.getState();
    const isGrowing = state === BuildingState.UNDER_CONSTRUCTION || state === BuildingState.UPGRADING;
    this.nameTF.text = isComplete ? slot.levelLo.buildName : slot.baseLo.name;
    this.levelTF.text = `${isComplete ? slot.level : 0}级`;
    const companion = PetModule.ins.getPet(slot.staff.maxValuePetOnlyId());
    this.petBox.visible = !!companion && !isGrowing;
    this.iconImg.skin = companion?.roundIcon ?? '';
    this.upProBox.visible = isGrowing;
    // Of a first construction only the end is shown: its whole length isn't known, and it can't be shortened.
    this.upProBar.visible = this.addSpeedImg.visible = state === BuildingState.UPGRADING;
    this.upProTF.set(isGrowing ? slot.levelUpCdTime : 0, () => this.updateView());
    this.timer.clear(this, this.drawProgress);
    if (this.upProBar.visible) {
      this.timer.loop(1000, this, this.drawProgress);
      this.drawProgress();
    }
    this.showMarker(slot, state === BuildingState.BUYABLE);
  }

  private drawProgress(): void {
    const { slot } = this;
    if (!slot) return;
    const left = Math.max(0, slot.levelUpCdTime - TimerMgr.time);
    this.upProBar.progress = 1 - left / (slot.levelLo.time * 1000);
  }

  private showMarker(slot: InstallationVoData, isBuyable: boolean): void {
    const marker = isBuyable ? { picture: 'home_mark_build', onTap: () => this.onOrder?.() } : this.markerOf(slot);
    const [x, y] = MARKER_PLACE[isBuyable ? 'plot' : 'house'];
    this.marker.pos(x, y);
    this.marker.visible = !!marker;
    if (marker) this.marker.show(marker);
  }

  private markerOf(slot: InstallationVoData): Marker | undefined {
    this.shownMarker = slot.showState();
    switch (this.shownMarker) {
      case MarkerState.UPGRADE:
        return { picture: 'home_mark_up', onTap: () => slot.upgradStateClick() };
      case MarkerState.STATION:
        return { picture: 'home_mark_station', onTap: () => slot.enterStateClick() };
      case MarkerState.HARVEST:
        return this.harvestOf(slot);
      default:
        return undefined;
    }
  }

  private markerIn(state: MarkerState): Node | undefined {
    return this.marker.visible && this.shownMarker === state ? this.marker.node : undefined;
  }
}
