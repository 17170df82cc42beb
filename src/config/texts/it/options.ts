/*
 * Holds the Italian texts of the 'options' namespace, with keys matching the English ones;
 * `satisfies` checks them at compile time without widening the type of the exported object.
 */
import type { TranslationOf } from '../bundle';
import type { options as english } from '../en/options';

export const options = {
  done: 'Fatto',
  eventDetails: 'Dettagli Evento',
  metrics: 'Metriche',
  selectAll: 'Seleziona Tutto',
  selectExpiry: 'Seleziona Scadenza',
  settlementPrices: 'Prezzi di Regolamento',
  sort: 'Ordina',
  strategyBuilder: 'Costruttore di Strategie',
  tableSettings: 'Impostazioni Tabella',
  timeToExpiry: 'Tempo alla Scadenza',
} satisfies TranslationOf<typeof english>;
