import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { BOTTOM_BAR_HEIGHT } from '#main/scene/MainPlace';
import { CBaseScene } from '#ui/base/CBaseScene';
import { closeWindows } from '#ui/layers/closeWindows';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { InstallationDataMgr } from '../buildings/InstallationDataMgr';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationNetCmd } from '../buildings/InstallationNetCmd';
import { InstallationResourceModule } from '../buildings/InstallationResourceModule';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { InsBuildUpgradMainScene } from '../buildingWindow/view/InsBuildUpgradMainScene';
import { FurnaceAlchemyScene } from '../furnace/view/FurnaceAlchemyScene';
import { PlantModule } from '../plant/PlantModule';
import { PlantScene } from '../plant/view/PlantScene';
import { InstallationUIMgr } from './InstallationUIMgr';
import { InstallationLocateStateItem } from './view/InstallationLocateStateItem';
import { InstallationMainView } from './view/InstallationMainView';

/** How long the clouds of the entrance take to part. */
const CLOUDS_MS = 700;

const InstallationMainSceneH = bind(CBaseScene, {
  topWashImg: image('main_wash_top', { wcenterX: 0, wtop: -128, w: 2000, h: 296 }),
  locateItem: view(() => InstallationLocateStateItem, {
    wleft: 0,
    wright: 0,
    wtop: 248,
    wbottom: BOTTOM_BAR_HEIGHT + 120,
  }),
  mainView: view(() => InstallationMainView, { wleft: 0, wright: 0, wtop: 0, wbottom: BOTTOM_BAR_HEIGHT }),
});

/** The homestead's buttons. The map itself lies below, in a world of its own. */
@component('InstallationMainScene')
export class InstallationMainScene extends InstallationMainSceneH {
  override SOUND = Sounds.zhucheng;
  /** Touches go on to the map. */
  override stopPropagation = false;

  /**
   * Clouds cover the way in; what lies over the valley gives way. `target` runs when the map is there, or names a kind of
   * building that is to be seen.
   */
  static override openUI(target?: unknown): void {
    if (InstallationMainScene.showing()) {
      InsBuildUpgradMainScene.giveWay();
      FurnaceAlchemyScene.closeUI();
    } else App.tips.mapOpen();
    closeWindows();
    super.openUI(target);
  }

  override onShow(): void {
    this.showMap();
    const first = this.firstSight;
    if (first) InstallationUIMgr.ins.getMapView().locate(first);
    else InstallationUIMgr.ins.getMapView().defaultOpen();
    this.compelHideOrShow(false);
    GuideTriggerMgr.ins.upDis();
    GuideMgr.ins.delayUpDis();
    InstallationResourceModule.ins.reqShowResources();
    InstallationNetCmd.ins.info();
  }

  override onRefresh(target?: unknown): void {
    if (typeof target === 'function') {
      target();
      return;
    }
    const wanted = InstallationModule.ins.getIndexVoData(openSelector(target, 0), 1);
    if (wanted) InstallationUIMgr.ins.getMapView().locate(wanted);
  }

  /** Called when another scene covers this one, or goes. */
  override onVisible(isVisible: boolean): void {
    const { ins: mgr } = InstallationUIMgr;
    if (!isVisible || !this.__nxIsInit) {
      mgr.setMapSeen(isVisible);
      return;
    }
    this.showMap();
    if (mgr.finished) mgr.getMapView().locate(mgr.finished);
  }

  override onHide(): void {
    PlantScene.closeUI();
    FurnaceAlchemyScene.closeUI();
    InstallationUIMgr.ins.setMapSeen(false);
  }

  /** The building to begin with: one finished meanwhile; before there is a field, one to be built, or the hall. */
  private get firstSight(): InstallationVoData | undefined {
    const { finished } = InstallationUIMgr.ins;
    if (finished || PlantModule.ins.getBuild()?.isUnlock()) return finished;
    return InstallationDataMgr.ins.canBuildLocateVo() ?? InstallationModule.ins.slots[0];
  }

  /** Shows the map, which is a new one after a long absence. */
  private showMap(): void {
    const { ins: mgr } = InstallationUIMgr;
    if (!mgr.hasMap) App.tips.mapOpen();
    mgr.setMapSeen(true);
    const map = mgr.getMapView();
    map.onMove = () => this.locateItem.mapMove();
    this.locateItem.updateView();
    void map.isDrawn.then(() => {
      App.tips.mapClose();
      this.timer.once(CLOUDS_MS, mgr, mgr.checkOpenSuccessWin);
    });
  }

  /** A building's window needs the whole screen. */
  compelHideOrShow(isHidden: boolean): void {
    this.mainView.visible = !isHidden;
    this.locateItem.compelHide(isHidden);
  }
}
