import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { bind } from '#ui/layout/bind';
import { label, list } from '#ui/layout/pieces';
import type { Sample } from '../Sample';
import { LetterItem, manyLetters } from './Window';

const LettersViewH = bind(CBaseView, { hintTF: label(''), letterList: list(() => LetterItem) }, { w: 560, h: 400 });

@component('SampleLettersView')
export class LettersView extends LettersViewH {
  onUpdate(count: number): void {
    this.hintTF.text = `共 ${count} 封`;
    this.letterList.array = manyLetters(count);
  }
}

@component('SampleOtherLettersView')
class OtherLettersView extends LettersView {}

@component('SampleTabWin')
class TabWin extends tabbedWindow(960) {
  override onShow(): void {
    this.comView.setData(sampleTabs());
  }
}

export function sampleTabs(): TabData[] {
  return [
    new TabData('BACKPACK', LettersView, [30]),
    new TabData('EMAIL', OtherLettersView, [3]),
    new TabData('FRIEND', OtherLettersView, [4]),
    new TabData('MARTIAL_ARTS_CAMP', OtherLettersView, [5]),
  ];
}

/** A window with tabs. */
export const sample: Sample = async ({ login }) => {
  await login();
  TabWin.openUI();
};
