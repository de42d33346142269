import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { PostMsg } from './PostMsg';

export function register(): void {
  EnterGameSteps.fill({ createNoticeBanner: PostMsg.init });
}
