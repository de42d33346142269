import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, progress, repeat, row, scroll, view } from '#ui/layout/pieces';
import { daysOf } from '../levels';
import { PetDungeonModule } from '../PetDungeonModule';
import { type DayWindow, daysTurned, dayWindow } from './dayWindow';

/** The size of a day's dot with the ring that marks today. */
const DOT = 64;
const PITCH = DOT + 8;
const TURN_SECONDS = 0.5;

const DayDotH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 0, w: 48, h: 48 }),
    selectImg: image('petdungeon_today', { x: 0, y: 0, w: 64, h: 64 }),
    lvTF: label('', { x: 0, y: 0, size: TypeSize.small, color: Look.paper }),
  },
  { w: DOT, h: DOT },
);

@component('PetDungeonExplorelevelDotItem')
export class PetDungeonExplorelevelDotItem extends DayDotH {
  setData(day: number, isToday: boolean, isLast: boolean): void {
    this.lvTF.text = `${day}`;
    this.selectImg.visible = isToday;
    this.iconImg.skin = isLast ? 'img_cwfb_gkjdttb03' : 'img_cwfb_gkjdttb02';
  }
}

const widthOf = (count: number) => DOT + PITCH * (count - 1);

const PetDungeonExplorelevelProgressItemH = bind(
  CBaseView,
  {
    panel: scroll(
      { horizontal: true, w: widthOf(4), h: 64, gap: 0 },
      {
        trackBox: box(
          { w: widthOf(4), h: 64 },
          {
            proBar: progress({ x: 0, y: 0, h: 12 }),
            dotBox: repeat(() => PetDungeonExplorelevelDotItem, { flow: 'box', x: 0, y: 0 }),
          },
        ),
      },
    ),
    lastBox: row(
      { gap: 12 },
      {
        dotImg: backed(row({ pad: [0, 8, 0, 8] }, { dotTF: label('…', { color: Look.paper }) }), 'ui_plate'),
        finallyItem: view(() => PetDungeonExplorelevelDotItem),
      },
    ),
  },
  { flow: 'row', gap: 8, w: 400, h: 64, live: true },
);

/** The days of the level, and how far the pet has come. A new page of days moves in from the right. */
@component('PetDungeonExplorelevelProgressItem')
export class PetDungeonExplorelevelProgressItem extends PetDungeonExplorelevelProgressItemH {
  private isTurning = false;

  override onHide(): void {
    this.isTurning = false;
  }

  updateView(): void {
    this.isTurning = false;
    this.timer.clear(this, this.updateView);
    const { days, index } = this;
    if (days.length > 0) this.draw(dayWindow(days.length, index));
  }

  /** A day has begun. */
  updateDay(): void {
    const { days, index } = this;
    const turned = daysTurned(days.length, index);
    if (this.isTurning) return;
    if (turned === 0) {
      this.updateView();
      return;
    }
    const { start, size, isLastApart } = dayWindow(days.length, index);
    this.draw({ start: start - turned, size: size + turned, isLastApart }, size);
    this.isTurning = true;
    // Waits until the row has its new length.
    this.timer.frameOnce(2, this, () => this.panel.scrollToOffset({ x: turned * PITCH, y: 0 }, turned * TURN_SECONDS));
    this.timer.once(turned * TURN_SECONDS * 1000, this, this.updateView);
  }

  private get days(): number[] {
    return daysOf(PetDungeonModule.ins.level);
  }

  private get index(): number {
    return Math.max(0, this.days.indexOf(PetDungeonModule.ins.info.days));
  }

  private draw({ start, size, isLastApart }: DayWindow, seen = size): void {
    const { days, index, trackBox } = this;
    const width = widthOf(size);
    const left = DOT / 2 - width / 2;
    trackBox.w = width;
    this.panel.w = widthOf(seen);
    this.panel.scrollToLeft();
    this.proBar.w = width - DOT;
    this.proBar.progress = size > 1 ? clamp((index - start) / (size - 1), 0, 1) : 0;
    this.dotBox.show(days.slice(start, start + size), (dot, day, place) => {
      dot.pos(left + place * PITCH, 0);
      dot.setData(day, start + place === index, day === days.at(-1));
    });
    this.lastBox.visible = isLastApart;
    this.finallyItem.setData(days.at(-1) ?? 0, false, true);
  }
}
