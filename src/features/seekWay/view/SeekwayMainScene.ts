import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { ContentSwitch } from '#ui/frames/ContentSwitch';
import type { TabView } from '#ui/frames/TabContent';
import { bind } from '#ui/layout/bind';
import { BACKDROP } from '#ui/layout/look';
import { box, closeButton, image, row, view } from '#ui/layout/pieces';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { SeekwaySemiFinalView } from '../kingBattle/SeekwaySemiFinalView';
import { SeekwayWorshipView } from '../kingBattle/SeekwayWorshipView';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';
import { SeekWayStage as Stage } from '../SeekWayStage';
import { SeekwayAttackView } from './SeekwayAttackView';
import { SeekwayMainMenuView } from './SeekwayMainMenuView';
import { SeekwayPreviewView } from './SeekwayPreviewView';
import { SeekwayRankView } from './SeekwayRankView';
import { SeekwayStageInfoView } from './SeekwayStageInfoView';

const HEAD = 96;
/** News runs across here. */
const NEWS = 36;
const STAGE_LINE = 84;
const FOOT = 152;
/** The server calls to the king battle when the standings end, and its word takes a moment. */
const KING_BATTLE_WAIT_MS = 5000;

const VIEWS: Readonly<Record<Stage, new () => TabView>> = {
  [Stage.PERVIEW_STAGE]: SeekwayPreviewView,
  [Stage.ATTACK_STAGE]: SeekwayAttackView,
  [Stage.RANK_STAGE]: SeekwayRankView,
  [Stage.KING_BATTLE_SEMI]: SeekwaySemiFinalView,
  [Stage.KING_BATTLE_WORSHIP]: SeekwayWorshipView,
};

const SeekwayMainSceneH = bind(CBaseScene, {
  bgImg: image('backdrop_xueling_1', { x: 0, y: 0, ...BACKDROP }),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  viewBox: box({ wcenterX: 0, wtop: HEAD + NEWS + STAGE_LINE, wbottom: FOOT, w: 720 }),
  stageView: view(() => SeekwayStageInfoView, { wcenterX: 0, wtop: HEAD + NEWS }),
  buttonBox: row(
    { wcenterX: 0, wbottom: 32, gap: 16 },
    { closeBtn: closeButton(), menuView: view(() => SeekwayMainMenuView) },
  ),
});

/** A season: each stage has a view of its own, which takes the place of the last one while the player looks. */
@component('SeekwayMainScene')
export class SeekwayMainScene extends SeekwayMainSceneH {
  private readonly content = new ContentSwitch(UiId.SEEK_WAY);
  /** The last one that was shown. */
  private stage: Stage | undefined;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.bottom;
    this.titleView.setData(UiId.SEEK_WAY);
  }

  override regView(): void {
    this.regViewFun(SeekWayModule.ins, SeekWayMsg.UPDATE_STAGE, this.showStage);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    this.showStage();
  }

  override onHide(): void {
    this.content.hide();
  }

  private showStage(): void {
    const { stage } = SeekWayModule.ins;
    this.timer.clear(this, this.closeSelf);
    if (stage) this.content.show(this.viewBox, VIEWS[stage]);
    else if (this.stage === Stage.RANK_STAGE) this.timer.once(KING_BATTLE_WAIT_MS, this, this.closeSelf);
    else App.timer.callLater(this, this.closeSelf);
    this.stage = stage ?? this.stage;
  }
}
