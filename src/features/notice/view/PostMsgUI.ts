import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { STween } from '#framework/core/STween';
import { BannerMsgMgr } from '#main/tasks/banner/BannerMsgMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { FightChangeScene } from '#ui/fight/FightChangeScene';
import { isNewsHeld, NEWS_HEIGHT, NEWS_MOVES, placeNews } from '#ui/layers/newsTop';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, image, richText } from '#ui/layout/pieces';
import { PostMgr } from '../PostMgr';
import { PostMsg } from '../PostMsg';

/** Units in a millisecond. */
const SPEED = 0.2;
/** The end of the text stands still for this long. */
const READ_MS = 400;
const GAP_MS = 500;
const LOOK_MS = 100;

/** The banner fits between the buttons at the edges of the main scene. */
const PLACE = { w: 520, h: NEWS_HEIGHT, wcenterX: 0, wtop: 272 };

const PostMsgUIH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.plate, { x: 0, y: 0, w: PLACE.w, h: 48, stretch: true }),
    hornImg: image('menu_ringing-bell', { x: -236, y: 0, w: 56, h: 56 }),
    maskBox: box({ x: 20, y: 0, w: 440, h: 48 }, { descHTML: richText('', { color: Look.paper }) }),
  },
  PLACE,
);

/** The banner across which notices run. It is on its layer only while there are some. */
@component('PostMsgUI')
export class PostMsgUI extends PostMsgUIH {
  private isRunning = false;
  private way: STween | undefined;

  override onInit(): void {
    this.maskBox.addComponent(Mask);
  }

  override regView(): void {
    this.regViewFun(WindowMgr.ins, NEWS_MOVES, this.keepClear);
    this.timer.loop(LOOK_MS, this, this.stepAside);
  }

  override onShow(): void {
    this.keepClear();
    this.stepAside();
  }

  override onHide(): void {
    this.isRunning = false;
    STween.clearAll(this.descHTML.node);
  }

  /** Starts the next notice, unless one is running. */
  show(): void {
    if (this.isRunning) return;
    const notice = PostMsg.ins.dataList.shift();
    if (!notice) {
      this.node.removeSelf();
      return;
    }
    const { id, scrollTimes } = notice.lo;
    this.isRunning = true;
    this.visible = scrollTimes > 0;
    if (!this.visible) {
      this.timer.once(GAP_MS, this, this.showNext);
      return;
    }
    this.descHTML.text = PostMgr.ins.getDataFromPost(`${id}`, notice.value, true);
    this.pass(scrollTimes);
  }

  private keepClear(): void {
    placeNews((top) => {
      this.wtop = top;
    });
  }

  /**
   * Hides the long text while a short message needs its place, and during a story or rewards. Behind a message it waits
   * where it is. The others may stay open for hours, like a sleeping screen: then it runs on unseen, or all notices of
   * that time would wait for the player.
   */
  private stepAside(): void {
    const isTelling = FightChangeScene.showing() || BannerMsgMgr.isTelling();
    const isHeld = isNewsHeld();
    this.alpha = isTelling || isHeld ? 0 : 1;
    if (isTelling && !isHeld && this.parent?.visible) this.way?.pause();
    else this.way?.resume();
  }

  /** The last pass stops with the end of the text at the right edge. */
  private pass(repeat: number): void {
    const { node } = this.descHTML;
    const isLast = repeat === 1;
    node.x = (node.w + this.maskBox.w) / 2;
    const x = isLast ? (this.maskBox.w - node.w) / 2 : -node.x;
    this.way = STween.to(node, { x }, (this.w + node.w) / SPEED, null, () => {
      if (isLast) this.timer.once(READ_MS + GAP_MS, this, this.showNext);
      else this.pass(repeat - 1);
    });
  }

  private showNext(): void {
    this.isRunning = false;
    this.show();
  }
}
