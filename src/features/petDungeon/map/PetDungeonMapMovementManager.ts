import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { GameScreen } from '#engine/camera/GameScreen';
import type { NodeLike } from '#engine/scene/Component';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { isInReach } from '#main/guides/guideScreen';
import { createView } from '#ui/layout/bind';
import type { PetDungeonAbstract } from '../events/PetDungeonAbstract';
import { type EventId, PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonScene } from '../pages/PetDungeonScene';
import { PetDungeonEventUIManager } from '../run/PetDungeonEventUIManager';
import { EventMarker, markerKindOf } from './EventMarker';
import { PetDungeonBattleRoom } from './PetDungeonBattleRoom';

const SAVE_MS = 5000;
/** How far ahead of the hero the next event appears, and how long it may be seen before the pet runs there. */
const [AHEAD, LOOK_MS] = [1000, 200];

/** An event that has its place on the map. Its view is made when the explore page shows it. */
interface Place {
  /** The event's `eventUiIndex()`: day and index. */
  key: string;
  day: number;
  index: number;
  x: number;
  y: number;
  view: EventMarker | undefined;
}

/** The page over the walk. */
export interface WalkPage {
  updateBtn(): void;
  /** The place from which rewards fly into the pack. */
  flyBox: NodeLike;
}

/**
 * The walk through the landscape: from one event to the next, on and on between them, and not at all while the entrance
 * is shown, the dungeon is covered or a battle has the screen. Whatever stops it also ends the step under way.
 */
@SingletonM
export class PetDungeonMapMovementManager {
  declare static readonly ins: PetDungeonMapMovementManager;

  private room: PetDungeonBattleRoom | undefined;
  /** None while the entrance is shown. */
  private page: WalkPage | undefined;
  private places: Place[] = [];
  private readonly spareViews: EventMarker[] = [];
  /** Counted up by every step, so that an older one notices that it is void. */
  private steps = 0;
  private isMoving = false;
  /** The next step waits, as it would cover what the player looks at. */
  private isHeld = false;
  /** The map was made for another level or run than the one to be played. */
  private isStale = true;

  private get run() {
    return PetDungeonModule.ins.run;
  }

  // The scene

  /** The dungeon opens, at its entrance. */
  show(): void {
    const room = this.getRoom();
    if (this.isStale) this.initMap(room);
    room.showWalkers();
    room.world.setSeen(true);
    this.returnToCultivatePage();
  }

  hide(): void {
    this.returnToCultivatePage();
    this.room?.world.setSeen(false);
  }

  /** Called when another scene covers the dungeon, or has gone. */
  setSeen(isSeen: boolean): void {
    this.room?.world.setSeen(isSeen);
    this.goOnOrStop();
  }

  /** A window has opened over the walk, or closed. */
  lookAgain(): void {
    if (this.isHeld && this.mayAsk()) void this.checkAndMove();
  }

  /** A battle takes the screen, or gives it back. */
  changeInsMainSceneVisible(isFree: boolean): void {
    this.room?.world.setFree(isFree);
    this.goOnOrStop();
  }

  /** The explore page is shown: the walk goes on where it was left. */
  startMapMovement(page: WalkPage): void {
    this.page = page;
    this.room?.camera.resetCamera();
    this.restoreMarkers();
    void this.checkAndMove();
  }

  returnToCultivatePage(): void {
    this.stopMove();
    this.page = undefined;
    this.room?.camera.moveCameraToCultivatePage();
    for (const { view } of this.places) if (view) view.visible = false;
  }

  /** Called when another pet goes along. */
  showWalkers(): void {
    this.room?.showWalkers();
  }

  /** Called after a login. */
  reconnect(): void {
    this.page?.updateBtn();
    if (this.canWalk && !PetDungeonEventUIManager.ins.settle()) void this.checkAndMove();
  }

  /** The run is over: its markers go, and the entrance is shown. */
  resetScene(): void {
    this.clear();
    const scene = App.gui.getUI(PetDungeonScene);
    if (!this.room || !scene?.visible) return;
    this.initMap(this.room);
    scene.showEnterView();
  }

  /** The season is over. */
  closeScene(): void {
    this.clear();
    PetDungeonScene.closeUI();
  }

  // What the run asks for

  /** The action panel shows what can be done now. */
  updateEventBtnState(): void {
    const place = this.run.currentEvent ? undefined : this.currentPlace;
    if (place) this.showMarker(place);
    this.page?.updateBtn();
  }

  /** Goes to the event that the run has now, and starts it there. */
  startCheckNewEvent(): void {
    void this.checkAndMove();
  }

  /** False while the player looks at something else than the walk. The next step then waits until they look again. */
  mayAsk(): boolean {
    this.isHeld = !this.canWalk || !isInReach(PetDungeonScene);
    return !this.isHeld;
  }

  /** The marker of the event that the run deals with. */
  getCurrentEventVoUI(): EventMarker | undefined {
    return this.currentPlace?.view;
  }

  getDefaultFlyBox(): NodeLike | undefined {
    return this.page?.flyBox;
  }

  // The walk

  private get canWalk(): boolean {
    return !!this.page && !!this.room?.world.isRunning;
  }

  private goOnOrStop(): void {
    if (!this.canWalk) this.stopMove();
    else if (!this.isMoving) void this.checkAndMove();
  }

  private async checkAndMove(): Promise<void> {
    if (!this.canWalk) return;
    const step = this.cancelStep();
    this.isMoving = true;
    if (!this.run.currentEvent) {
      if (this.run.checkIsLastEventIsStatic()) this.stand();
      else this.stroll();
    }
    if (this.run.hasSelectExpBuff() && !this.mayAsk()) return;
    await PetDungeonEventUIManager.ins.checkIsSelectSkillOrBuff();
    if (step === this.steps && this.run.currentEvent) this.goTo(this.run.currentEvent);
  }

  private goTo(event: PetDungeonAbstract): void {
    const place = this.places.find(({ key }) => key === event.eventUiIndex());
    if (place) {
      this.showMarker(place);
      this.approach(event, place.x);
    } else if (markerKindOf(event.eventId)) {
      const { x, y } = this.getRoom().roleBox;
      const { day, index } = event;
      const next = { key: event.eventUiIndex(), day, index, x: x + AHEAD, y, view: undefined };
      this.places.push(next);
      this.showMarker(next);
      App.timer.once(LOOK_MS, this, this.approach, [event, next.x]);
    } else {
      this.stroll();
      this.begin(event);
    }
  }

  private approach(event: PetDungeonAbstract, x: number): void {
    const { camera } = this.getRoom();
    const arrive = () => {
      this.stand();
      this.begin(event);
    };
    if (camera.isAt(x)) arrive();
    else {
      this.setMoving(true);
      camera.moveToCenter(x, arrive);
    }
  }

  private begin(event: PetDungeonAbstract): void {
    if (event.isCurrent && this.mayAsk()) event.start();
  }

  /** Walks on and on, until something is to be done. */
  private stroll(): void {
    this.setMoving(true);
    this.getRoom().camera.resume();
    App.timer.loop(SAVE_MS, this, this.saveCurrentPosition);
  }

  private stand(): void {
    App.timer.clear(this, this.saveCurrentPosition);
    this.room?.camera.pause();
    this.setMoving(false);
    this.saveCurrentPosition();
  }

  private stopMove(): void {
    this.cancelStep();
    this.stand();
  }

  private setMoving(isMoving: boolean): void {
    this.isMoving = isMoving;
    this.room?.setAction(isMoving ? RoleAnimName.RUN : RoleAnimName.STAND);
  }

  private cancelStep(): number {
    App.timer.clear(this, this.approach);
    this.room?.camera.pause();
    return ++this.steps;
  }

  /** Stores the place of the camera, except at the entrance, where it stands elsewhere. */
  private saveCurrentPosition(): void {
    if (!this.page || !this.room) return;
    const { cameraX, layers } = this.room.camera;
    const map = Object.fromEntries(Object.entries(layers).map(([name, { x }]) => [name, Math.round(x)]));
    const eventUiMap = Object.fromEntries(this.places.map(({ key, x, y }) => [key, { x: Math.round(x), y }]));
    PetDungeonModule.ins.places.saveCameraXAndEventUiPosition({ cameraX: Math.round(cameraX), map, eventUiMap });
  }

  // The map and its markers

  private getRoom(): PetDungeonBattleRoom {
    if (!this.room) {
      this.room = PetDungeonBattleRoom.create();
      this.room.camera.onMove = () => this.dropPassed();
    }
    return this.room;
  }

  private initMap({ battleMap, camera }: PetDungeonBattleRoom): void {
    const level = PetDungeonModule.ins.shownLevel;
    if (!level) return;
    this.isStale = false;
    battleMap.setMap(level.mapId);
    battleMap.setEffect(level.effectURL);
    const { cameraX, map, eventUiMap } = PetDungeonModule.ins.places.getNewCameraXAndEventUiPosition();
    camera.init(cameraX, map);
    this.places = Object.entries(eventUiMap).map(([key, { x, y }]) => {
      const [day = 0, index = 0] = key.split('_').map(Number);
      return { key, day, index, x, y, view: undefined };
    });
  }

  private get currentPlace(): Place | undefined {
    const { days, eventIndex } = this.run.info;
    const key = this.run.currentEvent?.eventUiIndex() ?? `${days}_${eventIndex}`;
    return this.places.find((place) => place.key === key);
  }

  /**
   * After a restart of the client, a marker of an earlier day shows today's event with the same index. Places whose
   * event has no marker are dropped.
   */
  private restoreMarkers(): void {
    this.places = this.places.filter((place) => place.view || markerKindOf(this.eventIdAt(place)));
    for (const place of this.places) {
      if (place.view) place.view.visible = true;
      else this.showMarker(place);
    }
  }

  private showMarker(place: Place): void {
    const eventId = this.eventIdAt(place);
    if (eventId === undefined) return;
    place.view ??= this.spareViews.pop() ?? this.createMarker();
    place.view.pos(place.x, place.y).visible = true;
    place.view.setData(eventId, place.key === this.run.currentEvent?.eventUiIndex());
  }

  private createMarker(): EventMarker {
    const { effectDownLayer, world } = this.getRoom();
    const marker = createView(EventMarker);
    effectDownLayer.addChild(marker);
    world.adopt(marker.node);
    return marker;
  }

  private eventIdAt({ index }: Place): EventId | undefined {
    return index < 0 ? Type.BOSS : this.run.info.lvEventIds[index];
  }

  /** Drops the markers that the walk has passed. Runs in every frame. */
  private dropPassed(): void {
    const { days, eventIndex } = this.run.info;
    const end = this.getRoom().camera.heroX - GameScreen.designWidth;
    for (let i = this.places.length - 1; i >= 0; i--) {
      const place = this.places[i] as Place;
      const isPast = place.day < days || (place.day === days && place.index < eventIndex);
      if (isPast && place.x < end) this.dropMarker(...this.places.splice(i, 1));
    }
  }

  private dropMarker(place?: Place): void {
    if (!place?.view) return;
    place.view.visible = false;
    this.spareViews.push(place.view);
    place.view = undefined;
  }

  private clear(): void {
    this.stopMove();
    for (const place of this.places) this.dropMarker(place);
    this.places = [];
    PetDungeonModule.ins.places.clear();
    this.isStale = true;
  }
}
