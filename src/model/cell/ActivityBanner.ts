import { component } from '#engine/scene/ClassRegistry';
import { ActivityBannerH } from './ActivityBanner.h';
import type { RewardLike } from './RewardCell';

export type BannerColor = 'red' | 'orange' | 'gold' | 'green' | 'teal' | 'blue' | 'purple';

export interface Banner {
  /** Of its own: the head of the window has said the usual one. Left out, the slogan's first half takes its place. */
  title?: string;
  /** One line that says what there is to get. */
  slogan?: string;
  color: BannerColor;
  /** In place of hills: "dunes". */
  land?: string;
  /** An emblem by its name, or by words for it: "dragon-head", "sword". It is drawn in gold. */
  emblem: string;
  bestReward?: RewardLike | undefined;
  /** Server milliseconds; left out for what never ends. */
  endTime?: number | undefined;
  onEnd?: () => void;
}

/** What tells one event from another at a glance, on all of its tabs. */
export type BannerLook = Pick<Banner, 'slogan' | 'color' | 'land' | 'emblem'>;

/** The head of an activity or a shop: hills in its own colour, emblem, title, the best reward and the time left. */
@component('ActivityBanner')
export class ActivityBanner extends ActivityBannerH {
  /** At every showing, for the sake of the countdown. */
  show({ title, slogan = '', color, land, emblem, bestReward, endTime, onEnd }: Banner): void {
    const [name = '', ...rest] = title ? [title, slogan] : slogan.split('，');
    this.bgImg.skin = land ? `ui_banner_${land}_${color}` : `ui_banner_${color}`;
    this.emblemImg.skin = `ui_emblem_${emblem}`;
    this.titleTF.text = name;
    this.sloganTF.text = rest.join('，');
    // The best reward takes the light, and the emblem steps back.
    this.emblemImg.x = bestReward ? -112 : 0;
    this.emblemImg.alpha = bestReward ? 0.25 : 1;
    this.bestBox.visible = !!bestReward;
    this.bestCell.setData(bestReward);
    this.bestTF.text = this.bestCell.rewardParser?.getName() ?? '';
    this.timeBox.visible = !!endTime;
    this.timeTF.set(endTime, onEnd);
  }
}
