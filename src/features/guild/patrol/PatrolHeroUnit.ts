// Offered to servers, data and hosts: nothing in the game calls it.

import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image } from '#ui/layout/pieces';
import type { PatrolEnemyArea } from './PatrolEnemyArea';

const SCALE = 0.6;
const FADE_MS = 300;
const [AIM_MS, FLIGHT_MS, REST_MS] = [400, 200, 200];
/** How near to the edges a hero turns. */
const [LEFT_TURN, RIGHT_TURN] = [80, 50];
const HAND = { x: 0, y: 56 };

const PatrolHeroUnitH = bind(
  CBaseView,
  {
    modelBox: box({ x: 0, y: 0, scale: SCALE }),
    arrowImg: image('ui_emblem_thrown-daggers', { ...HAND, w: 32, h: 32 }),
  },
  { w: 80, h: 120 },
);

/** A hero who walks to and fro, and stops to shoot. */
@component('PatrolHeroUnit')
export class PatrolHeroUnit extends PatrolHeroUnitH {
  isAttacking = false;
  private readonly figure = new SpineBattleRoleAnimation();
  private toRight = false;
  /** The width of the view in whose middle `x` is 0. */
  private roomWidth = 0;

  override onInit(): void {
    this.figure.setToParent(this.modelBox);
  }

  override onHide(): void {
    this.timer.clearAll(this);
    App.Tween.clearAll(this.arrowImg.node);
  }

  setData(roleId: number, roomWidth: number): void {
    this.roomWidth = roomWidth;
    RoleSkinConfig.showModel({ roleId }, this.figure);
    this.node.alpha = 0;
    App.Tween.to(this.node, { alpha: 1 }, FADE_MS);
    this.toRight = Math.random() > 0.5;
    this.patrol();
  }

  patrol(): void {
    this.isAttacking = false;
    this.arrowImg.visible = false;
    this.figure.playAni(RoleAnimName.RUN, true);
    this.face(this.toRight);
    this.timer.frameLoop(1, this, this.step);
  }

  /** `onOver` comes when the enemy has fallen. */
  attack(enemy: PatrolEnemyArea, onOver: () => void): void {
    this.isAttacking = true;
    this.timer.clear(this, this.step);
    this.face(enemy.x > this.x);
    this.figure.playAni(RoleAnimName.ATTACK);
    this.timer.once(AIM_MS, this, this.shoot, [enemy, onOver]);
  }

  private shoot(enemy: PatrolEnemyArea, onOver: () => void): void {
    const { node } = this.arrowImg;
    this.figure.playAni(RoleAnimName.STAND, true);
    this.arrowImg.visible = true;
    node.pos(HAND.x, HAND.y);
    App.Tween.to(node, { x: enemy.x - this.x, y: enemy.y - this.y }, FLIGHT_MS, 'linearNone', () => {
      this.arrowImg.visible = false;
      enemy.onHit(() => this.timer.once(REST_MS, this, onOver));
    });
  }

  private step(): void {
    const place = this.x + this.roomWidth / 2;
    if (place < LEFT_TURN) this.toRight = true;
    else if (place > this.roomWidth - RIGHT_TURN) this.toRight = false;
    this.face(this.toRight);
    this.x += this.toRight ? 1 : -1;
  }

  private face(toRight: boolean): void {
    this.modelBox.scaleXY(toRight ? SCALE : -SCALE, SCALE);
  }
}
