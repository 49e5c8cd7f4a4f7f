/*
 * Shows agent connection rows, web page screens and the way into the checkout. Agent rows and web
 * pages are driven by fixed props with empty handlers. The checkout appears twice, once by
 * dispatching an action that opens it and once as a page hosted in the app, and both build their
 * address from the same sample id.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LEARN_MORE_RT_LINK } from '@/core/links';
import { useAppDispatch } from '@/core/store';
import { HostedPage } from '@/features/checkout/shared/HostedPage';
import { checkoutUrl, openCheckout } from '@/features/checkout/shared/openCheckout';
import { AgentConnectionItem } from '@/features/connections/shared/AgentConnectionItem';
import { Button } from '@/ui/Button';
import { WebScreen } from '@/ui/web/WebScreen';
import { page } from '../section';
import type { Section } from '../section';

const noop = () => {};
/**
 * Spread into each agent row, so the rows differ only in the props written after it.
 */
const agency = { companyName: 'Harbour & Vale Lettings', branch: { name: 'Clifton, Bristol' } };

const Agents = () => (
  <View>
    <AgentConnectionItem
      {...agency}
      rightIcon
      agentName="Priya Shah"
      sendRequest="Sent a connect request"
      withTopBorder={false}
      onPress={noop}
      onRightBtnPress={noop}
    />
    <AgentConnectionItem {...agency} themeStatus="success" onPress={noop} />
    <AgentConnectionItem {...agency} themeStatus="required" errorMessage="Action required" onPress={noop} />
    <AgentConnectionItem {...agency} withArrowIcon={false} withOptions onOptionsPress={noop} />
    <AgentConnectionItem
      {...agency}
      withArrowIcon={false}
      underItemContent={
        <View style={{ paddingTop: 12 }}>
          <Button height="medium" text="Grant Access" onPress={noop} />
        </View>
      }
    />
  </View>
);

const Checkout = () => {
  const dispatch = useAppDispatch();
  const [isBusy, setBusy] = useState(false);
  // Marks the button busy before dispatching, and finally resets it whether opening succeeds or
  // fails. A failure is not swallowed: the returned promise still rejects. This relies on dispatch
  // returning the promise of openCheckout.
  const pay = () => {
    setBusy(true);
    return dispatch(openCheckout(checkoutUrl('sample'))).finally(() => setBusy(false));
  };
  return <Button text="Go to the checkout" loading={isBusy} onPress={pay} />;
};

/**
 * One web screen is given no url on purpose, to show what it renders without an address. The
 * hosted checkout gets separate handlers for returning and for closing.
 */
export const section: Section = {
  title: 'Web pages, checkout and agents',
  samples: {
    'Agent rows': Agents,
    'An article': page(() => <WebScreen url={LEARN_MORE_RT_LINK} title="Rent tracking FAQs" onBack={noop} />),
    'An article without a URL': page(() => <WebScreen title="Credit quiz" onBack={noop} />),
    'Leaving for the checkout, in the browser': Checkout,
    'The checkout, on phones': page(() => <HostedPage url={checkoutUrl('sample')} onReturn={noop} onClose={noop} />),
  },
};
