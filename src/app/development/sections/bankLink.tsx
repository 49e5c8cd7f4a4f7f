import { OpenBankingConnector } from '@/features/banks/shared/OpenBankingConnector';
import type { Section } from '../section';

const text = 'Connect bank account';

export const section: Section = {
  title: 'Bank link',
  samples: {
    'OpenBankingConnector (sign in to try it)': () => (
      <>
        <OpenBankingConnector text={text} mb={10} />
        <OpenBankingConnector type="light" text="Add another bank" mb={10} />
        <OpenBankingConnector type="light" border text="Add another bank" fontSize={14} iconSize={14} mb={10} />
        <OpenBankingConnector type="error" text="Reconnect bank" mb={10} />
        <OpenBankingConnector type="rectangle" text="Verify with open banking" mb={10} />
        <OpenBankingConnector type="small" text={text} mb={10} />
        <OpenBankingConnector type="circle" text={text} />
      </>
    ),
  },
};
