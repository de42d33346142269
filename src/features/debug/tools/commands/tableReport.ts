import { SkillEditorConfig, type SkillEditorSkillCfg } from '#battle/sim/data/SkillEditorConfig';
import { App } from '#framework/App';
import { Fs } from '#framework/native/Fs';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { BaseSO } from '#model/reward/BaseSO';
import { BaseSOs } from '#model/reward/BaseSOs';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { BaseLO } from '#tables/core/BaseLO';
import { LOMgr } from '#tables/core/LOMgr';

/** Skills of these kinds move without an action of their own. */
const WITHOUT_ACTION = ['NORMAL', 'Neigong', 'linshi', 'anqi', 'monster'];

/** Mistakes in the config tables; the report goes to the log and to the clipboard. */
export const tableCommands = {
  checkBattleConfig(): void {
    const ids = new Set(HSkillConfigLO.getAll().flatMap(({ skillEffect }) => effectIdsOf(skillEffect)));
    const found = [...ids].filter((id) => lacksAction(SkillEditorConfig.ins.getSkillCfg(id)));
    if (found.length) App.log.warn('没配置动作的技能表现');
    report(
      found.map((id) => {
        const name = EffectShowConfigLO.get(id)?.name;
        return name === undefined ? `资源表现表找不到：${id}` : `技能ID：${id}  , ${name}`;
      }),
    );
  },

  testReward: () => report(unreadableRewards()),
};

/** Every reward and price of the tables that has no name. */
export function unreadableRewards(): string[] {
  const found: string[] = [];
  for (const handle of BaseLO.handles.values()) {
    for (const row of rowsOf(handle)) {
      for (const field of unreadableFields(row)) {
        found.push(`【奖励检查】奖励读不到--表名:${handle.sheetName},字段${field},ID:${(row as { id?: unknown }).id}`);
      }
    }
  }
  return found;
}

function rowsOf(handle: BaseLO): readonly object[] {
  try {
    return LOMgr.ins.getAll(handle) ?? [];
  } catch (error) {
    App.log.warn(`${handle.sheetName}读取失败`, error);
    return [];
  }
}

function unreadableFields(row: object): string[] {
  const found: string[] = [];
  for (const [field, value] of Object.entries(row)) {
    if (value instanceof BaseSO && !hasName(value.parser)) found.push(field);
    if (value instanceof BaseSOs) for (const { parser } of value.list) if (!hasName(parser)) found.push(field);
  }
  return found;
}

function hasName(parser: BaseRewardParser | undefined): boolean {
  try {
    return !!parser?.getName();
  } catch {
    return false;
  }
}

/** The text holds one id, or several in the form "camp:id", joined by commas. */
function effectIdsOf(text: string): string[] {
  return text
    .split(',')
    .map((part) => part.slice(part.indexOf(':') + 1))
    .filter(Boolean);
}

function lacksAction(skill: SkillEditorSkillCfg): boolean {
  if (!skill.skillId.includes('_') || WITHOUT_ACTION.some((word) => skill.skillId.includes(word))) return false;
  return !skill.action.includes('skill_');
}

function report(lines: readonly string[]): void {
  if (!lines.length) {
    App.tips.toast('没有问题');
    return;
  }
  const text = lines.map((line) => `${line}\n`).join('');
  App.log.warn(text);
  void Fs.copyString(text);
  App.tips.toast(`${lines.length}个问题，见日志`);
}
