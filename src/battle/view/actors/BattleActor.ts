import { Node } from '#engine/scene/Node';
import { UIUtil } from '#ui/UIUtil';
import type { BattleRoom } from '../base/BattleRoom';
import type { BattleRoomTimer } from '../base/BattleRoomTimer';
import type { ActorComponent } from './ActorComponent';

/** An object on the stage of a room: a unit, an effect or a bullet. It comes from the room's pool. */
export class BattleActor extends Node {
  /** Set by `init`, which the room's pool calls. */
  declare room: BattleRoom;
  readonly #components = new Map<unknown, ActorComponent>();

  constructor() {
    super('BattleActor');
  }

  protected onInit?(): void;
  protected onDispose?(): void;

  get timer(): BattleRoomTimer {
    return this.room.timer;
  }

  init(room: BattleRoom): void {
    this.room = room;
    if (this.layer !== room.layer) UIUtil.changeUILayer(this, room.layer);
    this.scaleXY(1, 1);
    this.angle = 0;
    this.alpha = 1;
    this.visible = true;
    this.onInit?.();
  }

  /** Adds the component, or refreshes it if the actor already has one of this class. */
  addActorComponent<T extends ActorComponent>(cls: new () => T): T {
    const known = this.getActorComponent(cls);
    known?.refresh?.();
    if (known) return known;
    const component = this.addComponent(cls);
    this.#components.set(cls, component);
    component.add(this);
    return component;
  }

  getActorComponent<T extends ActorComponent>(cls: new () => T): T | undefined {
    const component = this.#components.get(cls);
    return component instanceof cls ? component : undefined;
  }

  /** Disables the component, which stays on the node. */
  removeActorComponent(cls: new () => ActorComponent): void {
    this.getActorComponent(cls)?.remove();
  }

  /** Pauses or continues the components. */
  setActorActive(isActive: boolean): void {
    for (const component of this.#components.values()) component.active = isActive;
  }

  disposeObj(): void {
    this.onDispose?.();
    this.visible = false;
    this.offAll();
    this.timer.clearAll(this);
    for (const component of this.#components.values()) component.clearData();
    this.removeSelf();
  }
}
