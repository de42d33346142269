import { SingletonM } from '#framework/decorators';
import type { AttrValue } from '#model/attribute/AttrValue';
import { offered } from '#model/lateModel';
import type { TableRow } from '#tables/core/TableRow';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsGalleryConfigLO } from '#tables/martialArts/MartialArtsGalleryConfigLO';
import { MartialArtsDeployMgr } from '../deploy/MartialArtsDeployMgr';
import { starRows } from '../model/cardAttrs';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { GalleryState, HandbookState } from './handbookStates';
import { Masteries } from './Masteries';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsHandBookMgr: MartialArtsHandBookMgr;
  }
}

export type GalleryRow = TableRow<typeof MartialArtsGalleryConfigLO>;

/** The handbook, and the gallery, mastery and resonance that grow with it. It only reads the model. */
@offered('MartialArtsHandBookMgr')
@SingletonM
export class MartialArtsHandBookMgr extends Masteries {
  declare static readonly ins: MartialArtsHandBookMgr;

  private attrs: AttrValue[] | undefined;

  /** Called when new login data have come. */
  initData(): void {
    this.clearData();
    this.masteryResetData();
  }

  /** Called when entries were activated or raised: their attributes are summed up anew. */
  clearData(): void {
    this.attrs = undefined;
  }

  handBookState(baseId: number): HandbookState {
    const star = this.loginInfo.handbooks[baseId];
    if (!this.historyStar(baseId)) return HandbookState.NEVER_OWNED;
    if (star === undefined) return HandbookState.CAN_ACTIVATE;
    return this.historyStar(baseId) > star ? HandbookState.CAN_UPGRADE : HandbookState.COMPLETE;
  }

  /** The kind's first star until its entry is activated. */
  handbookStar(baseId: number): number {
    const star = this.historyStar(baseId) ? this.loginInfo.handbooks[baseId] : undefined;
    return star ?? starRows(baseId)[0]?.star ?? 0;
  }

  historyStar(baseId: number): number {
    return this.loginInfo.historyStars[baseId] ?? 0;
  }

  handbookIsCanOneKeActivate(): boolean {
    return this.hasEntry(HandbookState.CAN_ACTIVATE);
  }

  handbookIsCanOneKeyUpgrad(): boolean {
    return this.hasEntry(HandbookState.CAN_UPGRADE);
  }

  handbookOneKeyIsShow(): boolean {
    return this.handbookIsCanOneKeActivate() || this.handbookIsCanOneKeyUpgrad();
  }

  handbookAttrs(): readonly AttrValue[] {
    this.attrs ??= Object.entries(this.loginInfo.handbooks).flatMap(([baseId, star]) =>
      starRows(Number(baseId)).flatMap((each) => (each.star <= star && each.handbookValues) || []),
    );
    return this.attrs;
  }

  /** The experience of all masteries together. */
  handbookExp(): number {
    return Object.values(this.loginInfo.mastery2Exp).reduce((sum, exp) => sum + exp, 0);
  }

  /** The tier that comes next, or the last. */
  galleryLo(): GalleryRow | undefined {
    return this.nextTier() ?? MartialArtsGalleryConfigLO.getLast();
  }

  isLimit(): boolean {
    return !this.nextTier();
  }

  handBookRewState({ id, exp }: GalleryRow): GalleryState {
    if (this.loginInfo.drawGallery.includes(id)) return GalleryState.CLAIMED;
    return exp <= this.handbookExp() ? GalleryState.CLAIMABLE : GalleryState.OUT_OF_REACH;
  }

  handbookTotalRed(): boolean {
    return MartialArtsGalleryConfigLO.getAll().some((tier) => this.handBookRewState(tier) === GalleryState.CLAIMABLE);
  }

  deployedCount(type: string): number {
    return MartialArtsDeployMgr.ins.deployOnlyIdsToType(type).length;
  }

  protected get loginInfo() {
    return MartialArtsModule.ins.loginInfo;
  }

  private nextTier(): GalleryRow | undefined {
    const reached = this.handbookExp();
    return MartialArtsGalleryConfigLO.getAll().find(({ exp }) => exp > reached);
  }

  private hasEntry(state: HandbookState): boolean {
    return MartialArtsConfigLO.getAll().some(({ id }) => this.handBookState(id) === state);
  }
}
