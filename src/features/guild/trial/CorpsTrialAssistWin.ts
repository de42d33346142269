import { component } from '#engine/scene/ClassRegistry';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import { CorpsTrialValueConfigLO as Values } from '#tables/guildTrial/CorpsTrialValueConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, list, row, title } from '#ui/layout/pieces';
import { closeWithGuild } from '../closeWithGuild';
import { CorpsTrialAssistItem } from './CorpsTrialAssistItem';
import { CorpsTrialModule } from './CorpsTrialModule';
import { CorpsTrialMsg } from './CorpsTrialMsg';
import { CorpsTrialNetCmd } from './CorpsTrialNetCmd';
import type { TrialMember } from './records';
import { viewAssists } from './trialRecords';

const CorpsTrialAssistWinH = bind(
  CBaseWin,
  {
    titleTF: title('救援'),
    hintTF: label('救援帮派其他成员可以为其增加1次挑战次数', { size: TypeSize.small, color: Look.fadedInk }),
    list: list(() => CorpsTrialAssistItem, { empty: '只可为正在挑战的关卡救援' }),
    bottomBox: row({ gap: 40 }, { residueAmountTF: label('', { w: 240 }), recordsBtn: button('救援记录') }),
  },
  { h: 1000 },
);

/** The members of the guild. One whom the player helps may fight the boss once more. */
@component('CorpsTrialAssistWin')
export class CorpsTrialAssistWin extends CorpsTrialAssistWinH {
  private isCurrent = false;
  private members: readonly TrialMember[] = [];

  override onInit(): void {
    this.list.renderHandler = (item) => item.setData(item.dataSource, this.onAssisted);
    this.addClick(this.recordsBtn, () => viewAssists(this.isCurrent));
  }

  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(CorpsTrialModule.ins, CorpsTrialMsg.INFO_UPDATE, this.showCount);
    this.regViewFun(SystemModule.ins, SystemMsg.ZERO_EVENT, this.load);
    followPlaces(this, this.load);
  }

  /** Nobody can be helped with another level than the guild's own. */
  override onShow(isCurrent: boolean): void {
    this.isCurrent = isCurrent;
    this.members = [];
    this.list.clear();
    this.load();
  }

  private load(): void {
    this.showCount();
    if (!this.isCurrent) {
      this.list.array = [];
      return;
    }
    CorpsTrialNetCmd.ins.viewAssistanceData((members) => {
      // It may come after the window was opened again, beside another boss.
      if (!this.isCurrent) return;
      this.members = members;
      this.list.array = [...members];
    });
  }

  private showCount(): void {
    const left = this.isCurrent ? Math.max(0, CorpsTrialModule.ins.residueAssistTimes) : 0;
    this.residueAmountTF.text = `救援次数：${left}/${Values.MAX_ASSISTANCE_TIMES}`;
    this.residueAmountTF.color = left > 0 ? Look.ink : Look.cinnabar;
  }

  private readonly onAssisted = (helpedIds: readonly Id[]): void => {
    if (helpedIds.length === 0) {
      this.load();
      return;
    }
    for (const member of this.members) {
      if (helpedIds.some((id) => isSameId(id, member.playerInfo.id))) member.beAssistedTimes++;
    }
    this.list.array = [...this.members];
  };
}
