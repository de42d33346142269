import { TextCheckScene, WordFilter } from './WordFilter';

/** Asks whether a name that a player chose may be used. */
export class TextCheckUtil {
  /** `callback` gets the target, the text and whether it may be used. The spelling is shared with its callers. */
  static async checkIsVaild<T>(
    text: string,
    target: T,
    callback: (target: T, text: string, isValid: boolean) => void,
  ): Promise<void> {
    callback(target, text, !(await WordFilter.isForbidden(text, TextCheckScene.info)));
  }
}
