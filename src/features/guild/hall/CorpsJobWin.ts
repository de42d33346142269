import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, repeat, title, view } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsJobType } from '../CorpsJobType';
import { CorpsJobUtil } from '../CorpsJobUtil';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';
import { seatLevels } from '../guildRules';
import { playerOf } from '../members/CorpsMemberRow';
import { CorpsJobPickWin } from './CorpsJobPickWin';
import { CorpsJobSlotItem, type JobSlot } from './CorpsJobSlotItem';
import { GuildMenu } from './GuildMenu';

const CorpsJobRowH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -272, y: 84, w: 160, align: 'left', size: TypeSize.large, color: Look.cinnabar }),
    slotBox: repeat(() => CorpsJobSlotItem, { flow: 'row', x: 0, y: -16, w: 560, h: 152, gap: 8 }),
  },
  { w: 560, h: 200 },
);

/** The seats of one rank. */
@component('CorpsJobRow')
class CorpsJobRow extends CorpsJobRowH {
  show(job: string, slots: readonly JobSlot[]): void {
    this.nameTF.text = CorpsJobUtil.getJobName(job);
    this.slotBox.show(slots, (item, slot) => {
      item.show(slot);
      item.setTap(() => choose(slot, item));
    });
  }
}

const CorpsJobWinH = bind(CBaseWin, {
  titleTF: title('职位任命'),
  chiefBox: box(
    { w: 560, h: 120 },
    {
      avatar: view(() => PlayerHead, { x: -64, y: 0 }),
      jobImg: image('', { x: 80, y: 28, w: 120, h: 44, stretch: true }),
      jobTF: label('', { x: 80, y: 28, color: Look.paper }),
      nameTF: label('', { x: 20, y: -24, w: 240, align: 'left', size: TypeSize.large }),
    },
  ),
  rowBox: repeat(() => CorpsJobRow, { gap: 8, w: 560, h: 616 }),
});

/** Where the chief gives away the ranks of the guild. */
@component('CorpsJobWin')
export class CorpsJobWin extends CorpsJobWinH {
  override regView(): void {
    closeWithGuild(this);
    this.regViewFun(CorpsModule.ins, [CorpsMsg.CORPS_MENBERS_UP, CorpsMsg.CORPS_UP_LEVEL], this.draw);
  }

  override onShow(): void {
    this.draw();
  }

  private draw(): void {
    const { name: job } = CorpsJobType.CHIEF;
    const [chief] = CorpsHelper.jobTypeMemberVos(job);
    this.avatar.setAvatar(chief && playerOf(chief));
    this.nameTF.text = chief?.name ?? '';
    this.nameTF.fontColor = CorpsJobUtil.getJobNameStrokeColor(job);
    this.jobTF.text = CorpsJobUtil.getJobName(job);
    this.jobImg.skin = CorpsJobUtil.getJobNameBiaoqian(job);
    this.rowBox.show(CorpsHelper.corpsJobLimitLos, (item, row) => item.show(row.id, slotsOf(row)));
  }
}

function slotsOf(row: (typeof CorpsHelper.corpsJobLimitLos)[number]): JobSlot[] {
  const holders = CorpsHelper.jobTypeMemberVos(row.id);
  return seatLevels(row).map((unlockLv, index) => ({ job: row.id, unlockLv, holder: holders[index] }));
}

function choose({ job, unlockLv, holder }: JobSlot, item: CorpsJobSlotItem): void {
  if (unlockLv > CorpsModule.ins.corpsLv) {
    App.tips.toast(`${unlockLv}级解锁`);
    return;
  }
  const pick = () => CorpsJobPickWin.openUI(job, holder?.id);
  if (!holder) {
    pick();
    return;
  }
  const retire = () => CorpsNetCmd.ins.reqSetMemberJob(holder.id, CorpsJobType.MEMBER.name);
  void TipsMgr.show(item, GuildMenu, [
    { text: '更换人选', act: pick },
    { text: '卸任', isGrave: true, act: retire },
  ]);
}
