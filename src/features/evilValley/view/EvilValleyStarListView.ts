import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, repeat } from '#ui/layout/pieces';

const SIZE = 28;

const StarH = bind(CBaseView, { starImg: image('', { w: SIZE, h: SIZE }) }, { flow: 'stack', w: SIZE, h: SIZE });

@component('EvilValleyStar')
class EvilValleyStar extends StarH {}

const EvilValleyStarListViewH = bind(
  CBaseView,
  { starBox: repeat(() => EvilValleyStar, { flow: 'row', h: SIZE, gap: 2 }) },
  { flow: 'stack', w: 120, h: SIZE },
);

/** Stars that can be won, and those that are. */
@component('EvilValleyStarListView')
export class EvilValleyStarListView extends EvilValleyStarListViewH {
  setStars(total: number, lit: number): void {
    const stars = Array.from({ length: total }, (_, index) => ({ isLit: index < lit }));
    this.starBox.show(stars, ({ starImg }, { isLit }) => {
      starImg.skin = isLit ? 'img_common_xx02' : 'img_common_xx01';
    });
  }
}
