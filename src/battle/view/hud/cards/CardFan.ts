import type { Prefab } from '#engine/assets/Prefab';
import type { Node } from '#engine/scene/Node';
import { UIUtil } from '#ui/UIUtil';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import type { RoundActor } from '../../round/RoundActor';
import { BattleSkillCardItem } from './BattleSkillCardItem';

/** An arc of cards. Angles are in degrees. */
export interface Arc {
  x: number;
  y: number;
  radius: number;
  middle: number;
  step: number;
}

/** Arranges the cards inside one node. */
export class CardFan {
  private readonly all: BattleSkillCardItem[] = [];

  constructor(
    private readonly parent: Node,
    private readonly prefab: Prefab,
  ) {}

  get cards(): BattleSkillCardItem[] {
    return this.all.filter((card) => card.visible);
  }

  fill(infos: readonly BattleMAInfoVo[], hero: RoundActor | null, scale: number, nameScale = 1): void {
    UIUtil.simpleReuse(this.parent, this.all, this.prefab, infos, BattleSkillCardItem);
    for (const [index, card] of this.cards.entries()) {
      if (hero) card.setData(infos[index], hero);
      card.node.scaleXY(scale, scale);
      card.scaleName(nameScale);
    }
  }

  /** The first card is on the left. */
  spread({ x, y, radius, middle, step }: Arc): void {
    const { cards } = this;
    for (const [index, { node }] of cards.entries()) {
      const angle = middle + (step * (cards.length - 1)) / 2 - step * index;
      const radians = (angle * Math.PI) / 180;
      node.angle = angle - 90;
      node.pos(x + radius * Math.cos(radians), y + radius * Math.sin(radians));
    }
  }

  select(info: BattleMAInfoVo): void {
    for (const card of this.cards) card.select(card.vo === info);
  }
}
