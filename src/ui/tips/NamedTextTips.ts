import { CBaseView } from '../base/CBaseView';
import { bind, fitView } from '../layout/bind';
import { tipsText, tipsTitle } from './pieces';

const NamedTextTipsH = bind(
  CBaseView,
  { nameTF: tipsTitle(), descHtml: tipsText({ w: 352 }) },
  { frame: 'tips', w: 400, gap: 8 },
);

/** Tips with a name and a text. A tap anywhere closes them. */
export class NamedTextTips extends NamedTextTipsH {
  override autodestroy = false;
  readonly isClickSelfClose = true;

  protected show(name: string, text: string): void {
    this.nameTF.text = name;
    this.nameTF.node.visible = name !== '';
    this.descHtml.text = text;
    fitView(this.node);
  }
}
