/** Rupees per US dollar while the exchange's settings tell no rate. */
export const USD_TO_INR_CONVERSION_FALLBACK = 85;
