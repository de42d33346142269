// Offered to servers, data and hosts: nothing in the game calls it.

import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { box, title } from '#ui/layout/pieces';

const [RETURN_MS, FADE_MS, RISE_MS] = [5000, 300, 500];
const SCORE_Y = 88;

const PatrolEnemyAreaH = bind(
  CBaseView,
  {
    enemyBox: box({ x: 0, y: -32, scale: 0.6 }),
    scoreTF: title('+1', { x: 0, y: SCORE_Y, color: Look.gold, stroke: ON_PICTURE.stroke }),
  },
  { w: 80, h: 80 },
);

/** A place where an enemy shows up, and another some time after each that was hit. */
@component('PatrolEnemyArea')
export class PatrolEnemyArea extends PatrolEnemyAreaH {
  hasEnemy = false;
  /** A hero is about to shoot. */
  isPatrol = false;
  private readonly figure = new SpineBattleRoleAnimation();

  override onInit(): void {
    this.figure.setToParent(this.enemyBox);
    void this.figure.load('role_bandit');
  }

  override onHide(): void {
    this.rest();
  }

  begin(): void {
    this.rest();
    this.timer.once(RETURN_MS, this, this.appear);
  }

  onHit(onOver: () => void): void {
    this.timer.once(FADE_MS, this, this.fall, [onOver]);
  }

  private appear(): void {
    this.figure.playAni(RoleAnimName.STAND, true);
    App.Tween.to(this.enemyBox, { alpha: 1 }, FADE_MS, 'linearNone', () => {
      this.hasEnemy = true;
    });
  }

  private fall(onOver: () => void): void {
    const { node } = this.scoreTF;
    node.alpha = 1;
    this.figure.playAni(RoleAnimName.HIT);
    App.Tween.to(this.enemyBox, { alpha: 0 }, FADE_MS, 'linearNone');
    App.Tween.to(node, { y: SCORE_Y + 20, alpha: 0 }, RISE_MS, 'linearNone', () => {
      this.begin();
      onOver();
    });
  }

  private rest(): void {
    const [enemy, score] = [this.enemyBox, this.scoreTF.node];
    this.timer.clear(this, this.appear);
    this.timer.clear(this, this.fall);
    for (const node of [enemy, score]) App.Tween.clearAll(node);
    enemy.alpha = score.alpha = 0;
    score.y = SCORE_Y;
    this.hasEnemy = this.isPatrol = false;
  }
}
