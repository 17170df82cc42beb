export { vendorReporting as crashReporting } from './vendorReporting';
