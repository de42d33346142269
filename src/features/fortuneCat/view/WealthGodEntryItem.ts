import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { countdown, image, label, spine } from '#ui/layout/pieces';
import { CAT_TITLE } from '../catTitle';
import type { FortuneCatParser } from '../FortuneCatParser';
import { WealthGodWin } from './WealthGodWin';

const caption = { x: 0, y: -48, w: 112, size: TypeSize.small, ...ON_PICTURE };

const WealthGodEntryItemH = bind(
  CBaseView,
  {
    effectSpine: spine('', { x: 0, y: 8 }),
    iconImg: image('', { x: 0, y: 8, w: 88, h: 88 }),
    nameTF: label('', caption),
    waitTF: countdown('$1', caption),
    redPoint: redPoint('', { wtop: 0, wright: 8 }),
  },
  { w: 112, h: 120 },
);

/** The button of one cat; while it rests, the caption counts down. */
@component('WealthGodEntryItem')
export class WealthGodEntryItem extends WealthGodEntryItemH {
  private parser: FortuneCatParser | undefined;

  override onShow(): void {
    this.addClick(this, this.open);
  }

  setData(parser: FortuneCatParser): void {
    this.parser = parser;
    const { title: name = '', iconPath = '', effectUrl = '' } = parser.uisettingLo ?? {};
    this.iconImg.skin = iconPath;
    this.nameTF.text = name || CAT_TITLE;
    this.nameTF.visible = !parser.isWait;
    this.waitTF.set(parser.waitTime, () => this.setData(parser));
    this.redPoint.redId = parser.redId ?? '';
    this.redPoint.updateShow();
    this.effectSpine.visible = !!effectUrl;
    if (effectUrl && effectUrl !== this.effectSpine.spineUrl) {
      void this.effectSpine.initByUrl(effectUrl);
      this.effectSpine.playDefault(true);
    }
  }

  private open(): void {
    if (this.parser?.isOpen()) WealthGodWin.openUI(this.parser);
    else App.tips.toast('敬请期待');
  }
}
