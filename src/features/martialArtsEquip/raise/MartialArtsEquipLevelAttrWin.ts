import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseScene } from '#ui/base/CBaseScene';
import { bind, fitView } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { anywhere, backed, box, column, label, repeat, spine, title, view } from '#ui/layout/pieces';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { MartialArtsEquipRefineAttrItem } from '../view/MartialArtsEquipRefineAttrItem';
import { PieceShowcase } from '../view/PieceShowcase';

const MartialArtsEquipLevelAttrWinH = bind(CBaseScene, {
  closeBox: anywhere(),
  contentBox: column(
    { wcenterX: 0, wcenterY: 0, gap: 24 },
    {
      titleTF: title('升品成功', { size: 72, color: Look.gold, stroke: Look.ink, h: 88 }),
      pieceBox: box(
        { w: 640, h: 368 },
        {
          bgSpine: spine('fx_shuxingjiacheng', { x: 0, y: 36, scale: 2, alpha: 0.45, play: 'loop', loop: true }),
          showcase: view(() => PieceShowcase, { x: 0, y: 0, scale: 1.3 }),
        },
      ),
      sheetBox: backed(
        column(
          { w: 608, gap: 12, pad: [24, 24, 32, 24] },
          {
            curLvTF: label('', { size: TypeSize.large }),
            attrBox: repeat(() => MartialArtsEquipRefineAttrItem, { w: 496, gap: 0 }),
          },
        ),
        LookPicture.card,
      ),
      hintTF: label('点击任意处继续', { color: Look.deepPaper }),
    },
  ),
});

/** Celebrates a quality rise, over the screen where it was made. */
@component('MartialArtsEquipLevelAttrWin')
export class MartialArtsEquipLevelAttrWin extends MartialArtsEquipLevelAttrWinH {
  override useSceneStack = false;
  override ignoreClose = true;

  override onInit(): void {
    darken(this.closeBox);
    this.addClick(this.closeBox, this.closeSelf);
  }

  override onRefresh(piece: MartialArtsEquipVoData, changes: readonly AttrValue[]): void {
    this.showcase.setData(piece);
    this.showcase.playUpgradAni();
    this.curLvTF.text = `${piece.level}级`;
    this.attrBox.show(changes, (item, attr) => item.setData(attr));
    fitView(this.node);
  }
}
