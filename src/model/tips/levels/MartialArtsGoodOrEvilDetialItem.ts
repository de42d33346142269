import { ClassRegistry, component } from '#engine/scene/ClassRegistry';
import type { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import type { CBaseView } from '#ui/base/CBaseView';
import { createView } from '#ui/layout/bind';
import { attrLines } from '../attrLines';
import { LevelRow } from './LevelRow';
import { skillTexts } from './skillText';

type CampLevel = NonNullable<ReturnType<typeof MartialArtsCampLevelConfigLO.get>>;

interface Preview extends CBaseView {
  setData(level: CampLevel, onlyId: number, isReached: boolean): void;
}

/** What a level may be the first to bring, with the view that shows it; the views belong to the martial arts. */
const PREVIEWS = [
  ['isSpine', 'MartialArtsCampCardPreviewItem'],
  ['isNameSpine', 'MartialArtsCampNamePreviewItem'],
  ['isBanner', 'MartialArtsCampBannerPreviewItem'],
] as const;

/** One level of a camp. The first level that brings a new look shows it. */
@component('MartialArtsGoodOrEvilDetialItem')
export class MartialArtsGoodOrEvilDetialItem extends LevelRow {
  declare dataSource: CampLevel | undefined;
  private readonly previews = new Map<string, Preview>();

  setData(current: CampLevel | undefined, before: CampLevel | undefined, onlyId: number, isLast: boolean): void {
    const level = this.dataSource;
    if (!level) return;
    const isReached = current !== undefined && current.level >= level.level;
    const skills = skillTexts(level.skillTag2Lv);
    const bonuses = attrLines(level, isReached ? '#D7D1BB' : '#878C91', isReached ? '#4abf33' : '#878C91');
    const texts = [skills && this.colored(skills, isReached, '#D7D1BB'), bonuses];
    this.showPreview(level, before, onlyId, isReached);
    this.showRow(`等级${level.level}`, texts.filter(Boolean).join('\n'), isReached, isLast);
  }

  private showPreview(level: CampLevel, before: CampLevel | undefined, onlyId: number, isReached: boolean): void {
    const [, wanted] = PREVIEWS.find(([flag]) => level[flag] && !before?.[flag]) ?? [];
    const preview = wanted && this.previewOf(wanted);
    for (const each of this.previews.values()) each.visible = each === preview;
    this.comtentBox.visible = preview !== undefined;
    if (!preview) return;
    this.comtentBox.size(preview.w, preview.h);
    preview.setData(level, onlyId, isReached);
  }

  private previewOf(name: string): Preview | undefined {
    const known = this.previews.get(name);
    const cls = ClassRegistry.byName(name) as (new () => Preview) | undefined;
    if (known || !cls) return known;
    const preview = createView(cls);
    this.comtentBox.addChildLast(preview);
    this.previews.set(name, preview);
    return preview;
  }
}
