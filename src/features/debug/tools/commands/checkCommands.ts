import { pageGlobals } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { TextCheckScene, WordFilter } from '#framework/words/WordFilter';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { RedPoint } from '#ui/frames/RedPoint';
import { LayerType } from '#ui/layers/LayerType';
import { ConfirmWin } from '#ui/windows/ConfirmWin';

const RICH_TEXT = "恭喜你获<img src='normal_10024' height=35 width=35 align=bottom/>6个";

/** Returns the texts that players may not use. */
async function forbiddenOf(texts: readonly string[]): Promise<string[]> {
  const results = await Promise.all(texts.map((text) => WordFilter.isForbidden(text, TextCheckScene.info)));
  return texts.filter((_, index) => results[index]);
}

/** Red points, words and texts. */
export const checkCommands = {
  che(): void {
    App.log.log(RedPoint.checkAllLight());
    App.tips.toast('红点报告见日志');
  },
  checkRedPoint(uiId: string): void {
    const found = RedPoint.checkOneLight(UiSettingLO.get(uiId));
    App.log.log(found);
    App.tips.toast(found ? '红点报告见日志' : `没有功能${uiId}`);
  },
  richTextTest: (text: string) => App.tips.toast(text || RICH_TEXT),

  /** To see what becomes of a script error. */
  clickError(): void {
    (pageGlobals['错误测试函数'] as () => void)();
  },

  async checkisForbidden(text: string): Promise<void> {
    const words = text.split(/\s+/).filter(Boolean);
    const forbidden = await forbiddenOf(words);
    const found = forbidden.length ? `${forbidden.map((word) => `${word}  `).join('')} 含有敏感词` : '没有敏感词';
    ConfirmWin.openTips(found, null, LayerType.TOP);
    App.log.log(found);
  },

  async checkFo(text: string): Promise<void> {
    const lines = await forbiddenOf(text.split(/\r?\n/));
    const found = lines.map((line) => `${WordFilter.replace(line)}->${line}\n`).join('');
    if (found) ConfirmWin.openTips(`非法字符：${found}`, null, LayerType.TOP);
    else App.tips.toast('没有敏感词');
    App.log.log(found);
  },
};
