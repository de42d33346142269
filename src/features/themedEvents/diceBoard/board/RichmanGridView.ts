import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { ScrollView } from '#engine/controls/ScrollView';
import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import type { Node, Point } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { App } from '#framework/App';
import { PlayerModule } from '#model/player/PlayerModule';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image, repeat } from '#ui/layout/pieces';
import type { RichManParser } from '../RichManParser';
import type { CellMap } from '../records';
import { COURSE, LAND } from './course';
import { RichmanGridItem } from './RichmanGridItem';

const FIGURE_SCALE = 0.7;

const RichmanGridViewH = bind(
  CBaseView,
  {
    landBox: box(
      { x: 0, y: 0, w: LAND.w, h: LAND.h },
      {
        landImg: image(LAND.picture, { x: 0, y: 0, w: LAND.w, h: LAND.h }),
        cellBox: repeat(() => RichmanGridItem, { flow: 'box', x: 0, y: 0 }),
        roleBox: box(
          { x: 0, y: 0 },
          {
            haloImg: image('drop_halo', { x: 0, y: 0, w: 120, h: 64 }),
            modelBox: box({ x: 0, y: 0, scale: FIGURE_SCALE }),
          },
        ),
      },
    ),
  },
  { w: 640, h: 560 },
);

/** The way round the country, and the player's figure on it. The view keeps the figure in its middle. */
@component('RichmanGridView')
export class RichmanGridView extends RichmanGridViewH {
  /** Where the figure stands, or the cell that it is going to. */
  private cell = 0;
  private readonly figure = new SpineBattleRoleAnimation();
  private scroller!: ScrollView;

  override onInit(): void {
    this.node.addComponent(Mask);
    this.scroller = this.node.addComponent(ScrollView);
    Object.assign(this.scroller, { horizontal: true, vertical: false, content: this.landBox });
    this.node.on(NodeEvent.SIZE_CHANGED, this, this.fitLand);
    this.cellBox.show(COURSE, (cell, { x, y }, index) => {
      cell.node.pos(x, y);
      cell.lay(index);
    });
    this.figure.setToParent(this.modelBox);
  }

  override onShow(): void {
    const model = PlayerModule.ins.getPlayerModelURL();
    if (model) void this.figure.load(model);
    this.fitLand();
  }

  get role(): Node {
    return this.roleBox;
  }

  /** The board at rest: what the figure has passed in this lap is gone. */
  upView({ richVo, round, gridNum }: RichManParser): void {
    this.cell = gridNum > 0 ? round % gridNum : 0;
    this.upRew(richVo?.mapInfo ?? [], this.cell);
    for (const [index, cell] of this.cellBox.items.entries()) cell.light(index === this.cell);
    const { x, y } = this.placeOf(this.cell);
    // The board is drawn again at every change of an activity, but stays where a finger has moved it.
    if (this.roleBox.x !== x || this.roleBox.y !== y) {
      this.stop();
      this.roleBox.pos(x, y);
      this.scroller.centreOn(this.roleBox);
    }
    this.turnTo(this.placeOf(this.next));
    this.figure.playAni(RoleAnimName.STAND, true);
  }

  /** Shows the things of a lap; the cells up to `taken` are empty. */
  upRew(map: CellMap, taken = -1): void {
    for (const [index, cell] of this.cellBox.items.entries()) cell.show(index > taken ? map[index] : null);
  }

  glideToRole(seconds: number): void {
    this.scroller.centreOn(this.roleBox, seconds);
  }

  get isAtStart(): boolean {
    return this.cell === 0;
  }

  /** Leads the figure to the next cell. When `stop` ends the walk, the promise doesn't settle. */
  moveRole(ms: number): Promise<void> {
    const { items } = this.cellBox;
    const from = items[this.cell];
    this.cell = this.next;
    const to = this.placeOf(this.cell);
    this.turnTo(to);
    if (this.figure.spine.action !== this.figure.nameOf(RoleAnimName.RUN)) this.figure.playAni(RoleAnimName.RUN, true);
    return new Promise((resolve) => {
      const update = () => this.scroller.centreOn(this.roleBox);
      App.Tween.to(this.roleBox, { x: to.x, y: to.y, update }, ms, 'linearNone', () => {
        from?.light(false);
        items[this.cell]?.take();
        resolve();
      });
    });
  }

  rest(): void {
    this.figure.playAni(RoleAnimName.STAND, true);
  }

  stop(): void {
    App.Tween.clearAll(this.roleBox);
    this.scroller.stopAutoScroll();
  }

  private get next(): number {
    return (this.cell + 1) % COURSE.length;
  }

  private placeOf(cell: number): Point {
    return COURSE[cell] ?? { x: 0, y: 0 };
  }

  private turnTo({ x }: Point): void {
    this.modelBox.scaleXY(x < this.roleBox.x ? -FIGURE_SCALE : FIGURE_SCALE, FIGURE_SCALE);
  }

  /** Makes the land as high as the view, so that the way lies in the middle. */
  private fitLand(): void {
    this.landBox.h = this.h;
    this.scroller.centreOn(this.roleBox);
  }
}
