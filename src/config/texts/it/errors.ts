/*
 * Holds the Italian error messages, grouped by the area that reports them, and has the compiler
 * check them against a type derived from the English ones. A message is reached by its path, as in
 * 'errors:user.invalid_otp', and the caller's values fill its placeholders. A code with no Italian
 * entry shows the English text, and one unknown to both shows the caller's default or the key's
 * path. Both imports are types only, so loading this module does not load the English texts.
 */
import type { TranslationOf } from '../bundle';
import type { errors as english } from '../en/errors';

/**
 * Entries ending in '_plural' serve every count but 1, and the plain name serves 1:
 * 'errors:user.invalid_psw' gives '1 tentativo rimasto' for a count of 1 and '2 tentativi rimasti'
 * for 2. Keep both forms together when rewording. Placeholder names such as {{count}} and
 * {{stopTriggerMethod}} must stay untranslated, because they are matched with the option names
 * callers pass, and an unfilled one is shown to the user with its braces.
 */
export const errors = {
  error: 'Errore',
  countryRequired: 'Seleziona il tuo Paese',
  emailInValid: "L'indirizzo e-mail non è valido",
  emailRequired: "L'e-mail è obbligatoria",
  generalErrorMessage: 'Qualcosa è andato storto',
  generalErrorMessageAlt:
    "Si è verificato un problema nell'elaborazione della richiesta. Riprova tra qualche minuto.",
  acceptMandatoryFields: 'Accetta tutti i campi obbligatori per registrarti.',
  passwordRequired: 'La password è obbligatoria',
  common: {
    internal_server_error:
      'Si è verificato un problema con i nostri server. Riprova tra qualche minuto',
  },
  orders: {
    insufficient_balance: 'Saldo insufficiente.',
    limitMoreThanZero: 'Il prezzo limite deve essere maggiore di 0',
    triggerPriceLess: 'Il prezzo di attivazione deve essere inferiore a {{stopTriggerMethod}}',
    triggerPriceMore: 'Il prezzo di attivazione deve essere superiore a {{stopTriggerMethod}}',
  },
  trade: {
    enterLimit: 'Inserisci il prezzo limite',
    enterQty: 'Inserisci la quantità',
    enterStopPrice: 'Inserisci il prezzo stop',
    enterTrailAmt: 'Inserisci il valore trailing',
    enterTriggerPrice: 'Inserisci il prezzo di attivazione',
  },
  user: {
    already_registered: 'E-mail già registrata',
    defaultMessage:
      "Si è verificato un problema nell'elaborazione della richiesta. Riprova tra qualche minuto.",
    expired_email_code: 'Il codice OTP è scaduto. Richiedi un nuovo codice per continuare.',
    insufficient_balance: 'Saldo insufficiente',
    invalid_captcha: 'Captcha non valido',
    invalid_mfa_code:
      'Il codice 2FA inserito non è valido o è scaduto. {{count}} tentativo rimasto.',
    invalid_mfa_code_plural:
      'Il codice 2FA inserito non è valido o è scaduto. {{count}} tentativi rimasti.',
    invalid_otp: 'Il codice OTP inserito non è valido. {{count}} tentativo rimasto',
    invalid_otp_plural: 'Il codice OTP inserito non è valido. {{count}} tentativi rimasti',
    invalid_password: 'La password inserita non è valida',
    invalid_psw: 'Password non valida. {{count}} tentativo rimasto',
    invalid_psw_plural: 'Password non valida. {{count}} tentativi rimasti',
    ip_restricted: 'Il tuo indirizzo IP appartiene a uno dei Paesi soggetti a restrizioni',
    jwt_token_expired: 'Sessione scaduta',
    login_blocked: 'Hai raggiunto il numero massimo di tentativi di accesso. Riprova più tardi',
    psw_dont_match: 'Le password non coincidono',
    requestFailed: 'Richiesta non riuscita',
    user_not_found: "Non abbiamo trovato i dati dell'utente",
  },
  utils: {
    resetTime: 'Numero massimo di tentativi raggiunto. Attendi {{count}} minuto prima di riprovare',
    resetTime_plural:
      'Numero massimo di tentativi raggiunto. Attendi {{count}} minuti prima di riprovare',
    toast_generic_error_title: 'Errore',
  },
  consent: {
    acceptTerms: "Accetta i nostri Termini e l'Informativa sulla privacy",
    acceptResidency: 'Conferma il tuo stato di residenza',
  },
} satisfies TranslationOf<typeof english>;
