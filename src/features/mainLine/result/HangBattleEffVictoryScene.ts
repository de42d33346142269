import { HangModule } from '#battle/modes/hang/HangModule';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { ResultScene, secondsToClose } from '#battle/view/results/view/ResultScene';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE } from '#ui/layout/look';
import { box, button, image, label, view } from '#ui/layout/pieces';
import { levelLimitText } from '../mainLineRules';
import { beatenBlock, HangBattleWinTemplate } from './HangBattleWinTemplate';

const AUTO_KEY = 'HangBattleEffVictoryScene_autoBattle';

const HangBattleEffVictorySceneH = bind(ResultScene, {
  templateView: view(() => HangBattleWinTemplate, { x: 0, y: 48 }),
  hangAutoBtn: box(
    { x: 0, y: -288, w: 280, h: 72 },
    {
      tickBoxImg: image(LookPicture.field, { x: -88, y: 0, w: 44, h: 44, stretch: true }),
      isAutoImg: image('ui_check', { x: -86, y: 4, w: 52, h: 52 }),
      autoTF: label('自动下一关', { x: -52, y: 0, align: 'left', size: 28, ...ON_PICTURE }),
    },
  ),
  nextBtn: button('继续', { main: true, x: 0, y: -424, w: 280, h: 88 }),
});

/** The victory over a boss of the main line. With its switch on, the next boss follows at once. */
@component('HangBattleEffVictoryScene')
export class HangBattleEffVictoryScene extends HangBattleEffVictorySceneH {
  /** The player's switch: whether the next boss follows at once. */
  get isAuto(): boolean {
    return !!ClientDataModule.ins.getValue(AUTO_KEY);
  }

  override onRefresh(): void {
    if (!this.config) return;
    this.addClick(this.nextBtn, this.goOn);
    this.addClick(this.hangAutoBtn, this.switchAuto);
    this.templateView.setData(this.config);
    this.showAuto();
  }

  /** Whether there is a next boss that the player may fight. */
  isOpen(): boolean {
    const { config } = this;
    const row = config?.battleSettingLO;
    if (!row) return false;
    const beaten = beatenBlock(config);
    const next = HangBlocksSettingLO.get(beaten.nextId);
    return (
      !!next && ConditionMgr.checkShowCondition(row.autoAttackId) && !levelLimitText(beaten) && !levelLimitText(next)
    );
  }

  private showAuto(): void {
    const goesOn = this.isOpen() && this.isAuto;
    this.hangAutoBtn.visible = this.isOpen();
    this.isAutoImg.visible = goesOn;
    this.nextBtn.text = goesOn ? '下一关' : '继续';
    this.countDown(goesOn ? (second) => `${second}秒后自动下一关` : secondsToClose, () => this.goOn());
  }

  private goOn(): void {
    const goesOn = this.isOpen() && this.isAuto;
    if (this.config?.moduleObj) this.config.moduleObj.autoToNext = goesOn;
    this.closeSelf();
    // A refusal ends the series as a defeat does: a new chapter that was put off begins.
    if (goesOn) HangNetCmd.ins.attack(false, () => HangModule.ins.attackBack(false));
  }

  private switchAuto(): void {
    const condition = ConditionSettingLO.get(this.config?.battleSettingLO?.autoAttackId ?? '');
    const [first] = condition?.conditions ?? [];
    // The condition asks for a block, and this victory counts already: it is enough to have passed the block before.
    const before = first && HangBlocksSettingLO.getMultiOne(['nextId'], [Number.parseInt(first.content, 10)]);
    if (before && !ConditionMgr.checkOneExpressCondition({ type: first.type, content: `${before.id}` })) {
      App.tips.toast(condition?.pop ?? '');
      return;
    }
    ClientDataModule.ins.setValue(AUTO_KEY, this.isAuto ? '' : 'auto');
    this.showAuto();
  }
}
