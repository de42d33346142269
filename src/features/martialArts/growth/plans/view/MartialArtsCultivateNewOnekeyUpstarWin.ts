import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { MartialArtsModule } from '../../../model/MartialArtsModule';
import { MartialArtsBaseIdUpSatrCostVoData as Planner } from '../MartialArtsBaseIdUpSatrCostVoData';
import { priceOfRows } from '../starPlans';
import { MartialArtsCultivateNewOnekeyUpstarWinH } from './MartialArtsCultivateNewOnekeyUpstarWin.h';
import { MartialArtsUpStarMaterialSelectWin } from './MartialArtsUpStarMaterialSelectWin';

const CELL_PITCH = 136;
const LIST_WIDTH = 544;

/** Raises a card, and equal ones with it, by several stars at once. */
@component('MartialArtsCultivateNewOnekeyUpstarWin', 'MartialArtsBaseIdUpStarWin')
export class MartialArtsCultivateNewOnekeyUpstarWin extends MartialArtsCultivateNewOnekeyUpstarWinH {
  private planner: Planner | undefined;

  override onShow(): void {
    this.addClick(this.jianBtn, () => this.change((planner) => planner.jianAmount()));
    this.addClick(this.jiaBtn, () => this.change((planner) => planner.addAmount()));
    this.addClick(this.maxBtn, () => this.change((planner) => planner.maxCosts()));
    this.addClick(this.onekeyBtn, this.confirm);
    this.list.renderHandler = (item) => item.setData(item.dataSource, this.planner?.baseId ?? 0);
    this.list.selectHandler = (index) => this.pickByHand(index);
  }

  override onRefresh(onlyId: number): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    this.planner = card && new Planner(card);
    this.baseItem.setData(card);
    const stars = this.planner?.getMenuInfos() ?? [];
    const entries = stars.map((star) => new CommonMenuData(`${star}星`, star, star));
    this.starMenu.setMenu(entries, ({ data }) => this.aimAt(data));
    this.starMenu.showKeySelect(this.planner?.finallyStar ?? 0);
    this.draw();
  }

  override onHide(): void {
    this.planner = undefined;
  }

  private change(step: (planner: Planner) => void): void {
    if (this.planner) step(this.planner);
    this.draw();
  }

  private aimAt(star: number | undefined): void {
    if (star && star !== this.planner?.finallyStar) this.change((planner) => planner.setFinallyStar(star));
  }

  private draw(): void {
    const { planner } = this;
    if (!planner) return;
    this.starStep.setData(planner.defaultStar, planner.finallyStar);
    this.list.w = Math.min(LIST_WIDTH, planner.showCostTypes().length * CELL_PITCH - 8);
    this.list.array = planner.showCostTypes();
    this.numTF.text = `${planner.amount}`;
    this.costBox.setCosts(priceOfRows(planner.billedRows()));
  }

  private pickByHand(index: number): void {
    const cost = this.planner?.showCostTypes()[index]?.cost;
    if (this.planner && cost) MartialArtsUpStarMaterialSelectWin.openUI(this.planner, cost, () => this.draw());
  }

  @ClickInterval(500)
  private confirm(): void {
    if (this.planner?.checkTotalCosts()) this.closeSelf();
  }
}
