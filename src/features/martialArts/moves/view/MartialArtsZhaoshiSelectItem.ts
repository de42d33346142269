import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, image, label, richText, scroll, view } from '#ui/layout/pieces';
import type { MartialArtsZhaoshiVoData } from '../MartialArtsZhaoshiVoData';
import { MartialArtsZhaoshiBaseCell } from './MartialArtsZhaoshiBaseCell';

const MartialArtsZhaoshiSelectItemH = bind(
  CBaseView,
  {
    qualityKImg: image('', { x: -208, y: 0, w: 136, h: 136 }),
    baseItem: view(() => MartialArtsZhaoshiBaseCell, { x: -208, y: 0, scale: 0.9 }),
    nameTF: label('', { x: -136, y: 40, size: 28, align: 'left' }),
    tipTF: label('', { x: 264, y: 44, size: TypeSize.small, color: Look.cinnabar, align: 'right' }),
    panel: scroll(
      { x: -4, y: -20, w: 264, h: 80, grow: false, fill: false, align: 'start', live: true },
      { descHtml: richText('', { w: 264, size: TypeSize.small, color: Look.fadedInk }) },
    ),
    sureBtn: button('穿戴', { x: 200, y: -16, w: 128, h: 72 }),
  },
  { frame: 'card', w: 560, h: 144 },
);

/** A move that a card could wear. */
@component('MartialArtsZhaoshiSelectItem')
export class MartialArtsZhaoshiSelectItem extends MartialArtsZhaoshiSelectItemH {
  private onChoose: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.choose);
  }

  setData(move: MartialArtsZhaoshiVoData, wearer: string | undefined, onChoose: () => void): void {
    this.onChoose = onChoose;
    this.baseItem.setData(move);
    this.qualityKImg.skin = move.qualityLo?.handbookIcon ?? '';
    this.nameTF.text = move.baseLo.name;
    this.descHtml.text = move.baseLo.desc;
    this.tipTF.text = wearer ? `${wearer}使用中` : '';
    this.sureBtn.text = wearer ? '替换' : '穿戴';
  }

  @ClickInterval(500)
  private choose(): void {
    this.onChoose?.();
  }
}
