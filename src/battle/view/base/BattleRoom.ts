import type { Node } from '#engine/scene/Node';
import type { EventDispatcher } from '#framework/core/EventDispatcher';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import type { UnitMgrBase } from '../actors/UnitMgrBase';
import type { BattleEffectMgr } from '../effects/BattleEffectMgr';
import type { BattleStage } from '../stage/BattleStage';
import type { StateMgrBase } from '../states/StateMgrBase';
import type { BattlePool } from './BattlePool';
import type { BattleRoomTimer } from './BattleRoomTimer';
import type { BattleSceneKind } from './BattleSceneKind';

export interface RoomData {
  /** How many times faster than life the room plays. */
  readonly speed: number;
  /** Name of the `BattleType`. */
  readonly battleType: string;
}

/** What plays the records of a room. */
export interface RoomActions {
  playAction(record: BattleRecord): unknown;
  /** Plays the records that another one holds. */
  playActions(records: readonly BattleRecord[] | null | undefined): Promise<void> | void;
}

/**
 * A battle on the screen, as its actors, actions and effects see it. Several rooms live at once, so whatever
 * belongs to one asks that one. It tells the room events of `BattleEvent`.
 */
export interface BattleRoom extends EventDispatcher {
  readonly type: BattleSceneKind;
  readonly data: RoomData;
  readonly battleType: string;
  /** After its end a room plays no records but the last. */
  readonly isEnd: boolean;
  /** The room is being shown. */
  readonly active: boolean;
  /** The battle goes on out of sight. */
  readonly isBackOut: boolean;
  /** The render layer of everything in the room; 0 until the camera has given it one. */
  layer: number;
  /** Of the room's camera. */
  readonly priority: number;
  /** Scale of the skeletons. */
  readonly animScale: number;

  readonly timer: BattleRoomTimer;
  readonly poolMgr: BattlePool;
  readonly effectMgr: BattleEffectMgr;
  readonly unitMgr: UnitMgrBase;
  readonly stateMgr: StateMgrBase;
  readonly actionMgr: RoomActions;

  /** Null until the room's first start; the members below it are there from then on. */
  readonly node: BattleStage | null;
  readonly screenDownLayer: Node;
  readonly effectDownLayer: Node;
  readonly heroUnitLayer: Node;
  readonly effectUpLayer: Node;
  readonly screenUpLayer: Node;
  readonly battleTextLayer: Node;
  readonly spaceLayer: BattleStage['spaceLayer'];
  readonly camera: BattleStage['camera'];
  readonly battleMap: BattleStage['battleMap'];
  readonly shakeAnim: BattleStage['shakeAnim'];
  readonly width: number;
  readonly height: number;
  /** Where cut-ins are shown, in rooms that have a HUD. */
  readonly cutLayer: Node | null;

  pause(): void;
  resume(): void;
  /** Multiplies the speed by `rate`, or sets it. `forward` tells a live simulation too. */
  setSpeed(rate?: number, absolute?: boolean, forward?: boolean): void;
  /** Back to the speed that the player has chosen. */
  restoreSpeed(): void;
  /** Keeps a node in front of the other units. */
  setChildTop(node: Node): void;
  /** Has the units sorted soon; cheap enough for every move. */
  sortUnit(): void;
  sortChildsByY(): void;
}
