import { component } from '#engine/scene/ClassRegistry';
import type { SuitRow } from '#features/martialArtsEquip/model/equipRows';
import type { MartialArtsEquipTipsMgr } from '#features/martialArtsEquip/model/MartialArtsEquipTipsMgr';
import type { MartialArtsEquipSuitItem } from '#features/martialArtsEquip/view/MartialArtsEquipSuitItem';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipQualityConfigLO } from '#tables/martialArts/MartialArtsEquipQualityConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { fitView, prefabOf } from '#ui/layout/bind';
import { UIUtil } from '#ui/UIUtil';
import type { AttrValue } from '../attribute/AttrValue';
import { lateModel } from '../lateModel';
import { lateView } from '../openView';
import { RewardType } from '../reward/RewardType';
import { AttrLine } from './AttrLine';
import { loadCellPart } from './loadCellPart';
import { MartialArtsEquipRewardDetailWinH } from './MartialArtsEquipRewardDetailWin.h';

const MOST_HEIGHT = 410;

/** A piece of equipment for martial arts that a reward shows: its attributes, its suit, its story. */
@component('MartialArtsEquipRewardDetailWin')
export class MartialArtsEquipRewardDetailWin extends MartialArtsEquipRewardDetailWinH {
  private readonly attrItems: AttrLine[] = [];
  private suitBlock: MartialArtsEquipSuitItem | undefined;

  static override openUI(baseId: number): void {
    WindowMgr.addPopUp(MartialArtsEquipRewardDetailWin, null, LayerType.BATTLE_UP, baseId);
  }

  override onShow(baseId?: number): void {
    const row = baseId === undefined ? undefined : MartialArtsEquipConfigLO.get(baseId);
    if (!row) return;
    this.kind?.resetBaseId(row.id);
    this.qualityImg.skin = MartialArtsEquipQualityConfigLO.get(row.quality)?.detailIcon ?? '';
    this.baseItem.setData({ type: RewardType.MARTIAL_ARTS_EQUIP.name, code: row.id, amount: 1 });
    this.baseItem.allowClick(false);
    this.name1TF.text = row.name.slice(0, 1);
    this.name2TF.text = row.name.slice(1);
    this.typeTF.text = `类型：${MartialArtsEquipTypeConfigLO.get(row.type)?.name ?? ''}`;
    this.descTF.text = row.desc;
    this.showAttrs(this.kind?.showBaseAttrs() ?? row.fixedValues ?? []);
    void this.showSuit(this.kind?.suitAttrLos() ?? []);
    fitView(this.node);
  }

  override onHide(): void {
    this.kind?.resetBaseId();
  }

  private get kind(): MartialArtsEquipTipsMgr | undefined {
    return lateModel('MartialArtsEquipTipsMgr');
  }

  private showAttrs(attrs: readonly AttrValue[]): void {
    UIUtil.simpleReuse(this.baseAttrBox, this.attrItems, prefabOf(AttrLine), attrs, AttrLine, (line: AttrLine) => {
      line.show(line.dataSource);
    });
    this.equipPanel.h = Math.min(attrs.length * AttrLine.HEIGHT, MOST_HEIGHT);
  }

  /** The block belongs to the equipment's feature and comes with it. */
  private async showSuit(rows: readonly SuitRow[]): Promise<void> {
    this.suitBox.visible = rows.length > 0;
    if (rows.length === 0) return;
    this.suitBlock ??= await loadCellPart(lateView('MartialArtsEquipSuitItem'), this.suitBox);
    this.suitBlock?.showTips(rows);
    this.suitBox.h = this.suitBlock?.h ?? 0;
    fitView(this.node);
  }
}
