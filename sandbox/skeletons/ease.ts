/** How a figure moves from one pose to the next. A strike begins slowly and ends at full speed. */
export type MoveEase = 'soft' | 'strike' | 'settle' | 'even' | 'jump';

export function easeMove(share: number, ease: MoveEase): number {
  switch (ease) {
    case 'soft':
      return share * share * (3 - 2 * share);
    case 'strike':
      return share ** 3;
    case 'settle':
      return 1 - (1 - share) ** 3;
    case 'even':
      return share;
    case 'jump':
      return share < 1 ? 0 : 1;
  }
}
