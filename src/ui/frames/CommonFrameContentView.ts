import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CommonFrameContentViewH } from './CommonFrameContentView.h';
import { helpIdOf } from './TabData';

/** Titles wider than this get a wider plate. */
const SHORT_TITLE = 110;
const HELP_GAP = 10;

/** The head of a window: title, help, close button and currencies, found by the window's UI id. */
@component('CommonFrameContentView')
export class CommonFrameContentView extends CommonFrameContentViewH {
  uiid = '';

  override onShow(): void {
    for (const title of [this.titleImg, this.titleTF]) this.addListener(title, NodeEvent.SIZE_CHANGED, this.placeHelp);
    if (this.uiid) this.setData(this.uiid);
  }

  /** `name` is shown if the tables have no picture of the title. */
  setData(uiId: string, name?: string): void {
    const row = UiSettingLO.get(uiId);
    const text = name || row?.title.split('|')[0];
    // If the tables don't know a tab and it has no name, the window keeps its title.
    if (row || text) this.setTitle(row?.titlePath.split(',')[0] ?? '', text);
    this.setHelpId(helpIdOf(uiId));
    this.setCurrency(row?.currencyTypes);
  }

  /** Shows a picture as title, or without one the text on the ribbon. */
  setTitle(picture: string, text = ''): void {
    this.titleImg.skin = picture;
    this.titleTF.text = picture ? '' : text;
    this.titleDiImg.visible = !!(picture || text);
    this.placeHelp();
  }

  setHelpId(id: string | undefined): void {
    this.helpBtn.helpId = id;
    this.placeHelp();
  }

  setCurrency(currencyTypes: readonly unknown[] | undefined): void {
    void this.currencyBox.Show(currencyTypes);
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  private placeHelp(): void {
    const { helpBtn: help } = this;
    const title = this.titleTF.text ? this.titleTF : this.titleImg;
    this.titleDiImg.skin = title.w > SHORT_TITLE ? 'img_1ji_btd02' : 'img_1ji_btd01';
    help.x = title.x + title.w * (1 - title.anchor_X) + help.w / 2 + HELP_GAP;
  }
}
