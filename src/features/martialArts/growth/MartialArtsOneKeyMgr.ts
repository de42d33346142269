import { SingletonM } from '#framework/decorators';

/** The rules of raising, decomposing and rolling back many cards at once. */
@SingletonM
export class MartialArtsOneKeyMgr {
  declare static readonly ins: MartialArtsOneKeyMgr;

  /** The highest star that can be rolled back. */
  maxBackStar(): number {
    return 0;
  }

  newOneKeyUpEnterStarRed(): boolean {
    return false;
  }

  resetUpStarData(): void {}
}
