import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import { UNRANKED } from '#features/ranking/ranked';
import type { RankEntry } from '#features/ranking/records';
import { BoardPager } from '#features/ranking/view/BoardPager';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankingItem } from '#features/ranking/view/RankingItem';
import { RankTopItem } from '#features/ranking/view/RankTopItem';
import { BOARD_OPTIONS, rankBoard } from '#features/ranking/view/rankBoard';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label } from '#ui/layout/pieces';
import { CrossArenaModule } from '../CrossArenaModule';

const NAME_LENGTH = 6;

/** One of the best three, with their score. */
@component('ArenaTopItem')
class ArenaTopItem extends RankTopItem {
  override vacant = '神秘大神';
  override showsRealm = true;

  override setData(entry: RankEntry | undefined, data: BaseRankData): void {
    super.setData(entry, data);
    this.nameTF.text = StringUtil.goBeyondToPoint(NAME_LENGTH, this.nameTF.text);
    this.valueTF.text = entry ? StringUtil.num2Wan8(entry.value) : '';
  }
}

const ArenaOwnBarH = bind(
  CBaseView,
  { rankTF: label('', { w: 256 }), integralTF: label('', { w: 256 }) },
  { flow: 'row', w: 560, h: 48, gap: 16 },
);

/** The player's place, and the score of the season, which is newer than the ranking's. */
@component('ArenaOwnBar')
class ArenaOwnBar extends ArenaOwnBarH {
  setData(data: BaseRankData): void {
    const rank = data.getMyRank()?.rank ?? 0;
    this.rankTF.text = `我的排名：${rank > 0 ? rank : UNRANKED}`;
    this.integralTF.text = `我的积分：${CrossArenaModule.ins.realScore}`;
  }
}

const ArenaRankViewH = bind(
  CBaseView,
  rankBoard(
    () => ArenaTopItem,
    () => RankingItem,
    () => ArenaOwnBar,
  ),
  BOARD_OPTIONS,
);

/** The ranking of the season, on the backdrop of its scene. */
@component('ArenaRankView')
export class ArenaRankView extends ArenaRankViewH {
  declare private pager: BoardPager;

  override onInit(): void {
    this.pager = new BoardPager(this);
    this.hillsImg.visible = false;
  }

  override regView(): void {
    followPlaces(this, () => void this.pager.again());
  }

  override onHide(): void {
    this.pager.stop();
  }

  onUpdate(data: BaseRankData | undefined): void {
    this.pager.show(data);
  }

  /** The season has changed, perhaps by a defeat of the player. A reader further down stays there. */
  follow(data: BaseRankData | undefined): void {
    this.pager.follow(data);
  }
}
