import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { HangNetCmd } from '#battle/modes/hang/HangNetCmd';
import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { followReconnection } from '#login/account/followReconnection';
import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, row, title } from '#ui/layout/pieces';
import { chapterBackdrop } from '../mainLineRules';
import { MainBossEnterWin } from './MainBossEnterWin';

const VerntureWinH = bind(CBaseWin, {
  levelTF: title(''),
  portraitBox: box(
    { w: 560, h: 432 },
    { bgImg: image('', { x: 0, y: 0, w: 560, h: 432 }), modelBox: box({ x: 0, y: -160, scale: 1.5 }) },
  ),
  nameTF: label('', { size: 36 }),
  fightTF: label('', { color: Look.cinnabar }),
  rewardList: rewardRow(),
  bottomBox: row({ gap: 24 }, { previewRewardBtn: button('奖励预览'), attackBtn: button('挑战', { main: true }) }),
});

/** A short look at the next boss. */
@component('VerntureWin')
export class VerntureWin extends VerntureWinH {
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.portrait = new BossPortrait(this.modelBox);
    this.addClick(this.previewRewardBtn, this.showAllRewards);
    this.addClick(this.attackBtn, () => HangNetCmd.ins.attack());
  }

  override regView(): void {
    this.regViewFun(HangModule.ins, HangMsg.ATTACK, this.closeSelf);
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.onShow);
    followReconnection(this, this.onShow);
  }

  override async onShow(): Promise<void> {
    const block = HangModule.ins.showBlockLO();
    this.levelTF.text = block.lvName;
    this.bgImg.skin = chapterBackdrop(block);
    this.rewardList.array = block.firstReward?.parserList;
    this.nameTF.text = this.fightTF.text = '';
    const boss = await this.portrait?.showMonster(block.fighterSettingId);
    if (!boss) return;
    this.nameTF.text = boss.name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(boss.lineup.fighterModelInfo.fight)}`;
  }

  /** Opens the window that also shows the rewards of the chapter, and the gear that drops in it. */
  private showAllRewards(): void {
    this.closeSelf();
    MainBossEnterWin.openUI();
  }
}
