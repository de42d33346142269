import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, redDot, spine } from '#ui/layout/pieces';
import { frameOf, type GemLevel } from '../model/gemRows';

export const PLUS = 'img_common_hc_jia';
export const LOCK = 'img_common_js01';

const LIGHT = { size: TypeSize.small, color: Look.paper };
const MIDDLE = { x: 0, y: 28 };

const GemSocketH = bind(
  CBaseView,
  {
    qualityKImg: image('', { ...MIDDLE, w: 112, h: 112 }),
    iconImg: image('', { ...MIDDLE, w: 80, h: 80 }),
    stateImg: image('', { ...MIDDLE, w: 48, h: 48 }),
    plateBox: backed(
      box(
        { x: 0, y: -32, w: 116, h: 32 },
        {
          levelTF: label('', { ...LIGHT, x: 0, y: 0 }),
          totalNumTF: label('', { ...LIGHT, x: 0, y: 0, bold: true, align: 'right' }),
          needTF: label('', { ...LIGHT, x: 0, y: 0, align: 'left' }),
        },
      ),
      LookPicture.plate,
    ),
    nameTF: label('', { ...LIGHT, x: 0, y: -66, w: 112, stroke: Look.ink }),
    redImg: redDot({ x: 44, y: 72, visible: false }),
    uiSpine: spine('', { ...MIDDLE, scale: 0.5 }),
  },
  { w: 124, h: 168 },
);

/** Base of the round places that hold a gem or a material, with a plate and a name below. They stand on a dark ground. */
export class GemSocket extends GemSocketH {
  protected showGem(row: GemLevel | undefined, name = row?.name): void {
    this.showThing(row?.img ?? '', row?.quality ?? 0, name);
    this.plateBox.visible = !!row;
    this.levelTF.text = row ? `${row.level}级` : '';
  }

  protected showThing(icon: string, quality: number, name = ''): void {
    this.qualityKImg.skin = frameOf(quality) || 'img_common_ypzk00';
    this.iconImg.skin = icon;
    this.nameTF.text = name;
    this.stateImg.visible = this.plateBox.visible = false;
    this.levelTF.text = this.totalNumTF.text = this.needTF.text = '';
  }

  protected showEmpty(sign: typeof PLUS | typeof LOCK): void {
    this.showThing('', 0);
    this.stateImg.skin = sign;
    this.stateImg.visible = true;
  }

  /** Two amounts around a slash, the first in a colour. */
  protected showCount(first: number | string, second: number | string, color: string): void {
    const shown = (value: number | string) => (typeof value === 'number' ? StringUtil.num2Wan(value) : value);
    this.plateBox.visible = true;
    this.levelTF.text = '';
    this.totalNumTF.text = shown(first);
    this.totalNumTF.fontColor = color;
    this.needTF.text = `/${shown(second)}`;
    this.totalNumTF.x = this.needTF.x = (this.totalNumTF.w - this.needTF.w) / 2;
  }
}
