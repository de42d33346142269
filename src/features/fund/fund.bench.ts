import { figure } from '#test/bench/figure';
import { holdFunds } from '#test/holdFunds';
import { FundModule } from './FundModule';

figure('the dots of 15 funds of 50 levels, with nothing to draw', { budget: 1 }, () => {
  const content = (id: number) => {
    const drawn = Array.from({ length: 25 }, (_, index) => id * 100 + index + 1);
    return { chargeStatus: true, frees: drawn, charges: drawn };
  };
  holdFunds({ funds: 15, levels: 50, day: 25, content });
  return () => FundModule.ins.updateRegistRedPoint();
});
