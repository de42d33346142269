import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import type { RewardRow } from '#model/cell/RewardRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, column, countdown, image, richText, title } from '#ui/layout/pieces';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { FightingPlatformPhase } from '../FightingPlatformPhase';
import type { Countdown } from '../PlatformTimetable';

export interface State {
  picture: string;
  heading: string;
  /** With markup. */
  text: string;
  countdown?: Countdown;
  /** What there is to win. */
  rewards?: RewardRow['array'] | undefined;
}

const StatePageH = bind(
  CBaseView,
  {
    contentBox: column(
      { w: 624, gap: 24, live: true },
      {
        stageBox: box(
          { w: 624, h: 440 },
          {
            hillsImg: image('img_phb_banner', { x: 0, y: 0, w: 624, h: 440 }),
            stateImg: image('', { x: 0, y: 48, w: 208, h: 208 }),
            headingTF: title('', { x: 0, y: -120, ...ON_PICTURE }),
          },
        ),
        textBox: backed(
          column(
            { w: 608, gap: 16, pad: 24, live: true },
            {
              descHTML: richText('', { w: 552, align: 'center' }),
              rewardBox: rewardRow(),
              timeTF: countdown('$1', { size: TypeSize.large, color: Look.cinnabar }),
              seasonTF: countdown('赛季倒计时：$1', { color: Look.fadedInk }),
            },
          ),
          LookPicture.card,
        ),
      },
    ),
  },
  { justify: 'center' },
);

const NONE: Countdown = { caption: '', endTime: 0 };

/** What there is to say while a tab has nothing to do. */
@component('StatePage')
export class StatePage extends StatePageH {
  show({ picture, heading, text, countdown: { caption, endTime } = NONE, rewards }: State): void {
    this.stateImg.skin = picture;
    this.headingTF.text = heading;
    this.descHTML.string = text;
    this.rewardBox.array = rewards ?? [];
    this.rewardBox.visible = !!rewards;
    this.timeTF.setTemplate(`${caption}$1`);
    this.timeTF.set(endTime);
    this.seasonTF.set(FightingPlatformModule.ins.timetable.dateOf(FightingPlatformPhase.CLEAR));
  }
}
