import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { tipsText } from '#ui/tips/pieces';
import { type Thing, ThingHead } from './ThingHead';

const ThingTipsH = bind(
  CBaseView,
  { headView: view(() => ThingHead), descHtml: tipsText({ w: 440 }) },
  { frame: 'tips', w: 496, pad: [24, 24, 32, 24] },
);

/** Base of tips that show a thing, and below it what the thing does. A tap anywhere closes them. */
export class ThingTips extends ThingTipsH {
  override autodestroy = false;
  readonly isClickSelfClose = true;

  protected show(thing: Thing, text: string): void {
    this.headView.setData(thing);
    this.descHtml.text = text;
    this.descHtml.visible = text !== '';
    fitView(this.node);
  }
}
