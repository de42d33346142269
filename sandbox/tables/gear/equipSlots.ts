/** The slots of gear, in their order. */
export const EQUIP_SLOTS = [
  { name: '长剑', icon: 'sword' },
  { name: '衣袍', icon: 'armor' },
  { name: '束冠', icon: 'helm' },
  { name: '长靴', icon: 'boot' },
  { name: '腰带', icon: 'belt' },
  { name: '指环', icon: 'ring' },
] as const;
