import { component } from '#engine/scene/ClassRegistry';
import type { CorpsListEntry } from '#features/ranking/records';
import { CorpsRankItem } from '#features/ranking/view/CorpsRankItem';
import { CorpsRankSelfBar } from '#features/ranking/view/CorpsRankSelfBar';
import { CorpsRankTopItem } from '#features/ranking/view/CorpsRankTopItem';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { BOARD_OPTIONS, rankBoard } from '#features/ranking/view/rankBoard';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { column, title } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';

const CorpsRankWinH = bind(CBaseWin, {
  titleTF: title('帮派排行'),
  boardBox: column(
    BOARD_OPTIONS,
    rankBoard(
      () => CorpsRankTopItem,
      () => CorpsRankItem,
      () => CorpsRankSelfBar,
    ),
  ),
});

/** All guilds by their power. */
@component('CorpsRankWin')
export class CorpsRankWin extends CorpsRankWinH {
  /** By page number, which begins at 1. */
  private pages: CorpsListEntry[][] = [];
  private ownRank: number | undefined;
  /** Counts the openings: a page that comes late is dropped. */
  private turn = 0;

  override onInit(): void {
    this.titleOneTF.text = '帮派';
    this.titleTwoTF.text = '战力';
    this.rankList.renderHandler = (item, index) => item.setData(item.dataSource as CorpsListEntry, index + 4);
    this.rankList.loadHandler = (page) => this.load(page);
  }

  override regView(): void {
    closeWithGuild(this);
    followPlaces(this, this.reloadPages);
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_INFO_UP, () => this.pages.length > 0 && this.showOwn());
  }

  override onShow(): void {
    this.begin();
  }

  private begin(): void {
    this.turn++;
    this.pages = [];
    this.ownRank = undefined;
    this.rankList.clearLoader();
    this.rankList.clear();
    this.load(1);
    CorpsNetCmd.ins.loadCorps();
  }

  /** Each page takes the place of the old one, so that a reader stays where he is. */
  private reloadPages(): void {
    this.rankList.loadAgain();
    if (this.pages.length === 0) this.load(1);
    for (const page of Object.keys(this.pages)) this.load(Number(page));
    CorpsNetCmd.ins.loadCorps();
  }

  private load(page: number): void {
    const { turn } = this;
    CorpsNetCmd.ins.getRanking(page, ({ result, selfIndex }) => {
      if (turn !== this.turn) return;
      this.pages[page] = result ?? [];
      // A page after the last one may come without the rank.
      this.ownRank = selfIndex ?? this.ownRank;
      this.draw();
    });
  }

  private draw(): void {
    const guilds = this.pages.flat();
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      place.setData(guilds[index]);
      place.setRank(index + 1);
    }
    this.rankList.array = guilds.slice(3);
    this.showOwn();
  }

  private showOwn(): void {
    this.selfView.setMyCorps(this.ownRank);
  }
}
