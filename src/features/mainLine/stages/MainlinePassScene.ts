import { type HangBlock, HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { MonsterLineups } from '#battle/net/MonsterLineups';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { component } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { followReconnection } from '#login/account/followReconnection';
import { followLevel } from '#model/followLevel';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { HangMgr } from '../HangMgr';
import { levelLimitText } from '../mainLineRules';
import type { MainlinePassItem } from './MainlinePassItem';
import { MainlinePassMgr } from './MainlinePassMgr';
import { MainlinePassSceneH } from './MainlinePassScene.h';

declare module '#model/openView' {
  interface Views {
    MainlinePassScene: typeof MainlinePassScene;
  }
}

/** The list of stages: the five blocks that the player is among, and what the next one is worth. */
@component('MainlinePassScene')
export class MainlinePassScene extends MainlinePassSceneH {
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.portrait = new BossPortrait(this.enemyRole);
    this.addClick(this.battleBtn, () => HangMgr.ins.attack());
  }

  override regView(): void {
    this.regViewFun(HangModule.ins, [HangMsg.ATTACK_END, HangMsg.SWITCH_CHAPTER], this.onShow);
    followLevel(this, this.showButton);
    followReconnection(this, this.onShow);
  }

  override onShow(): void {
    const model = HangModule.ins;
    const block = model.showBlockLO();
    const chapter = HangChapterSettingLO.get(block.chapter);
    this.chapterTF.text = chapter ? `${chapter.name} ${chapter.title}` : '';
    this.bgImg.skin = `bg_${chapter?.mapId ?? 'mainline'}`;
    this.rewardBox.array = block.firstReward?.parserList;
    this.showButton();
    this.showGroup(MainlinePassMgr.ins.getCurrentFivePass() ?? []);
    void this.showStrength(block);
    void this.showIncome();
  }

  /** For guides: the next block. The group's boss has no cell, and is challenged here. */
  getNextBtn(): Component {
    return this.cells.find((cell) => cell.visible && cell.isNext) ?? this.battleBtn;
  }

  private get cells(): MainlinePassItem[] {
    return [this.pointOne, this.pointTwo, this.pointThree, this.pointFour];
  }

  private showButton(): void {
    const model = HangModule.ins;
    this.limitTF.text = model.checkIsAllAttack() ? '已通关全部关卡!' : levelLimitText(model.showBlockLO());
    this.battleBtn.visible = this.limitTF.text === '';
    this.battleBtn.text = model.isCurChapterLastBlock ? '切换章节' : '挑战';
  }

  /** The last block of the group is its boss, and has no cell. */
  private showGroup(group: readonly HangBlock[]): void {
    const boss = group.at(-1);
    for (const [index, cell] of this.cells.entries()) {
      const block = group[index];
      cell.visible = !!block && block !== boss;
      if (block && cell.visible) void cell.setData(block);
    }
    if (boss) this.showBoss(boss);
  }

  private showBoss(boss: HangBlock): void {
    const isPassed = HangModule.ins.blocksId >= boss.id;
    this.descTF.text = isPassed ? '已通关' : boss.lvName;
    void this.portrait?.showMonster(boss.fighterSettingId, isPassed);
  }

  private async showStrength({ lvName, fighterSettingId }: HangBlock): Promise<void> {
    const lineup = await MonsterLineups.ins.get(fighterSettingId);
    if (lineup && this.isValid) this.fightTF.text = `${lvName} 首领战力 ${Math.floor(lineup.fighterModelInfo.fight)}`;
  }

  private async showIncome(): Promise<void> {
    const income = await HangMgr.ins.getAvgOfflineIdleReward();
    if (!this.isValid) return;
    this.rewardNumBox.array = income;
    this.emptyRewardTF.visible = income.length === 0;
  }
}
