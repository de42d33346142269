import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { MartialArtsZhaoshiVoData } from '../MartialArtsZhaoshiVoData';
import { type MoveRow, moveQualityRow } from '../moveRows';

const SIZE = { w: 110, h: 110 };

const MartialArtsZhaoshiBaseCellH = bind(
  CBaseView,
  {
    kImg: image('', { x: 0, y: 0, ...SIZE }),
    iconImg: image('', { x: 0, y: 0, w: 100, h: 100 }),
    stageTF: label('', { x: 46, y: -36, size: TypeSize.small, ...ON_PICTURE, align: 'right' }),
  },
  SIZE,
);

/** The icon of a move on the colour of its quality. */
@component('MartialArtsZhaoshiBaseCell')
export class MartialArtsZhaoshiBaseCell extends MartialArtsZhaoshiBaseCellH {
  setData(move: MartialArtsZhaoshiVoData): void {
    this.setLoData(move.baseLo);
    if (move.isShowStage) this.stageTF.text = `${move.stage}阶`;
  }

  setLoData(kind: MoveRow): void {
    this.kImg.skin = moveQualityRow(kind)?.kIcon ?? '';
    this.iconImg.skin = kind.icon;
    this.stageTF.text = '';
    this.setAllGray(false);
  }

  /** Shows a move that the player lacks. */
  setTipsData(kind: MoveRow): void {
    this.setLoData(kind);
    this.setAllGray(true);
  }

  setAllGray(isGray: boolean): void {
    this.kImg.gray = this.iconImg.gray = isGray;
  }
}
