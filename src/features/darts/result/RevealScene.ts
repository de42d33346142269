import { Layout } from '#engine/layout/Layout';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { RewardListEnterAnim } from '#model/rewardShow/RewardListEnterAnim';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { box, image, scroll, spine, title } from '#ui/layout/pieces';
import { MIDDLE } from '../view/pieces';
import { ShadedScene } from './ShadedScene';

const CELLS_PER_ROW = 5;
const CELL_STEP = 124;
/** Room above and below the cells, so that their glow is not cut off. */
const PAD = 8;
const PANEL_MARGIN = 32;
/** From the panel's edges to the title and to what stands below it. */
const TITLE_ABOVE = 56;
const FOOT_BELOW = 72;
const SHAKE_MS = 1000;

const RevealSceneH = bind(ShadedScene, {
  contentBox: box(
    { wcenterX: 0, wcenterY: 32, w: 720, h: 0 },
    {
      bgImg: image(LookPicture.tips, { ...MIDDLE, w: 688, h: 160, stretch: true }),
      titleSpine: spine('gongxihuode', { ...MIDDLE, scale: 1.2 }),
      titleTF: title('', { ...MIDDLE, size: 44 }),
      panel: scroll({ ...MIDDLE, w: 656, h: 110 }),
      footBox: box(MIDDLE),
    },
  ),
});

export interface Reveal {
  title: string;
  cells: readonly Node[];
  rowHeight: number;
  /** More rows scroll. */
  maxHeight: number;
  /** Called for the best cells. */
  shake?: () => void;
}

/** Base of the results whose cells come in one by one. A tap finishes that, another closes. */
export class RevealScene extends RevealSceneH {
  /** The part of the scene that shows when all cells are in their places. */
  declare endBox: Node;
  protected readonly animClass: new () => RewardListEnterAnim = RewardListEnterAnim;
  private playAni: RewardListEnterAnim | undefined;

  override onInit(): void {
    super.onInit();
    this.playAni = this.panel.addComponent(this.animClass);
    // The rows are centred here, the last one too.
    const layout = this.cellBox.getComponent(Layout);
    if (layout) layout.type = 'none';
    this.footBox.addChildLast(this.endBox);
    // Also a finger on one of the cells.
    this.addListener(this.panel, NodeEvent.TOUCH_END, () => this.endBox.visible || this.onTap());
  }

  protected get cellBox(): Node {
    return this.panel.content ?? this.panel.node;
  }

  protected override onTap(): void {
    if (this.endBox.visible) this.closeSelf();
    else this.playAni?.forcePlayComAni();
  }

  protected reveal({ title: heading, cells, rowHeight, maxHeight, shake }: Reveal): void {
    const { panel, cellBox, bgImg } = this;
    for (const [index, cell] of cells.entries()) {
      const line = Math.floor(index / CELLS_PER_ROW);
      const inLine = Math.min(CELLS_PER_ROW, cells.length - line * CELLS_PER_ROW);
      cell.pos(((index % CELLS_PER_ROW) - (inLine - 1) / 2) * CELL_STEP, -(line + 0.5) * rowHeight - PAD);
    }
    cellBox.h = Math.ceil(cells.length / CELLS_PER_ROW) * rowHeight + 2 * PAD;
    panel.h = Math.min(cellBox.h, maxHeight);
    panel.scrollToTop();
    bgImg.h = panel.h + PANEL_MARGIN;
    this.titleTF.text = heading;
    this.titleTF.y = bgImg.h / 2 + TITLE_ABOVE;
    this.titleSpine.y = this.titleTF.y - 16;
    this.titleSpine.playAni('animation');
    this.footBox.y = -bgImg.h / 2 - FOOT_BELOW;
    this.endBox.visible = false;
    this.playAni?.forcePlayAni(null, shake ?? null, SHAKE_MS, () => {
      this.endBox.visible = true;
      this.onEnd();
    });
  }

  /** Called when all cells stand. */
  protected onEnd(): void {}
}
