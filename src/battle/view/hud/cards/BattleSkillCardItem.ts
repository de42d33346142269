import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';
import { shareOf } from '../../bars/BattleProgressBar';
import type { RoundActor } from '../../round/RoundActor';
import type { RoundSkillView } from '../../skills/RoundSkillView';
import { BattleSkillCardItemH } from './BattleSkillCardItem.h';

const SINK_MS = 100;

/** A martial art of the hero. Its card rises when he uses it, and is dark until it is ready again. */
@component('BattleSkillCardItem')
export class BattleSkillCardItem extends BattleSkillCardItemH {
  /** How long a used card stays raised, in ms. */
  static readonly ShowTime = 625;

  vo: BattleMAInfoVo | null = null;
  private hero: RoundActor | null = null;
  private cooling: RoundSkillView | null = null;
  /** The scale from the card's own layout. */
  private nameScale: number | undefined;

  override onHide(): void {
    this.stopSweep();
    App.Tween.clearAll(this.showAnim);
  }

  setData(vo: BattleMAInfoVo, hero: RoundActor): void {
    this.stopSweep();
    this.timer.clearAll(this);
    this.vo = vo;
    this.hero = hero;
    this.skillCar.setBattleData(vo);
    this.cdImg.type = 'filled';
    this.cdImg.fillType = 'vertical';
    this.showLit(false);
    this.showAnim.scaleXY(1, 1);
    this.showAnim.y = 0;
  }

  /** Makes the name larger on small cards. */
  scaleName(factor: number): void {
    const { node } = this.skillCar.getSkillNameImg();
    this.nameScale ??= node.scaleX;
    node.scaleXY(this.nameScale * factor, this.nameScale * factor);
  }

  select(isSelected: boolean): void {
    if (!isSelected) return;
    this.stopSweep();
    App.Tween.clearAll(this.showAnim);
    this.showAnim.getComponent(Animation)?.play();
    this.showLit(true);
    this.timer.once(BattleSkillCardItem.ShowTime, this, this.sinkBack);
  }

  private sinkBack(): void {
    this.startSweep();
    this.showLit(false);
    App.Tween.to(this.showAnim, { scaleX: 1, scaleY: 1, y: 0 }, SINK_MS);
  }

  private showLit(isLit: boolean): void {
    this.selectImg.visible = this.uiSpineUp.visible = this.uiSpineDown.visible = isLit;
    if (isLit) {
      this.uiSpineUp.playAni('up');
      this.uiSpineDown.playAni('down');
    } else {
      this.uiSpineUp.stopAni();
      this.uiSpineDown.stopAni();
    }
  }

  private startSweep(): void {
    const { hero, vo } = this;
    if (!hero || !vo?.skillId) return;
    this.cooling = hero.getSkillBySkilId(vo.skillId) ?? null;
    if (!this.cooling) {
      App.log.warn('技能不存在', vo.skillId);
      return;
    }
    hero.timer.frameLoop(1, this, this.sweep);
    this.sweep();
  }

  private sweep(): void {
    const { cooling, hero } = this;
    if (!cooling || !hero) return;
    const { castTime, heldMs, nextPlayTime } = cooling;
    this.cdImg.fillRange = shareOf(nextPlayTime - hero.timer.currTimer, nextPlayTime - castTime - heldMs);
    if (this.cdImg.fillRange === 0) this.stopSweep();
  }

  private stopSweep(): void {
    this.hero?.timer.clear(this, this.sweep);
    this.cooling = null;
    this.cdImg.fillRange = 0;
  }
}
