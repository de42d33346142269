import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AttrLine } from '#model/cell/AttrLine';
import { loadCellPart } from '#model/cell/loadCellPart';
import { RewardType } from '#model/reward/RewardType';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { fitView } from '#ui/layout/bind';
import type { SuitRow } from '../model/equipRows';
import { MartialArtsEquipTipsMgr } from '../model/MartialArtsEquipTipsMgr';
import { MartialArtsEquipRewardDetailWinH } from './MartialArtsEquipRewardDetailWin.h';
import { MartialArtsEquipSuitItem } from './MartialArtsEquipSuitItem';
import { drawPieceHead } from './pieceHead';

const MOST_HEIGHT = 410;

/** A piece of equipment for martial arts that a reward shows: its attributes, its suit, its story. */
@component('MartialArtsEquipRewardDetailWin')
export class MartialArtsEquipRewardDetailWin extends MartialArtsEquipRewardDetailWinH {
  private suitBlock: MartialArtsEquipSuitItem | undefined;

  static override openUI(baseId: number): void {
    MartialArtsEquipRewardDetailWin.openOn(LayerType.BATTLE_UP, baseId);
  }

  override onShow(baseId?: number): void {
    const row = baseId === undefined ? undefined : MartialArtsEquipConfigLO.get(baseId);
    if (!row) return;
    const kind = MartialArtsEquipTipsMgr.ins;
    kind.resetBaseId(row.id);
    drawPieceHead(this, kind);
    this.baseItem.setData({ type: RewardType.MARTIAL_ARTS_EQUIP.name, code: row.id, amount: 1 });
    this.baseItem.allowClick(false);
    this.descTF.text = row.desc;
    this.showAttrs(kind.showBaseAttrs());
    void this.showSuit(kind.suitAttrLos());
    fitView(this.node);
  }

  override onHide(): void {
    MartialArtsEquipTipsMgr.ins.resetBaseId();
  }

  private showAttrs(attrs: readonly AttrValue[]): void {
    this.baseAttrBox.show(attrs, (line, attr) => line.show(attr));
    this.equipPanel.h = Math.min(attrs.length * AttrLine.HEIGHT, MOST_HEIGHT);
  }

  private async showSuit(rows: readonly SuitRow[]): Promise<void> {
    this.suitBox.visible = rows.length > 0;
    if (rows.length === 0) return;
    this.suitBlock ??= await loadCellPart(MartialArtsEquipSuitItem, this.suitBox);
    this.suitBlock?.showTips(rows);
    this.suitBox.h = this.suitBlock?.h ?? 0;
    fitView(this.node);
  }
}
