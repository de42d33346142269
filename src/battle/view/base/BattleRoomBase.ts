import type { Node } from '#engine/scene/Node';
import { EventDispatcher } from '#framework/core/EventDispatcher';
import { UIUtil } from '#ui/UIUtil';
import type { UnitMgrBase } from '../actors/UnitMgrBase';
import type { BattleEffectMgr } from '../effects/BattleEffectMgr';
import type { BattleStage } from '../stage/BattleStage';
import type { StateMgrBase } from '../states/StateMgrBase';
import { BattlePool } from './BattlePool';
import type { BattleRoom, RoomActions, RoomData } from './BattleRoom';
import { BattleRoomTimer } from './BattleRoomTimer';
import type { BattleSceneKind } from './BattleSceneKind';

const SORT_FRAMES = 3;

/** Common base of all rooms: a clock, a pool, a view with its layers, and units sorted by depth. */
export abstract class BattleRoomBase extends EventDispatcher implements BattleRoom {
  abstract readonly type: BattleSceneKind;
  abstract readonly data: RoomData;
  abstract readonly isBackOut: boolean;
  abstract readonly priority: number;
  abstract readonly effectMgr: BattleEffectMgr;
  abstract readonly unitMgr: UnitMgrBase;
  abstract readonly stateMgr: StateMgrBase;
  abstract readonly actionMgr: RoomActions;
  abstract readonly cutLayer: Node | null;

  readonly timer = new BattleRoomTimer();
  readonly poolMgr: BattlePool = new BattlePool(this);
  node: BattleStage | null = null;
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
  get spaceLayer(): BattleStage['spaceLayer'] {
    return this.stage.spaceLayer;
  }
  get camera(): BattleStage['camera'] {
    return this.stage.camera;
  }
  get battleMap(): BattleStage['battleMap'] {
    return this.stage.battleMap;
  }
  get shakeAnim(): BattleStage['shakeAnim'] {
    return this.stage.shakeAnim;
  }
  get width(): number {
    return this.stage.w;
  }
  get height(): number {
    return this.stage.h;
  }

  /** Null stops keeping a node in front. */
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

  private get stage(): BattleStage {
    if (!this.node) throw new Error(`The room of ${this.battleType} has no view before its start`);
    return this.node;
  }
}
