import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { MartialArtsGetJueXueScene } from '#features/lottery/recruit/result/MartialArtsGetJueXueScene';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { loadCellPart } from '#model/cell/loadCellPart';
import { RewardBoxMartialArtsTagItem } from '#model/cell/RewardBoxMartialArtsTagItem';
import { starQualityOf } from '#model/quality/starQualityOf';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { layerAbove } from '#ui/layers/layerAbove';
import { MartialArtsModule } from './model/MartialArtsModule';
import { MartialArtsType } from './model/MartialArtsType';
import type { CardRecord } from './records';
import { MartialArtsDetailWin } from './view/MartialArtsDetailWin';

type StarRow = TableRow<typeof MartialArtsStarConfigLO>;
type Row = TableRow<typeof MartialArtsConfigLO>;

const PLAIN_QUALITY = 5;

/** A martial art; the code is the row of one of its stars. */
@rewardParser(RewardType.MARTIAL_ARTS)
export class MartialArtsParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return MartialArtsModule.ins;
  }

  get starLo(): StarRow | undefined {
    const row = MartialArtsStarConfigLO.get(this.code);
    if (!row && PlatformInfo.isDebug) App.log.warn(`MartialArtsStarConfig表找不到${this.code}`);
    return row;
  }

  override get lo(): Row | undefined {
    const baseId = this.starLo?.baseId;
    const row = baseId === undefined ? undefined : MartialArtsConfigLO.get(baseId);
    if (!row && PlatformInfo.isDebug) App.log.warn(`MartialArtsConfig表找不到${baseId}`);
    return row;
  }

  starQualityLo(): { quality: number } | undefined {
    const { starLo } = this;
    return starLo && starQualityOf(starLo.baseId, starLo.star);
  }

  get martialArtsType(): string | undefined {
    return this.lo?.type;
  }

  get typeBaseLo() {
    return this.lo && MartialArtsTypeConfigLO.get(this.lo.type);
  }

  info(): CardRecord | undefined {
    return this.reward?.contents;
  }

  override getQuality(): number {
    return this.starQualityLo()?.quality ?? PLAIN_QUALITY;
  }

  override getShowImg(): string {
    return this.lo?.squareIcon ?? '';
  }

  override getTotalNum(): number {
    const baseId = this.starLo?.baseId;
    return baseId === undefined ? 0 : (this.keeper.martialArtsOnlyIdsToBaseId(baseId)?.length ?? 0);
  }

  override clickHandler(node: Node): void {
    MartialArtsDetailWin.openUI2(this.lo, this.starLo?.star, layerAbove(node));
  }

  override async getCustomRewardComponent(parent: Node): Promise<Component | undefined> {
    const { lo, starLo } = this;
    const tag = await loadCellPart(RewardBoxMartialArtsTagItem, parent);
    if (lo && starLo) tag?.setData(lo, starLo.star);
    return tag;
  }

  /** Celebrates only great arts. One that comes while another is shown waits its turn. */
  override celebrate(onDone: () => void): void {
    const art = this.celebrated();
    if (art) MartialArtsGetJueXueScene.openUI(art, onDone);
    else onDone();
  }

  /** The won art, if it gets a celebration. The model answers only once for an art that gets none. */
  private celebrated(): CardRecord | undefined {
    const art = this.info();
    if (!art || this.keeper.isFilterMarOnlyId(art.id)) return undefined;
    return MartialArtsConfigLO.get(art.baseId)?.type === MartialArtsType.AN ? art : undefined;
  }
}
