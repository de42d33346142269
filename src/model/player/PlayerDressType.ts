/** The kinds of dress, by the names that `hasRole` takes. */
export const PlayerDressType = {
  ICON: 'icon',
  TITLE: 'title',
  OUTLINE: 'outLine',
  BUBBLE: 'bubble',
  ROLE: 'role',
} as const;
export type PlayerDressType = (typeof PlayerDressType)[keyof typeof PlayerDressType];
