import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { LineupMgr } from '../LineupMgr';

const SIZE = { w: 152, h: 72 };
const NUMERALS = '壹贰叁';

const LineupPositionTabItemH = bind(
  CBaseView,
  { bgImg: image('', { x: 0, y: 0, w: SIZE.w, h: 64, stretch: true }), titleTF: label('', { x: 0, y: 0, size: 28 }) },
  SIZE,
);

/** Makes its lineup the current one. */
@component('LineupPositionTabItem')
export class LineupPositionTabItem extends LineupPositionTabItemH {
  private lineupType = 1;

  override onShow(): void {
    this.addClick(this, this.select);
  }

  setData(lineupType: number, isSelected: boolean): void {
    this.lineupType = lineupType;
    this.titleTF.text = `阵容${NUMERALS[lineupType - 1]}`;
    this.titleTF.fontColor = isSelected ? Look.cinnabar : Look.ink;
    this.bgImg.skin = isSelected ? 'tab_on' : 'tab_off';
  }

  private select(): void {
    LineupMgr.ins.lineupType = this.lineupType;
  }
}
