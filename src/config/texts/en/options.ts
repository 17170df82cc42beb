/**
 * Holds the English texts behind keys such as 'options:done', and sets the shape the Italian ones
 * are checked against.
 */
export const options = {
  done: 'Done',
  eventDetails: 'Event Details',
  metrics: 'Metrics',
  selectAll: 'Select All',
  selectExpiry: 'Select Expiry',
  settlementPrices: 'Settlement Prices',
  sort: 'Sort',
  strategyBuilder: 'Strategy Builder',
  tableSettings: 'Table Settings',
  timeToExpiry: 'Time to Expiry',
};
