import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import type { RewardLike } from '#model/cell/RewardCell';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { button, image, label, scroll, title } from '#ui/layout/pieces';

const COLUMNS = 5;
/** A cell with the room to its neighbour. */
const CELL_STEP = 126;
const GAP = 16;
const MAX_HEIGHT = 450;
/** Where the rewards begin, high enough to leave the marked options in sight, and what the card needs above and below them. */
const TOP = 248;
const [ABOVE, BELOW] = [144, 136];

const AnsweringFailResultSceneH = bind(CBaseScene, {
  shadeImg: image('ui_mask', { sidedAlign: -400, stretch: true }),
  cardImg: image(LookPicture.tips, { x: 0, y: TOP + ABOVE, anchorY: 1, w: 680, h: 400, stretch: true }),
  titleTF: title('回答错误', { x: 0, y: TOP + 88, size: 44 }),
  hintTF: label('不必气馁，这份薄礼请收下', { x: 0, y: TOP + 32, color: Look.deepPaper }),
  panel: scroll(
    { x: 0, y: TOP, anchorY: 1, w: 640, h: 110 },
    { rewardBox: rewardRow({ justify: 'start', fill: false }) },
  ),
  closeBtn: button('继续', { x: 0, y: 0, main: true }),
});

/** What a wrong answer earns all the same. */
@component('AnsweringFailResultScene')
export class AnsweringFailResultScene extends AnsweringFailResultSceneH {
  override useSceneStack = false;

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
  }

  override onRefresh(rewards: RewardLike | readonly RewardLike[] | undefined): void {
    const all = [rewards ?? []].flat();
    if (all.length === 0) this.timer.frameOnce(1, this, this.closeSelf);
    this.rewardBox.w = Math.min(COLUMNS, all.length) * CELL_STEP - GAP;
    this.rewardBox.array = all;
    this.panel.h = Math.min(Math.ceil(all.length / COLUMNS) * CELL_STEP, MAX_HEIGHT);
    this.panel.scrollToTop();
    this.cardImg.h = ABOVE + this.panel.h + BELOW;
    this.closeBtn.y = TOP - this.panel.h - BELOW / 2 + GAP / 2;
  }
}
