// Offered to servers, data and hosts: nothing in the game calls it.

/**
 * What becomes of text and box when they differ in size. NONE: the box takes the size of the text. CLAMP:
 * letters are cut at the edges. ELLIPSIS: the text ends in three full stops. SHRINK: smaller letters.
 * RESIZE_HEIGHT: wrapped at the width, the box takes the height of the text.
 */
export const SdfOverflow = { NONE: 0, CLAMP: 1, ELLIPSIS: 2, SHRINK: 3, RESIZE_HEIGHT: 4 } as const;
export type SdfOverflowValue = (typeof SdfOverflow)[keyof typeof SdfOverflow];

export type SdfHorizontalAlign = 'LEFT' | 'CENTER' | 'RIGHT';
export type SdfVerticalAlign = 'TOP' | 'CENTER' | 'BOTTOM';
