import { CBaseView } from '../../base/CBaseView';
import { arrangeView, bind } from '../../layout/bind';
import { Look, TypeSize } from '../../layout/look';
import { image, redDot } from '../../layout/pieces/image';
import { label } from '../../layout/pieces/texts';
import { lockSign, showLock } from '../lock';

export interface TabLook {
  skin: string;
  color: string;
  /** Of the text's outline. */
  stroke?: string;
}

export interface TabLooks {
  selected: TabLook;
  plain: TabLook;
  size?: number;
}

const MARGIN = 8;
const INK = [Look.cinnabar, Look.ink] as const;

/** A pair of pictures, with the text in the usual colours unless others are given. */
export function tabLooks(selected: string, plain: string, colors: readonly [string, string] = INK): TabLooks {
  return { selected: { skin: selected, color: colors[0] }, plain: { skin: plain, color: colors[1] } };
}

const TabItemH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, stretch: true }),
    titleTF: label('', { x: 0, y: 0, w: 144 }),
    // The picture ends before the tab does.
    lockImg: lockSign({ wright: 2, wbottom: 6 }),
    redImg: redDot({ wtop: 0, wright: 0, visible: false }),
  },
  { w: 160, h: 72 },
);

/**
 * One tab of several: its text on one of two pictures, and a dot when something waits in it. A subclass gives its size
 * and looks, and fills it.
 */
export class TabItem extends TabItemH {
  protected looks: TabLooks = tabLooks('ui_tab', 'ui_tab_off');

  showTab(text: string, isSelected: boolean, isLit = false): void {
    this.titleTF.w = this.w - 2 * MARGIN;
    this.titleTF.text = text;
    this.titleTF.fontSize = this.looks.size ?? TypeSize.normal;
    this.redImg.visible = isLit;
    this.selected = isSelected;
  }

  /** Grey under a lock. Whoever taps it learns what opens it. */
  set isLocked(isLocked: boolean) {
    showLock(this, isLocked);
  }

  setWidth(width: number): void {
    this.w = width;
    arrangeView(this.node);
  }

  set selected(isSelected: boolean) {
    const { skin, color, stroke } = isSelected ? this.looks.selected : this.looks.plain;
    this.bgImg.skin = skin;
    this.titleTF.fontColor = color;
    this.titleTF.stroke = stroke ? 2 : 0;
    if (stroke) this.titleTF.strokeColor = stroke;
  }
}
