import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsSectDetailConfigLO } from '#tables/martialArts/MartialArtsSectDetailConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonTabListScript } from '#ui/frames/CommonTabListScript';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { title, view } from '#ui/layout/pieces';
import type { OnDeployed } from '../SlotLineup';
import { MartialArtsSectDetailView } from './MartialArtsSectDetailView';

const MartialArtsSectDetailWinH = bind(CBaseWin, {
  titleTF: title('推荐阵容'),
  tabList: view(() => CommonTabListScript, { h: 920 }),
});

/** Recommended lineups, one tab for each group. */
@component('MartialArtsSectDetailWin')
export class MartialArtsSectDetailWin extends MartialArtsSectDetailWinH {
  override onRefresh(onDeployed?: OnDeployed): void {
    const close: OnDeployed = (changes) => {
      onDeployed?.(changes);
      this.closeSelf();
    };
    const groups = new Set(MartialArtsSectDetailConfigLO.getAll().map(({ uiid }) => uiid));
    this.tabList.setData([...groups].map((uiId) => new TabData(uiId, MartialArtsSectDetailView, [uiId, close])));
  }
}
