import type { SentAddress } from '@/state/shared/addresses/format';
import type { AddressLookup } from '@/state/shared/addresses/api';
import type { Call, Me, Routes, Stage } from '../api.ts';
import { add, change, dayFrom, find, newId, Refusal, remove } from '../api.ts';
import { expireCreditCheck } from './creditCheck.ts';

type Entry = SentAddress & { id: string; startDate: string };

const towns: Record<string, string> = {
  B: 'Birmingham',
  BA: 'Bath',
  BN: 'Brighton',
  BS: 'Bristol',
  CB: 'Cambridge',
  CF: 'Cardiff',
  EH: 'Edinburgh',
  G: 'Glasgow',
  L: 'Liverpool',
  LS: 'Leeds',
  M: 'Manchester',
  NE: 'Newcastle upon Tyne',
  NG: 'Nottingham',
  NR: 'Norwich',
  OX: 'Oxford',
  S: 'Sheffield',
  SO: 'Southampton',
  YO: 'York',
};
const streets = ['Orchard Road', 'Mill Lane', 'Station Road', 'Victoria Street', 'Church Walk', 'Elm Grove'];

const blank = { countryCode: 'GB', district: '', flat: '', houseName: '', houseNumber: '', line2: '', line3: '' };

const parts = /^([A-Z]{1,2})(\d[A-Z\d]?) ?(\d)([A-Z]{2})$/;

/** Deterministic addresses for a postcode, including a flat and a named house. */
const housesAt = (text: string) => {
  const match = parts.exec(text.trim().toUpperCase());
  // Postcodes starting with ZZ have no addresses.
  if (!match || match[1] === 'ZZ') return [];
  const [, area, district, sector, unit] = match;
  const street = streets[(Number(sector) + unit.charCodeAt(0)) % streets.length];
  const town = towns[area] ?? 'London';
  const place = { ...blank, street, town, postCode: `${area}${district} ${sector}${unit}` };
  return [
    { ...place, houseNumber: '1', line1: `1 ${street}` },
    { ...place, houseNumber: '2', line1: `2 ${street}` },
    { ...place, flat: 'Flat 3', flatNumber: 'Flat 3', houseNumber: '4', line1: 'Flat 3', line2: `4 ${street}` },
    { ...place, houseName: 'Rose Cottage', line1: `Rose Cottage, ${street}` },
    { ...place, houseNumber: '17', line1: `17 ${street}` },
  ].map((house, index) => ({ id: `${place.postCode}-${index}`, ...house }));
};

export const start = (): Entry[] => [];

export const halfway: Stage = (me, now) => {
  const [house] = housesAt('BS6 5QA');
  const [, , flat] = housesAt('M14 5TP');
  const years = -365;
  me.addresses.push(
    { ...house, id: newId(), startDate: dayFrom(now, 2 * years) },
    { ...flat, id: newId(), startDate: dayFrom(now, 5 * years) },
  );
};

export const guarantor: Stage = (me, now) => {
  me.addresses.push({ ...housesAt('NR2 3TT')[3], id: newId(), startDate: dayFrom(now, -9 * 365) });
};

const changed = <Result>(me: Me, result: Result) => {
  expireCreditCheck(me);
  return result;
};

export const routes: Routes = {
  'POST /lookup-address': ({ body }: Call<AddressLookup>) => {
    if (!body.address?.postCode) throw new Refusal(500, 'Please enter a postcode.');
    return housesAt(body.address.postCode);
  },
  'GET /address-history': ({ me }) => me.addresses,
  'GET /address-history/:id': ({ me, id }) => find(me.addresses, id),
  'POST /address-history': ({ me, body }: Call<SentAddress>) => changed(me, add(me.addresses, body)),
  'PUT /address-history/:id': ({ me, id, body }: Call<SentAddress>) => changed(me, change(me.addresses, id, body)),
  'DELETE /address-history/:id': ({ me, id }) => changed(me, remove(me.addresses, id)),
  // Months of addresses in the UK that a credit check needs.
  'GET /experian/config/uk-addresses-months': () => 6,
};
