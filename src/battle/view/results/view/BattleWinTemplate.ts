import { component } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { bind } from '#ui/layout/bind';
import { medalButton, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { BattleReportType } from '../../../sim/data/BattleReportType';
import { BattleResult } from '../../../sim/data/BattleResult';
import { BattleRoomMgr } from '../../room/BattleRoomMgr';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BattleRewardListView } from './BattleRewardListView';
import { ResultScene } from './ResultScene';
import { ResultTemplate } from './ResultTemplate';

/** A view in the `viewBox` of a victory. */
interface TemplateView extends Component {
  onSetResult(config: BaseBattleResultConfig): void;
}

const isTemplateView = (each: Component): each is TemplateView => 'onSetResult' in each;

const BattleWinTemplateH = bind(ResultTemplate, {
  rewardView: view(() => BattleRewardListView),
  playbackBtn: medalButton('回放', { emblem: 'backward-time', x: -288, y: 0 }),
});

/** The content of a victory. Modes can add their own views to `viewBox`. */
@component('BattleWinTemplate')
export class BattleWinTemplate extends BattleWinTemplateH {
  protected override readonly leastHeight = 400;

  override onInit(): void {
    super.onInit();
    this.viewBox.addChildLast(this.rewardView);
    this.addClick(this.playbackBtn, this.playBack);
  }

  setData(config: BaseBattleResultConfig): void {
    this.showResult(config, true);
    this.playbackBtn.visible = config.canReplay;
    UIUtil.walkNode(this.viewBox, (node) => node.components.find(isTemplateView)?.onSetResult(config));
    this.fitBand();
  }

  override fitBand(): void {
    super.fitBand();
    this.playbackBtn.y = this.harmBtn.y;
  }

  /** Closes the result first, as the replay needs the room. */
  private playBack(): void {
    const { config } = this;
    const report = config?.reprot;
    const scene = UIUtil.findUIInScene(this.node);
    if (!report?.allReports?.length || config?.leadsOn || !(scene instanceof ResultScene)) {
      App.tips.toast('预留回放战报');
      return;
    }
    scene.closeSelf();
    // The replay ends with the same result, even if a boss has survived.
    const result = BattleResult.ATTACK.name;
    const allReports = report.allReports.map((each) =>
      each.type === BattleReportType.END ? { ...each, result } : each,
    );
    BattleRoomMgr.ins.enter({ ...report, allReports }, null, null, true);
  }
}
