import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const references: FeatureRoute[] = [
  {
    screen: screen('EmployerReference'),
    routes: [
      { path: '/employer-reference', screen: screen('EmployerOverview') },
      { path: '/employer-reference/add-income', screen: screen('ChooseEmployedIncome') },
      { path: '/employer-reference/add/:incomeId', screen: screen('AddEmployerReference') },
      { path: '/employer-reference/edit/:id', screen: screen('EditEmployerReference') },
    ],
  },
  { path: '/employer-reference/add', redirect: '/employer-reference/add-income' },
  { path: '/references', redirect: '/home' },

  { path: '/references/employer', screen: screen('ReferenceList') },
  { path: '/references/employer/entry', screen: screen('ReferencesEntry') },
  { path: '/references/employer/new-reference', screen: screen('CreateEmployerReferences') },
  { path: '/references/employer/:id', screen: screen('ReferenceInfo') },
  { path: '/references/employer/:id/edit-referee', screen: screen('EditEmployerDetails') },
  { path: '/references/employer/:id/edit-employment', screen: screen('EditEmploymentData') },

  { path: '/references/landlord', screen: screen('ReferenceList') },
  { path: '/references/landlord/entry', screen: screen('ReferencesEntry') },
  { path: '/references/landlord/where-did-you-live', screen: screen('StartLandlordReference') },
  { path: '/references/landlord/new-reference', screen: screen('CreateLandlordReferences') },
  { path: '/references/landlord/:id', screen: screen('ReferenceInfo') },
  { path: '/references/landlord/:id/edit-referee', screen: screen('EditLandlordDetails') },
  { path: '/references/landlord/:id/edit', screen: screen('EditTenancyData') },
];
