/**
 * Holds the Italian account texts. Entries it lacks show in English:
 * 'authentication:passwordStatus.average' gives 'Average' even when the language is Italian.
 */
export const authentication = {
  createAccount: 'Crea il tuo account',
  login: 'Login',
  signUp: 'Iscrizione',
  email: 'E-mail',
  password: "Parola d'ordine",
  countryOfResidence: 'Paese di residenza',
  selectCountry: 'Seleziona un Paese',
  forgotPassword: 'Ha dimenticato la password?',
  lost2Fa: 'Gettone 2FA perso?',
  passwordStatus: {
    tooWeak: 'Troppo debole',
    weak: 'Debole',
    couldBeStrong: 'Potrebbe essere più forte',
    strong: 'Forte',
    minChar: 'La password deve contenere almeno 6 caratteri',
  },
};
