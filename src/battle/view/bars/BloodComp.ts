import { createView } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { ActorComponent } from '../actors/ActorComponent';
import type { BattleActorBase } from '../actors/BattleActorBase';
import { BattleHeadBarView } from './BattleHeadBarView';

const WITH_BAR: readonly BattleUnitType[] = [
  BattleUnitType.PLAYER,
  BattleUnitType.MONSTER,
  BattleUnitType.MONSTER_BOSS,
];

/** A figure's chest moves up to this much without leaving the ground. */
const SWAY = 10;

/** The head bar of a unit. On a reused actor it is hidden until the first damage, except for bosses. */
export class BloodComp extends ActorComponent<BattleActorBase> {
  bloodView: BattleHeadBarView | null = null;
  private isAllowed = true;
  private isDue = false;
  /** Height of the chest when the figure last stood. */
  private standingHeight = Infinity;

  protected override onAdd(): void {
    this.refresh();
    this.isDue = true;
    this.showBar();
  }

  override refresh(): void {
    const { actor } = this;
    this.isDue = actor.data.isBoss;
    if (this.hasBar) {
      this.bloodView ??= createView(BattleHeadBarView);
      actor.addChild(this.bloodView);
      UIUtil.changeUILayer(this.bloodView.node, this.room.layer);
      this.bloodView.angle = -actor.angle;
      this.bloodView.updateBar(actor.data);
    }
    this.showBar();
  }

  /** Raises the bar with a leap, which is only a part of the animation, as the face would otherwise cover it. */
  override lateUpdate(): void {
    const { actor, bloodView } = this;
    const { spine } = actor;
    if (!spine || !bloodView?.visible || !actor.visible || !this.room.active) return;
    const height = actor.hitPos(false).y * spine.spineAni.scaleY;
    if (spine.isPlayIdle()) this.standingHeight = height;
    bloodView.lift(Math.max(0, height - this.standingHeight - SWAY));
  }

  /** False always hides the bar. */
  setVisible(isAllowed: boolean): void {
    this.isAllowed = isAllowed;
    this.showBar();
  }

  setHP(): void {
    this.isDue = true;
    this.showBar();
    this.bloodView?.bloodBar.upDateHp(this.room.active);
  }

  setShield(): void {
    this.bloodView?.bloodBar.updateShield();
  }

  protected override onClear(): void {
    this.isAllowed = true;
    this.standingHeight = Infinity;
  }

  private get hasBar(): boolean {
    const { type, isAttacker } = this.actor;
    return WITH_BAR.includes(type) && this.room.type.withoutBars !== (isAttacker ? 'attackers' : 'defenders');
  }

  private showBar(): void {
    if (this.bloodView) this.bloodView.visible = this.isAllowed && this.isDue && this.hasBar;
  }
}
