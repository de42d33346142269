import { component } from '#engine/scene/ClassRegistry';
import { followOwned } from '#model/followOwned';
import { skillText } from '#model/tips/skillText';
import { fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import { skillRows } from '../../model/skillMaps';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiVoData } from '../MartialArtsZhaoshiVoData';
import { type MoveWearers, ownWearers } from '../MoveWearers';
import type { MoveRow } from '../moveRows';
import { followMoves } from './followMoves';
import { MartialArtsZhaoshiStageWin } from './MartialArtsZhaoshiStageWin';
import { MartialArtsZhaoshiWinH } from './MartialArtsZhaoshiWin.h';

/** One move: an owned one with the means to raise it, any other at its best. */
@component('MartialArtsZhaoshiWin')
export class MartialArtsZhaoshiWin extends MartialArtsZhaoshiWinH {
  protected readonly wearers: MoveWearers = ownWearers;
  private baseId: number | undefined;

  override regView(): void {
    followMoves(this, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.upBtn, this.levelUp);
    this.addClick(this.takeOffBtn, this.takeOff);
    this.addClick(this.upstageBtn, this.openStage);
  }

  override onRefresh(subject: MartialArtsZhaoshiVoData | MoveRow, isViewOnly = false): void {
    const isOwned = subject instanceof MartialArtsZhaoshiVoData;
    this.baseId = isOwned ? subject.baseId : undefined;
    this.titleTF.text = isOwned ? '心法' : '满级预览';
    this.upLevelBox.visible = isOwned && !isViewOnly;
    fitView(this.node);
    if (isOwned) this.updateView();
    else this.updateMaxView(subject);
    this.attrPanel.scrollToTop();
    this.skillPanel.scrollToTop();
  }

  protected draw(move: MartialArtsZhaoshiVoData): void {
    const { name, desc } = move.baseLo;
    this.name1TF.text = name.slice(0, 1);
    this.name2TF.text = name.slice(1);
    this.levelTF.text = `等级：${move.level}`;
    this.levelLimitTF.text = `${move.maxLevelLo?.level ?? move.level}级`;
    this.baseItem.setData(move);
    this.qualityDiImg.skin = move.qualityLo?.upgradIcon ?? '';
    this.attrPanel.array = move.curAttrs();
    this.skillDescHtml.text = skillRows(move.curSkillData()).map(skillText).join('\n') || desc;
    this.stageImg.visible = move.isShowStage;
    this.stageTF.text = `${move.stage}阶`;
    this.stageDescHtml.text = MartialArtsUtil.attrDesc(move.curStageLo?.attrs, Look.fadedInk, Look.jade);
    this.upBtn.text = move.isLevelLimit() ? '已满级' : '推演';
    this.upBtn.gray = move.isLevelLimit();
    this.costBox.setCosts(move.isLevelLimit() ? undefined : move.curLevelLo?.costItems);
    this.takeOffBtn.visible = !!this.wearers.wearerOf(move.baseId);
    this.upstageBtn.visible = !move.isStageLimit();
    this.upstageRedImg.visible = move.canUpStage();
  }

  private get move(): MartialArtsZhaoshiVoData | undefined {
    return MartialArtsZhaoshiMgr.ins.zhaoshiVo(this.baseId);
  }

  protected updateView(): void {
    if (this.move) this.draw(this.move);
    else if (this.baseId !== undefined) this.closeSelf();
  }

  private updateMaxView(kind: MoveRow): void {
    this.draw(MartialArtsZhaoshiVoData.atBest(kind));
    this.baseItem.setLoData(kind);
  }

  private levelUp(): void {
    if (this.move?.canUpLevel(true)) MartialArtsNetCmd.ins.zhaoShiUpLv([this.move.baseId], false);
  }

  private takeOff(): void {
    if (this.move) this.wearers.takeOff(this.move.baseId);
  }

  private openStage(): void {
    if (this.move && !this.move.isStageLimit()) MartialArtsZhaoshiStageWin.openUI(this.move);
  }
}
