import { component } from '#engine/scene/ClassRegistry';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { repeat, title } from '#ui/layout/pieces';
import { type ArenaRow, shownRows } from '../ArenaListEntryVo';
import { ArenaListItem } from './ArenaListItem';

const [WIDTH, CARD_HEIGHT, GAP] = [560, 248, 16];

const ArenaListWinH = bind(CBaseWin, {
  titleTF: title('论剑'),
  cardBox: repeat(() => ArenaListItem, { flow: 'box', w: WIDTH, h: CARD_HEIGHT }),
});

/** The hub of the ladders between players. */
@component('ArenaListWin')
export class ArenaListWin extends ArenaListWinH {
  private rows: readonly ArenaRow[] = [];

  /** A ladder that stands alone is opened at once. */
  static override openUI(): void {
    const rows = shownRows();
    const [[only, ...others] = []] = rows;
    if (rows.length === 1 && only && others.length === 0) only.open();
    else if (rows.length > 0) super.openUI(rows);
  }

  override regView(): void {
    this.regViewFun(SystemModule.ins, SystemMsg.ZERO_EVENT, this.draw);
    for (const place of this.rows.flat()) {
      for (const { ins, event } of place.getModuleIns()?.getCardEvent() ?? []) this.regViewFun(ins, event, this.draw);
    }
  }

  /** Called before `regView`, which needs the rows. So the window opens in its final size, too. */
  override onOpen(rows: readonly ArenaRow[]): void {
    this.rows = rows;
    this.cardBox.h = rows.length * (CARD_HEIGHT + GAP) - GAP;
    fitView(this.node);
  }

  override onRefresh(): void {
    this.draw();
  }

  /** For guides. */
  getFundc(uiId: string): ArenaListItem | undefined {
    return this.cardBox.items.find(({ place }) => place?.openUIID === uiId);
  }

  /** A row that has ended closes the hub: opened again, it shows what is left. */
  private draw(): void {
    const { rows } = this;
    if (!rows.every((row) => row.some((place) => place.isShow()))) {
      this.closeSelf();
      return;
    }
    const cards = rows.flatMap((row, line) => row.map((place, index) => ({ place, line, index, count: row.length })));
    this.cardBox.show(cards, (card, { place, line, index, count }) => {
      const w = (WIDTH - GAP * (count - 1)) / count;
      const x = (index + 0.5) * w + index * GAP - WIDTH / 2;
      card.size(w, CARD_HEIGHT);
      card.pos(x, this.cardBox.h / 2 - line * (CARD_HEIGHT + GAP) - CARD_HEIGHT / 2);
      card.setData(place, () => this.draw());
      card.setTap(() => place.open() && this.closeSelf());
    });
  }
}
