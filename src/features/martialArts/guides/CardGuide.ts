import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import type { GuidePanel, GuideStepVo, GuideTarget } from '#main/guides/GuideStepVo';
import { MartialArtsSelectMgr } from '../growth/MartialArtsSelectMgr';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { ALL } from '../model/MartialArtsType';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import { MartialArtsEnterScene } from '../view/MartialArtsEnterScene';
import { MartialArtsOverView } from '../view/MartialArtsOverView';
import { MartialArtsUpgradStarScene } from '../view/MartialArtsUpgradStarScene';

export type CardTest = (card: MartialArtsVoData) => unknown;

/** Base of the guides that lead through the hub of the martial arts. */
export class CardGuide extends GuideScript {
  private qualifies: CardTest = () => true;

  /** The guide has something to lead to only if some card qualifies for the tab. */
  protected override canBeDone(): unknown {
    return MartialArtsModule.ins.cards.some(this.qualifies);
  }

  /** Adds two steps that lead to the overview. While one of the panels is open, both count as done. */
  protected toOverview(...panels: GuidePanel[]): GuideStepVo {
    this.bar(UiId.MARTIAL_ARTS_ENTER, [MartialArtsEnterScene, ...panels]);
    return this.tab(MartialArtsEnterScene, UiId.MARTIAL_ARTS_OVERVIEW, panels);
  }

  /**
   * Five steps: to the overview, to the card that `pick` finds there, and to a tab of its scene. A player who has
   * opened a card that doesn't qualify is sent back. `further` are the scenes that may cover the card's.
   */
  protected toCardTab(
    uiId: string,
    pick: (overview: MartialArtsOverView) => GuideTarget,
    qualifies: CardTest,
    ...further: GuidePanel[]
  ): GuideStepVo {
    const panels = [MartialArtsUpgradStarScene, ...further];
    this.toOverview(...panels);
    this.press(
      MartialArtsEnterScene,
      (hub) => {
        const overview = hub.selectedView(MartialArtsOverView);
        // A filter may keep the card out of the list.
        return overview && (pick(overview) ?? overview.getTypeBtn(ALL));
      },
      panels,
    );
    this.tab(MartialArtsUpgradStarScene, uiId, further);
    return this.closeUnless(qualifies);
  }

  /** Sends back a player who has opened a card that doesn't qualify. While none does, no hand shows at all. */
  protected closeUnless(qualifies: CardTest): GuideStepVo {
    this.qualifies = qualifies;
    return this.close(MartialArtsUpgradStarScene, () => {
      const card = MartialArtsSelectMgr.ins.selectMartialArtsVo();
      return !!card && qualifies(card);
    });
  }
}
