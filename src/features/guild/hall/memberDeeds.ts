import { RichText } from '#engine/text/RichText';
import { App } from '#framework/App';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { CorpsHelper } from '../CorpsHelper';
import { CorpsJobType } from '../CorpsJobType';
import { CorpsModule } from '../CorpsModule';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { CorpsListWin } from '../members/CorpsListWin';
import { CorpsQueryWin } from '../members/CorpsQueryWin';
import type { CorpsMember } from '../records';
import { CorpsConSetWin } from './CorpsConSetWin';
import { CorpsJobWin } from './CorpsJobWin';
import type { GuildDeed } from './GuildMenu';

const { CHIEF, VICE_CHIEF, ELDERS, ELITIST, MEMBER } = CorpsJobType;

/** What the player may do to a member of the guild. */
export function memberDeeds(member: CorpsMember): GuildDeed[] {
  const { myJob } = CorpsModule.ins;
  if (myJob === VICE_CHIEF.name) return isOneOf(member, ELDERS, ELITIST, MEMBER) ? [expulsionOf(member)] : [];
  if (myJob !== CHIEF.name || !isOneOf(member, VICE_CHIEF, ELDERS, MEMBER)) return [];
  return [
    handoverTo(member),
    ...(isOneOf(member, VICE_CHIEF) ? [] : [promotionOf(member)]),
    ...(isOneOf(member, MEMBER) ? [] : [demotionOf(member)]),
    expulsionOf(member),
  ];
}

/** What the player may do in the guild beside that. */
export function guildDeeds(): GuildDeed[] {
  return [
    ...(CorpsModule.ins.isLeader ? [{ text: '职位任命', act: () => CorpsJobWin.openUI() }] : []),
    ...(CorpsHelper.checkApplyCon() ? [{ text: '审批设置', act: () => CorpsConSetWin.openUI() }] : []),
    { text: '帮派列表', act: () => CorpsQueryWin.openUI() },
    { text: '退出帮派', isGrave: true, act: leave },
  ];
}

function isOneOf({ job }: CorpsMember, ...jobs: CorpsJobType[]): boolean {
  return jobs.some(({ name }) => name === job);
}

function handoverTo({ id, name }: CorpsMember): GuildDeed {
  const question = `是否确定设置“${RichText.escape(name)}”为会长？<br/>(设置成功后，你将变成成员)`;
  return { text: '转让会长', act: () => ConfirmWin.openTips(question, () => CorpsNetCmd.ins.demiseCorps(id)) };
}

function promotionOf({ id }: CorpsMember): GuildDeed {
  return {
    text: '任命副会长',
    act() {
      if (CorpsHelper.checkCanSetJobType(VICE_CHIEF.name)) CorpsNetCmd.ins.reqSetMemberJob(id, VICE_CHIEF.name);
      else App.tips.toast('副会长名额以达到上限');
    },
  };
}

function demotionOf({ id }: CorpsMember): GuildDeed {
  return { text: '任命成员', act: () => CorpsNetCmd.ins.reqSetMemberJob(id, MEMBER.name) };
}

/** Expelling is offered for a vice chief, too, who has to be demoted first. */
function expulsionOf(member: CorpsMember): GuildDeed {
  const expel = () => {
    if (isOneOf(member, CHIEF, VICE_CHIEF)) App.tips.toast('该成员在帮派拥有职位，不能提出');
    else CorpsNetCmd.ins.fireMember(member.id);
  };
  const question = `确定将“${RichText.escape(member.name)}”踢出帮派？`;
  return { text: '踢出帮派', isGrave: true, act: () => ConfirmWin.openTips(question, expel) };
}

function leave(): void {
  const end = CorpsModule.ins.memberNum === 1 ? '<br/>帮中已无他人，帮派将就此解散' : '';
  ConfirmWin.openTips(`退出后要1分钟才能加入帮派${end}`, () => CorpsNetCmd.ins.exitCorps(() => CorpsListWin.openUI()));
}
