/** The vat: from the upper edge to its rim, and the room for the wine below that. */
export const VAT = { w: 300, h: 544, rim: 32, inner: { w: 264, h: 460 } } as const;
