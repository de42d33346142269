import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { functionTitle } from '../functionTitle';
import type { GainWay } from '../GainWay';
import { GainWayJumper } from '../GainWayJumper';
import { wayFunction } from '../wayFunction';

const GainWayTipsItemH = bind(
  CBaseView,
  {
    titleTF: label('', { x: -176, y: 0, align: 'left' }),
    actionTF: label('', { x: 176, y: 0, align: 'right', color: Look.cinnabar }),
  },
  { frame: 'card', w: 400, h: 72 },
);

/** One way to get more of a thing, as the tips list it. A tap anywhere on it leads there and closes the tips. */
@component('GainWayTipsItem')
export class GainWayTipsItem extends GainWayTipsItemH {
  private jumper: GainWayJumper | null = null;

  override onShow(): void {
    this.addClick(this, this.go);
  }

  override onHide(): void {
    this.jumper = null;
  }

  setData(way: GainWay): void {
    this.jumper ??= new GainWayJumper();
    this.jumper.changeByGain(way);
    this.titleTF.text = functionTitle(wayFunction(this.jumper.data));
    this.actionTF.text = way.actionName || 'GO!!!';
  }

  private go(): void {
    this.jumper?.run();
    TipsMgr.ins.removeStackOnce();
  }
}
