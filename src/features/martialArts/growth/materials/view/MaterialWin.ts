import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseWin } from '#ui/base/CBaseWin';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind, fitList } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, row, title } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsDeployMgr } from '../../../deploy/MartialArtsDeployMgr';
import { MartialArtsModule } from '../../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../../model/MartialArtsVoData';
import type { CardCost } from '../cardCosts';
import type { MaterialRow } from '../MaterialRow';
import { ReplacementItems } from '../ReplacementItems';
import type { UpStarCostSelection } from '../UpStarCostSelection';
import { MartialArtsUpStarSelectItem } from './MartialArtsUpStarSelectItem';
import { getName, lookOfItem, lookOfOwned } from './materialFace';

const MaterialWinH = bind(CBaseWin, {
  titleTF: title('选择材料'),
  needTF: label('', { color: Look.fadedInk }),
  list: list(() => MartialArtsUpStarSelectItem, { grid: true, h: 520, empty: '没有可用的材料，去求学寻访吧' }),
  bottomBox: row(
    { gap: 24, live: true, w: 544 },
    { lotteryBtn: button('去求学'), selectBtn: button('确定', { main: true }) },
  ),
});

/** One opening of the window. The picks are a copy, which counts only when the player confirms it. */
export interface Choosing {
  readonly cost: CardCost;
  readonly picks: UpStarCostSelection;
  readonly rows: readonly MaterialRow[];
  /** False keeps the window open. */
  onSelect(picks: UpStarCostSelection): boolean;
}

function refusalOf(card: MartialArtsVoData): string | undefined {
  if (!card.isNeverCultivate()) return '已潜修的功法不能作为材料消耗';
  if (!card.isNoActiveStyle()) return '已选择流派的功法不能作为材料消耗';
  return card.isNeverCamp() ? undefined : '已培养过正邪的功法不能作为材料消耗';
}

function pick({ picks }: Choosing, row: MaterialRow, isSelect: boolean): void {
  row.isSelect = isSelect;
  if (row.kind === 'item') picks.addUnits(row.id, isSelect ? 1 : -1);
  else if (isSelect) picks.onlyIds.add(row.id);
  else picks.onlyIds.delete(row.id);
}

/** Base of the windows in which the player picks what pays one card cost. */
export abstract class MaterialWin extends MaterialWinH {
  protected abstract readonly fullText: string;
  protected choosing: Choosing | undefined;
  /** The great arts that the player has agreed to spend. */
  readonly #agreed = new Set<number>();

  override regView(): void {
    followReconnection(this, this.dropSpent);
  }

  override onShow(): void {
    this.addClick(this.selectBtn, this.confirm);
    this.list.renderHandler = (cell) => this.drawRow(cell, cell.dataSource);
    this.list.selectHandler = (index) => this.toggle(this.list.getItem(index));
  }

  override onClose(): void {
    this.choosing = undefined;
  }

  protected begin(choosing: Choosing): void {
    this.choosing = choosing;
    this.#agreed.clear();
    this.draw();
    fitList(this.node, this.list, 520);
  }

  protected draw(): void {
    if (!this.choosing) return;
    const { cost, picks, rows } = this.choosing;
    this.needTF.text = `${cost.star ? `${cost.star}星` : ''}${getName(cost)}　${picks.size}/${cost.count}`;
    this.list.array = rows;
  }

  protected drawRow(cell: MartialArtsUpStarSelectItem, { kind, id, isSelect }: MaterialRow): void {
    const card = kind === 'card' && MartialArtsModule.ins.martialArtsVoToOnlyId(id);
    if (kind === 'item') cell.show(lookOfItem(id), { isSelect });
    if (!card) return;
    const isLocked = card.isWear() || card.isTrained() || this.needsConsent(card);
    cell.show(lookOfOwned(card), { isSelect, isLocked, level: card.level });
  }

  private needsConsent(card: MartialArtsVoData): boolean {
    return !this.choosing?.cost.baseId && card.baseLo.isGreat && !this.#agreed.has(card.onlyId);
  }

  private toggle(row: MaterialRow): void {
    if (row.kind === 'synthesis') return;
    if (row.isSelect) this.mark(row, false);
    else this.offer(row);
  }

  /** Also called after a question, whose answer may come when the window has closed or shows another cost. */
  private offer(row: MaterialRow): void {
    const { choosing } = this;
    if (!choosing?.rows.includes(row) || row.isSelect) return;
    if (choosing.picks.size >= choosing.cost.count) App.tips.toast(this.fullText);
    else if (row.kind === 'item') this.mark(row, true);
    else this.offerCard(row);
  }

  private offerCard(row: MaterialRow): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(row.id);
    if (!card) return;
    const refusal = refusalOf(card);
    if (refusal) {
      App.tips.toast(refusal);
    } else if (card.isWear()) {
      ConfirmWin.openTips('是否选择该功法，选择后会自动从阵位上卸下', () =>
        MartialArtsDeployMgr.ins.lineDownToOnlyId(row.id, () => this.offer(row)),
      );
    } else if (this.needsConsent(card)) {
      ConfirmWin.openTips('确定需要消耗此绝学吗?', () => {
        this.#agreed.add(row.id);
        this.offer(row);
      });
    } else {
      this.mark(row, true);
    }
  }

  private mark(row: MaterialRow, isSelect: boolean): void {
    if (!this.choosing) return;
    pick(this.choosing, row, isSelect);
    this.draw();
    WindowMgr.ins.eventSelectViewEnd();
  }

  /** A request whose reply was lost with the line may have spent some of what is offered. */
  private dropSpent(): void {
    const { choosing } = this;
    if (!choosing) return;
    const owned = ReplacementItems.ins.available(choosing.cost, Infinity);
    const isLeft = ({ kind, id }: MaterialRow) => {
      if (kind === 'card') return !!MartialArtsModule.ins.martialArtsVoToOnlyId(id);
      if (kind === 'synthesis') return true;
      const units = owned.unitsOf(id);
      owned.addUnits(id, -1);
      return units > 0;
    };
    const rows = choosing.rows.filter(isLeft);
    for (const row of choosing.rows) if (row.isSelect && !rows.includes(row)) pick(choosing, row, false);
    this.choosing = { ...choosing, rows };
    this.draw();
  }

  private confirm(): void {
    if (this.choosing?.onSelect(this.choosing.picks)) this.closeSelf();
  }
}
