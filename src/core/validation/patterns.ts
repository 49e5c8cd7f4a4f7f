export const emailRegex =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}])|(([a-z\-0-9]+\.)+[a-z]{2,}))$/i;

export const passwordLengthRegex = /^(?=.{8,})/;
export const passwordLowercaseCharacterRegex = /^(?=.*[a-z])/;
export const passwordUppercaseCharacterRegex = /^(?=.*[A-Z])/;
export const passwordNumericCharacterRegex = /^(?=.*[0-9])/;
export const passwordSpecialCharacterRegex = /[!#£$%&'()*+,\-./:;<=>?@[\]\\^_{|}~"`]/;

/** Digits only; may be empty. */
export const numberRegex = /^[0-9]*$/;
export const phoneRegex = /^\+?\d+$/;

/** Western European letters; spaces, hyphens, apostrophes and full stops after the first character. */
export const nameRegex = /^[A-Za-z`À-ÖØ-öø-ÿ][A-Za-z`À-ÖØ-öø-ÿ\-'.\s]*$/;
/** Unanchored: matches anywhere in a string. */
export const notAllowedSymbolsRegex = /[-!$%^&*()_|~={}[\]:;<>?,@#`]/;
export const jobTitleRegex = /^[a-zA-Z0-9.+\-&'\s,/#)(]+$/;
export const incomeNameRegex = /^[0-9A-Za-zÀ-ÿ\s,._+;()*~'"#@£$€¥:!?&-]+$/;

/** A formatted UK postcode, with its space. */
export const ukPostalCode = /^(gir 0aa|([a-z][a-hj-y]?\d{1,2}|[a-z]\d[a-z]|[a-z][a-hj-y]\d?[a-z]) \d[a-z]{2})$/i;
/** A UK postcode as typed. */
export const postCodeRegex = /^[a-z]{1,2}[0-9][a-z0-9]? ?[0-9][a-z]{2}$/i;
