import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { caption, medallion, ROUND_BUTTON } from '#main/buttons/pieces';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { animated, box, spine } from '#ui/layout/pieces';
import { OnlineGiftParser } from '../OnlineGiftParser';
import { DayGiftView } from './DayGiftView';

defineClip('kiteSway', {
  wrapMode: 'pingPong',
  tracks: {
    '': {
      '+y': [
        [0, -2],
        [1.6, 2, 'sineInOut'],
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
    dailyBtn: box(ROUND_BUTTON, {
      zhiYuan: spine('zhiyuan', { x: 0, y: 8, scale: 0.6, play: 'loop', loop: true }),
      zhiYuanAnim: animated(medallion('menu_kite'), 'kiteSway'),
      nameTF: caption('在线礼包'),
    }),
  },
  { flow: 'stack', ...ROUND_BUTTON },
);

/** The kite that sways among the main scene's buttons while an online gift is ready. */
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
