import type { Node } from '#engine/scene/Node';
import { EventDispatcher } from '#framework/core/EventDispatcher';
import { UIUtil } from '#ui/UIUtil';
import type { UnitMgrBase } from '../actors/UnitMgrBase';
import type { StateMgrBase } from '../states/StateMgrBase';
import { BattlePool } from './BattlePool';
import type { BattleRoom, RoomActions, RoomData } from './BattleRoom';
import { BattleRoomTimer } from './BattleRoomTimer';
import type { BattleSceneKind } from './BattleSceneKind';
import type { RoomEffects, RoomStage } from './roomParts';

const SORT_FRAMES = 3;

/** What all rooms have alike: a clock, a pool, a view with its layers, and units in the order of their depth. */
export abstract class BattleRoomBase extends EventDispatcher implements BattleRoom {
  abstract readonly type: BattleSceneKind;
  abstract readonly data: RoomData;
  abstract readonly isBackOut: boolean;
  abstract readonly priority: number;
  abstract readonly effectMgr: RoomEffects;
  abstract readonly unitMgr: UnitMgrBase;
  abstract readonly stateMgr: StateMgrBase;
  abstract readonly actionMgr: RoomActions;
  abstract readonly cutLayer: Node | null;

  readonly timer = new BattleRoomTimer();
  readonly poolMgr: BattlePool = new BattlePool(this);
  node: RoomStage | null = null;
  layer = 0;
  animScale = 1;
  isEnd = true;
  #topSprite: Node | null = null;

  abstract pause(): void;
  abstract resume(): void;
  abstract setSpeed(rate?: number, absolute?: boolean, forward?: boolean): void;
  abstract restoreSpeed(): void;

  get battleType(): string {
    return this.data.battleType;
  }
  get active(): boolean {
    return this.node?.camera.node.active ?? false;
  }
  get screenDownLayer(): Node {
    return this.stage.screenDownLayer;
  }
  get effectDownLayer(): Node {
    return this.stage.effectDownLayer;
  }
  get heroUnitLayer(): Node {
    return this.stage.heroUnitLayer;
  }
  get effectUpLayer(): Node {
    return this.stage.effectUpLayer;
  }
  get screenUpLayer(): Node {
    return this.stage.screenUpLayer;
  }
  get battleTextLayer(): Node {
    return this.stage.battleTextLayer;
  }
  get spaceLayer(): RoomStage['spaceLayer'] {
    return this.stage.spaceLayer;
  }
  get camera(): RoomStage['camera'] {
    return this.stage.camera;
  }
  get battleMap(): RoomStage['battleMap'] {
    return this.stage.battleMap;
  }
  get shakeAnim(): RoomStage['shakeAnim'] {
    return this.stage.shakeAnim;
  }
  get width(): number {
    return this.stage.w;
  }
  get height(): number {
    return this.stage.h;
  }

  /** Null lets go of the node that was kept in front. */
  setChildTop(node: Node | null): void {
    this.#topSprite = node;
    node?.parent?.addChildLast(node);
  }

  sortUnit(): void {
    if (!this.timer.has(this, this.sortChildsByY)) this.timer.frameOnce(SORT_FRAMES, this, this.sortChildsByY);
  }

  sortChildsByY(): void {
    if (!this.node) return;
    UIUtil.sortByPositionY(this.heroUnitLayer);
    this.setChildTop(this.#topSprite);
  }

  private get stage(): RoomStage {
    if (!this.node) throw new Error(`The room of ${this.battleType} has no view before its start`);
    return this.node;
  }
}
