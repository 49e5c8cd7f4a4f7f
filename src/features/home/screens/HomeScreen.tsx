import { useAppSelector } from '@/core/store';
import { Page } from '@/ui/Page';
import { P, Title } from '@/ui/Text';

/** The first tab: what matters to the renter now. */
export default function HomeScreen() {
  const firstName = useAppSelector((state) => state.auth.user.firstName);
  return (
    <Page scrollable>
      <Title role="heading" aria-level={2} bold>
        {firstName ? `Hello ${firstName}` : 'Hello'}
      </Title>
      <P>Your Leasecard and what comes next for it are one tap away, in the second tab.</P>
    </Page>
  );
}
