import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { image, title } from '#ui/layout/pieces';

const [RETURN_MS, FADE_MS, RISE_MS] = [5000, 300, 500];
const SCORE_Y = 48;

const PatrolEnemyAreaH = bind(
  CBaseView,
  {
    enemyImg: image('ui_emblem_ninja-mask', { x: 0, y: 0, w: 72, h: 72 }),
    scoreTF: title('+1', { x: 0, y: SCORE_Y, color: Look.gold, stroke: ON_PICTURE.stroke }),
  },
  { w: 80, h: 80 },
);

/** A place where an enemy shows up, and another some time after each that was hit. */
@component('PatrolEnemyArea')
export class PatrolEnemyArea extends PatrolEnemyAreaH {
  hasEnemy = false;
  /** A hero is about to shoot. */
  isBusy = false;

  override onHide(): void {
    this.rest();
  }

  begin(): void {
    this.rest();
    this.timer.once(RETURN_MS, this, this.appear);
  }

  hit(onOver: () => void): void {
    this.timer.once(FADE_MS, this, this.fall, [onOver]);
  }

  private appear(): void {
    App.Tween.to(this.enemyImg.node, { alpha: 1 }, FADE_MS, 'linearNone', () => {
      this.hasEnemy = true;
    });
  }

  private fall(onOver: () => void): void {
    const { node } = this.scoreTF;
    node.alpha = 1;
    App.Tween.to(this.enemyImg.node, { alpha: 0 }, FADE_MS, 'linearNone');
    App.Tween.to(node, { y: SCORE_Y + 20, alpha: 0 }, RISE_MS, 'linearNone', () => {
      this.begin();
      onOver();
    });
  }

  private rest(): void {
    const [enemy, score] = [this.enemyImg.node, this.scoreTF.node];
    this.timer.clear(this, this.appear);
    this.timer.clear(this, this.fall);
    for (const node of [enemy, score]) App.Tween.clearAll(node);
    enemy.alpha = score.alpha = 0;
    score.y = SCORE_Y;
    this.hasEnemy = this.isBusy = false;
  }
}
