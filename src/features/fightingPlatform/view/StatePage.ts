import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, countdown, image, richText, title } from '#ui/layout/pieces';
import type { Countdown } from '../PlatformTimetable';

export interface State {
  picture: string;
  heading: string;
  /** With markup. */
  text: string;
  countdown: Countdown;
}

const StatePageH = bind(
  CBaseView,
  {
    textBox: column(
      { w: 608, gap: 24, live: true },
      {
        stateImg: image('', { w: 200, h: 200 }),
        headingTF: title('', { color: Look.cinnabar }),
        descHTML: richText('', { w: 560, align: 'center' }),
        timeTF: countdown('$1', { size: TypeSize.large }),
      },
    ),
  },
  { justify: 'center' },
);

/** What there is to say while a tab has nothing to do. */
@component('PlatformStatePage')
export class StatePage extends StatePageH {
  show({ picture, heading, text, countdown: { caption, endTime } }: State): void {
    this.stateImg.skin = picture;
    this.headingTF.text = heading;
    this.descHTML.string = text;
    this.timeTF.setTemplate(`${caption}$1`);
    this.timeTF.set(endTime);
  }
}
