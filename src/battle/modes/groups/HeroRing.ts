import { component } from '#engine/scene/ClassRegistry';
import { Node } from '#engine/scene/Node';
import { UIUtil } from '#ui/UIUtil';
import { NXImage } from '#ui/widgets/NXImage';
import type { BattleRoom } from '../../view/base/BattleRoom';

const SIZE = { w: 176, h: 72 };

/** A ring on the ground under the attacker whom the HUD shows, so that players find him among the others. */
@component('HeroRing')
export class HeroRing extends NXImage {
  private room: BattleRoom | null = null;

  static create(room: BattleRoom): HeroRing {
    const ring = new Node('heroRing').addComponent(HeroRing);
    ring.room = room;
    ring.sizeMode = 'custom';
    ring.size(SIZE.w, SIZE.h).skin = 'battle_ring';
    UIUtil.changeUILayer(ring.node, room.layer);
    room.effectDownLayer.addChild(ring);
    return ring;
  }

  override lateUpdate(): void {
    const hero = this.room?.unitMgr.attackPlayer;
    this.alpha = hero && !hero.isDie ? 1 : 0;
    if (hero) this.pos(hero.x, hero.y);
  }
}
