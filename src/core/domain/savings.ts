import { named } from '../named';

export const accountTypes = named('CURRENT_ACCOUNT', 'SAVINGS_ACCOUNT', 'ISA', 'OTHER');
type AccountType = keyof typeof accountTypes;

/** The kinds of savings that only documents can prove. */
export const onlyManualAccountTypes: readonly AccountType[] = [accountTypes.ISA, accountTypes.OTHER];
