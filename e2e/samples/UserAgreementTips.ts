import { UserAgreementTips, UserAgreementType } from '#login/account/view/UserAgreementTips';
import type { Sample } from '../Sample';

export const sample: Sample = () => UserAgreementTips.openUI(UserAgreementType.USER_XIEYI);
