import { component } from '#engine/scene/ClassRegistry';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { CreateRoleFigureH } from './CreateRoleFigure.h';

/** One figure as the creation shows it. */
export interface ShownFigure {
  skeleton: string;
  /** The animation in which the figure stands after its move. */
  stand: string;
  /** Which of the four moves the figure shows, and after how many milliseconds. */
  move: number;
  moveDelayMs: number;
}

const BACKGROUNDS = { weiyi: 'chuangjue_weiyi', yanwu: 'chuangjue_yunwu', luoye: 'chuangjue_bg' };
const WEIYI_MS = 100;
const YANWU_MS = 180;
const LEAVE_MS = 210;

/** A figure that comes, shows its move and stands. It leaves when another one is chosen. */
@component('CreateRoleFigure')
export class CreateRoleFigure extends CreateRoleFigureH {
  private figure: ShownFigure | null = null;

  /** Shows what surrounds the figures. `moves`: the skeletons of the four moves. */
  prepare(moves: readonly string[]): void {
    void this.luoyeSpine.initByUrl(BACKGROUNDS.luoye);
    void this.weiyiSpine.initByUrl(BACKGROUNDS.weiyi);
    void this.yanwuSpine.initByUrl(BACKGROUNDS.yanwu);
    moves.forEach((move, index) => void this.moves[index]?.initByUrl(move));
    this.luoyeSpine.playAni('yezi', true);
  }

  /** Brings a figure in, after the present one has left. */
  show(figure: ShownFigure): void {
    const isFirst = !this.figure;
    this.figure = figure;
    if (isFirst) {
      this.enter();
      return;
    }
    this.timer.clearAll(this);
    this.uiSpine.offAllCaller(this);
    this.uiSpine.once(SpineEvent.COMPLETE, this, this.enter);
    this.uiSpine.playAni('exit');
    this.timer.once(LEAVE_MS, this, this.clearSurroundings);
  }

  override onHide(): void {
    this.figure = null;
    for (const each of [this.luoyeSpine, this.weiyiSpine, this.yanwuSpine, ...this.moves]) each.clear();
  }

  private get moves(): SpineComponent[] {
    return [this.zhaoshi1Spine, this.zhaoshi2Spine, this.zhaoshi3Spine, this.zhaoshi4Spine];
  }

  private enter(): void {
    const { figure } = this;
    if (!figure) return;
    void this.uiSpine.initByUrl(figure.skeleton);
    this.uiSpine.offAllCaller(this);
    this.uiSpine.once(SpineEvent.COMPLETE, this, () => this.uiSpine.playAni(figure.stand, true));
    this.uiSpine.playAni('enter');
    this.timer.once(WEIYI_MS, this, this.showWeiyi);
    this.timer.once(YANWU_MS, this, this.showYanwu);
    this.timer.once(figure.moveDelayMs, this, this.showMove);
  }

  private showWeiyi(): void {
    this.weiyiSpine.playAni('animation1');
  }

  private showYanwu(): void {
    this.yanwuSpine.playAni('animation1');
  }

  private showMove(): void {
    this.moves.forEach((move, index) => {
      move.visible = index === this.figure?.move;
      if (!move.visible) return;
      move.once(SpineEvent.COMPLETE, this, () => {
        move.visible = false;
      });
      move.playAni('animation');
    });
  }

  private clearSurroundings(): void {
    this.weiyiSpine.playAni('animation2');
    this.yanwuSpine.playAni('animation2');
  }
}
