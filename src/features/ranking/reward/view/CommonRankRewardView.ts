import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { NamedTab } from '#ui/frames/NamedTab';
import type { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { RankingMgr } from '../../RankingMgr';

const CommonRankRewardViewH = bind(CBaseView, { comView: view(() => CommonFramView, { h: 1080 }) });

/** A tab for each reward tab of its rankings. */
@component('CommonRankRewardView')
export class CommonRankRewardView extends CommonRankRewardViewH {
  rankTypes: readonly string[] = [];
  private readonly tabsByKeys = new Map<string, TabData[]>();

  onUpdate(uiId?: string): void {
    const datas = this.rankTypes.flatMap((key) => RankingMgr.ins.getData(key) ?? []);
    for (const data of datas) data.onInject();
    const keys = this.rankTypes.join('/');
    const tabs =
      this.tabsByKeys.get(keys) ??
      datas.flatMap((data) =>
        data.getRewardTypes().map((uiId) => new NamedTab(uiId, '排名奖励', data.getTemplate(uiId), [data, uiId])),
      );
    this.tabsByKeys.set(keys, tabs);
    const index = tabs.findIndex((tab) => tab.uiId === uiId);
    this.comView.setData(tabs, Math.max(0, index), true);
  }
}
