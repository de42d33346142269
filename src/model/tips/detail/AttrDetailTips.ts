import { component } from '#engine/scene/ClassRegistry';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { row } from '#ui/layout/pieces';
import { tipsLabel, tipsText, tipsTitle } from '#ui/tips/pieces';
import { AttributeMgr } from '../../attribute/AttributeMgr';

const AttrDetailTipsH = bind(
  CBaseView,
  {
    nameRow: row({ live: true, gap: 16 }, { nameTF: tipsTitle(), valueTF: tipsLabel('', { size: 28 }) }),
    descHtml: tipsText({ w: 320 }),
  },
  { frame: 'tips', w: 368, gap: 8 },
);

/** Tips about what an attribute does and how much of it the player has. */
@component('AttrDetailTips')
export class AttrDetailTips extends AttrDetailTipsH {
  override autodestroy = false;
  readonly isClickSelfClose = true;

  /** The explanation is the help text with the key `<type>_ATTR`. */
  setData(type: string): void {
    const [name, value] = AttributeMgr.getAlterTrans({ type, value: AttributeMgr.ins.getValue(type) });
    const text = HelpConfigLO.get(`${type}_ATTR`)?.content ?? '';
    this.nameTF.text = name ?? '';
    this.valueTF.text = value ?? '';
    this.descHtml.text = text;
    this.descHtml.visible = text !== '';
    fitView(this.node);
  }
}
