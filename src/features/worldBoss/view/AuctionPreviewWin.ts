import { component } from '#engine/scene/ClassRegistry';
import type { TableRow } from '#tables/core/TableRow';
import { FamousAuctionConfigLO } from '#tables/famousBoss/FamousAuctionConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { label, list, title } from '#ui/layout/pieces';
import { FamousBossBattleScene } from '../battle/FamousBossBattleScene';
import { FamousBossModule } from '../FamousBossModule';
import { AuctionPreviewListItem } from './AuctionPreviewListItem';

type Row = TableRow<typeof FamousAuctionConfigLO>;

const AuctionPreviewWinH = bind(CBaseWin, {
  titleTF: title('拍卖预览'),
  descTF: label('天魔剩余血量越低，拍品的品级越高。活动结束后开启拍卖，参战者皆可竞拍', { w: 560, wrap: true }),
  panel: list(() => AuctionPreviewListItem, { h: 680 }),
});

/** What the auction after the event will offer, by how far the boss is beaten. */
@component('AuctionPreviewWin')
export class AuctionPreviewWin extends AuctionPreviewWinH {
  override onShow(): void {
    const rows = auctionRows(FamousBossModule.ins.schedule.days);
    const reached = reachedRow(rows, bossLife());
    this.panel.array = [...rows].reverse().map((row, index) => ({ row, level: index + 1, isReached: row === reached }));
    this.panel.scrollToTop();
  }
}

/** The rows of the latest age that the server has reached, the best first. */
export function auctionRows(days: number): readonly Row[] {
  const ages = FamousAuctionConfigLO.getAll().map((row) => row.days);
  return FamousAuctionConfigLO.getMulti(['days'], [ages.filter((age) => age <= days).at(-1) ?? 0]);
}

/** The best one for a boss with this much life, in per cent. */
export function reachedRow(rows: readonly Row[], life: number): Row | undefined {
  return rows
    .filter(({ hpPer }) => hpPer >= life)
    .reduce<Row | undefined>((a, b) => (a && a.hpPer < b.hpPer ? a : b), undefined);
}

function bossLife(): number {
  const { current } = FamousBossBattleScene;
  if (!current) return 100;
  const { currentHP = 0, totalHp = 1 } = current.bossData ?? {};
  return (100 * currentHP) / totalHp;
}
