import { EquipModule } from '#features/equip/EquipModule';
import { EquipAttrDescItem } from '#features/equip/forge/EquipAttrDescItem';
import { EquipAttrChangeItem } from '#features/equip/refine/EquipAttrChangeItem';
import { EquipRefineItem } from '#features/equip/refine/EquipRefineItem';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { Sample } from '../Sample';

const Pieces = bind(
  CBaseView,
  {
    slot: view(() => EquipRefineItem),
    raised: view(() => EquipAttrChangeItem),
    coming: view(() => EquipAttrChangeItem),
    forged: view(() => EquipAttrDescItem),
  },
  { frame: 'card', w: 560 },
);

/** The cell and the rows of refining and forging gear, which are closed. */
export const sample: Sample = async ({ root, login }) => {
  await login();
  const pieces = createView(Pieces);
  const attack = { type: 'ATTACK', value: 464, addValue: 510 };
  root.addChildLast(pieces);
  for (const row of EquipModule.ins.equipTypeLose.slice(0, 1)) pieces.slot.setData(row);
  pieces.raised.dataSource = attack;
  pieces.raised.show(true);
  pieces.coming.setData(undefined, true);
  pieces.forged.setData(attack, []);
};
