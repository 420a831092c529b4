/** Covers the moment between the opening of a session and the wallet's first screen. */
export { LoginProccesingLayout as PostLoginProcessing } from '../components/LoginProcessing/LoginProcessingLayout';
