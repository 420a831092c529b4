import { useAppSelector } from 'src/shared/store/hooks';
import { getIsSocialSignInPreparing } from '../store/authenticationSelectors';
import { Preparing } from './Login/Preparing';
import { LoginProccesingLayout } from './LoginProcessing/LoginProcessingLayout';

/** What the sign-in showed last stays until the first slide has come over it. @shared */
export const BeforeSlides = () =>
  useAppSelector(getIsSocialSignInPreparing) ? <Preparing isThere /> : <LoginProccesingLayout />;
