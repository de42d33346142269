import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const WingDetailTxtH = bind(
  CBaseView,
  {
    curTF: label('当前', { x: 0, y: 0, color: Look.fadedInk }),
    nextTF: label('下一级', { x: 184, y: 0, color: Look.fadedInk }),
  },
  { w: 560, h: 40 },
);

/** The heads of the comparison's columns. */
@component('WingDetailTxt')
export class WingDetailTxt extends WingDetailTxtH {}
