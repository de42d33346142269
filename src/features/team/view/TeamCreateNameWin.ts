import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { TextCheckScene, WordFilter } from '#framework/words/WordFilter';
import { PlayerModule } from '#model/player/PlayerModule';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, editBox, label, title } from '#ui/layout/pieces';
import type { TeamBaseModule } from '../TeamBaseModule';
import { TeamMsg } from '../TeamMsg';
import { TeamNetCmd } from '../TeamNetCmd';

const TeamCreateNameWinH = bind(CBaseWin, {
  titleTF: title('创建队伍'),
  hintTF: label('为你的队伍取个响亮的名号', { color: Look.fadedInk }),
  nameInput: editBox('请输入队伍名称', { w: 480, size: TypeSize.large, maxLength: 12 }),
  sureBtn: button('创建', { main: true }),
});

/** Names a new team. It closes when the name is good and free. */
@component('TeamCreateNameWin')
export class TeamCreateNameWin extends TeamCreateNameWinH {
  private mode!: TeamBaseModule;
  private onNamed: ((name: string) => void) | undefined;

  override onShow(mode: TeamBaseModule, onNamed: (name: string) => void): void {
    this.mode = mode;
    this.onNamed = onNamed;
    this.nameInput.text = `${ownName()}的队伍`;
    this.addClick(this.sureBtn, this.choose);
    // The window also closes when a team comes that was named just before.
    this.regViewFun(mode, TeamMsg.UPDATE_TEAM, () => mode.team && this.closeSelf());
  }

  getSureBtn() {
    return this.sureBtn;
  }

  private async choose(): Promise<void> {
    const name = this.nameInput.text || `${ownName()}的副本`;
    const fault = (await faultOf(name)) ?? this.mode.whyNotCreate() ?? (await this.findNamesake(name));
    if (fault) App.tips.toast(fault);
    // Another tap may have been faster, or the window closed.
    const { onNamed } = this;
    if (fault !== undefined || !onNamed || !TeamCreateNameWin.showing()) return;
    this.onNamed = undefined;
    this.closeSelf();
    onNamed(name);
  }

  /** The fault of a name that is taken; empty when no toast is needed, as after a refusal. */
  private async findNamesake(name: string): Promise<string | undefined> {
    const found = this.onNamed && (await TeamNetCmd.ins.searchTeam(this.mode, name));
    if (!found) return '';
    return found.team ? '队伍名称重复' : undefined;
  }
}

/** The player's name without the signs that no team's name may hold. */
const ownName = () => PlayerModule.ins.name.replace(/[^0-9A-Za-z\u4e00-\u9fa5]/g, '');

async function faultOf(name: string): Promise<string | undefined> {
  if (StringUtil.checkValidName(name) !== 0) return '名称不合法';
  return (await WordFilter.isForbidden(name, TextCheckScene.info)) ? '不能包含敏感词汇' : undefined;
}
