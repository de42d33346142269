/** The player whom the whole game is measured with: a veteran with 1,000 cards, 500 items and over 60 activities. */
export const HOARDER = ['veteran', 'hoarder'];
