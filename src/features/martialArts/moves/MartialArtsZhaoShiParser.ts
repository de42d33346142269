import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { loadCellPart } from '#model/cell/loadCellPart';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsZhaoShiConfigLO } from '#tables/martialArts/MartialArtsZhaoShiConfigLO';
import { MartialArtsZhaoshiMgr } from './MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiBaseCell } from './view/MartialArtsZhaoshiBaseCell';

type Row = TableRow<typeof MartialArtsZhaoShiConfigLO>;

/** A move of the martial arts. Its own cell draws it. */
@rewardParser(RewardType.ZHAO_SHI)
export class MartialArtsZhaoShiParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return MartialArtsZhaoshiMgr.ins;
  }

  override get lo(): Row | undefined {
    const row = MartialArtsZhaoShiConfigLO.get(this.code);
    if (!row && PlatformInfo.isDebug) App.log.warn(`招式解析器${this.code}找不到表`);
    return row;
  }

  override get drawsItself(): boolean {
    return true;
  }

  info(): unknown {
    return this.reward?.contents;
  }

  override getShowImg(width = 100, height = 100): string {
    return (width < 50 || height < 50 ? this.lo?.minIcon : this.lo?.icon) ?? '';
  }

  override getTotalNum(): number {
    return this.lo ? Number(!!this.keeper.zhaoshiVo(this.lo.id)) : -1;
  }

  override async getCustomRewardComponent(parent: Node): Promise<Component | undefined> {
    const row = this.lo;
    const cell = await loadCellPart(MartialArtsZhaoshiBaseCell, parent);
    if (row) cell?.setLoData(row);
    return cell;
  }
}
