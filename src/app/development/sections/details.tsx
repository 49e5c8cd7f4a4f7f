import { CardWithImage, RowWithData } from '@/ui/lists/details';
import type { Section } from '../section';

const PaymentSample = () => (
  <>
    <CardWithImage title="Thistle Bank" subTitle="31926819 04-00-71" />
    <RowWithData
      divider={false}
      items={[
        { label: 'Payment amount', value: '£895.00' },
        { label: 'Date paid', value: '01 / 05 / 2026' },
      ]}
    />
  </>
);

export const section: Section = { title: 'Details', samples: { 'A bank and labelled values': PaymentSample } };
