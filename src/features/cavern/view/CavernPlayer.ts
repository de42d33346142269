import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayerModule } from '#model/player/PlayerModule';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image } from '#ui/layout/pieces';
import { type Cell, isSameCell } from '../path/Cell';
import { placeOf } from './place';

const SCALE = 0.7;
const [STEP_MS, DUST_MS] = [1000, 800];
const FEET = -30;

export enum WalkEnd {
  ARRIVED,
  /** A newer walk has begun where this one was. */
  CUT,
  /** The walk never began: a newer one came while it waited. */
  REPLACED,
}

const CavernPlayerH = bind(
  CBaseView,
  {
    haloImg: image('drop_halo', { x: 0, y: FEET, w: 120, h: 64 }),
    dustImg: image('cavern_dust', { x: 0, y: FEET, w: 72, h: 40, alpha: 0 }),
    modelBox: box({ x: 0, y: FEET, scale: SCALE }),
  },
  { w: 80, h: 80 },
);

/** The player's figure. It goes from cell to cell and never stops between two of them. */
@component('CavernPlayer')
export class CavernPlayer extends CavernPlayerH {
  /** The cell where the figure stands, or the next one on its way. */
  coord: Cell = { x: 0, y: 0 };
  /** Called when the figure has come to another row. */
  onStep: (() => void) | undefined;
  private readonly figure = new SpineBattleRoleAnimation();
  private walks = 0;
  private walking: Promise<unknown> = Promise.resolve();

  override onInit(): void {
    this.figure.setToParent(this.modelBox);
  }

  override onShow(): void {
    const model = PlayerModule.ins.getPlayerModelURL();
    if (model) void this.figure.load(model);
    this.figure.playAni(RoleAnimName.STAND, true);
  }

  override onHide(): void {
    this.stop();
  }

  /** Puts the figure on a cell at once. The caller of a walk under way hears no more of it. */
  place(cell: Cell): void {
    this.stop();
    this.coord = { ...cell };
    const { x, y } = placeOf(cell);
    this.node.pos(x, y);
    this.onStep?.();
  }

  jump(path: readonly Cell[]): WalkEnd {
    this.place(path.at(-1) ?? this.coord);
    return WalkEnd.ARRIVED;
  }

  /** A walk under way ends with its present step, and this one begins there. */
  async moveByPath(path: readonly Cell[]): Promise<WalkEnd> {
    const walk = ++this.walks;
    await this.walking;
    if (walk !== this.walks) return WalkEnd.REPLACED;
    const steps = this.takeSteps(path, walk);
    this.walking = steps;
    return steps;
  }

  private async takeSteps(path: readonly Cell[], walk: number): Promise<WalkEnd> {
    for (const cell of path) {
      if (walk !== this.walks) break;
      if (!isSameCell(cell, this.coord)) await this.step(cell);
    }
    this.rest();
    return walk === this.walks ? WalkEnd.ARRIVED : WalkEnd.CUT;
  }

  private step(cell: Cell): Promise<void> {
    const [dx, dy] = [cell.x - this.coord.x, cell.y - this.coord.y];
    this.modelBox.scaleXY(dx < 0 ? -SCALE : SCALE, SCALE);
    this.raiseDust(-30 * dx, FEET + 20 * dy);
    if (this.figure.spine.action !== this.figure.nameOf(RoleAnimName.RUN)) this.figure.playAni(RoleAnimName.RUN, true);
    this.coord = { ...cell };
    this.onStep?.();
    return new Promise((resolve) => App.Tween.to(this.node, placeOf(cell), STEP_MS, 'linearNone', resolve));
  }

  private raiseDust(x: number, y: number): void {
    const { node } = this.dustImg;
    App.Tween.clearAll(node);
    node.pos(x, y);
    node.scaleXY(0.6, 0.6);
    node.alpha = 1;
    App.Tween.to(node, { alpha: 0, scaleX: 1.5, scaleY: 1.5 }, DUST_MS);
  }

  private rest(): void {
    this.figure.playAni(RoleAnimName.STAND, true);
  }

  private stop(): void {
    App.Tween.clearAll(this.node);
    this.walks++;
    this.walking = Promise.resolve();
    this.rest();
  }
}
