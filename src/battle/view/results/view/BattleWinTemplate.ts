import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';
import { bind } from '#ui/layout/bind';
import { column, medalButton, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { BattleRoomMgr } from '../../room/BattleRoomMgr';
import type { BaseBattleResultConfig } from '../BaseBattleResultConfig';
import { BattleRewardListView } from './BattleRewardListView';
import { ResultScene } from './ResultScene';
import { BAND_TOP, ResultTemplate } from './ResultTemplate';

const LEAST_HEIGHT = 400;
/** What the crest covers of the band, and what stays free at its lower edge. */
const HEAD_ROOM = 88;
const FOOT_ROOM = 24;

/** A part of a victory, in its `viewBox`. */
interface TemplateView extends Component {
  onSetResult(config: BaseBattleResultConfig): void;
}

const isTemplateView = (each: Component): each is TemplateView => 'onSetResult' in each;

const BattleWinTemplateH = bind(ResultTemplate, {
  viewBox: column({ x: 0, y: 0, w: 640, gap: 8, live: true }, { rewardView: view(() => BattleRewardListView) }),
  playbackBtn: medalButton('回放', { emblem: 'backward-time', x: -288, y: 0 }),
});

/** The body of a victory. A mode adds views of its own to `viewBox`. */
@component('BattleWinTemplate')
export class BattleWinTemplate extends BattleWinTemplateH {
  override onInit(): void {
    super.onInit();
    this.addClick(this.playbackBtn, this.playBack);
  }

  /** Without `relayout` the band stays as its owner has made it. */
  setData(config: BaseBattleResultConfig, relayout = true): void {
    this.showResult(config, true);
    this.playbackBtn.visible = config.canReplay;
    UIUtil.walkNode(this.viewBox, (node) => node.components.find(isTemplateView)?.onSetResult(config));
    if (!relayout) return;
    this.viewBox.getComponent(Layout)?.updateLayout();
    const height = Math.max(LEAST_HEIGHT, HEAD_ROOM + this.viewBox.h + FOOT_ROOM);
    this.setBandHeight(height);
    this.viewBox.y = BAND_TOP - (HEAD_ROOM + height - FOOT_ROOM) / 2;
    this.playbackBtn.y = this.harmBtn.y;
  }

  /** The replay needs the room, so the result ends first. */
  private playBack(): void {
    const report = this.config?.reprot;
    const scene = UIUtil.findUIInScene(this.node);
    if (!report?.allReports?.length || !(scene instanceof ResultScene)) {
      App.tips.toast('预留回放战报');
      return;
    }
    scene.closeSelf();
    BattleRoomMgr.ins.enter(report, null, null, true);
  }
}
