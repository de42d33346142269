import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { backdrop } from '#ui/frames/pieces';
import { image, repeat, view } from '#ui/layout/pieces';
import { EquipSlotItem } from './cells/EquipSlotItem';

/** At both sides of the hero. */
export const GEAR_SLOTS = 8;
const FEET = -76;
const HIGHEST_SLOT = 400;
const SLOT_PITCH = 136;
const SLOT_SIDE = 280;

/** The hero before the round window of their room. Everything counts from its middle, whatever the screen's height. */
export const heroInRoom = () => ({
  roomImg: backdrop('main_room'),
  shadowImg: image('shadow', { x: 0, y: FEET, w: 300, h: 64 }),
  roleModel: view(() => RoleSpineAni, { x: 0, y: FEET, scale: 2.2 }),
});

/** For what the hero wears; place each slot with `besideHero`. */
export const gearSlots = () => repeat(() => EquipSlotItem, { flow: 'box', x: 0, y: 0 });

export function besideHero(slot: EquipSlotItem, index: number): void {
  slot.pos(index % 2 ? SLOT_SIDE : -SLOT_SIDE, HIGHEST_SLOT - Math.floor(index / 2) * SLOT_PITCH);
}
