/** What a player can wear, by the names that `hasRole` takes. */
export const DressKind = {
  ICON: 'icon',
  TITLE: 'title',
  OUTLINE: 'outLine',
  BUBBLE: 'bubble',
  ROLE: 'role',
} as const;
export type DressKind = (typeof DressKind)[keyof typeof DressKind];
