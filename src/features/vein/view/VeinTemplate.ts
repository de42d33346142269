import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, repeat, spine } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import type { VeinAcupointVo } from '../VeinAcupointVo';
import type { VeinVo } from '../VeinVo';
import { chartOf, type Spot } from './charts';
import { VeinItem } from './VeinItem';

/** A stretch of the meridian, from its acupoint to the next. */
@component('VeinLine')
class VeinLine extends bind(CBaseView, { lineImg: image('', { x: 0, y: 0, w: 0, h: 16, anchorX: 0 }) }) {
  setData([x, y]: Spot, [toX, toY]: Spot, isOpen: boolean): void {
    this.pos(x, y);
    this.lineImg.skin = isOpen ? 'img_jingmai_line02' : 'img_jingmai_line01';
    this.lineImg.w = Math.hypot(toX - x, toY - y);
    this.lineImg.node.angle = (Math.atan2(toY - y, toX - x) * 180) / Math.PI;
  }
}

const VeinTemplateH = bind(
  CBaseView,
  {
    bgImg: image('img_jingmai_figure', { x: 0, y: 0 }),
    lineBox: repeat(() => VeinLine, { flow: 'box', x: 0, y: 0 }),
    itemBox: repeat(() => VeinItem, { flow: 'box', x: 0, y: 0 }),
    flashSpine: spine('', { x: 0, y: 0, visible: false }),
  },
  { w: 600, h: 600 },
);

/** A meridian's chart: its acupoints on a seated figure, joined by lines that shine where the breath flows. */
@component('VeinTemplate')
export class VeinTemplate extends VeinTemplateH {
  onAcupointSelect: ((acupoint: VeinAcupointVo) => void) | undefined;

  setTemplate({ template, acupoints }: VeinVo, selected: VeinAcupointVo): void {
    const chart = chartOf(template, acupoints.length);
    const stops = acupoints.flatMap((acupoint, index) => (chart[index] ? { acupoint, spot: chart[index] } : []));
    this.lineBox.show(stops.slice(1), (line, { spot }, index) => {
      const from = stops[index];
      if (from) line.setData(from.spot, spot, from.acupoint.level > 1);
    });
    this.itemBox.show(stops, (item, { acupoint, spot }) => {
      item.pos(...spot).setData(acupoint, () => this.onAcupointSelect?.(acupoint));
      item.selected = acupoint === selected;
    });
  }

  flash(acupoint: VeinAcupointVo | undefined): void {
    const item = this.itemBox.items.find((each) => each.acupoint === acupoint);
    if (!item) return;
    this.flashSpine.pos(item.x, item.y);
    void playOnce(this.flashSpine, 'fx_jingmai_jihuo', 'enter');
  }
}
