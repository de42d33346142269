import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { skillText } from '#model/tips/skillText';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { SkillConditionConfigLO } from '#tables/battle/SkillConditionConfigLO';
import type { ConfigDict } from '#tables/core/ConfigDict';
import { DartsPresetConfigLO } from '#tables/darts/DartsPresetConfigLO';
import type { LevelRow, SkillRow } from './rows';

/** The title images of the qualities 5 and 6 are swapped in the art. */
const STYLES = [
  { nameStroke: '#88D1FF', titleImg: 'img_aq_biaoti_00', titleStroke: '#88D1FF', spine: 'liu' },
  { nameStroke: '#326AA9', titleImg: 'img_aq_biaoti_01', titleStroke: '#30529F', spine: 'lan' },
  { nameStroke: '#7832A9', titleImg: 'img_aq_biaoti_02', titleStroke: '#7C309F', spine: 'zi' },
  { nameStroke: '#A96232', titleImg: 'img_aq_biaoti_03', titleStroke: '#9F5530', spine: 'cheng' },
  { nameStroke: '#E74F76', titleImg: 'img_aq_biaoti_05', titleStroke: '#9F305F', spine: 'hong' },
  { nameStroke: '#A98E32', titleImg: 'img_aq_biaoti_04', titleStroke: '#9F6C30', spine: 'jin' },
];
const PLAIN = { nameStroke: '#326AA9', titleImg: 'img_aq_biaoti_01', titleStroke: '#30529F', spine: 'liu' };

/** Above the error of a table's 32-bit fractions, in percent. */
const NOISE = 1e-4;

/** What a weapon does at one level. */
export interface LevelTexts {
  skill: SkillRow | undefined;
  desc: string;
  /** Nothing when the skill has no part in battle. */
  cooldownSeconds: number | undefined;
  attrs: string[];
}

/** How hidden weapons are worded and coloured. */
export class DartsHelper {
  static getSkill(skillTargetLevel: ConfigDict<number> | undefined): SkillRow | undefined {
    const tag = skillTargetLevel?.keys[0];
    if (tag === undefined) return undefined;
    return moduleSkill(tag, skillTargetLevel?.values[0]);
  }

  static getLevelTexts(levelRow: LevelRow | undefined): LevelTexts {
    const skill = DartsHelper.getSkill(levelRow?.skillTargetLevel);
    const battleSkill = HSkillConfigLO.get(skill?.skillIds?.[0] ?? '');
    return {
      skill,
      desc: skill ? skillText(skill) : '',
      cooldownSeconds: battleSkill && battleSkill.cd / 1000,
      attrs: AttributeMgr.getAttrStr(levelRow?.fixedValue ?? []),
    };
  }

  /** How often the weapon strikes once its moment has come; empty when a row is missing. */
  static getHitRateStr(levelRow: LevelRow | undefined, presetId: number): string {
    const condition = SkillConditionConfigLO.get(DartsPresetConfigLO.get(presetId)?.skillConditionId ?? '');
    return levelRow && condition ? DartsHelper.wholePercent(levelRow.skillConditionRate * condition.pro) : '';
  }

  /** Rounded down. */
  static wholePercent(fraction: number): string {
    return `${Math.floor(100 * fraction + NOISE)}%`;
  }

  static getNameStroke(quality: number): string {
    return styleOf(quality).nameStroke;
  }

  static getTitleImg(quality: number): string {
    return styleOf(quality).titleImg;
  }

  static getTitleStroke(quality: number): string {
    return styleOf(quality).titleStroke;
  }

  static getSpineUrl(quality: number): string {
    return styleOf(quality).spine;
  }
}

function styleOf(quality: number) {
  return STYLES[quality - 1] ?? PLAIN;
}
