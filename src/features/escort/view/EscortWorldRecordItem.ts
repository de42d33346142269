import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { richText } from '#ui/layout/pieces';
import { eventText } from '../escortTexts';
import type { WorldEvent } from '../records';

const WIDTH = 656;

const EscortWorldRecordItemH = bind(
  CBaseView,
  { descHtml: richText('', { x: -WIDTH / 2, y: 0, anchorX: 0, size: TypeSize.small }) },
  { w: WIDTH, h: 36 },
);

/** A line of the log; a long one gets smaller. */
@component('EscortWorldRecordItem')
export class EscortWorldRecordItem extends EscortWorldRecordItemH {
  setData(event: WorldEvent): void {
    this.descHtml.text = eventText(event);
    const scale = Math.min(1, WIDTH / (this.descHtml.w || 1));
    this.descHtml.scaleXY(scale, scale);
  }
}
