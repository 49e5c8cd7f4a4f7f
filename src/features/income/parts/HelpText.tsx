import { INCOME_HELP_LINK } from '@/core/links';
import { LinkText } from '@/ui/Text';

type Props = { before: string; link: string; after?: string; small?: boolean };

/** A sentence with a link to the help centre's pages on income. Put it inside a text. */
export const HelpText = ({ before, link, after, small = true }: Props) => (
  <>
    {before}{' '}
    <LinkText small={small} bold={small} href={INCOME_HELP_LINK} style={!small && { fontSize: 18 }}>
      {link}
    </LinkText>
    {after ? ` ${after}` : null}
  </>
);
