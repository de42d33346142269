import { type HangBlock, HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { HangSweepHelper } from '#battle/modes/hang/HangSweepHelper';
import type { BattleMAInfoVo } from '#battle/sim/data/BattleInitInfo';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { EquipModule } from '#features/equip/EquipModule';
import { ThousandLotteryParser } from '#features/lottery/thousand/ThousandLotteryParser';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { functionTitle } from '#model/gainWay/functionTitle';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { QualityUtil } from '#model/quality/QualityUtil';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { fitView } from '#ui/layout/bind';
import { HangMgr } from '../HangMgr';
import { HangSweepWin } from '../income/HangSweepWin';
import { chapterBackdrop, chapterName, chapterToClaim, levelLimitText } from '../mainLineRules';
import { MainBossEnterWinH } from './MainBossEnterWin.h';
import type { BossTrait } from './MainBossTraitItem';
import { MainLineEquipOddWin } from './MainLineEquipOddWin';

declare module '#model/openView' {
  interface Views {
    MainBossEnterWin: typeof MainBossEnterWin;
  }
}

const ART_SCALE = 0.9;
const LOTTERY_EVENTS = [
  ActivityMsg.OnRefreshActivityMain,
  ActivityMsg.OnRefreshActivityBuyGood,
  ActivityMsg.OnZeroRefreshActivity,
  ActivityMsg.OnRefreshActivitySingleRemove,
];

/**
 * The boss of the next block: who it is, what it can do and what it is worth. The auto challenge waits while it is looked
 * at.
 */
@component('MainBossEnterWin')
export class MainBossEnterWin extends MainBossEnterWinH {
  readonly rankType = RankType.MAIN_LINE;
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.portrait = new BossPortrait(this.enemyRoleBox);
    this.addClick(this.battleBtn, () => HangMgr.ins.attack());
    this.addClick(this.sweepBtn, () => HangSweepWin.openUI());
    this.addClick(this.claimBtn, this.claimChapter);
    this.addClick(this.qualityKImg, this.openOdds);
    this.addClick(this.rankBtn, () => RankingWin.openUI(RankingMgr.ins.getRankData(this.rankType)));
    this.addClick(this.fundBtn, () => MainUIMgr.ins.openFun(UiId.FUND, UiId.FUND_ADVENTURE));
    this.addClick(this.lotteryBtn, () => MainUIMgr.ins.openFun(UiId.THOUSAND_LOTTERY));
  }

  override regView(): void {
    this.regViewFun(ActivityModule.ins, LOTTERY_EVENTS, this.showLottery);
    this.regViewFun(HangModule.ins, [HangMsg.ZERO_HOUR, HangMsg.BUY_SWEEP_COUNT, HangMsg.SWEEP], this.showSweep);
    this.regViewFun(PrivilegeMgr.ins, PrivilegeMgr.EXPIRES, this.showSweep);
    this.regViewFun(HangModule.ins, HangMsg.RECEIVE_CHAPTER_REWARD, this.showChapterReward);
    // The idle battle goes on behind the window, and so may a boss that is fought out of sight.
    followLevel(this, this.showButtons);
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.onRefresh);
    followReconnection(this, this.onRefresh);
  }

  override onRefresh(): void {
    const block = HangModule.ins.showBlockLO();
    const isPassed = HangModule.ins.blocksId >= block.id;
    this.descTF.text = isPassed ? '已通关' : `${chapterName(block)} ${block.lvName}`;
    this.bgImg.skin = chapterBackdrop(block);
    this.rewardLvBox.array = block.firstReward?.parserList;
    this.fundBtn.visible = MainUIMgr.ins.checkFun(UiId.FUND_ADVENTURE);
    this.showLottery();
    this.showButtons();
    this.showGear();
    this.showChapterReward();
    void this.showBoss(block, isPassed);
  }

  private async showBoss(block: HangBlock, isPassed: boolean): Promise<void> {
    this.bossNameTF.text = '';
    this.fightTF.text = '查探中……';
    this.traitBox.visible = this.traitAllBox.visible = false;
    const boss = await this.portrait?.showMonster(block.fighterSettingId, isPassed);
    if (!boss) return;
    const { lineup } = boss;
    this.bossNameTF.text = boss.name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(lineup.fighterModelInfo.fight)}`;
    this.showArts(lineup.maInfoVos ?? []);
    this.traitAllBox.visible = true;
    this.traitAllBox.show(lineup.specialSkillIds ?? [], (item, skillId) =>
      item.setData(Number(skillId), (y, isShown, trait) => this.showTrait(y, isShown, trait)),
    );
    fitView(this.node);
  }

  private showArts(arts: readonly BattleMAInfoVo[]): void {
    this.bossSkillBox.visible = arts.length > 0;
    this.artBox.show(arts, (cell) => cell.scaleXY(ART_SCALE, ART_SCALE).setData());
    this.skillsPanel.scrollToLeft();
  }

  private showTrait(y: number, isShown: boolean, trait: BossTrait): void {
    this.traitBox.visible = isShown;
    this.traitBox.y = this.traitAllBox.y + y - 32;
    this.traitNameTF.text = trait.name;
    this.traitDescTF.text = trait.desc;
  }

  private showLottery(): void {
    const activity = ThousandLotteryParser.entered();
    const shake = this.lotteryBtn.getComponent(Animation);
    this.lotteryBtn.visible = !!activity;
    this.lotteryBtn.text = functionTitle(UiId.THOUSAND_LOTTERY);
    shake?.stop();
    this.lotteryBtn.node.angle = 0;
    if (activity?.upDateRed()) shake?.play();
  }

  private showButtons(): void {
    this.limitTF.text = levelLimitText(HangModule.ins.showBlockLO());
    this.limitTF.visible = this.limitTF.text !== '';
    this.battleBtn.visible = !this.limitTF.visible;
    this.showSweep();
  }

  private showSweep(): void {
    this.sweepBtn.visible = ConditionMgr.checkCondition(HangConfigValueLO.HANG_SWEEP_CONDITION);
    if (this.sweepBtn.visible) HangSweepHelper.ins.checkRed();
  }

  private showGear(): void {
    const gear = EquipModule.ins;
    this.qualityKImg.visible = this.iconImg.visible = !!gear.equipChapterLo;
    if (gear.equipChapterLo) this.qualityKImg.skin = QualityUtil.getQualityUrl(gear.equipChapterMaxQuality);
  }

  private openOdds(): void {
    if (EquipModule.ins.equipQualityLo(EquipModule.ins.equipChapterMaxQuality)) MainLineEquipOddWin.openUI();
  }

  /** The reward that waits for a chapter that is passed, else the one that this chapter will bring. */
  private showChapterReward(): void {
    const shown = HangModule.ins.showBlockLO();
    const waiting = chapterToClaim();
    const chapter = HangChapterSettingLO.get((waiting ?? shown).chapter);
    this.btonNode.visible = !!chapter && (!!waiting || !HangModule.ins.checkIsLastBlock(shown));
    this.rewardNumBox.array = chapter?.chapterReward?.parserList;
    this.claimBtn.visible = !!waiting;
    this.chapterHintTF.visible = !waiting;
    fitView(this.node);
  }

  private claimChapter(): void {
    const waiting = chapterToClaim();
    if (waiting) HangNetCmd.ins.drawChapter(waiting.id);
  }
}
