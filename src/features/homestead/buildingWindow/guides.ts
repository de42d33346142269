import { UiId } from '#framework/UiId';
import { MainBottomAreaScene } from '#main/bottom/MainBottomAreaScene';
import { GuideScript, type Until } from '#main/guides/GuideScript';
import type { GuideTarget as Pointed } from '#main/guides/GuideStepVo';
import { wayHome } from '#main/guides/guideScreen';
import { BuildingState } from '../buildings/buildingStates';
import { GuideTarget, InstallationDataMgr } from '../buildings/InstallationDataMgr';
import { InstallationModule } from '../buildings/InstallationModule';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { InstallationMainScene } from '../map/InstallationMainScene';
import type { InstallationMapBuildItem } from '../map/InstallationMapBuildItem';
import { InstallationUIMgr } from '../map/InstallationUIMgr';
import { InstallationUnlockWin } from '../map/view/InstallationUnlockWin';
import { InstallationSpeedUpQueueWin } from '../queues/InstallationSpeedUpQueueWin';
import { InsBuildUpgradMainScene } from './view/InsBuildUpgradMainScene';

/** Leads to a building. The parameter may name its kind, or its kind and its number: "7" or "7,2". */
abstract class BuildingGuide extends GuideScript {
  /** The building to which the hand points. While there is none, no hand is seen. */
  protected abstract findSlot(baseId?: number, index?: number): InstallationVoData | undefined;

  protected get slot(): InstallationVoData | undefined {
    const [baseId, index] = this.params.map(Number);
    return this.findSlot(baseId, index);
  }

  protected toMap(until: Until): void {
    this.press(MainBottomAreaScene, (bar) => this.slot && bar.getComp(UiId.INSTALLATION), until);
  }

  /** Something of the building on the map, which is brought into sight. */
  protected onMap(part: (building: InstallationMapBuildItem) => Pointed, until?: Until): void {
    const target = () => {
      const building = InstallationUIMgr.ins.getMapView().buildingOf(this.slot);
      return building && part(building);
    };
    this.press(InstallationMainScene, target, until);
  }

  /** Something in the building's window, after its first tab. */
  protected inWindow(part: (window: InsBuildUpgradMainScene) => Pointed, until?: Until): void {
    this.press(InsBuildUpgradMainScene, (window) => this.slot && part(window), until);
  }

  protected toFirstTab(): void {
    this.inWindow(
      (window) => window.getSelectTab(0),
      this.holds(InsBuildUpgradMainScene, (window) => window.checkIsSelectTab(0)),
    );
  }

  protected toUpgradePage(): void {
    this.inWindow(
      (window) => window.mainView?.getUpgradPageBtn() ?? window.getCloseBtn(),
      this.holds(InsBuildUpgradMainScene, ({ mainView }) => mainView?.checkIsUpgradView()),
    );
  }
}

const AT_HOME = [InstallationMainScene, InsBuildUpgradMainScene];
const slotsIn = (state: BuildingState) => InstallationModule.ins.slots.filter((slot) => slot.getState() === state);

/** Builds a building. While none can be, the way ends at the window of one, which says what it lacks. */
export class InstallationBuildUnlockGuide extends BuildingGuide {
  override addStepRun(): void {
    this.toMap(InstallationMainScene);
    this.onMap((building) => building.getClickBox(), InstallationUnlockWin);
    if (this.slot?.getState() === BuildingState.LOCKED) return;
    // The player may have opened another building than the one at which the hand pointed.
    this.press(InstallationUnlockWin, (window) => {
      const { slot } = this;
      return slot && (window.slot === slot ? window.getUnlockBtn() : wayHome());
    });
  }

  protected override findSlot(baseId?: number, index?: number) {
    const ready = InstallationDataMgr.ins.canBuildGuideStateInfo(GuideTarget.BUY, baseId, index);
    const locked = slotsIn(BuildingState.LOCKED).filter((slot) => !baseId || slot.baseId === baseId);
    // Best is a building that only costs too much.
    return ready ?? locked.find((slot) => slot.checkUnlockIsAchieve()) ?? locked[0];
  }
}

/** Sends a companion to a building. */
export class InstallationBuildEnterGuide extends BuildingGuide {
  override addStepRun(): void {
    this.toMap(AT_HOME);
    this.onMap((building) => building.stateItem.getEnterBtn() ?? building.getClickBox(), InsBuildUpgradMainScene);
    this.toFirstTab();
    this.inWindow(
      (window) => window.getEnterBtn(),
      this.holds(InsBuildUpgradMainScene, ({ mainView }) => mainView?.checkIsEnterView()),
    );
    this.inWindow(({ mainView }) => mainView?.getPetItemBtn());
  }

  protected override findSlot(baseId?: number, index?: number) {
    return InstallationDataMgr.ins.canBuildGuideStateInfo(GuideTarget.STATION, baseId, index);
  }
}

/** Raises a building. While the one that the parameter names lacks something, the way ends at its window, which says so. */
export class InstallationBuildUpgradGuide extends BuildingGuide {
  override addStepRun(): void {
    this.toMap(AT_HOME);
    this.onMap((building) => building.stateItem.getUpgradBtn() ?? building.getClickBox(), InsBuildUpgradMainScene);
    if (this.slot?.getState() === BuildingState.UNMET) return;
    this.toFirstTab();
    this.toUpgradePage();
    this.inWindow(({ mainView }) => mainView?.getUpgradBtn());
  }

  protected override findSlot(baseId?: number, index?: number) {
    const ready = InstallationDataMgr.ins.canBuildGuideStateInfo(GuideTarget.UPGRADE, baseId, index);
    return ready ?? slotsIn(BuildingState.UNMET).find((slot) => slot.baseId === baseId);
  }
}

/** Hurries those who raise a building. */
export class InstallationBuildUpgradSpeedGuide extends BuildingGuide {
  override addStepRun(): void {
    this.toMap(AT_HOME);
    this.onMap((building) => building.getClickBox(), InsBuildUpgradMainScene);
    this.toFirstTab();
    this.toUpgradePage();
    this.inWindow(({ mainView }) => mainView?.getUpgradSpeedBtn(), InstallationSpeedUpQueueWin);
    this.press(InstallationSpeedUpQueueWin, (window) => this.slot && window.getSureBtn());
  }

  protected override findSlot(baseId?: number, index?: number) {
    return InstallationDataMgr.ins.canBuildGuideStateInfo(GuideTarget.SPEED_UP, baseId, index);
  }
}

/** Fetches what a building has yielded. */
export class InstallationBuildResDrawGuide extends BuildingGuide {
  override addStepRun(): void {
    this.toMap(InstallationMainScene);
    this.onMap(({ stateItem }) => stateItem.getResBtn());
  }

  protected override findSlot(baseId?: number, index?: number) {
    return InstallationDataMgr.ins.canBuildGuideStateInfo(GuideTarget.HARVEST, baseId, index);
  }
}

/** Only shows where a building stands; of several the one that is raised next. */
export class InstallationBuildLocalStepGuide extends BuildingGuide {
  override addStepRun(): void {
    this.toMap(InstallationMainScene);
    this.onMap((building) => building.getClickBox());
  }

  protected override findSlot(baseId = 0, index?: number) {
    const kind = InstallationModule.ins.getBaseIdLoData(baseId);
    return index ? kind?.getChildVoToIndex(index) : (kind?.maxLevelVo() ?? kind?.getChildVoToIndex(1));
  }
}
