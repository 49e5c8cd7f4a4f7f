import { useAppDispatch, useAppSelector } from '@/core/store';
import { AccordionSection } from '@/ui/accordion/AccordionSection';
import { PassportItem } from '@/ui/forms/rows/PassportItem';
import { openSection } from '../actions';
import { sectionStatusSelector, useLcProgressSelect } from '../shared/sections';
import type { SectionName } from '../shared/sections';
import { progressIndicator, progressText, required, sectionTitles, subTitles } from '../texts';
import { LeasecardHeader } from './LeasecardHeader';
import { ProgressStatus } from './ProgressStatus';
import { useAutoExpand } from './useAutoExpand';

type Variant = {
  /** Statuses that are displayed as another status. */
  displayedAs?: { readonly [status: string]: string };
  /** Overrides the default subtitle. */
  subTitleOverrides?: { readonly [status: string]: string | undefined };
  /** The statuses labelled "Required" instead of "Continue"; true for all. */
  required?: readonly string[] | true;
  /** Test ids of the row, the status and the status text. */
  testIDs: readonly [row: string, status?: string, text?: string];
};

const inProgress = 'In progress';
const attention = subTitles.BLOCKED;
// The check's outcome is for the agent to judge.
const checked = { REJECTED: 'AUTO_VERIFIED', ERROR: 'AUTO_VERIFIED', AUTO_REJECTED: 'AUTO_VERIFIED' };

const variants: Record<SectionName, Variant> = {
  income: { testIDs: ['new_income', 'new_income_status'] },
  rent: { testIDs: ['rent', 'rent_status', 'rent-status-text'] },
  creditCheck: {
    displayedAs: { ...checked, SUBMITTED: 'AUTO_VERIFIED' },
    subTitleOverrides: { EXPIRED: subTitles.ERROR },
    testIDs: ['credit-check', 'credit_check_status', 'credit-check-status-text'],
  },
  rentalPreferences: {
    testIDs: ['rental-preference', 'rental_preferences_status', 'rental-preference-status-text'],
  },
  employerReference: {
    subTitleOverrides: { PENDING: inProgress },
    testIDs: ['employer-references', 'employer_references_status', 'employer-references-status-text'],
  },
  landlordReference: {
    subTitleOverrides: { PENDING: inProgress },
    testIDs: ['landlord-references', 'landlord_reference_status', 'landlord-references-status-text'],
  },
  rightToRent: {
    subTitleOverrides: { BLOCKED: attention, READY_TO_VERIFY: attention, ERROR: attention },
    required: ['NOT_STARTED'],
    testIDs: ['right-to-rent-section', 'right-to-rent-section-status', 'right-to-rent-section-status-text'],
  },
  identityVerification: {
    displayedAs: { BLOCKED: 'VERIFIED' },
    required: ['REQUIRED', 'NO'],
    testIDs: [
      'identity-verification-section',
      'identity-verification-section-status',
      'identity-verification-section-status-text',
    ],
  },
  guarantorRequest: {
    subTitleOverrides: { PENDING: 'Pending invite acceptance', LC_IN_PROGRESS: 'Leasecard in Progress' },
    required: true,
    testIDs: ['guarantor'],
  },
  guaranteedRenters: { subTitleOverrides: { PENDING: 'Request pending' }, testIDs: ['renter'] },
  savings: { testIDs: ['savings', 'savings_status', 'savings-status-text'] },
};

const requiredText = { ...progressText, inProgress: required };

const SectionRow = ({ section, withBorder }: { section: SectionName; withBorder: boolean }) => {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => `${sectionStatusSelector(state, section) ?? ''}`);
  const { displayedAs, subTitleOverrides, required: inStatuses = [], testIDs } = variants[section];
  const isRequired = inStatuses === true || inStatuses.includes(status);
  return (
    <PassportItem
      title={sectionTitles[section]}
      progress={displayedAs?.[status] ?? status}
      subTitles={{ ...subTitles, ...subTitleOverrides }}
      progressText={isRequired ? requiredText : progressText}
      onPress={() => dispatch(openSection(section))}
      // A homeowner has no landlord to ask.
      disabled={section === 'landlordReference' && status === 'HOMEOWNER'}
      withBorder={withBorder}
      testID={testIDs[0]}
      statusTestID={testIDs[1]}
      statusTextTestID={testIDs[2]}
    />
  );
};

/** The Leasecard's sections, collapsed when nothing is left to do. */
export const MainSection = () => {
  const { sections, completedSteps, totalSteps } = useLcProgressSelect();
  const [isOpen, setIsOpen] = useAutoExpand('sections', completedSteps !== totalSteps);
  return (
    <AccordionSection
      isOpen={isOpen}
      setIsOpen={setIsOpen}
      allBordered
      withPH={false}
      withPV={false}
      header={
        <LeasecardHeader
          title={`${completedSteps}/${totalSteps} ${progressIndicator.sections}`}
          status={<ProgressStatus />}
          isOpen={isOpen}
        />
      }
    >
      {sections.map((section, index) => (
        <SectionRow key={section} section={section} withBorder={index > 0} />
      ))}
    </AccordionSection>
  );
};
