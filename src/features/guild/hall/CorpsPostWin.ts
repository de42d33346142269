import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { TextCheckScene, WordFilter } from '#framework/words/WordFilter';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, editBox, title } from '#ui/layout/pieces';
import { CorpsModule } from '../CorpsModule';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { closeWithGuild } from '../closeWithGuild';

const CorpsPostWinH = bind(CBaseWin, {
  titleTF: title('帮派宣言'),
  postInput: editBox('写给天下英雄看', { kind: 'multiline', w: 520, h: 240, maxLength: 60 }),
  sureBtn: button('确定', { main: true }),
});

/** Writes what the guild says of itself. */
@component('CorpsPostWin')
export class CorpsPostWin extends CorpsPostWinH {
  override regView(): void {
    closeWithGuild(this);
  }

  override onShow(): void {
    this.postInput.text = CorpsModule.ins.corpsVo?.post ?? '';
    this.addClick(this.sureBtn, this.save);
  }

  private async save(): Promise<void> {
    const post = this.postInput.text;
    const words = StringUtil.repBlank(post);
    if (post === (CorpsModule.ins.corpsVo?.post ?? '')) this.closeSelf();
    else if (await WordFilter.isForbidden(words, TextCheckScene.social)) App.tips.toast('宣言包含敏感字符,请修改！');
    else if (!StringUtil.isXMLString(words)) App.tips.toast('宣言包含敏感词汇，请修改！');
    else {
      CorpsNetCmd.ins.setCorpsPost(post);
      this.closeSelf();
    }
  }
}
