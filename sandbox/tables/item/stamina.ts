/** The way to buy a kind of stamina that is sold for itself, with a `costItem`. */
export const wayToBuy = (code: number) => ({ type: `VITALITY_BUY,${code}`, actionName: '购买' });
