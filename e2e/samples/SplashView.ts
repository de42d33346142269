import { SplashView } from '#login/flow/view/SplashView';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

export const sample: Sample = ({ root }) => {
  root.addChildLast(createView(SplashView));
};
