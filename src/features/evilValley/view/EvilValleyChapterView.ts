import { Mask } from '#engine/render/Mask';
import { component } from '#engine/scene/ClassRegistry';
import { LineupUtil } from '#features/lineup/LineupUtil';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { EvilValleyValueConfigLO } from '#tables/evilValley/EvilValleyValueConfigLO';
import type { EvilValleyBlockVoData } from '../EvilValleyBlockVoData';
import type { EvilValleyChapterVoData } from '../EvilValleyChapterVoData';
import { EvilValleyModule } from '../EvilValleyModule';
import { EvilValleyMsg } from '../EvilValleyMsg';
import { EvilValleyNetCmd } from '../EvilValleyNetCmd';
import { findBlocks, findRecentAchievementReward } from '../paging';
import { ValleyPreset } from '../ValleyPreset';
import type { EvilValleyBlockItem } from './EvilValleyBlockItem';
import { EvilValleyBlockPreviewWin } from './EvilValleyBlockPreviewWin';
import { EvilValleyChapterViewH } from './EvilValleyChapterView.h';
import { EvilValleyServerAchievementWin } from './EvilValleyServerAchievementWin';
import { EvilValleySweepWin } from './EvilValleySweepWin';
import { EvilValleyTargetRewardWin } from './EvilValleyTargetRewardWin';

const BLOCKS = 6;

/** A chapter's map with some of its enemies, and what its stars earn. */
@component('EvilValleyChapterView')
export class EvilValleyChapterView extends EvilValleyChapterViewH {
  private chapterId = 0;
  /** The block for which the view was opened, or 0: its page stays. */
  private blockId = 0;

  override onInit(): void {
    this.mapBox.addComponent(Mask);
    this.vitalityLine.showStamina(EvilValleyValueConfigLO.VITALITY_ID ?? 0);
    this.addClick(this.shopBtn, () => EvilValleyValueConfigLO.MALL_EXEUNIT?.exe());
    this.addClick(this.rankBtn, () => RankingWin.openUI(RankingMgr.ins.getRankData(RankType.EVIL_VALLEY)));
    // The word stays on the preset: without it the next opening would say "挑战".
    this.addClick(this.lineupBtn, () => LineupUtil.openLineup(ValleyPreset, { confirmText: '确定' }));
    this.addClick(this.sweepBtn, () => EvilValleySweepWin.openUI());
    this.addClick(this.achievementBtn, () => EvilValleyServerAchievementWin.openUI());
    this.addClick(this.previewConditionBtn, () => EvilValleyTargetRewardWin.openUI(this.chapterId));
  }

  override regView(): void {
    const { CHALLENGE_FINISH, EVILVALLEY_SWEEP, GET_ACHIEVE, CHANGE_CHAPTER } = EvilValleyMsg;
    this.regViewFun(EvilValleyModule.ins, [CHALLENGE_FINISH, EVILVALLEY_SWEEP, GET_ACHIEVE], this.refresh);
    this.regViewFun(EvilValleyModule.ins, CHANGE_CHAPTER, this.goOn);
    followReconnection(this, this.refresh);
  }

  /** A block opens its window, too. */
  onUpdate(chapterId: number, blockId = 0): void {
    this.chapterId = chapterId;
    this.blockId = blockId;
    this.refresh();
    if (blockId) EvilValleyBlockPreviewWin.openUI(blockId);
  }

  /** The next enemy, or else one who was beaten already. */
  getEnemy(): EvilValleyBlockItem | undefined {
    const { items } = this.blockBox;
    return items.filter(({ block }) => !block?.pass).at(-1) ?? items.at(-1);
  }

  private get chapter(): EvilValleyChapterVoData | undefined {
    return EvilValleyModule.ins.getChapter(this.chapterId);
  }

  private refresh(): void {
    const { chapter } = this;
    this.buttonBox.visible = this.headBox.visible = !!chapter;
    if (!chapter) return;
    EvilValleyModule.ins.shownChapter = chapter.id;
    this.shopBtn.visible = !!EvilValleyValueConfigLO.MALL_EXEUNIT?.data;
    this.bgImg.skin = chapter.lo.background;
    const page = findBlocks(chapter, this.blockId, BLOCKS).map((block, index) => ({ block, index }));
    // The way leads upwards: an enemy farther up stands behind the others.
    this.blockBox.show(page.reverse(), (item, { block, index }) => {
      item.pos(...placeOf(block, index));
      item.setData(block);
    });
    this.showAchievements(chapter);
  }

  private showAchievements(chapter: EvilValleyChapterVoData): void {
    const { star, totalStar, achievements } = chapter;
    this.totalStarTF.text = `${star}/${totalStar}`;
    this.achievementBar.show(
      star,
      findRecentAchievementReward(chapter).map((row) => ({
        threshold: row.starNum,
        prize: {
          reward: 'img_baoxiang',
          state: achievements.stateOf(row),
          onClaim: () => EvilValleyNetCmd.ins.drawPersonAchievement([row.id]),
          onPreview: () => EvilValleyTargetRewardWin.openUI(chapter.id),
        },
      })),
    );
  }

  /** Goes on to the next chapter when this one is completed. */
  private goOn(): void {
    const next = this.chapter?.next;
    if (next?.isUnlock()) this.onUpdate(next.id);
  }
}

function placeOf({ name, chapter }: EvilValleyBlockVoData, index: number): [x: number, y: number] {
  const [x, y] = chapter.lo.positions?.[index] ?? [];
  if (x !== undefined && y !== undefined) return [x, y];
  App.log.error(`${chapter.name}: ${name}没有位置配置`);
  return [0, 0];
}
