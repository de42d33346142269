import { attrCommands } from './commands/attrReport';
import { battleCommands } from './commands/battleCommands';
import { checkCommands } from './commands/checkCommands';
import { gmCommands } from './commands/gmCommands';
import { spineCommands } from './commands/spineReport';
import { tableCommands } from './commands/tableReport';
import { worldCommands } from './commands/worldCommands';
import { DebugRegistry } from './DebugRegistry';

/** Everything that the debug window can do, by its given name. */
export const DebugCommands = {
  ...gmCommands,
  ...battleCommands,
  ...worldCommands,
  ...checkCommands,
  ...attrCommands,
  ...tableCommands,
  ...spineCommands,
};

type Commands = typeof DebugCommands;
type Named<F> = { [Name in keyof Commands]: Commands[Name] extends F ? Name : never }[keyof Commands];

const BUTTONS: Partial<Record<Named<() => unknown>, string>> = {
  debugReward: '领取奖励',
  skipCheck: '跳过条件',
  reload: '服务器导表',
  battleReload: '战斗服导表',
  loackTime: '锁定时间',
  resetRewardRecord: '奖励记录',
  repeatBallte: '重打上一场',
  copy_report: '复制战报',
  etner_report: '粘贴战报',
  battleBallte: '实时战斗',
  openBattleLog: '战斗日志',
  ignoreBattle: '忽略战斗',
  challengeHang: '挑战首领',
  stopHang: '停止挂机',
  resetBossAttack: '首领开关',
  closeGuide: '关闭指引',
  addFavorite: '收藏游戏',
  petDungeon: '侠客秘境',
  openEvilValleyScene: '百凶谷',
  debugAttr: '属性对比',
  debugAttr1: '重算属性',
  che: '红点报告',
  testReward: '检查奖励',
  checkBattleConfig: '检查技能',
  checkHuobanSpine: '检查动作',
  clearPool: '清对象池',
  clickError: '脚本报错',
};

const INPUTS: Partial<Record<Named<(text: string) => unknown>, [name: string, prompt: string]>> = {
  debug_specify: ['指定奖励', '类型_编号_数量'],
  contentFun: ['系统邮件', '内容_标题_奖励'],
  changeTime: ['调整时间', '秒'],
  modifyOpenTime: ['修改开服时间', '2025-01-01 00:00:00'],
  changeBoundaryLevel: ['境界等级', '等级'],
  jumpMainline: ['跳主线关卡', '关卡编号'],
  debug_SkipMainTask: ['跳过主线任务', '任务编号'],
  debug_skipDarkSingleLevel: ['跳暗能副本', '层数'],
  debug_Guide: ['指引', '编号，完成写 编号/1'],
  debug_StepGuide: ['分步指引', '编号'],
  triggerMysticGift: ['神秘礼包', '触发条件，如 WANDERER'],
  debug_pve: ['挑战怪物', '怪物编号'],
  debug_eve: ['怪物对战', '怪物,怪物'],
  debug_SkillTest: ['技能测试', '参数'],
  debug_report: ['播放战报', '战报 json'],
  playURlBattle: ['播放战报地址', 'https://'],
  changeHangMapId: ['挂机地图', '地图编号'],
  checkRedPoint: ['查红点', '功能编号'],
  checkisForbidden: ['查敏感词', '用空格隔开'],
  checkFo: ['逐行查敏感词', '一行一句'],
  richTextTest: ['富文本', '留空看示例'],
  copyAccount: ['复制账号', '数量'],
};

/** Puts the commands into the debug window, in the order above. */
export function registerDebugCommands(): void {
  for (const [name, label] of Object.entries(BUTTONS)) {
    DebugRegistry.regBtnData('', label, DebugCommands[name as Named<() => unknown>] as () => unknown);
  }
  for (const [name, [label, prompt]] of Object.entries(INPUTS)) {
    const run = DebugCommands[name as Named<(text: string) => unknown>] as (text: string) => unknown;
    DebugRegistry.regInputData('', label, prompt, run);
  }
}
