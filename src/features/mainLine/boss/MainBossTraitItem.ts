import { component } from '#engine/scene/ClassRegistry';
import type { TableRow } from '#tables/core/TableRow';
import { SpecialSkillConfigLO } from '#tables/hang/SpecialSkillConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

export type BossTrait = TableRow<typeof SpecialSkillConfigLO>;

/** `y` is the item's own; `isShown` says whether the trait's tip is to open or to close. */
type TraitHandler = (y: number, isShown: boolean, trait: BossTrait) => void;

const MainBossTraitItemH = bind(
  CBaseView,
  {
    traitQualityImg: image('', { x: 0, y: 0, w: 176, h: 56, stretch: true }),
    traitNameTF: label('', { x: 0, y: 0, w: 128, color: Look.paper }),
  },
  { w: 176, h: 72 },
);

/** One trait of a boss. Taps open and close its tip in turn. */
@component('MainBossTraitItem')
export class MainBossTraitItem extends MainBossTraitItemH {
  private trait: BossTrait | undefined;
  private handler: TraitHandler | undefined;
  private isShown = true;

  override onInit(): void {
    this.addClick(this, this.toggleTip);
  }

  setData(specialSkillId: number, handler: TraitHandler): void {
    this.trait = SpecialSkillConfigLO.get(specialSkillId);
    this.handler = handler;
    this.isShown = true;
    this.traitNameTF.text = this.trait?.name ?? '';
    this.traitQualityImg.skin = this.trait?.specialSkillIcon ?? '';
  }

  private toggleTip(): void {
    if (this.trait) this.handler?.(this.y, this.isShown, this.trait);
    this.isShown = !this.isShown;
  }
}
