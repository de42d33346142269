import type { Component } from '#engine/scene/Component';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { PlatformInfo } from '#framework/PlatformInfo';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { loadCellPart } from '../../cell/loadCellPart';
import { RewardBoxMartialArtsTagItem } from '../../cell/RewardBoxMartialArtsTagItem';
import { lateModel } from '../../lateModel';
import { lateView, openView } from '../../openView';
import { starQualityOf } from '../../quality/starQualityOf';
import { KeptRewardParser, type RewardKeeper } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type StarRow = NonNullable<ReturnType<typeof MartialArtsStarConfigLO.get>>;
type Row = NonNullable<ReturnType<typeof MartialArtsConfigLO.get>>;

interface MartialArts extends RewardKeeper {
  martialArtsOnlyIdsToBaseId(baseId: number): readonly unknown[] | undefined;
  /** Answers once for each art that is not to be celebrated. */
  isFilterMarOnlyId(id: number): boolean;
}

/** The owned martial art, as its reward brings it. */
interface OwnedArt {
  id: number;
  baseId: number;
}

interface DetailWin {
  openUI2(row: Row | undefined, star: number | undefined, layer: LayerTypeValue): void;
}

interface Celebration {
  /** Notes the art without showing it. */
  openUIQueue(art: OwnedArt | undefined): void;
  /** Shows all that was noted. */
  openUI1(): void;
}

/** Arts of this type are celebrated when they are won. */
const AN = 'AN';
const PLAIN_QUALITY = 5;

/** A martial art; the code is the row of one of its stars. */
@rewardParser(RewardType.MARTIAL_ARTS)
export class MartialArtsParser extends KeptRewardParser<Row> {
  protected override get keeper(): MartialArts | undefined {
    return lateModel<MartialArts>('MartialArtsModule');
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

  info(): OwnedArt | undefined {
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
    return baseId === undefined ? 0 : (this.keeper?.martialArtsOnlyIdsToBaseId(baseId)?.length ?? 0);
  }

  override clickHandler(): void {
    lateView<DetailWin>('MartialArtsDetailWin')?.openUI2(this.lo, this.starLo?.star, LayerType.UI_UP);
  }

  override async getCustomRewardComponent(parent: Node): Promise<Component | undefined> {
    const { lo, starLo } = this;
    const tag = await loadCellPart(RewardBoxMartialArtsTagItem, parent);
    if (lo && starLo) tag?.setData(lo, starLo.star);
    return tag;
  }

  /** Celebrates a great art; `onDone` runs when that is over, or at once. */
  PopScene(onDone: () => void): void {
    if (!this.isCelebrated() || !openView('MartialArtsGetJueXueScene', this.info(), onDone)) onDone();
  }

  /** Notes the art for a celebration that `openUI1` starts. */
  openUIQueue(): void {
    if (this.isCelebrated()) lateView<Celebration>('MartialArtsGetJueXueScene')?.openUIQueue(this.info());
  }

  openUI1(): void {
    lateView<Celebration>('MartialArtsGetJueXueScene')?.openUI1();
  }

  private isCelebrated(): boolean {
    const art = this.info();
    if (!art) return false;
    const isFiltered = this.keeper?.isFilterMarOnlyId(art.id) ?? false;
    return !isFiltered && MartialArtsConfigLO.get(art.baseId)?.type === AN;
  }
}
