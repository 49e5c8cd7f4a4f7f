/*
 * Keeps the current locale together with its translations; both are replaced in one step, so they
 * always match.
 */
import { createReducer } from '@reduxjs/toolkit';
import { getTranslations } from '@/core/texts/shared';
import type { Locale } from '@/core/texts/shared';

export const SET_LOCALE = 'locale/SET_LOCALE';

/** This action has its value at the top level, not in `payload`. */
const isSetLocale = (action: { type: string }): action is { type: string; currentLocale: Locale } =>
  action.type === SET_LOCALE;

const initialState = { currentLocale: 'en-US', translations: getTranslations('en-US') };

/**
 * A matcher is used because its type guard tells the reducer about the top-level `currentLocale`.
 */
export const locale = createReducer(initialState, (on) =>
  on.addMatcher(isSetLocale, (_state, { currentLocale }) => ({
    currentLocale,
    translations: getTranslations(currentLocale),
  })),
);
