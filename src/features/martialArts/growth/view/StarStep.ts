import { component } from '#engine/scene/ClassRegistry';
import { drawStep, STEP_SIDE, STEP_SIZE, stepBadges } from '#model/quality/growthPieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { MartialArtsCreatStarComponent, starRowBox } from '../../view/cell/MartialArtsCreatStarComponent';

const StarStepH = bind(
  CBaseView,
  {
    ...stepBadges(16),
    curStarBox: starRowBox({ x: -STEP_SIDE, y: -28 }),
    nextStarBox: starRowBox({ x: STEP_SIDE, y: -28 }),
  },
  { w: STEP_SIZE.w, h: 88 },
);

/** Stars before and after. Their number is written too: the row begins anew in another colour after five. */
@component('StarStep')
export class StarStep extends StarStepH {
  /** Without `next` the stars stand alone in the middle. */
  setData(star: number, next?: number): void {
    drawStep(this, `${star}星`, next ? `${next}星` : undefined);
    this.curStarBox.x = this.curBox.x;
    MartialArtsCreatStarComponent.creatStar(this.curStarBox, star);
    MartialArtsCreatStarComponent.creatStar(this.nextStarBox, next ?? 0);
  }
}
