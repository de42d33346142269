import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, image, spine } from '#ui/layout/pieces';
import { OnlineGiftParser } from '../OnlineGiftParser';
import { DayGiftView } from './DayGiftView';

defineClip('kiteSway', {
  wrapMode: 'pingPong',
  tracks: {
    '': {
      '+y': [
        [0, -8],
        [1.6, 8, 'sineInOut'],
      ],
      angle: [
        [0, -6],
        [1.6, 6, 'sineInOut'],
      ],
    },
  },
});

const DayGiftEntryViewH = bind(
  CBaseView,
  {
    dailyBtn: box(
      { w: 96, h: 96 },
      {
        zhiYuan: spine('zhiyuan', { x: 0, y: 0, scale: 0.5, play: 'loop', loop: true }),
        zhiYuanAnim: animated(image('ui_emblem_kite', { x: 0, y: 0, w: 96, h: 96 }), 'kiteSway'),
        redImg: image('red_dot', { x: 32, y: 36, w: 28, h: 28 }),
      },
    ),
  },
  { flow: 'stack', w: 96, h: 96 },
);

/** The kite that flies over the main scene while an online gift is ready. */
@component('DayGiftEntryView')
export class DayGiftEntryView extends DayGiftEntryViewH {
  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(ActivityModule.ins, OnlineGiftParser.ONLINE_GUFT_STATE_UPDATE, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.dailyBtn, () => OnlineGiftParser.isOpenGift() && DayGiftView.openUI());
    this.zhiYuanAnim.node.getComponent(Animation)?.play();
    this.redraw();
  }

  private redraw(): void {
    this.visible = OnlineGiftParser.isOpenGift();
  }
}
