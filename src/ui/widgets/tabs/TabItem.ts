import { CBaseView } from '../../base/CBaseView';
import { arrangeView, bind } from '../../layout/bind';
import { Look, TypeSize } from '../../layout/look';
import { image, redDot } from '../../layout/pieces/image';
import { label } from '../../layout/pieces/texts';
import { lockSign, showLock } from '../lock';

export interface TabLook {
  skin: string;
  color: string;
  /** Colour of the text's outline. */
  stroke?: string;
}

export interface TabLooks {
  selected: TabLook;
  plain: TabLook;
  size?: number;
}

const MARGIN = 8;
const INK = [Look.cinnabar, Look.ink] as const;

/** The looks of a tab with these two pictures. By default the text has the usual colours. */
export function tabLooks(selected: string, plain: string, colors: readonly [string, string] = INK): TabLooks {
  return { selected: { skin: selected, color: colors[0] }, plain: { skin: plain, color: colors[1] } };
}

const TabItemH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, stretch: true }),
    titleTF: label('', { x: 0, y: 0, w: 144 }),
    // Shifted, as the picture is smaller than the tab.
    lockImg: lockSign({ wright: 2, wbottom: 6 }),
    redImg: redDot({ wtop: 0, wright: 0, visible: false }),
  },
  { w: 160, h: 72 },
);

/** Base of tabs: a text on one of two pictures, and a red dot. Subclasses set the size and the looks, and fill it. */
export class TabItem extends TabItemH {
  protected looks: TabLooks = tabLooks('ui_tab', 'ui_tab_off');

  showTab(text: string, isSelected: boolean, isLit = false): void {
    this.titleTF.w = this.w - 2 * MARGIN;
    this.titleTF.text = text;
    this.titleTF.fontSize = this.looks.size ?? TypeSize.normal;
    this.redImg.visible = isLit;
    this.selected = isSelected;
  }

  /** Makes the tab grey, with a lock. A tap still tells the player what opens it. */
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
