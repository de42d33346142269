/** The values for a template's markers, by their keys; each is one value or a list. */
export type PostValues = Record<string, unknown>;

/** A notice as the server pushes it. */
export interface Notice {
  id: number;
  content?: PostValues | null;
  /** Shown in place of the row's template. */
  contentTxt?: string | null;
  channel?: number;
}

/** The row of `PostLO` for notices that bring their own text. */
export const FREE_TEXT_ID = -1;
