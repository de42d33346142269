import { component } from '#engine/scene/ClassRegistry';
import { attrLines } from '#model/tips/attrLines';
import { LevelRow } from '#model/tips/levels/LevelRow';
import { skillTexts } from '#model/tips/skillText';
import { createView } from '#ui/layout/bind';
import type { CampLevelRow } from '../../model/rows/rowTypes';
import {
  MartialArtsCampBannerPreviewItem,
  MartialArtsCampCardPreviewItem,
  MartialArtsCampNamePreviewItem,
} from './campPreviews';

/** What a level may be the first to bring, with the view that shows it. */
const PREVIEWS = [
  ['isSpine', MartialArtsCampCardPreviewItem],
  ['isNameSpine', MartialArtsCampNamePreviewItem],
  ['isBanner', MartialArtsCampBannerPreviewItem],
] as const;

type PreviewClass = (typeof PREVIEWS)[number][1];
type Preview = InstanceType<PreviewClass>;

/** One level of a camp. The first level that brings a new look shows it. */
@component('MartialArtsGoodOrEvilDetialItem')
export class MartialArtsGoodOrEvilDetialItem extends LevelRow {
  declare dataSource: CampLevelRow | undefined;
  private readonly previews = new Map<PreviewClass, Preview>();

  setData(current: CampLevelRow | undefined, before: CampLevelRow | undefined, onlyId: number, isLast: boolean): void {
    const level = this.dataSource;
    if (!level) return;
    const isReached = current !== undefined && current.level >= level.level;
    const skills = skillTexts(level.skillTag2Lv);
    const bonuses = attrLines(level, isReached ? '#D7D1BB' : '#878C91', isReached ? '#4abf33' : '#878C91');
    const texts = [skills && this.colored(skills, isReached, '#D7D1BB'), bonuses];
    this.showPreview(level, before, onlyId, isReached);
    this.showRow(`等级${level.level}`, texts.filter(Boolean).join('\n'), isReached, isLast);
  }

  private showPreview(level: CampLevelRow, before: CampLevelRow | undefined, onlyId: number, isReached: boolean): void {
    const [, wanted] = PREVIEWS.find(([flag]) => level[flag] && !before?.[flag]) ?? [];
    const preview = wanted && this.previewOf(wanted);
    for (const each of this.previews.values()) each.visible = each === preview;
    this.comtentBox.visible = preview !== undefined;
    if (!preview) return;
    this.comtentBox.size(preview.w, preview.h);
    preview.setData(level, onlyId, isReached);
  }

  private previewOf(cls: PreviewClass): Preview {
    const known = this.previews.get(cls);
    if (known) return known;
    const preview = createView<Preview>(cls);
    this.comtentBox.addChildLast(preview);
    this.previews.set(cls, preview);
    return preview;
  }
}
