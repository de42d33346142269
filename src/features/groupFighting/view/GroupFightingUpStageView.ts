import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { GroupFightingValueConfigLO as Value } from '#tables/groupFighting/GroupFightingValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, progress, row, spine, stack, view } from '#ui/layout/pieces';
import { type FightingAddition, GroupFightingModule } from '../GroupFightingModule';
import type { FightingSide } from '../records';
import { isPromotion, nextStage, shownStage, stageOf } from '../stages';
import { GroupFightingStageItem } from './GroupFightingStageItem';
import { changeText, placeOf } from './recordRow';

/** The crest of the result comes first. */
const CREST_MS = 700;
const BAR_MS = 600;
/** From the beginning of a promotion's effect to its stars, and what the stars take. */
const PROMOTION_MS = 600;
const STARS_MS = 1000;

const GroupFightingResultSideH = bind(
  CBaseView,
  {
    head: view(() => PlayerHead),
    winImg: image('seal_胜', { x: 48, y: 72, w: 52, h: 52 }),
    nameTF: label('', { w: 176, ...ON_PICTURE }),
  },
  { flow: 'column', gap: 4, w: 176 },
);

@component('GroupFightingResultSide')
class GroupFightingResultSide extends GroupFightingResultSideH {
  setData(side: FightingSide | undefined, isWinner: boolean): void {
    this.head.setAvatar(side);
    this.nameTF.text = side?.name ?? '神秘人';
    this.winImg.visible = isWinner;
  }
}

const GroupFightingUpStageViewH = bind(
  CBaseView,
  {
    sidesBox: row(
      { gap: 8 },
      {
        selfPlayer: view(() => GroupFightingResultSide),
        stageBox: stack(
          { w: 240, h: 240 },
          { stageItem: view(() => GroupFightingStageItem), stageSpine: spine('fx_duanweijinji', { visible: false }) },
        ),
        enemyPlayer: view(() => GroupFightingResultSide),
      },
    ),
    nameTF: label('', { w: 480, size: TypeSize.large, ...ON_PICTURE }),
    scoreProgress: progress({ w: 400 }),
    scoreProgressTF: label('', { w: 480, ...ON_PICTURE }),
  },
  { w: 640, gap: 8 },
);

/** What a battle has made of the player's stage, played from the old badge to the new one. */
@component('GroupFightingUpStageView')
export class GroupFightingUpStageView extends GroupFightingUpStageViewH {
  /** `onShown`: badge and stars stand. */
  play({ reportVo, oldStage, stage }: FightingAddition, onShown: () => void): void {
    const now = stageOf(stage);
    const old = shownStage(oldStage);
    const integral = GroupFightingModule.ins.player?.integral ?? 0;
    this.timer.clearAll(this);
    this.selfPlayer.setData(reportVo?.attack, !!reportVo?.attackWin);
    this.enemyPlayer.setData(reportVo?.defend, !!reportVo && !reportVo.attackWin);
    this.stageItem.setData(old.row, old.hasStars);
    this.stageSpine.visible = false;
    this.nameTF.text = now?.name ?? old.name;
    this.scoreProgress.visible = !!nextStage(now);
    this.scoreProgress.progress = 0;
    // In the last stage only the place counts.
    const change = reportVo && (nextStage(now) || placeOf(reportVo)) ? changeText(reportVo) : '';
    this.scoreProgressTF.text = nextStage(now) ? `${integral}/${Value.UP_STAGE_SCORE}　${change}` : change;
    fitView(this.node);
    if (!now) {
      onShown();
      return;
    }
    const isRisen = isPromotion(oldStage, stage);
    this.timer.once(CREST_MS, this, () => {
      App.Tween.to(this.scoreProgress, { progress: integral / Value.UP_STAGE_SCORE }, BAR_MS, 'linearNone');
      if (isRisen) this.playPromotion(now.spineName);
    });
    this.timer.once(CREST_MS + (isRisen ? PROMOTION_MS : 0), this, () => {
      this.stageItem.showBadge(now);
      this.stageItem.lightStars(old.hasStars ? old.row : undefined, now);
    });
    this.timer.once(CREST_MS + (isRisen ? PROMOTION_MS : 0) + STARS_MS, this, onShown);
  }

  override onHide(): void {
    App.Tween.clearAll(this.scoreProgress);
  }

  private playPromotion(animation: string): void {
    this.stageSpine.visible = true;
    this.stageSpine.playAni(animation);
    this.timer.once(this.stageSpine.getAnimTime(animation) || PROMOTION_MS, this, () => {
      this.stageSpine.visible = false;
    });
  }
}
