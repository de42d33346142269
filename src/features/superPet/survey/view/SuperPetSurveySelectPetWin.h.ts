import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, list, row, title, view } from '#ui/layout/pieces';
import { SuperPetSkillRow } from '../../cell/SuperPetSkillRow';
import { SuperPetStage } from '../../cell/SuperPetStage';
import { SuperPetSurveySelectPetItem } from '../../cell/SuperPetSurveySelectPetItem';

export const SuperPetSurveySelectPetWinH = bind(CBaseWin, {
  titleTF: title('选择灵宠'),
  stage: view(() => SuperPetStage),
  infoBox: row(
    { live: true, h: 40, gap: 8 },
    {
      petLevelTF: label('', { size: TypeSize.large, w: 112 }),
      breedingTF: label('', { color: Look.fadedInk }),
      breedingNumTF: label('', { color: Look.jade }),
    },
  ),
  skillBox: view(() => SuperPetSkillRow, { scale: 560 / 640 }),
  petList: list(() => SuperPetSurveySelectPetItem, { grid: true, h: 376 }),
  sureBtn: button('确定', { main: true }),
});
