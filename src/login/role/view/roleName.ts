import { App } from '#framework/App';
import { WordFilter } from '#framework/words/WordFilter';

/** Whether a role may have this name. If not, the player is told why. */
export async function isRoleNameAllowed(name: string): Promise<boolean> {
  let refusal = '';
  if (await WordFilter.isForbidden(name)) refusal = '名字包含敏感词汇';
  else if (!name) refusal = '名称不能为空';
  if (refusal) App.tips.toast(refusal);
  return !refusal;
}

/** Puts the proposed name into the field, unless the player has typed one meanwhile. */
export async function takeProposal(field: { text: string }, proposal: Promise<string>): Promise<void> {
  const before = field.text;
  const name = await proposal;
  if (name && field.text === before) field.text = name;
}
