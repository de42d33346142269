import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/PlatformInfo';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { loadCellPart } from '../../cell/loadCellPart';
import { RewardBoxMartialArtsEquipTagItem } from '../../cell/RewardBoxMartialArtsEquipTagItem';
import { lateModel } from '../../lateModel';
import { openView } from '../../openView';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof MartialArtsEquipConfigLO>;

/** Equipment that martial arts wear. Its tag draws it. */
@rewardParser(RewardType.MARTIAL_ARTS_EQUIP)
export class MartialArtsEquiipParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return lateModel('MartialArtsEquipMgr');
  }

  override get lo(): Row | undefined {
    const row = MartialArtsEquipConfigLO.get(this.code);
    if (!row && PlatformInfo.isDebug) App.log.warn(`武学装备解析器${this.code}找不到表`);
    return row;
  }

  get equipType(): Row['type'] | undefined {
    return this.lo?.type;
  }

  get typeBaseLo() {
    return this.lo && MartialArtsEquipTypeConfigLO.get(this.lo.type);
  }

  info(): unknown {
    return this.reward?.contents;
  }

  override getShowImg(): string {
    return this.lo?.icon ?? '';
  }

  override getTotalNum(): number {
    return 0;
  }

  override clickHandler(): void {
    if (this.lo) openView('MartialArtsEquipRewardDetailWin', this.lo.id);
  }

  override async getCustomRewardComponent(parent: Node): Promise<Component | undefined> {
    const row = this.lo;
    const quality = this.getQuality();
    const tag = await loadCellPart(RewardBoxMartialArtsEquipTagItem, parent);
    if (row) tag?.setData(row, quality);
    return tag;
  }
}
