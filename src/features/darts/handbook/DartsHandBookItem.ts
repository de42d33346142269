import { component } from '#engine/scene/ClassRegistry';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, repeat, title } from '#ui/layout/pieces';
import { DartsHandBookRewItem, handbookStrokeOf } from './DartsHandBookRewItem';

const DartsHandBookItemH = bind(
  CBaseView,
  {
    titleImg: image('', { w: 320, h: 56, stretch: true }),
    titleTF: title('', { over: true, size: TypeSize.large, stroke: Look.ink }),
    handBookBox: repeat(() => DartsHandBookRewItem, { flow: 'grid', w: 624, columns: 4, gap: 8 }),
  },
  { w: 640, gap: 8, pad: [0, 0, 16, 0] },
);

/** The handbook's weapons of one quality. */
@component('DartsHandBookItem')
export class DartsHandBookItem extends DartsHandBookItemH {
  setData(quality: number): void {
    const look = DartsQualityConfigLO.get(quality);
    this.titleImg.skin = look?.handbookBg ?? '';
    this.titleTF.text = `${look?.name ?? ''}暗器`;
    this.titleTF.strokeColor = handbookStrokeOf(quality);
    this.handBookBox.show(DartsConfigLO.getMulti(['quality'], [quality]) ?? [], (card, weapon) => card.setData(weapon));
    fitView(this.node);
  }
}
