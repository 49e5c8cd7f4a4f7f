/*
 * Ties the partner forms' API calls to the services they belong to in the state, through load for
 * the search and send for the two posts.
 */
import { load, send } from '@/core/api/requests';
import { openURLLater } from '@/core/navigation/openUrlLater';
import type { AsyncAction } from '@/core/store';
import { anorakReference, occupations, urbanJunglePolicies } from '@/state/services';
import { getOccupationsList, postReferenceAnorak, postReferenceUrbanJungle } from './api';
import type { AnorakRequest, UrbanJungleRequest } from './api';

export const requestOccupations = (search: string) => load(occupations, getOccupationsList, search);

/** Hands the details to Anorak and opens its page. Resolves with that page's URL. */
export const requestAnorakSuggestionRequest =
  (request: AnorakRequest): AsyncAction<string> =>
  async (dispatch) => {
    // Not awaited here: openURLLater takes the promise itself, so it is called before the link has
    // arrived.
    const link = dispatch(send(anorakReference, postReferenceAnorak, request)).then(
      ({ referenceLink }) => referenceLink,
    );
    await openURLLater(link);
    // Returns the same promise, so the caller gets the URL without a second request.
    return link;
  };

export const requestUrbanJungleSuggestionRequest = (request: UrbanJungleRequest) =>
  send(urbanJunglePolicies, postReferenceUrbanJungle, request);
