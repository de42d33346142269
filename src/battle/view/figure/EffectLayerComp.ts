import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { UIUtil } from '#ui/UIUtil';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';

/** Layers for effects of a unit, behind and in front of its figure. They are mirrored with it. */
export class EffectLayerComp extends ActorComponent<BattleActorBase> {
  readonly effectDown = new Node('effectDown');
  readonly effectUp = new Node('effectUp');

  protected override onAdd(actor: BattleActorBase): void {
    const holder = actor.spine?.spineAni.parent;
    if (!holder) {
      App.log.warn('comp:没有模型!!!');
      return;
    }
    this.effectDown.layer = this.effectUp.layer = this.room.layer;
    holder.addChildAt(this.effectDown, 0).addChildLast(this.effectUp);
  }

  addToDown(node: Node): void {
    this.addTo(this.effectDown, node);
  }

  addToUp(node: Node): void {
    this.addTo(this.effectUp, node);
  }

  protected override onClear(): void {
    for (const node of [...this.effectDown.children, ...this.effectUp.children]) node.removeSelf();
  }

  private addTo(holder: Node, node: Node): void {
    if (node.layer !== this.room.layer) UIUtil.changeUILayer(node, this.room.layer);
    holder.addChild(node);
  }
}
