import { RedPointId } from '#framework/redPoints/RedPointId';
import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { CostItemComp } from '#model/cell/CostItemComp';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, label, row, view } from '#ui/layout/pieces';
import { PetBuffGrid } from '../../view/PetBuffGrid';
import { PetStageView } from './PetStageView';
import { PetTab } from './PetTab';

const share = () => label('', { w: 124, size: TypeSize.small, color: Look.jade });

export const PetBaseInfoViewH = bind(
  PetTab,
  {
    stageView: view(() => PetStageView),
    attrList: view(() => AttrChangeList, { h: 144 }),
    extendAttrBox: row(
      { gap: 8 },
      {
        extendTF: label('继承主角', { size: TypeSize.small, color: Look.fadedInk }),
        extendHpTF: share(),
        extendAttackTF: share(),
        extendDefendTF: share(),
      },
    ),
    buffContentBox: view(() => PetBuffGrid, { scale: 0.8 }, { showsLocks: true }),
    bottomBox: box(
      { w: 560, h: 128 },
      {
        costBox: view(() => CostItemComp, { x: 0, y: 44 }),
        maxTF: label('已经是最大等级', { x: 0, y: 44, color: Look.fadedInk }),
        previewBtn: button('被动预览', { x: -204, y: -24, w: 152, size: 24 }),
        upBtn: button('升级', { x: 0, y: -24, w: 224, main: true }),
        awakeBtn: button('觉醒', { x: 204, y: -24, w: 152, size: 24 }, { soulRed: redPoint(RedPointId.PET_SOUL_RED) }),
      },
    ),
  },
  { gap: 8 },
);
