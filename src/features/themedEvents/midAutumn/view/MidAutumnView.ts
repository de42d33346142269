import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { openActivity } from '#features/lottery/common/openActivity';
import { ON_NIGHT } from '#features/lottery/recruit/view/pieces';
import { nightStage } from '#features/lottery/theme/view/pieces';
import { bannerTitle } from '#model/cell/bannerTitle';
import { defineClip } from '#ui/animation/clips';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { animated, backed, box, countdown, label, stack, view } from '#ui/layout/pieces';
import { EventTab } from '../../shared/EventTab';
import { MidAutumnParser } from '../MidAutumnParser';
import { MidAutumnItem } from './MidAutumnItem';

/** Lanterns rise and sink in the night air, neighbours not together. */
const DRIFTS = ['lanternDrift', 'lanternDriftSlow'] as const;
for (const [index, name] of DRIFTS.entries()) {
  const duration = 5 + index * 1.5;
  const height = index === 0 ? 10 : -10;
  defineClip(name, {
    duration,
    wrapMode: 'loop',
    tracks: {
      '': {
        '+y': [
          [0, -height, 'sineInOut'],
          [duration / 2, height, 'sineInOut'],
          [duration, -height],
        ],
      },
    },
  });
}

const lantern = (x: number, y: number, drift: 0 | 1) =>
  animated(
    view(() => MidAutumnItem, { x, y }),
    DRIFTS[drift],
  );

const MidAutumnViewH = bind(
  EventTab,
  {
    stageBox: nightStage('moon_blue', {
      titleTF: bannerTitle(),
      timeTF: countdown('剩余时间：$1', {
        wleft: 36,
        wtop: 88,
        w: 304,
        align: 'left',
        ...ON_NIGHT,
        size: TypeSize.small,
      }),
      lanternBox: box(
        { x: 0, y: -16, w: 616, h: 744 },
        {
          item1: lantern(-106, 246, 0),
          item2: lantern(106, 246, 1),
          item3: lantern(-208, 0, 1),
          item4: lantern(0, 0, 0),
          item5: lantern(208, 0, 1),
          item6: lantern(-106, -246, 1),
          item7: lantern(106, -246, 0),
        },
      ),
      hintBox: backed(
        stack(
          { wcenterX: 0, wbottom: 12, w: 592, h: 48 },
          { hintTF: label('今日许愿，仅明日可领；当日充值，可再领一次', { w: 576, color: Look.paper }) },
        ),
        LookPicture.plate,
      ),
    }),
  },
  { w: 640, h: 1000 },
);

/** The wishes of the mid-autumn days, each in a lantern before the moon. */
@component('MidAutumnView')
export class MidAutumnView extends MidAutumnViewH {
  private get lanterns(): MidAutumnItem[] {
    return [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7];
  }

  override onShow(): void {
    for (const each of this.lanterns) each.getComponent(Animation)?.play();
  }

  protected override redraw(): void {
    const parser = openActivity(this.uiId, MidAutumnParser);
    this.titleTF.text = this.title;
    this.timeTF.set(parser?.endTime);
    const { lanterns } = this;
    // A shorter event leaves out the first places.
    const hidden = lanterns.length - (parser?.getContinueDays() ?? 0);
    for (const [index, each] of lanterns.entries()) {
      const day = parser?.getConfigLos()[index - hidden];
      each.visible = !!day;
      if (parser && day) each.setData(parser, day);
    }
  }
}
