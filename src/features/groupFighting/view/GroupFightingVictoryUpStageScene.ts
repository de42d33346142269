import { BattleFailTemplate } from '#battle/view/results/view/BattleFailTemplate';
import { BattleWinTemplate } from '#battle/view/results/view/BattleWinTemplate';
import { ResultScene } from '#battle/view/results/view/ResultScene';
import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { anywhere, view } from '#ui/layout/pieces';
import type { GroupFightingResultConfig } from '../GroupFightingResultConfig';
import { GroupFightingUpStageView } from './GroupFightingUpStageView';

const PLACE = { x: 0, y: 48 };
/** After this time the scene can be closed, whatever has failed to load. */
const LONGEST_SHOW_MS = 10_000;

const GroupFightingVictoryUpStageSceneH = bind(ResultScene, {
  winView: view(() => BattleWinTemplate, PLACE),
  failView: view(() => BattleFailTemplate, PLACE),
  stageView: view(() => GroupFightingUpStageView),
  noCloseBox: anywhere(),
});

/** The end of a battle: both sides, the badge, and the stars that were won. It stays until they are lit. */
@component('GroupFightingVictoryUpStageScene')
export class GroupFightingVictoryUpStageScene extends GroupFightingVictoryUpStageSceneH {
  declare protected config: GroupFightingResultConfig | null;

  override onInit(): void {
    super.onInit();
    // The box takes the taps of all that lies below.
    this.addClick(this.noCloseBox, () => {});
  }

  override onRefresh(): void {
    const { config } = this;
    if (!config?.aditionData) return;
    const { isWin } = config;
    const template = isWin ? this.winView : this.failView;
    this.winView.visible = isWin;
    this.failView.visible = !isWin;
    template.viewBox.addChildAt(this.stageView.node, 0);
    this.noCloseBox.visible = true;
    this.timer.once(LONGEST_SHOW_MS, this, this.letClose);
    this.stageView.play(config.aditionData, () => this.letClose());
    template.setData(config);
  }

  private letClose(): void {
    this.noCloseBox.visible = false;
  }
}
