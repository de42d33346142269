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
  /** The playback speed. 1 is normal. */
  readonly speed: number;
  /** Name of the `BattleType`. */
  readonly battleType: string;
}

/** The part of a room that plays its records. */
export interface RoomActions {
  playAction(record: BattleRecord): unknown;
  /** Plays the records inside another one. */
  playActions(records: readonly BattleRecord[] | null | undefined): Promise<void> | void;
}

/**
 * The room of a battle as its actors, actions and effects see it. Several rooms exist at once, so their parts must
 * always use their own. It sends the room events of `BattleEvent`.
 */
export interface BattleRoom extends EventDispatcher {
  readonly type: BattleSceneKind;
  readonly data: RoomData;
  readonly battleType: string;
  /** After the end, only the last record is still played. */
  readonly isEnd: boolean;
  /** True while the room is shown. */
  readonly active: boolean;
  /** True while the battle runs in the background. */
  readonly isBackOut: boolean;
  /** The render layer of everything in the room. 0 until the camera has set it. */
  layer: number;
  /** Priority of the room's camera. */
  readonly priority: number;
  /** Scale of the skeletons. */
  readonly animScale: number;

  readonly timer: BattleRoomTimer;
  readonly poolMgr: BattlePool;
  readonly effectMgr: BattleEffectMgr;
  readonly unitMgr: UnitMgrBase;
  readonly stateMgr: StateMgrBase;
  readonly actionMgr: RoomActions;

  /** Null until the room's first start, which also creates the following members. */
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
  /** The layer for cut-ins. Null in rooms without a HUD. */
  readonly cutLayer: Node | null;

  pause(): void;
  resume(): void;
  /** Multiplies the speed by `rate`, or sets it with `absolute`. `forward` also changes that of a live simulation. */
  setSpeed(rate?: number, absolute?: boolean, forward?: boolean): void;
  /** Restores the speed that the player has chosen. */
  restoreSpeed(): void;
  /** Keeps a node in front of the other units. */
  setChildTop(node: Node): void;
  /** Sorts the units a little later, so it can be called for every move. */
  sortUnit(): void;
  sortChildsByY(): void;
}
