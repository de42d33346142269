import type { Node } from '#engine/scene/Node';
import { CBaseView } from '#ui/base/CBaseView';
import type { VList } from '#ui/list/VList';
import { MartialArtsDeployMgr } from '../../deploy/MartialArtsDeployMgr';
import { MartialArtsMsg as Msg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import type { MartialArtsTypeBar } from '../../view/MartialArtsTypeBar';
import type { CardMarks, MartialArtsCultivateItem } from './MartialArtsCultivateItem';

/** What the hub tells its tabs at every selection. */
export interface HubVisit {
  /** The player has not left the tab: the row of tabs has changed around it. */
  isResumed: boolean;
}

/** Base of the hub's tabs: a filtered list of cards, and above it what the selected ones lead to. */
export class HubTab extends CBaseView {
  declare cardList: VList;
  declare typeBar: MartialArtsTypeBar;
  declare baseItem: MartialArtsBaseCell;
  declare emptyImg: Node;

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_GET_OR_RECOVER, this.refresh);
    this.regViewFun(MartialArtsModule.ins, Msg.MARTIAL_ARTS_BACK_CHANGE, this.refresh);
    this.regViewFun(MartialArtsDeployMgr.ins, MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY, this.refresh);
  }

  override onInit(): void {
    this.cardList.renderHandler = (item: MartialArtsCultivateItem) => {
      const card = this.cardOf(item.dataSource);
      if (card) item.show(card, this.marksOf(card));
    };
    this.cardList.selectHandler = (index) => {
      const card = this.cardOf(this.cardList.getItem(index));
      if (card) this.tapCard(card);
    };
  }

  onUpdate({ isResumed }: HubVisit): void {
    if (isResumed) {
      this.refresh();
      return;
    }
    this.typeBar.setData(MartialArtsModule.ins.specialTypes(), () => this.showFromTop());
    this.startOver();
    this.showFromTop();
  }

  /** Forgets the selection. */
  protected startOver(): void {}

  /** Fills the list, and shows what follows from the selection. */
  protected draw(): void {}

  protected marksOf(_card: MartialArtsVoData): CardMarks {
    return { isSelected: false };
  }

  protected tapCard(_card: MartialArtsVoData): void {}

  protected refresh(): void {
    if (this.visible) this.draw();
  }

  protected cardOf(onlyId: number | undefined): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
  }

  protected showCard(card: MartialArtsVoData | undefined): void {
    this.emptyImg.visible = !card;
    this.baseItem.visible = !!card;
    this.baseItem.setData(card);
  }

  private showFromTop(): void {
    this.refresh();
    this.cardList.scrollTo(0);
  }
}
