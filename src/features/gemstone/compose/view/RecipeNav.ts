import { component } from '#engine/scene/ClassRegistry';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { type GemLevel, levelsOf } from '../../model/gemRows';
import { type RecipeEntry, RecipeTab } from './RecipeTab';

const RecipeNavH = bind(CBaseView, { tabList: list(() => RecipeTab, { gap: 0 }) }, { w: 160, h: 560 });

/** The kinds of gems below one another, and under the open one its levels. */
@component('RecipeNav')
export class RecipeNav extends RecipeNavH {
  onKind: (kindId: number) => void = () => {};
  onLevel: (level: GemLevel) => void = () => {};

  override onInit(): void {
    this.tabList.selectHandler = (index) => {
      const { kindId, level } = this.tabList.getItem(index);
      if (level) this.onLevel(level);
      else this.onKind(kindId);
    };
  }

  updateNav(target: GemLevel, openKindId: number | undefined): void {
    this.tabList.array = GemstoneConfigLO.getAll().flatMap(({ id: kindId, gemName }): RecipeEntry[] => {
      const levels = levelsOf(kindId).map((level) => ({
        kindId,
        level,
        text: this.levelText(level.level),
        isSelected: level === target,
        isRed: this.getRedState(level),
      }));
      const isOpen = kindId === openKindId;
      const kind = { kindId, text: gemName, isSelected: isOpen, isRed: levels.some(({ isRed }) => isRed) };
      return levels.length > 0 ? [kind, ...(isOpen ? levels : [])] : [];
    });
  }

  /** Scrolls to a kind, with the one before it still in sight. */
  scrollToKind(id: number): void {
    this.tabList.scrollTo(Math.max(0, this.tabList.array.findIndex(({ kindId }: RecipeEntry) => kindId === id) - 1));
  }

  protected levelText(level: number): string {
    return `${level}级`;
  }

  protected getRedState(_recipe: GemLevel): boolean {
    return false;
  }
}
