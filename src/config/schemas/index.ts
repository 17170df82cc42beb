/** Form and order checks, with the error type by which callers know a failed one. For other rooms. */
export { ZodError } from 'zod';
export {
  linkAccountSchemaValidation,
  loginSchemaValidation,
  registrationSchemaValidation,
} from './accountForms';
export { isEmailValid, isMobileNumberValid } from './contactDetails';
export {
  limitOrderSchema,
  marketOrderSchema,
  stopLimitOrderSchema,
  stopMarketOrderSchema,
  takeProfitLimitOrderSchema,
  takeProfitMarketOrderSchema,
  trailStopOrderSchema,
} from './orderForms';
export { limitOrderParamsSchema, marketOrderParamsSchema } from './orderParams';
export { isNegative, isPositive } from './signs';
