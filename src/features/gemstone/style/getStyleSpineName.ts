/** The glow of a card with an active style, in one of its three sizes. */
export const getStyleSpineName = (size: 1 | 2 | 3) => `liupai_liuguang_${size}`;
