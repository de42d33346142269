import { component } from '#engine/scene/ClassRegistry';
import { RankRewardItem } from '#features/ranking/reward/view/RankRewardItem';
import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { showGroups } from '../groupMenu';
import { KingBattleModule } from '../kingBattle/KingBattleModule';
import { KingBattleMsg } from '../kingBattle/KingBattleMsg';
import { KingBattleNetCmd } from '../kingBattle/KingBattleNetCmd';
import { kingRewards } from './rankRewards';
import { SeekwayOwnRewardLine } from './SeekwayOwnRewardLine';

const SeekwayKingRewardViewH = bind(
  CBaseView,
  {
    menuItem: view(() => CommonSelectMenuButton),
    bandList: list(() => RankRewardItem),
    ownLine: view(() => SeekwayOwnRewardLine),
  },
  { w: 560, h: 850, gap: 8 },
);

/** What the places of the king battle earn, by group. The own place is held against the group that is shown. */
@component('SeekwayKingRewardView')
export class SeekwayKingRewardView extends SeekwayKingRewardViewH {
  override regView(): void {
    this.regViewFun(KingBattleModule.ins, [KingBattleMsg.HONOURS, KingBattleMsg.PHASE], this.showOwn);
  }

  onUpdate(): void {
    showGroups(this.menuItem, (group) => {
      kingRewards.setBossId(group);
      this.bandList.array = kingRewards.getRewardDataByType(UiId.SEEKWAY_KINGBATTLE_RANK_REW) ?? [];
      this.bandList.scrollTo(0);
      this.showOwn();
    });
  }

  private showOwn(): void {
    const model = KingBattleModule.ins;
    const { rank } = model;
    this.ownLine.show({
      text: `我的排名:${rank > 0 ? rank : '暂未上榜'}`,
      rewards: kingRewards.getSelfReward(UiId.SEEKWAY_KINGBATTLE_RANK_REW, rank),
      canClaim: rank > 0 && model.checkCanDrawReward(),
      isClaimed: !!model.info?.drawRankReward,
      onClaim: () => KingBattleNetCmd.ins.getDrawRankReward(),
    });
  }
}
