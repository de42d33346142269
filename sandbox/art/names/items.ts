import { EQUIP_SLOTS } from '#sandbox/tables/gear/equipSlots';

export default {
  // Gear that is not known yet, by its slot.
  ...Object.fromEntries(EQUIP_SLOTS.map(({ icon }, index) => [`Equip_${index + 1}`, icon])),
  // Marks on reward cells: a fragment, something new.
  img_ck_spicon: 'big_seal_碎',
  img_common_x02: 'tiny_seal_新',
};
