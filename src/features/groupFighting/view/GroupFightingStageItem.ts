import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, repeat } from '#ui/layout/pieces';
import { mostStars, type Stage, starPlace } from '../stages';
import { GroupFightingStarItem } from './GroupFightingStarItem';

/** The time between two stars that light up. */
const STAR_STEP_MS = 100;

const GroupFightingStageItemH = bind(
  CBaseView,
  {
    segmentImg: image('', { x: 0, y: 12, w: 208, h: 208 }),
    stageDiImg: image('', { x: 0, y: -84, w: 216, h: 48, stretch: true }),
    stageImg: image('', { x: 0, y: -84 }),
    starBox: repeat(() => GroupFightingStarItem, { flow: 'box', x: 0, y: -72, w: 240, h: 64 }),
  },
  { w: 240, h: 240 },
);

/** The badge of a stage, with its stars in an arc below it. */
@component('GroupFightingStageItem')
export class GroupFightingStageItem extends GroupFightingStageItemH {
  setData(stage: Stage | undefined, hasStars = true): void {
    this.showBadge(stage);
    const lit = stage?.star ?? 0;
    this.showStars(hasStars ? mostStars(stage) : 0, (star, index) => star.setData(index < lit));
  }

  /** The stars after a battle: in a higher tier all light up anew, otherwise only those that are won. */
  lightStars(old: Stage | undefined, now: Stage): void {
    const isNewTier = old?.bigStage !== now.bigStage;
    const first = isNewTier ? 0 : (old?.star ?? 0);
    this.showStars(mostStars(now), (star, index) => {
      star.setData(index < Math.min(first, now.star));
      if (isNewTier) star.goOut();
      if (index >= first && index < now.star) star.light(STAR_STEP_MS * (index + 1));
    });
  }

  showBadge(stage: Stage | undefined): void {
    this.segmentImg.skin = stage?.icon ?? '';
    this.stageImg.skin = stage?.icon1 ?? '';
    this.stageDiImg.skin = stage?.icon1 ? 'img_icon_duanweidi' : '';
  }

  private showStars(count: number, fill: (star: GroupFightingStarItem, index: number) => void): void {
    const stars = Array.from({ length: count }, (_, index) => index);
    this.starBox.show(stars, (star, index) => {
      const [x, y] = starPlace(count, index);
      star.pos(x, y);
      fill(star, index);
    });
  }
}
