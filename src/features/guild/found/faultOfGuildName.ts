import { StringUtil } from '#framework/StringUtil';
import { TextCheckScene, WordFilter } from '#framework/words/WordFilter';

const LONGEST = 12;

/** What is wrong with a guild's name, in the words of the toast. Blanks don't count, but are kept. */
export async function faultOfGuildName(name: string, isFounding: boolean): Promise<string | undefined> {
  const letters = StringUtil.repBlank(name);
  if (!letters) return '请输入帮派名字';
  if (widthOf(name) > LONGEST) return '名字太长，请控制在6个字以内';
  if (StringUtil.containsEmoji(name)) return '不支持emoji表情，请修改!';
  if (/[<>]/.test(name)) return '帮派名包含敏感词汇,请修改！';
  if (await WordFilter.isForbidden(letters, TextCheckScene.info)) {
    return isFounding ? '帮派名存在敏感词汇' : '帮派名称存在敏感词汇';
  }
  // A guild that is renamed may bear more signs than a new one.
  return isFounding && StringUtil.checkValidName(letters) !== 0 ? '帮派名不合法' : undefined;
}

/** A Chinese character, and "^", takes two places. */
function widthOf(name: string): number {
  return StringUtil.getSize(name) + name.split('^').length - 1;
}
