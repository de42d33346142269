import { component } from '#engine/scene/ClassRegistry';
import { ActivityBannerH } from './ActivityBanner.h';
import type { RewardLike } from './RewardCell';

export type BannerColor = 'red' | 'orange' | 'gold' | 'green' | 'teal' | 'blue' | 'purple';

export interface Banner {
  /** A title of its own, if the window's head shows the usual one. Without it the slogan's first half is the title. */
  title?: string;
  /** One line that says what can be won. */
  slogan?: string;
  color: BannerColor;
  /** The landscape in place of hills: "dunes". */
  land?: string;
  /** The name of an emblem, or words that describe one: "dragon-head", "sword". It is drawn in gold. */
  emblem: string;
  bestReward?: RewardLike | undefined;
  /** Server milliseconds. Leave it out if there is no end. */
  endTime?: number | undefined;
  onEnd?: () => void;
}

/** What makes an event recognisable on all of its tabs. */
export type BannerLook = Pick<Banner, 'slogan' | 'color' | 'land' | 'emblem'>;

/** The head of an activity or a shop: hills in its own colour, emblem, title, the best reward and the time left. */
@component('ActivityBanner')
export class ActivityBanner extends ActivityBannerH {
  /** Call it each time the banner is shown, as it starts the countdown. */
  show({ title, slogan = '', color, land, emblem, bestReward, endTime, onEnd }: Banner): void {
    const [name = '', ...rest] = title ? [title, slogan] : slogan.split('，');
    this.bgImg.skin = land ? `ui_banner_${land}_${color}` : `ui_banner_${color}`;
    this.emblemImg.skin = `ui_emblem_${emblem}`;
    this.titleTF.text = name;
    this.sloganTF.text = rest.join('，');
    // With a best reward in the middle, the emblem moves aside and fades.
    this.emblemImg.x = bestReward ? -112 : 0;
    this.emblemImg.alpha = bestReward ? 0.25 : 1;
    this.bestBox.visible = !!bestReward;
    this.bestCell.setData(bestReward);
    this.bestTF.text = this.bestCell.rewardParser?.getName() ?? '';
    this.timeBox.visible = !!endTime;
    this.timeTF.set(endTime, onEnd);
  }
}
