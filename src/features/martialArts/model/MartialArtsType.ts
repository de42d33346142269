/** The ids of `MartialArtsTypeConfigLO`. */
export enum MartialArtsType {
  ZHANG_QUAN = 'ZHANG_QUAN',
  QUN_GUN = 'QUN_GUN',
  JIAN = 'JIAN',
  DAO = 'DAO',
  GUANG = 'GUANG',
  /** The great arts; each fights as one of the other types. */
  AN = 'AN',
  QING_GONG = 'QING_GONG',
  XIN_FA = 'XIN_FA',
}

/** Filters beside the types: every card, and the cards of all assist types. */
export const ALL = 'ALL';
export const SPECIAL = 'SPECIAL';

export function isAssistType(type: string): boolean {
  return type === MartialArtsType.QING_GONG || type === MartialArtsType.XIN_FA;
}

/** The filter under which the overview shows a type. */
export function overviewKeyOf(type: string): string {
  return isAssistType(type) ? SPECIAL : type;
}
