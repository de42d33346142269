import { component } from '#engine/scene/ClassRegistry';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsFlagWin } from '../found/CorpsFlagWin';
import { memberCap, sortedMembers } from '../guildRules';
import { CorpsApplyWin } from './CorpsApplyWin';
import { CorpsHallWinH } from './CorpsHallWin.h';
import { CorpsPostWin } from './CorpsPostWin';
import { CorpsRenameWin } from './CorpsRenameWin';
import { CorpsScene } from './CorpsScene';
import { GuildMenu } from './GuildMenu';
import { guildDeeds } from './memberDeeds';

/** The player's guild and its members. */
@component('CorpsHallWin')
export class CorpsHallWin extends CorpsHallWinH {
  /** Opens the guild's scene first, in which the window stands. */
  static override openUI(): void {
    if (!WindowMgr.getPopUp(CorpsScene)) CorpsScene.openUI();
    if (CorpsModule.ins.hasCrops) super.openUI();
  }

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(CorpsModule.ins, [CorpsMsg.CORPS_INFO_UP, CorpsMsg.CORPS_UP_LEVEL], this.showCorps);
    this.regViewFun(CorpsModule.ins, CorpsMsg.UPDATE_ICON, this.showCorps);
    this.regViewFun(CorpsModule.ins, [CorpsMsg.CORPS_MENBERS_UP, CorpsMsg.ZORE_HOUR], this.showAll);
    // Only the log tells what others give to the guild.
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_LOG_UP, () => CorpsNetCmd.ins.loadCorpsMembers());
    // Nothing tells that a member has grown stronger.
    followPlaces(this, () => CorpsNetCmd.ins.loadGuildAgain());
  }

  override onShow(): void {
    this.addClick(this.changeBtn, () => CorpsFlagWin.openUI());
    this.addClick(this.changeNameBtn, () => this.asChief(() => CorpsRenameWin.openUI()));
    this.addClick(this.postBtn, () => this.asChief(() => CorpsPostWin.openUI()));
    this.addClick(this.manageBtn, () => TipsMgr.show(this.manageBtn, GuildMenu, guildDeeds()));
    this.addClick(this.buildBtn, () => CorpsApplyWin.openUI());
    this.addClick(this.infoBtn, () => MainUIMgr.ins.openFun(UiId.CORPS_DONATE));
    this.showAll();
    this.memberList.scrollTo(0);
    CorpsNetCmd.ins.loadCorpsMember();
    CorpsNetCmd.ins.loadCorpsMembers();
  }

  /** For guides. */
  getInfoBtn() {
    return this.infoBtn;
  }

  private showAll(): void {
    this.showCorps();
    this.memberList.array = sortedMembers(CorpsModule.ins.membersArr);
  }

  private showCorps(): void {
    const { corpsVo, levelProgress, memberNum } = CorpsModule.ins;
    if (!corpsVo) return;
    this.flagView.setData(corpsVo);
    this.corpsNameTF.text = corpsVo.name;
    this.lvTF.text = `${corpsVo.level}级`;
    this.proBar.progress = levelProgress.share;
    this.rateTF.text = levelProgress.text;
    this.numTF.text = `成员：${memberNum}/${memberCap(corpsVo.level)}`;
    this.fightTF.text = `战力：${StringUtil.num2Wan(corpsVo.corpsFight)}`;
    this.descTF.text = StringUtil.repBlank(corpsVo.post ?? '', ' ');
    for (const chiefs of [this.changeBtn, this.changeNameBtn, this.postBtn]) chiefs.gray = !CorpsModule.ins.isLeader;
  }

  private asChief(act: () => void): void {
    if (CorpsModule.ins.isLeader) act();
    else App.tips.toast('权限不足');
  }
}
