import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { UNRANKED } from '#features/ranking/ranked';
import { KingBattleGlobalSettingLO } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, column, label, row, view } from '#ui/layout/pieces';
import { openRankings } from '../rankings/openRankings';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';
import { SeekwayTopItem } from './SeekwayTopItem';

const SeekwayRankViewH = bind(CBaseView, {
  topTwo: view(() => SeekwayTopItem, { wcenterX: -224, wbottom: 360, scale: 1.15 }),
  topThree: view(() => SeekwayTopItem, { wcenterX: 224, wbottom: 360, scale: 1.15 }),
  topOne: view(() => SeekwayTopItem, { wcenterX: 0, wbottom: 420, scale: 1.25 }),
  sheetBox: backed(
    column(
      { wcenterX: 0, wbottom: 24, w: 640, h: 272, gap: 16, pad: [40, 40, 24, 40] },
      {
        rankBox: row(
          { gap: 16, live: true },
          {
            captionTF: label('我的排名', { size: TypeSize.large }),
            rankTF: label('', { size: TypeSize.title, color: Look.cinnabar }),
          },
        ),
        levelTF: label('', { color: Look.fadedInk }),
        rankBtn: button('查看榜单', { main: true }),
      },
    ),
    LookPicture.window,
  ),
});

/** The scores stand: the three best, and the player's own place. */
@component('SeekwayRankView')
export class SeekwayRankView extends SeekwayRankViewH {
  /** Counts the requests: only the last one's reply is shown. */
  private turn = 0;

  override regView(): void {
    // The player's group comes with this event.
    this.regViewFun(SeekWayModule.ins, SeekWayMsg.INFO, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.rankBtn, () => openRankings());
  }

  onHideView(): void {
    this.turn++;
  }

  async onUpdate(): Promise<void> {
    const data = RankingMgr.ins.getRankData(RankType.SEEK_WAY);
    if (!data || !this.visible) return;
    const { group } = SeekWayModule.ins;
    const turn = ++this.turn;
    this.levelTF.text = `前${KingBattleGlobalSettingLO.KING_BATTLE_RANK_SIZE}名入围巅峰对决`;
    await data.requestRanking(1, group);
    if (turn === this.turn) this.show(data, group);
  }

  private show(data: BaseRankData, group: number): void {
    const best = data.getTopThree(group);
    this.rankTF.text = `${data.getMyRank(group)?.rank || UNRANKED}`;
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      place.setData(best[index], data);
      place.setRank(index + 1);
    }
  }
}
