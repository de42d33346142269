import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { FightingPlatformGlobalSettingLO } from '#tables/fightingPlatform/FightingPlatformGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { medalButton } from '#ui/layout/pieces';

const PlatformButtonsH = bind(
  CBaseView,
  {
    shopBtn: medalButton('商店', { emblem: 'shop', isOnPaper: true }),
    rankBtn: medalButton('排行', { emblem: 'podium-winner', isOnPaper: true }),
  },
  { flow: 'row', gap: 24, w: 200, h: 136 },
);

/** The ways to shop and ranking that every part of the contest has. */
@component('PlatformButtons')
export class PlatformButtons extends PlatformButtonsH {
  override onShow(): void {
    this.addClick(this.shopBtn, openShop);
    this.addClick(this.rankBtn, openRanking);
  }
}

function openShop(): void {
  MainUIMgr.ins.openFun(UiId.MALL_ENTER, FightingPlatformGlobalSettingLO.SHOP_ID);
}

export function openRanking(): void {
  RankingWin.openUI(RankingMgr.ins.getRankData(RankType.FIGHTING_PLATFORM));
}
