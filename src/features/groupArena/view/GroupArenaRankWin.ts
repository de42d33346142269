import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import { RankType } from '#features/ranking/RankType';
import type { RankEntry, SubKey } from '#features/ranking/records';
import { BoardPager } from '#features/ranking/view/BoardPager';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankingItem } from '#features/ranking/view/RankingItem';
import type { RankLine } from '#features/ranking/view/RankLine';
import { RankSelfBar } from '#features/ranking/view/RankSelfBar';
import { RankTopItem } from '#features/ranking/view/RankTopItem';
import { BOARD_OPTIONS, rankBoard } from '#features/ranking/view/rankBoard';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { serverName } from '#model/player/serverName';
import { GroupArenaLevelConfigLO } from '#tables/groupArena/GroupArenaLevelConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { column, image, title } from '#ui/layout/pieces';
import type { NXImage } from '#ui/widgets/NXImage';
import { GroupArenaModule } from '../GroupArenaModule';
import { GroupArenaMsg } from '../GroupArenaMsg';
import { promotionOf } from '../promotion';

const ARROWS = { up: 'img_common_jt01', down: 'img_common_jt02' };
const ROW_ARROW = { x: 144, y: 0, w: 32, h: 32 };

/** Whether a place rises or falls at the end of the season. */
function showArrow(arrow: NXImage, entry: RankEntry | undefined): void {
  const { level } = GroupArenaModule.ins;
  const size = RankingModule.ins.rankMaxSize(`${RankType.GROUP_ARENA}_${level}`);
  const way = promotionOf(entry?.rank ?? 0, size, GroupArenaLevelConfigLO.get(level));
  arrow.skin = way ? ARROWS[way] : '';
}

/** The groups are mixed from all servers: a player's power and server take the badge's place. */
function showOrigin(line: RankLine, id: Id | undefined, fight = 0): void {
  line.boundaryImg.skin = '';
  line.areaTF.text = `战力${StringUtil.num2Wan(fight)} ${serverName(id, '$1')}`;
}

const GroupArenaTopRankItemH = bind(RankTopItem, { stateImg: image('', { x: 64, y: -28, w: 40, h: 40 }) });

@component('GroupArenaTopRankItem')
class GroupArenaTopRankItem extends GroupArenaTopRankItemH {
  override vacant = '暂未上榜';

  override setData(entry: RankEntry | undefined, data: BaseRankData): void {
    super.setData(entry, data);
    showArrow(this.stateImg, entry);
  }
}

const GroupArenaRankItemH = bind(RankingItem, { stateImg: image('', ROW_ARROW) });

@component('GroupArenaRankItem')
class GroupArenaRankItem extends GroupArenaRankItemH {
  override setData(entry: RankEntry, data: BaseRankData): void {
    super.setData(entry, data);
    const { id, score } = RankingModule.ins.getPlayerVo(entry) ?? {};
    showOrigin(this, id, score);
    showArrow(this.stateImg, entry);
  }
}

const GroupArenaSelfRankItemH = bind(RankSelfBar, { stateImg: image('', ROW_ARROW) });

@component('GroupArenaSelfRankItem')
class GroupArenaSelfRankItem extends GroupArenaSelfRankItemH {
  override setData(data: BaseRankData, sub?: SubKey): void {
    super.setData(data, sub);
    showOrigin(this, PlayerModule.ins.id, PlayerModule.ins.fight);
    showArrow(this.stateImg, data.getMyRank(sub));
  }
}

const GroupArenaRankWinH = bind(CBaseWin, {
  titleTF: title('群英榜'),
  boardBox: column(
    BOARD_OPTIONS,
    rankBoard(
      () => GroupArenaTopRankItem,
      () => GroupArenaRankItem,
      () => GroupArenaSelfRankItem,
    ),
  ),
});

/** The player's own level, with arrows for those who will leave it. */
@component('GroupArenaRankWin')
export class GroupArenaRankWin extends GroupArenaRankWinH {
  declare private pager: BoardPager;

  override onInit(): void {
    this.pager = new BoardPager(this);
  }

  override regView(): void {
    followPlaces(this, () => void this.pager.again());
    // A new season may have raised the player to another level.
    this.regViewFun(GroupArenaModule.ins, GroupArenaMsg.INFO, () => this.pager.follow(...ownBoard()));
  }

  override onShow(): void {
    this.pager.show(...ownBoard());
  }

  override onHide(): void {
    this.pager.stop();
  }
}

/** The ranking of the player's level. */
function ownBoard(): [BaseRankData | undefined, number] {
  return [RankingMgr.ins.getRankData(RankType.GROUP_ARENA), GroupArenaModule.ins.level];
}
