import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, column, label } from '#ui/layout/pieces';
import { functionTitle } from '../functionTitle';
import type { GainWay } from '../GainWay';
import { GainWayJumper } from '../GainWayJumper';

const GainWayItemH = bind(
  CBaseView,
  {
    textBox: column({ grow: true, align: 'start' }, { titleTF: label('', { fill: true, size: 28, align: 'left' }) }),
    goBtn: button('GO!!!', { w: 168, h: 72 }),
  },
  { flow: 'row', frame: 'card', pad: [8, 16, 8, 24], w: 560, h: 96 },
);

/** One way to get more of a thing, with a button that leads there. */
@component('GainWayItem')
export class GainWayItem extends GainWayItemH {
  /** The player has been led there. */
  onGone: (() => void) | null = null;
  private readonly jumper = new GainWayJumper();

  override onShow(): void {
    this.addClick(this.goBtn, this.go);
  }

  setData(way: GainWay): void {
    this.jumper.changeByGain(way);
    this.titleTF.text = functionTitle(this.jumper.data);
    this.goBtn.text = way.actionName || 'GO!!!';
  }

  private go(): void {
    this.jumper.run();
    this.onGone?.();
  }
}
