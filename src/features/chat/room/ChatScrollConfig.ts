// Offered to servers, data and hosts: nothing in the game calls it.

/** The measures of the chat room's list. */
export const ChatScrollConfig = {
  /** The room between two lines. */
  SPACEING_Y: 16,
  /** How far a line may leave the view before it is recycled; also the step of `scrollBy`. */
  MAX_OUT_OFFSET: 100,
  /** Units in a second. */
  MIN_STOP_SPEED: 20,
  /** What is left of a fling's speed after a frame. */
  FRICTION: 0.95,
} as const;

/** "next" leads up to older chats, "prev" down to newer ones. */
export type ChatDirection = 'next' | 'prev';
