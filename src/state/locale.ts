import { createReducer } from '@reduxjs/toolkit';
import { getTranslations } from '@/core/texts/shared';
import type { Locale } from '@/core/texts/shared';

export const SET_LOCALE = 'locale/SET_LOCALE';

/** This one action carries its value beside the type. */
const isSetLocale = (action: { type: string }): action is { type: string; currentLocale: Locale } =>
  action.type === SET_LOCALE;

const initialState = { currentLocale: 'en-US', translations: getTranslations('en-US') };

export const locale = createReducer(initialState, (on) =>
  on.addMatcher(isSetLocale, (_state, { currentLocale }) => ({
    currentLocale,
    translations: getTranslations(currentLocale),
  })),
);
