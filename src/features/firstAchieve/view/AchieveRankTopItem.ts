import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsCreatStarComponent } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankingModule } from '#features/ranking/RankingModule';
import type { AchieveOpening } from '#features/ranking/view/RankingView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { IconConfig } from '#model/player/IconConfig';
import { AchieveRankHelper, type RankedCard } from '../AchieveRankHelper';
import { FirstAchieveRegistry } from '../FirstAchieveRegistry';
import { AchieveRankTopItemH } from './AchieveRankTopItem.h';

/** A card with its leader; a tap opens the card's own ranking. */
@component('AchieveRankTopItem')
export class AchieveRankTopItem extends AchieveRankTopItemH {
  declare dataSource: RankedCard;
  /** Nothing while nobody has the card. */
  private opening: AchieveOpening | undefined;

  override onShow(): void {
    this.addClick(this, this.openRanking, true);
  }

  setData(index: number, rankType: string, baseId: number): void {
    const model = FirstAchieveRegistry.getTaskModel(rankType);
    const leader = model?.getTopVo(`${baseId}`);
    this.showCard(index, rankType, baseId);
    this.opening = model && leader && { baseId, title: this.rankNameTF.text, isShowTab: false, rankType, model };
    this.showBox.show(leader, baseId, rankType);
    this.baseBox.visible = !!leader;
    this.emptyTF.visible = !leader;
    this.redImg.visible = !!this.opening?.model.hasReward(baseId);
    if (!leader) return;
    this.playerNameTF.text = leader.playerVo?.name || RankingModule.ROBOT_NAME;
    this.iconImg.skin = IconConfig.get(leader.playerVo?.icon ?? 0)?.URL ?? '';
    this.levelTF.text = `${leader.addition ?? 1}级`;
    MartialArtsCreatStarComponent.creatStar(this.starBox, leader.value);
  }

  private showCard(index: number, rankType: string, baseId: number): void {
    const card = AchieveRankHelper.getLo(rankType, baseId);
    if (!card) {
      App.log.error(`请检查${rankType} | ${baseId}`);
      return;
    }
    const { frame, ground, namePlate } = AchieveRankHelper.getColor(index);
    this.rankNameTF.text = card.name;
    this.frameImg.skin = frame;
    this.bgImg.skin = ground;
    this.nameBgImg.skin = namePlate;
  }

  private openRanking(): void {
    const { opening } = this;
    if (opening) RankingWin.openUI(RankingMgr.ins.getRankData(opening.rankType), opening.baseId, true, opening);
    else App.tips.toast('暂时没有大佬获得哦~');
  }
}
