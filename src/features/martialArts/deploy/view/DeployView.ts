import type { Node } from '#engine/scene/Node';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { itemInSight } from '#ui/list/itemInSight';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { ALL } from '../../model/MartialArtsType';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { openCard } from '../../view/openCard';
import { MartialArtsDeployMgr } from '../MartialArtsDeployMgr';
import { MartialArtsSectDetailWin } from './MartialArtsSectDetailWin';
import { SlotsView } from './SlotsView';

/** A group of the player's own slots. */
export class DeployView extends SlotsView {
  override readonly lineup = MartialArtsDeployMgr.ins;
  override readonly showsAwaited = true;
  private hasGuideFiltered = false;

  override regView(): void {
    super.regView();
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_UPSTAGE_CHANGE, this.updateView);
    this.regViewFun(MartialArtsDeployMgr.ins, MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY, this.updateView);
  }

  override onShow(): void {
    super.onShow();
    this.addClick(this.lotteryBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_LOTTERY_ENTER));
    this.addClick(this.recommendBtn, () => MartialArtsSectDetailWin.openUI(this.playEntries));
  }

  override onUpdate(): void {
    this.hasGuideFiltered = false;
    super.onUpdate();
  }

  override drawCard(cell: MartialArtsBaseCell, onlyId: number): void {
    cell.setData(this.lineup.cardOf(onlyId));
  }

  override openCard(onlyId: number): void {
    const card = this.lineup.cardOf(onlyId);
    if (card) openCard(card, ALL);
  }

  /** For guides: sets the filter once each time the view is shown, and says whether it is set to this type. */
  checkSelectType(type: string): boolean {
    const mayFilter = !this.hasGuideFiltered;
    this.hasGuideFiltered = true;
    if (mayFilter && type !== this.typeBar.selected) this.typeBar.toggle(type);
    return type === this.typeBar.selected;
  }

  getTypeBtn(type: string) {
    return this.typeBar.buttonOf(type);
  }

  /** The first card of this type whose kind is not deployed. */
  kaPaiBtn(type: string): Node | undefined {
    return this.itemOf((card) => (type === ALL || card.type === type) && !card.isWear() && !card.isWearSameBaseId());
  }

  minimumQualityKaPaiBtn(): Node | undefined {
    const weakest = MartialArtsDeployMgr.ins.minimumQualityOnlyId();
    return this.typeBar.selected === ALL ? this.itemOf((card) => card.onlyId === weakest) : undefined;
  }

  /** The first spare card of at least this star; while its kind is deployed and keeps it out, the deployed one. */
  getZhidingStarKaPaiBtn(star: number): Node | undefined {
    if (this.typeBar.selected !== ALL) return undefined;
    const isSpare = (card: MartialArtsVoData) => !card.isWear() && card.star >= star;
    const kind = this.cards().find(isSpare)?.baseId;
    return this.itemOf((card) => card.isWear() && card.baseId === kind) ?? this.itemOf(isSpare);
  }

  private itemOf(passes: (card: MartialArtsVoData) => boolean): Node | undefined {
    return itemInSight(this.cardList, this.cards().findIndex(passes));
  }

  private cards(): MartialArtsVoData[] {
    return MartialArtsModule.ins.cardsOf(this.cardList.array);
  }
}
