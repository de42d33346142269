import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, spine } from '#ui/layout/pieces';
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

  set isGreyed(isGreyed: boolean) {
    this.iconImg.gray = this.dartSpine.gray = isGreyed;
  }

  /** A skeleton that is running goes on. */
  show(row: DartsRow, withEntrance = false): void {
    this.iconImg.skin = UIUtil.getIconUrl(row.icon, SIZE, SIZE);
    if (row.spineName === this.spineName) return;
    this.stop();
    this.spineName = row.spineName;
    if (row.spineName) void this.run(row.spineName, withEntrance && row.hasEnterSpine);
  }

  stop(): void {
    this.spineName = '';
    this.timer.clearAll(this);
    void this.dartSpine.initByUrl('');
    this.dartSpine.visible = false;
    this.iconImg.visible = true;
  }

  private async run(name: string, enters: boolean): Promise<void> {
    const { dartSpine } = this;
    await dartSpine.initByUrl(name);
    if (name !== this.spineName || !dartSpine.isReady) return;
    dartSpine.visible = true;
    this.iconImg.visible = false;
    if (enters) dartSpine.playAni('enter');
    this.timer.once(enters ? dartSpine.getAnimTime('enter') : 0, this, this.loop);
  }

  private loop(): void {
    this.dartSpine.playAni('loop', true);
  }
}
