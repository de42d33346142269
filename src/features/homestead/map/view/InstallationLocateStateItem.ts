import { Animation } from '#engine/animation/Animation';
import { GameScreen } from '#engine/camera/GameScreen';
import { LayoutPass } from '#engine/layout/LayoutPass';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { clamp } from '#framework/core/numbers';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { InstallationDataMgr } from '../../buildings/InstallationDataMgr';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import type { InstallationMapBuildItem } from '../InstallationMapBuildItem';
import { InstallationUIMgr } from '../InstallationUIMgr';

const SIZE = 96;
const BUILDING_SIZE = 240;

const InstallationLocateStateItemH = bind(
  CBaseView,
  {
    localBox: box(
      { x: 0, y: 0, w: SIZE, h: SIZE },
      {
        signBox: animated(
          box(
            { x: 0, y: 0 },
            {
              arrowImg: image('home_pointer', { x: 0, y: 0, w: 128, h: 128 }),
              iconImg: image('home_mark_build', { x: 0, y: 0, w: 72, h: 72 }),
            },
          ),
          'markerHover',
        ),
      },
    ),
  },
  { flow: 'stack', w: 720, h: 800 },
);

/** An arrow at the edge of the screen to the building that wants the player most; gone while that can be seen. */
@component('InstallationLocateStateItem')
export class InstallationLocateStateItem extends InstallationLocateStateItemH {
  private target: InstallationVoData | undefined;
  private building: InstallationMapBuildItem | undefined;
  private isCompelled = false;

  override regView(): void {
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.updateView);
    followLevel(this, this.updateView);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_STEP, this.updateView);
    followOwned(this, this.updateView);
  }

  override onInit(): void {
    this.signBox.getComponent(Animation)?.play();
    // On a new screen the map is there before this view has its size.
    this.addListener(this, NodeEvent.SIZE_CHANGED, () => LayoutPass.whenPlaced(() => this.updateView()));
  }

  override onShow(): void {
    this.setTap(this.goThere.bind(this), this.localBox);
    this.updateView();
  }

  compelHide(isHidden: boolean): void {
    this.isCompelled = isHidden;
    this.updateView();
  }

  /** Called when another part of the map is seen. */
  mapMove(): void {
    const { building } = this;
    this.localBox.visible = false;
    if (!building || this.isCompelled) return;
    const { camera } = InstallationUIMgr.ins.getMapView().cameraController;
    const { x: left, y: bottom } = camera.worldToScreen({ x: building.node.worldX, y: building.node.worldY });
    const reach = (BUILDING_SIZE / 2) * camera.zoom;
    const isOn = (place: number, length: number) => place > -reach && place < length + reach;
    if (isOn(left, GameScreen.visibleWidth) && isOn(bottom, GameScreen.visibleHeight)) return;
    const at = this.node.worldToLocal(UIUtil.transformCamera(building.node, camera));
    const [roomX, roomY] = [(this.w - SIZE) / 2 - 8, (this.h - SIZE) / 2];
    const [x, y] = [clamp(at.x, -roomX, roomX), clamp(at.y, -roomY, roomY)];
    this.localBox.visible = true;
    this.localBox.pos(x, y);
    this.arrowImg.angle = (Math.atan2(at.y - y, at.x - x) * 180) / Math.PI;
  }

  updateView(): void {
    // Under another scene there is no map to point at.
    if (!InstallationUIMgr.ins.getInsMainScene()) return;
    this.target = InstallationDataMgr.ins.canBuildLocateVo();
    this.building = InstallationUIMgr.ins.getMapView().getMapBtn(this.target);
    this.iconImg.skin = this.target?.isUnlock() ? 'home_mark_up' : 'home_mark_build';
    this.mapMove();
  }

  private goThere(): void {
    const { target } = this;
    if (!target) return;
    this.localBox.visible = false;
    InstallationUIMgr.ins.moveTo(target, () => target.buildIconClick());
  }
}
