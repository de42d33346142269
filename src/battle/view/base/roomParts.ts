import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import type { ShakeComp } from '#ui/widgets/ShakeComp';
import type { BattleActorBase } from '../actors/BattleActorBase';
import type { BattleRoom } from './BattleRoom';

export interface RoomCamera extends Component {
  init(room: BattleRoom, baseLayer: number): void;
  setActive(isActive: boolean): void;
  updateImmediately(): void;
  pause(): void;
  resume(): void;
}

export interface RoomMap extends Component {
  init(room: BattleRoom): void;
  setMap(mapId: string): void;
  setEffect(url: string): void;
}

export interface RoomSpaceLayer extends Component {
  updateRoom(room: BattleRoom): void;
}

/** The view of a room. Its layers stand here from the back to the front. */
export interface RoomStage extends Component {
  readonly battleMap: RoomMap;
  readonly screenDownLayer: Node;
  readonly effectDownLayer: Node;
  readonly heroUnitLayer: Node;
  readonly effectUpLayer: Node;
  readonly screenUpLayer: Node;
  readonly battleTextLayer: Node;
  readonly spaceLayer: RoomSpaceLayer;
  readonly camera: RoomCamera;
  readonly shakeAnim: ShakeComp;
}

/** What actors ask of the effects of their room. */
export interface RoomEffects {
  playEffectById(actor: BattleActorBase, effectId: string, speed?: number): void;
  removeEffectByEffectId(actor: BattleActorBase, effectId: string): void;
  delectById(actorId: string): void;
}

/** The numbers and words that rise from a unit. */
export interface UnitPops {
  changeHp(value: number, hitState?: number): void;
  changeShield(value: number, hitState?: number): void;
  playPopState(state: 'HuDun' | 'XuanYun'): void;
  pause(): void;
  resume(): void;
}
