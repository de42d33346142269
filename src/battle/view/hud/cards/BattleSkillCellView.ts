import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { template } from '#ui/layout/pieces';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import type { RoundActor } from '../../round/RoundActor';
import { BattleSkillCardItem } from './BattleSkillCardItem';
import { type Arc, CardFan } from './CardFan';

const ARC: Arc = { x: 0, y: -2030, radius: 1500, middle: 90, step: 4.3 };

const BattleSkillCellViewH = bind(CBaseView, { skillPrefabb: template(() => BattleSkillCardItem) });

/** The hero's attacking martial arts as cards. */
@component('BattleSkillCellView')
export class BattleSkillCellView extends BattleSkillCellViewH {
  private fan: CardFan | undefined;

  setData(hero: RoundActor | null): void {
    this.fan ??= new CardFan(this.node, this.skillPrefabb);
    this.fan.fill(hero?.data.attackSkills ?? [], hero, 0.8);
    this.fan.spread(ARC);
  }

  updateSkill(info: BattleMAInfoVo, isAttacker: boolean): void {
    if (isAttacker) this.fan?.select(info);
  }
}
