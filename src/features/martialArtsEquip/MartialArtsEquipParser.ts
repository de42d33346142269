import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { loadCellPart } from '#model/cell/loadCellPart';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsEquipConfigLO } from '#tables/martialArts/MartialArtsEquipConfigLO';
import { MartialArtsEquipTypeConfigLO } from '#tables/martialArts/MartialArtsEquipTypeConfigLO';
import { MartialArtsEquipMgr } from './model/MartialArtsEquipMgr';
import { MartialArtsEquipRewardDetailWin } from './view/MartialArtsEquipRewardDetailWin';
import { RewardBoxMartialArtsEquipTagItem } from './view/RewardBoxMartialArtsEquipTagItem';

type Row = TableRow<typeof MartialArtsEquipConfigLO>;

/** Equipment that martial arts wear. Its tag draws it. */
@rewardParser(RewardType.MARTIAL_ARTS_EQUIP)
export class MartialArtsEquipParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return MartialArtsEquipMgr.ins;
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

  override get drawsItself(): boolean {
    return true;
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
    if (this.lo) MartialArtsEquipRewardDetailWin.openUI(this.lo.id);
  }

  override async getCustomRewardComponent(parent: Node): Promise<Component | undefined> {
    const row = this.lo;
    const quality = this.getQuality();
    const tag = await loadCellPart(RewardBoxMartialArtsEquipTagItem, parent);
    if (row) tag?.setData(row, quality);
    return tag;
  }
}
