import { createAction, createReducer } from '@reduxjs/toolkit';

/** Set only by the dialog host: true while any dialog is open. */
export const setIsModalVisible = createAction<boolean>('app/SET_IS_MODAL_VISIBLE');
export const setIsUserSnapInitialized = createAction<boolean>('app/SET_IS_USER_SNAP_INITIALIZED');

const initialState = { isModalVisible: false, isUserSnapInitialized: false };

export const app = createReducer(initialState, (on) =>
  on
    .addCase(setIsModalVisible, (state, { payload }) => ({ ...state, isModalVisible: payload }))
    .addCase(setIsUserSnapInitialized, (state, { payload }) => ({ ...state, isUserSnapInitialized: payload })),
);
