import { Camera } from '#engine/camera/Camera';
import { Graphics } from '#engine/render/Graphics';
import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { RenderLayer } from '#engine/scene/NodeEvent';
import { MINUTE_MS } from '#framework/core/durations';
import { clamp } from '#framework/core/numbers';
import { TimerMgr } from '#framework/time/TimerMgr';
import { MapWorld } from '#main/worlds/MapWorld';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { createView } from '#ui/layout/bind';
import { loopClip } from '#ui/spine/loopClip';
import { UIUtil } from '#ui/UIUtil';
import { NXImage } from '#ui/widgets/NXImage';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationType } from '../buildings/InstallationType';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { daylight } from './daylight';
import { InstallationCameraController } from './InstallationCameraController';
import { InstallationMapBuildItem } from './InstallationMapBuildItem';
import { InstallationMapViewH } from './InstallationMapView.h';
import { FIELD_PLACE, type MapPlace, placesFor } from './mapPlaces';
import { MAP_SCENERY, type Scenery } from './mapScenery';
import { Stroll } from './Stroll';
import type { BuildingStateItem } from './state/BuildingStateItem';
import { InsBuildTypeState } from './state/InsBuildTypeState';
import { InsElixirTypeState } from './state/InsElixirTypeState';

/** How far the pictures of the scenery reach below their foot. */
const MARGIN = 16;
/** How far below a building the map looks when a window covers the lower half of the screen. */
const ABOVE_WINDOW = 200;
const LAMP_HEIGHT = 56;
const HERO_PLACE = { x: -160, y: -276 };
const HERO_SIZE = 0.52;
/** The colour in which the ground ends below. */
const GRASS = '#93AD6C';
/** From afar the signs grow, up to this many times their size. */
const MOST_SIGN_SCALE = 1.7;
/** A new map has much to make at once, and clouds still cover it: only ground and houses are there from the beginning. */
const FURNISHED_AFTER_FRAMES = 3;

/** The valley with its buildings, in a world of its own. */
@component('InstallationMapView')
export class InstallationMapView extends InstallationMapViewH {
  readonly mapBtns: InstallationMapBuildItem[] = [];
  /** The player walks beside the field. */
  private readonly hero = new Node('hero')
    .pos(HERO_PLACE.x, HERO_PLACE.y)
    .scaleXY(HERO_SIZE, HERO_SIZE)
    .addComponent(RoleSpineAni);
  cameraController!: InstallationCameraController;
  world!: MapWorld;
  /** Settles when there is ground to be seen. The layout's elements come right after the view is made. */
  readonly isDrawn = Promise.resolve().then(() => this.groundImg.setSprite('home_ground'));
  /** Called when another part of the map is seen. */
  onMove: (() => void) | null = null;

  static create(): InstallationMapView {
    const map = createView(InstallationMapView);
    for (const place of placesFor(InstallationModule.ins.slots)) map.addBuilding(place);
    map.worldBox.addChild(map.hero);
    UIUtil.sortByPositionY(map.worldBox);
    const camera = new Node('camera').addComponent(Camera);
    map.cameraController = Object.assign(new InstallationCameraController(), {
      camera,
      moveCallBack: () => map.moved(),
    });
    map.addChild(camera);
    map.node.attachComponent(map.cameraController);
    map.world = new MapWorld(map.node, camera, RenderLayer.HOMESTEAD);
    return map;
  }

  override onInit(): void {
    this.meadowImg.color = GRASS;
    Object.assign(this.hero.addComponent(Stroll), { figure: this.hero, reach: 160 });
    this.stateBox.active = false;
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGURE_CHANGE, this.showHero);
  }

  override onShow(): void {
    if (!this.stateBox.active) this.timer.frameOnce(FURNISHED_AFTER_FRAMES, this, this.furnish);
    this.showHero();
    this.timer.loop(MINUTE_MS, this, this.showDaylight);
    this.showDaylight();
  }

  /** Nothing for a slot that has no place. */
  getMapBtn(slot: InstallationVoData | undefined): InstallationMapBuildItem | undefined {
    return slot && this.mapBtns.find((building) => building.slot === slot);
  }

  /** Looks at the place where every visit begins. */
  defaultOpen(): void {
    this.cameraController.focusOn(FIELD_PLACE.x, FIELD_PLACE.y + 100);
  }

  locate(slot: InstallationVoData): void {
    const building = this.getMapBtn(slot);
    if (building) this.cameraController.focusOn(building.x, building.y);
  }

  /** For guides: its building is brought into sight, unless the player looks around on the map. */
  buildingOf(slot: InstallationVoData | undefined): InstallationMapBuildItem | undefined {
    if (slot && !this.cameraController.isBrowsed) this.locate(slot);
    return this.getMapBtn(slot);
  }

  /** Shows the building above a window that covers the lower half of the screen. */
  locateScale(slot: InstallationVoData): void {
    const building = this.getMapBtn(slot);
    if (building) this.cameraController.focusOn(building.x, building.y - ABOVE_WINDOW, true);
  }

  moveTo(slot: InstallationVoData, done?: () => void): void {
    const building = this.getMapBtn(slot);
    if (building) this.cameraController.moveTo(building.x, building.y, done);
  }

  /** Trees between the houses, signs above them, and what flies over all. */
  private furnish(): void {
    for (const scenery of MAP_SCENERY) this.worldBox.addChild(sceneryNode(scenery));
    UIUtil.sortByPositionY(this.worldBox);
    this.world.adopt(this.worldBox);
    this.stateBox.active = true;
    loopClip(this.airSpine, 'fx_home_air', 'loop');
    loopClip(this.petalSpine, 'huaban', 'loop');
    loopClip(this.birdSpine, 'feiniao', 'animation');
  }

  private showHero(): void {
    this.hero.showRole(PlayerModule.ins.vo.role);
  }

  /** Shows the light of the player's own hour. In the evening the lamps are lit. */
  private showDaylight(): void {
    const now = new Date(TimerMgr.time);
    const { color, alpha } = daylight(now.getHours() + now.getMinutes() / 60);
    const { w, h } = this.nightBox;
    const night = this.nightBox.getComponent(Graphics) ?? this.nightBox.addComponent(Graphics);
    // What it darkens keeps its contrast.
    night.clear().rect(-w / 2, -h / 2, w, h, { color, alpha, blend: 'multiply' });
    this.nightBox.visible = alpha > 0;
    this.lampBox.alpha = Math.min(1, alpha * 2);
    for (const [i, lamp] of this.lampBox.children.entries()) {
      lamp.visible = alpha > 0 && !!this.mapBtns[i]?.slot?.isBuildComplete();
    }
  }

  private addBuilding(place: MapPlace): void {
    const name = `${place.position}_${place.index}`;
    const kind = InstallationModule.ins.getPositionVoData(place)?.baseLo.clientType;
    const Sign = kind === InstallationType.ELIXIR ? InsElixirTypeState : InsBuildTypeState;
    const stateItem = createView<BuildingStateItem>(Sign, `sign_${name}`).pos(place.x, place.y);
    const building = Object.assign(createView(InstallationMapBuildItem, `house_${name}`), { place, stateItem });
    this.mapBtns.push(building.pos(place.x, place.y));
    this.worldBox.addChild(building);
    this.stateBox.addChild(stateItem);
    const lamp = new Node('lamp').pos(place.x, place.y + LAMP_HEIGHT);
    lamp.addComponent(NXImage).skin = 'home_lamplight';
    this.lampBox.addChild(lamp);
  }

  private moved(): void {
    const scale = clamp(1 / this.cameraController.camera.zoom, 1, MOST_SIGN_SCALE);
    for (const { stateItem } of this.mapBtns) stateItem.scaleXY(scale, scale);
    this.onMove?.();
  }
}

function sceneryNode([picture, x, y, size = 1]: Scenery): Node {
  const high = Math.abs(size);
  const node = new Node(picture)
    .anchor(0.5, 0)
    .scaleXY(size, high)
    .pos(x, y - MARGIN * high);
  node.addComponent(NXImage).skin = picture;
  return node;
}
