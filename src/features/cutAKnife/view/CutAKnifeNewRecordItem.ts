import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import type { Helper } from '../records';

const CutAKnifeNewRecordItemH = bind(
  CBaseView,
  {
    nameTF: label('', { grow: true, fill: true, align: 'left', color: Look.jade }),
    verbTF: label('砍掉了', { color: Look.fadedInk }),
    countTF: label('', { w: 72, color: Look.cinnabar }),
    curruyTF: label('元宝', { color: Look.fadedInk }),
  },
  { flow: 'row', gap: 4, w: 392, h: 40 },
);

/** A helper in the bargain's own window. */
@component('CutAKnifeNewRecordItem')
export class CutAKnifeNewRecordItem extends CutAKnifeNewRecordItemH {
  setData({ name, cut }: Helper & { cut: number }): void {
    this.nameTF.text = name;
    this.countTF.text = `${cut}`;
  }
}
