import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, template } from '#ui/layout/pieces';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import type { RoundActor } from '../../round/RoundActor';
import { BattleSkillCardItem } from './BattleSkillCardItem';
import { type Arc, CardFan } from './CardFan';

const ARC: Arc = { x: 230, y: -1230, radius: 830, middle: 105.5, step: 9 };
const DEFEND_STEP = 80;
/** What a card adds to the width of the hand, at full size. */
const CARD_WIDTH = 132;
/** The hand and the row beside it share this much of the screen, to each side of its middle. */
const HALF_WIDTH = 352;

const BattleSkillCarView2H = bind(CBaseView, {
  skillPrefabb: template(() => BattleSkillCardItem),
  // The arc rises to the right; turned by its own slope it lies level.
  handBox: box({ x: 0, y: -520 }, { skillBox: box({ x: 107, y: 417, angle: -15.5 }) }),
  defendBox: box({ x: 312, y: -576 }),
});

/** The hand of cards with the hero's light feet and inner methods beside it. */
@component('BattleSkillCarView2')
export class BattleSkillCarView2 extends BattleSkillCarView2H {
  private attacks: CardFan | undefined;
  private defences: CardFan | undefined;

  setData(hero: RoundActor | null): void {
    const { attackSkills = [], qingGong = [], neiGong = [] } = hero?.data ?? {};
    this.attacks ??= new CardFan(this.skillBox, this.skillPrefabb);
    this.attacks.fill(attackSkills, hero, 0.7, 1.23);
    this.attacks.spread(ARC);
    this.defences ??= new CardFan(this.defendBox, this.skillPrefabb);
    this.defences.fill([...qingGong, ...neiGong], hero, 0.5, 1.37);
    const { cards } = this.defences;
    for (const [index, card] of cards.entries()) card.x = (index + 1 - cards.length) * DEFEND_STEP;
    this.fitHand(attackSkills.length, cards.length * DEFEND_STEP);
  }

  updateSkill(info: BattleMAInfoVo, isAttacker: boolean): void {
    if (!isAttacker) return;
    this.attacks?.select(info);
    this.defences?.select(info);
  }

  /** The hand lies in the middle of what the row leaves, and shrinks where that is too little. */
  private fitHand(count: number, rowWidth: number): void {
    const scale = Math.min(1, (2 * HALF_WIDTH - rowWidth) / (count * CARD_WIDTH));
    this.handBox.scaleXY(scale, scale);
    this.handBox.x = -rowWidth / 2;
  }
}
