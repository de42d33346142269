import type { Button } from '#engine/controls/Button';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, redDot, repeat, scroll, view } from '#ui/layout/pieces';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { showName } from './equipTexts';
import { MartialArtsEquipBaseItem } from './MartialArtsEquipBaseItem';
import { MartialArtsEquipReplaceAttrItem } from './MartialArtsEquipReplaceAttrItem';

const SWING = { firstMs: 1500, everyMs: 1600, seconds: 0.1 };
const TEXT_X = -140;

const PieceRowH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsEquipBaseItem, { x: -208, y: 0 }),
    nameTF: label('', { x: TEXT_X, y: 40, size: TypeSize.large, align: 'left' }),
    levelTF: label('', { x: TEXT_X, y: 2, size: TypeSize.small, align: 'left' }),
    descTF: label('', { x: 116, y: 2, w: 160, size: TypeSize.small, color: Look.cinnabar, align: 'right' }),
    panel: scroll(
      { horizontal: true, x: TEXT_X + 202, y: -40, w: 404, h: 32, live: true },
      { attrBox: repeat(() => MartialArtsEquipReplaceAttrItem, { flow: 'row', gap: 12, h: 32 }) },
    ),
    sureBtn: button(
      '',
      { x: 196, y: 20, w: 136, h: 72 },
      {
        sureTF: label('选择', { x: 0, y: 0, size: TypeSize.large }),
        redImg: redDot({ x: 60, y: 28, visible: false }),
      },
    ),
  },
  { frame: 'card', w: 560, h: 144 },
);

/** Base of the rows that offer a piece. Attributes that don't fit swing to and fro. */
export class PieceRow extends PieceRowH {
  /** The piece's id. */
  declare dataSource: number;

  override onShow(): void {
    this.panel.scrollToLeft();
    this.timer.once(SWING.firstMs, this, this.swing, [true]);
  }

  getSureBtn(): Button {
    return this.sureBtn;
  }

  protected showPiece(piece: MartialArtsEquipVoData): void {
    this.baseItem.setData(piece);
    showName(this.nameTF, piece);
    this.levelTF.text = `等级：${piece.level}`;
    this.descTF.text = piece.martialArtsVo ? `${piece.martialArtsVo.baseLo.name}已装备` : '';
    this.attrBox.show(piece.showAttrs(), (item, attr) => item.show(attr));
  }

  private swing(isToRight: boolean): void {
    if (this.attrBox.w > this.panel.w) this.panel.scrollToPercentHorizontal(Number(isToRight), SWING.seconds);
    this.timer.once(SWING.everyMs, this, this.swing, [!isToRight]);
  }
}
