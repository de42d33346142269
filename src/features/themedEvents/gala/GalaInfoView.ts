import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { StorageTab } from '#main/storage/StorageTab';
import { ActivityBanner, type BannerLook } from '#model/cell/ActivityBanner';
import { HelpConfigLO } from '#tables/main/HelpConfigLO';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, button, column, richText, scroll, view } from '#ui/layout/pieces';
import { EventTab } from '../shared/EventTab';
import { openBanquet } from './wine/ItemWishParser';

const GalaInfoViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    textBox: backed(
      column(
        { grow: true, fill: true, pad: 24 },
        { panel: scroll({}, { descHtml: richText('', { w: 584, align: 'left' }) }) },
      ),
      LookPicture.card,
    ),
    goBtn: button('前往赴宴', { main: true }),
  },
  { w: 640, h: 1000, gap: 16 },
);

/** Tells what there is to do at the banquet. */
@component('GalaInfoView')
export class GalaInfoView extends GalaInfoViewH {
  override onShow(): void {
    this.addClick(this.goBtn, () => StorageBoxMgr.openBox(UiId.GALA, UiId.GALA_MAIN));
  }

  override onSelectShow(uiId: string, look?: BannerLook): void {
    super.onSelectShow(uiId, look);
    this.panel.scrollToTop();
  }

  protected override redraw(): void {
    this.banner.show({ ...this.look, endTime: openBanquet()?.endTime });
    this.descHtml.text = HelpConfigLO.get('GALA_INFO_HELP')?.content ?? '';
  }
}

/** The tab has no activity of its own, and is there while the banquet is open. */
export class GalaInfoTabBtn extends StorageTab {
  override isShow(): boolean {
    return !!openBanquet();
  }
}
