import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, template } from '#ui/layout/pieces';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import type { RoundActor } from '../../round/RoundActor';
import { BattleSkillCardItem } from './BattleSkillCardItem';
import { type Arc, CardFan } from './CardFan';

/** Keeps a raised card away from the chat button in the corner. */
const ARC: Arc = { x: 244, y: -1230, radius: 830, middle: 105.5, step: 9 };
/** Below the arc, up to the anger button. */
const DEFEND_ROW = { width: 240, step: 80 };

const BattleSkillCarView2H = bind(CBaseView, {
  skillPrefabb: template(() => BattleSkillCardItem),
  skillBox: box({ x: 0, y: 0 }),
  defendBox: box({ x: 136, y: -578 }),
});

/** The cards in a rising arc, with the hero's light-foot arts and inner methods below them. */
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
    const step = Math.min(DEFEND_ROW.step, DEFEND_ROW.width / cards.length);
    for (const [index, card] of cards.entries()) card.x = (index + 1 - cards.length) * step;
  }

  updateSkill(info: BattleMAInfoVo, isAttacker: boolean): void {
    if (!isAttacker) return;
    this.attacks?.select(info);
    this.defences?.select(info);
  }
}
