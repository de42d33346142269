import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, spine } from '#ui/layout/pieces';
import { SpineEvent } from '#ui/spine/SpineEvent';
import { UIUtil } from '#ui/UIUtil';
import type { DartsRow } from '../rows';
import { MIDDLE } from './pieces';

const SIZE = 250;

const DartsFigureH = bind(
  CBaseView,
  {
    iconImg: image('', { ...MIDDLE, w: 200, h: 200 }),
    dartSpine: spine('', { ...MIDDLE, visible: false }),
  },
  { w: SIZE, h: SIZE },
);

/** A weapon, large: its skeleton when it has one that loads, and its picture until then. */
@component('DartsFigure')
export class DartsFigure extends DartsFigureH {
  private spineName = '';
  private hasEntrance = false;

  set isGreyed(isGreyed: boolean) {
    this.iconImg.gray = this.dartSpine.gray = isGreyed;
  }

  /** A skeleton that is running goes on. */
  show(row: DartsRow, withEntrance = false): void {
    this.iconImg.skin = UIUtil.getIconUrl(row.icon, SIZE, SIZE);
    if (row.spineName === this.spineName) return;
    this.stop();
    this.spineName = row.spineName;
    this.hasEntrance = withEntrance && row.hasEnterSpine;
    this.dartSpine.on(SpineEvent.LOADED, this, this.run);
    if (row.spineName) void this.dartSpine.initByUrl(row.spineName);
  }

  stop(): void {
    this.spineName = '';
    this.timer.clearAll(this);
    void this.dartSpine.initByUrl('');
    this.dartSpine.visible = false;
    this.iconImg.visible = true;
  }

  private run(): void {
    const { dartSpine, hasEntrance } = this;
    dartSpine.visible = true;
    this.iconImg.visible = false;
    if (hasEntrance) dartSpine.playAni('enter');
    this.timer.once(hasEntrance ? dartSpine.getAnimTime('enter') : 0, this, this.loop);
  }

  private loop(): void {
    this.dartSpine.playAni('loop', true);
  }
}
