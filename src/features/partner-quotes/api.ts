/*
 * Describes the insurance endpoints and the bodies they take. Both posts pass their response
 * through requireData, while the occupations search returns its response as it comes.
 */
import { get, post, requireData } from '@/core/api/http';
import { makeQuery } from '@/core/navigation/query';
import type { Occupation, UrbanJunglePolicy } from '@/state/services';

export const getOccupationsList = (search: string) =>
  get<Occupation[]>(`/insurance-reference/occupations${makeQuery({ search })}`);

/** `dob` is written "YYYY-MM-DD". The back end adds the renter's name and e-mail. */
export type AnorakRequest = { dob: string; employmentStatus: string; gender: string; occupation: string };
/**
 * The result is an object, from which requestAnorakSuggestionRequest takes referenceLink as the
 * page to open.
 */
export const postReferenceAnorak = (body: AnorakRequest) =>
  post<{ referenceLink: string }>('/insurance-reference/anorak', body).then(requireData);

export type UrbanJungleRequest = {
  postcode: string;
  street: string;
  town: string;
  ownershipStatus: 'Owned' | 'Rented';
  /**
   * The type allows an empty list, and each entry carries a relationship and nothing else.
   */
  housemateInfo: { relationship: string }[];
};
export const postReferenceUrbanJungle = (body: UrbanJungleRequest) =>
  post<UrbanJunglePolicy[]>('/contents-insurance-quotes/urban-jungle', body).then(requireData);
