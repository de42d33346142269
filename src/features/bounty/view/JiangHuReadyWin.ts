import { component } from '#engine/scene/ClassRegistry';
import { TeamMsg } from '#features/team/TeamMsg';
import { TeamNetCmd } from '#features/team/TeamNetCmd';
import { TeamType } from '#features/team/TeamType';
import type { TeamMember } from '#features/team/TeamVo';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { LayerType } from '#ui/layers/LayerType';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, progress, repeat, row, title, view } from '#ui/layout/pieces';
import { QuestionWin } from '#ui/windows/QuestionWin';
import { nameOf } from '../bountyRules';
import { TeamDungeonModule } from '../TeamDungeonModule';

const COUNTDOWN_SECONDS = 30;

const JiangHuReadyPlayerItemH = bind(
  CBaseView,
  {
    avatar: view(() => PlayerHead),
    nameTF: label('', { w: 168 }),
    stateTF: label('', { w: 168, size: TypeSize.small }),
  },
  { flow: 'column', gap: 8 },
);

@component('JiangHuReadyPlayerItem')
class JiangHuReadyPlayerItem extends JiangHuReadyPlayerItemH {
  setData({ player, name, isCaptain, isReady }: TeamMember): void {
    this.avatar.setAvatar(player);
    this.nameTF.text = name;
    this.stateTF.text = isCaptain ? '队长' : isReady ? '已准备' : '等待中';
    this.stateTF.fontColor = isReady ? Look.jade : Look.cinnabar;
  }
}

const JiangHuReadyWinH = bind(
  QuestionWin,
  {
    titleTF: title('整装待发'),
    lvNameTF: label('', { size: TypeSize.large }),
    memberBox: repeat(() => JiangHuReadyPlayerItem, { flow: 'row', gap: 16, h: 188 }),
    timeProgress: progress({ w: 480 }),
    timeTF: label('', { color: Look.fadedInk, w: 480 }),
    btnBox: row({ gap: 24 }, { cancelBtn: button('取消'), sureBtn: button('准备', { main: true }) }),
  },
  { frame: 'dialog' },
);

/** The captain wants to begin. A member who doesn't answer gets ready when the time is up. */
@component('JiangHuReadyWin')
export class JiangHuReadyWin extends JiangHuReadyWinH {
  override modalClick = false;
  /** The window waits for an answer, also where another one leads back to the main scene. */
  override ignoreClose = true;
  private secondsLeft = 0;

  static override openUI(): void {
    const self = TeamDungeonModule.ins.team?.getSelf();
    if (self && !self.isReady) super.openOn(LayerType.MSG);
  }

  /** A further call brings nothing new to read for a player who has not answered the last one. */
  override onOpen(): void {
    if (this.secondsLeft === 0) super.onOpen();
  }

  override regView(): void {
    this.regViewFun(TeamDungeonModule.ins, TeamMsg.UPDATE_TEAM, this.draw);
  }

  override onShow(): void {
    this.addClick(this.cancelBtn, () => this.isUnread || this.cancel());
    this.addClick(this.sureBtn, () => this.isUnread || this.getReady());
  }

  /** The captain may call again while the last answer still stands. A player who has not answered gets no more time. */
  override onRefresh(): void {
    if (this.secondsLeft > 0) return;
    this.modalClick = false;
    this.btnBox.visible = this.timeProgress.visible = true;
    this.secondsLeft = COUNTDOWN_SECONDS;
    this.countSecond();
    this.timer.loop(1000, this, this.countSecond);
    this.draw();
  }

  override onHide(): void {
    this.endCountdown();
  }

  private draw(): void {
    const { team, difficulty } = TeamDungeonModule.ins;
    if (!team) {
      this.closeSelf();
      return;
    }
    this.lvNameTF.text = nameOf(difficulty);
    this.memberBox.show(team.getMembers(), (item, member) => item.setData(member));
  }

  private countSecond(): void {
    this.secondsLeft--;
    this.timeTF.text = `${this.secondsLeft}秒后自动确认`;
    this.timeProgress.progress = this.secondsLeft / COUNTDOWN_SECONDS;
    if (this.secondsLeft <= 0) this.getReady();
  }

  private getReady(): void {
    if (!TeamDungeonModule.ins.team?.getSelf()?.isReady) TeamNetCmd.ins.netReady(TeamType.TEAM_DUNGEON);
    this.showAnswer('已准备');
  }

  private cancel(): void {
    if (TeamDungeonModule.ins.team?.getSelf()?.isReady) TeamNetCmd.ins.netCancelReady(TeamType.TEAM_DUNGEON);
    this.showAnswer('已取消');
  }

  private endCountdown(): void {
    this.secondsLeft = 0;
    this.timer.clear(this, this.countSecond);
  }

  private showAnswer(text: string): void {
    this.endCountdown();
    this.btnBox.visible = this.timeProgress.visible = false;
    this.modalClick = true;
    this.timeTF.text = `${text}，点击空白处关闭界面`;
  }
}
