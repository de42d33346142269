import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { MartialArtsEnterScene } from '../view/MartialArtsEnterScene';
import { MartialArtsHandbookView } from './view/MartialArtsHandbookView';

/** Leads to the button that activates or raises all entries. */
export class MartialArtsHandbookGuide extends GuideScript {
  override addStepRun(): void {
    this.bar(UiId.MARTIAL_ARTS_ENTER, MartialArtsEnterScene);
    this.tab(MartialArtsEnterScene, UiId.MARTIAL_ARTS_HANDBOOK);
    this.press(MartialArtsEnterScene, (hub) => hub.selectedView(MartialArtsHandbookView)?.getOnekeyBtn());
  }
}
