import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const VeinTextItemH = bind(CBaseView, { textTF: label('', { w: 256, color: Look.jade }) }, { w: 256, h: 32 });

/** A line that names something gained. */
@component('VeinTextItem')
export class VeinTextItem extends VeinTextItemH {
  setData(text: string): void {
    this.textTF.text = text;
  }
}
