import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { MartialArtsCreatStarComponent, starRowBox } from '../../view/cell/MartialArtsCreatStarComponent';

const SIDE = 136;
const SCALE = 1.4;

const StarStepH = bind(
  CBaseView,
  {
    curStarBox: starRowBox({ x: -SIDE, y: 0 }),
    jianImg: image('arrow', { x: 0, y: 0, w: 28, h: 36 }),
    nextStarBox: starRowBox({ x: SIDE, y: 0 }),
  },
  { w: 496, h: 48 },
);

/** Stars before and after. */
@component('StarStep')
export class StarStep extends StarStepH {
  /** Without `next` the stars stand alone in the middle. */
  setData(star: number, next?: number): void {
    this.jianImg.visible = this.nextStarBox.visible = next !== undefined;
    this.curStarBox.x = next === undefined ? 0 : -SIDE;
    MartialArtsCreatStarComponent.creatStar(this.curStarBox, star, SCALE);
    MartialArtsCreatStarComponent.creatStar(this.nextStarBox, next ?? 0, SCALE);
  }
}
