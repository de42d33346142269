import { AccAttrBonusWin } from '#model/attribute/view/AccAttrBonusWin';
import { PlayerModule } from '#model/player/PlayerModule';
import { DressViewH } from './DressView.h';
import { bonusText, type Dress, type DressGroup } from './dressKinds';

/** A list of things to wear, with the chosen one large above it. */
export abstract class DressView extends DressViewH {
  protected abstract group: DressGroup;
  /** The kinds of things in the list: those that were seen are no longer new. */
  protected abstract readonly rewardTypes: readonly { name: string }[];
  private selectedId: number | undefined;

  override onInit(): void {
    this.dressList.renderHandler = (item) => item.show(item.dataSource.row.id === this.selectedId);
    this.dressList.selectHandler = (index) => {
      this.selectedId = this.dressList.getItem(index).row.id;
      this.refresh();
    };
    this.addClick(this.wearBtn, () => this.selected && this.wear(this.selected));
    this.addClick(this.detailBtn, () => AccAttrBonusWin.openUI(() => PlayerModule.ins.getDressAttr()));
  }

  /** Begins at the first. */
  onUpdate(): void {
    this.selectedId = undefined;
    this.refresh();
    this.dressList.scrollTo(0);
  }

  protected abstract showDress(dress: Dress): void;

  protected abstract wear(dress: Dress): void;

  protected refresh(): void {
    const dresses = this.group.list();
    this.selectedId ??= dresses[0]?.row.id;
    this.dressList.array = dresses;
    // The view of a tab that isn't selected hears of changes too.
    if (this.visible) for (const { name } of this.rewardTypes) PlayerModule.ins.clearDressRedPointInfo(name);
    const dress = this.selected;
    if (!dress) return;
    const { name, lockDesc, Desc, fixedValues } = dress.row;
    this.previewImg.skin = dress.picture;
    this.hasNameTF.text = name;
    this.getDescTF.text = bonusText(fixedValues) || Desc;
    this.hasDescTF.text = lockDesc;
    this.wearBtn.gray = !dress.isOwned || dress.isWorn;
    this.showDress(dress);
  }

  private get selected(): Dress | undefined {
    return this.dressList.array.find(({ row }: Dress) => row.id === this.selectedId);
  }
}
