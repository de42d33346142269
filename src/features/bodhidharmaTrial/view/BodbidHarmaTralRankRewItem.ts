import { component } from '#engine/scene/ClassRegistry';
import { RankingModule } from '#features/ranking/RankingModule';
import { UNRANKED } from '#features/ranking/ranked';
import type { RankEntry } from '#features/ranking/records';
import { OWN_LINE, RankLine } from '#features/ranking/view/RankLine';
import { RankColumn } from '#features/ranking/view/RankLine.h';
import { RewardStrip } from '#model/cell/RewardStrip';
import { PlayerModule } from '#model/player/PlayerModule';
import { DharmaRankConfigLO } from '#tables/bodhidharmaTrial/DharmaRankConfigLO';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';

const MEDALS = 3;
const HEIGHT = 144;
const STRIP_WIDTH = 344;

const BodbidHarmaTralRankRewItemH = bind(
  RankLine,
  {
    rankImg: image('', { x: RankColumn.rank, y: 0, w: 80, h: 80 }),
    rewardStrip: view(() => RewardStrip, { x: RankColumn.name + STRIP_WIDTH / 2, y: -18, w: STRIP_WIDTH }),
  },
  { h: HEIGHT },
);

/** A player of the trial, and what the place earns. */
@component('BodbidHarmaTralRankRewItem')
export class BodbidHarmaTralRankRewItem extends BodbidHarmaTralRankRewItemH {
  /** The name and how far the player came share a line above the rewards: a long name has no room beside them. */
  override onInit(): void {
    this.bgImg.h = HEIGHT;
    this.nameTF.y = this.areaTF.y = 44;
    this.areaTF.align = 'right';
    this.areaTF.x = RankColumn.name + STRIP_WIDTH - this.areaTF.w;
  }

  setData(entry: RankEntry): void {
    this.showEntry(entry, RankingModule.ins.getPlayerVo(entry));
  }

  protected showEntry(entry: RankEntry | undefined, player: Parameters<RankLine['showPlayer']>[0]): void {
    const rank = Math.max(0, entry?.rank ?? 0);
    const hasMedal = rank > 0 && rank <= MEDALS;
    this.showRank(rank, '');
    this.showPlayer(player, '', `层数：${entry?.value ?? 0}`);
    this.rankImg.skin = hasMedal ? `img_ph_icon_no${rank}` : '';
    if (hasMedal) this.rankTF.text = '';
    this.rewardStrip.array = rank > 0 ? rewardsOf(rank) : [];
  }
}

/** The player's own place. */
@component('BodbidHarmaTralRankRewSelfRewardView')
export class BodbidHarmaTralRankRewSelfRewardView extends BodbidHarmaTralRankRewItem {
  override onInit(): void {
    super.onInit();
    this.bgImg.skin = OWN_LINE;
    this.avatar.x = (RankColumn.rank + this.avatar.x) / 2;
  }

  override setData(own: RankEntry | undefined): void {
    this.showEntry(own, PlayerModule.ins.vo);
    this.rankTF.text = this.rankImg.skin = '';
    this.nameTF.text = `我的排名：${own && own.rank > 0 ? own.rank : UNRANKED}`;
  }
}

/** The id of a row is the last place of its band. */
function rewardsOf(rank: number) {
  return DharmaRankConfigLO.getAll().find(({ id }) => rank <= id)?.rewards?.list;
}
