import { SuperPetSkillConfigLO } from '#tables/superPet/SuperPetSkillConfigLO';
import { SuperPetSkillLevelBookAssortConfigLO } from '#tables/superPet/SuperPetSkillLevelBookAssortConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { skillLevelRow } from '../model/rows';
import type { SuperPetSkillVoData } from '../model/SuperPetSkillVoData';
import type { SkillRecord } from '../records';
import { SuperPetSkillSlotState } from '../superPetTypes';
import { MIDDLE, selectFrame } from './pieces';

const SuperPetSkillTileH = bind(
  CBaseView,
  {
    bgImg: image('', { ...MIDDLE, w: 84, h: 84 }),
    iconImg: image('', { ...MIDDLE, w: 72, h: 72 }),
    selectImg: selectFrame(96),
    activeImg: image('badge_主', { x: -30, y: 30, w: 36, h: 36, visible: false }),
    levelTF: label('', { x: 36, y: -26, size: TypeSize.small, align: 'right', ...ON_PICTURE }),
  },
  { w: 84, h: 84 },
);

/** Base of the skill cells: the icon on the colour of its book, and its level. */
export class SuperPetSkillTile extends SuperPetSkillTileH {
  /** Without a skill the tile is plain and empty. */
  protected showSkill(skill: SkillRecord | undefined): void {
    const { skillId, skillLevel = 0 } = skill ?? {};
    const row = skillId ? SuperPetSkillConfigLO.get(skillId) : undefined;
    const assort = SuperPetSkillLevelBookAssortConfigLO.get(skillLevelRow(skillId, skillLevel)?.assortId ?? 0);
    this.bgImg.skin = `img_common_pzk0${assort?.quality ?? 0}`;
    this.iconImg.visible = this.levelTF.visible = !!skillId;
    this.iconImg.skin = row?.skillIcon ?? '';
    this.activeImg.visible = row?.active ?? false;
    this.levelTF.text = `${skillLevel}级`;
  }
}

export function slotStateOf(slot: SuperPetSkillVoData | undefined): SuperPetSkillSlotState {
  if (!slot) return SuperPetSkillSlotState.UNLOCK;
  return slot.hasSkill ? SuperPetSkillSlotState.LEARN : SuperPetSkillSlotState.UNLEARN;
}
