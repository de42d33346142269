import { DarkSingleModule } from '#features/darkSingle/DarkSingleModule';
import { App } from '#framework/App';
import { RewardTypeCode } from '#tables/core/RewardTypeCode';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { GmNetCmd } from '../../GmNetCmd';
import { DebugRewardWin } from '../view/DebugRewardWin';
import { DebugWin } from '../view/DebugWin';

const MAIL = { title: '新邮件', rewards: '0_2_1,0_0_1,1_0_1', seconds: 120, senderId: -2 };

/** What the game masters' module of the server does for a tester. */
export const gmCommands = {
  debugReward: () => DebugRewardWin.openUI(),
  reload: () => GmNetCmd.ins.reload(),
  loackTime: () => GmNetCmd.ins.lockTime(),
  skipCheck: () => GmNetCmd.ins.openCommandCheck(),
  resetRewardRecord: () => GmNetCmd.ins.logRewardRecord(),

  copyAccount: (text: string) => GmNetCmd.ins.copyAccount(Number.parseInt(text, 10)),
  changeTime: (seconds: string) => GmNetCmd.ins.addWindowsSystemSeconds(seconds),
  modifyOpenTime: (time: string) => GmNetCmd.ins.resetOpenTime(time),
  changeBoundaryLevel: (text: string) => GmNetCmd.ins.upBoundary(Number.parseInt(text, 10)),
  debug_SkipMainTask: (taskId: string) => GmNetCmd.ins.finishTrunkTask(taskId),
  debug_SkillTest(param: string): void {
    DebugWin.closeUI();
    GmNetCmd.ins.skillTest(param);
  },

  /** "content_title_rewards"; the rewards hold further "_". */
  contentFun(text: string): void {
    const [, content = '', title, rewards] = /^([^_]*)(?:_([^_]*))?(?:_(.*))?$/s.exec(text) ?? [];
    const { seconds, senderId } = MAIL;
    GmNetCmd.ins.sendSystemEmail(title || MAIL.title, content, seconds, senderId, rewards || MAIL.rewards);
  },

  /** "typeCode_code_amount_content" */
  debug_specify(text: string): void {
    const [typeCode, code, amount, content = ''] = text.split('_');
    const type = RewardTypeCode[Number(typeCode)];
    if (type) GmNetCmd.ins.reward(type, Number(code), Number(amount), content);
    else App.tips.toast(`没有奖励类型${typeCode}`);
  },

  jumpMainline(text: string): void {
    if (HangBlocksSettingLO.get(text)) GmNetCmd.ins.jumpHangLevel(Number(text));
    else App.tips.toast(`没有关卡${text}`);
  },

  debug_skipDarkSingleLevel(text: string): void {
    const level = Number(text);
    const { info } = DarkSingleModule.ins;
    if (info) info.singleId = level;
    GmNetCmd.ins.darkSingleJumpLevel(level);
  },
};
