// Offered to servers, data and hosts: nothing in the game calls it.

const ROW_LENGTH = 5;

export interface SideBarRows<T> {
  outList: T[];
  inList: T[];
  overflow: T[];
}

/** Distributes buttons among the rows of the side bar, so that no row has a gap while another is too full. */
export function sideBarRows<T>(alwaysShown: readonly T[], onDemand: readonly T[]): SideBarRows<T> {
  const outList = alwaysShown.slice(0, ROW_LENGTH);
  const inList = onDemand.slice(0, ROW_LENGTH);
  const overflow = [...onDemand.slice(ROW_LENGTH), ...alwaysShown.slice(ROW_LENGTH)];
  while (outList.length < ROW_LENGTH && overflow.length > 0) outList.push(...overflow.splice(-1));
  outList.push(...inList.splice(0, ROW_LENGTH - outList.length));
  while (inList.length < ROW_LENGTH && overflow.length > 0) inList.push(...overflow.splice(-1));
  if (outList.length === ROW_LENGTH && overflow.length === 0) overflow.push(...inList.splice(-1));
  return { outList, inList, overflow };
}
