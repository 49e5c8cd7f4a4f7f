/*
 * Draws one income as a card, in one of two forms. A draft gets a button to continue and no
 * status; another income gets the icon and message configured for its status. The press handler
 * comes from the list and serves both the card and the button.
 */
import { View } from 'react-native';
import { verificationCardConfig } from '@/core/domain/statuses';
import { CTA } from '@/core/texts/CTA';
import { itemMessages } from '@/core/texts/statuses';
import { StepFormButton } from '@/ui/Button';
import { CustomItem } from '@/ui/forms/rows/SectionItem';
import { Message, Wrapper } from '@/ui/forms/rows/SourceItem';
import { P, PrimaryText } from '@/ui/Text';
import { cardFrame, createStyles } from '@/ui/theme';
import type { cardOf } from '../rules';

/**
 * Taken from what cardOf returns, so the result can be spread onto this component and the two
 * can't drift apart without a type error.
 */
type Props = ReturnType<typeof cardOf> & { onPress: () => unknown };

const useStyles = createStyles((theme) => ({
  card: { paddingHorizontal: 16, ...cardFrame(theme) },
  textBlock: { gap: 2 },
  title: { marginBottom: 2, color: theme.black },
  footer: { marginTop: 8, marginBottom: -5 },
}));

export const IncomeSourceItem = ({ title, primaryDescription, secondaryDescription, status, onPress }: Props) => {
  const styles = useStyles();
  const isDraft = status === 'DRAFT';
  // Drafts skip the lookup, so they show neither icon nor message. A missing status is looked up
  // as an empty string, and every use below copes with finding no config.
  const config = isDraft ? undefined : verificationCardConfig[status ?? ''];
  // The content is marked as clickable for drafts only. The secondary description is left out when
  // empty, so no blank line adds to the gap.
  return (
    <CustomItem
      onPress={onPress}
      status={config?.status}
      statusIconTestID="income_sources_status"
      withBorder={false}
      clickableContent={isDraft}
      style={styles.card}
      footer={
        isDraft && (
          <View style={styles.footer}>
            <StepFormButton text={CTA.continue} testID="income_continue_source_button" onPress={onPress} />
          </View>
        )
      }
    >
      <Wrapper testID="income_sources_company" style={styles.textBlock}>
        <PrimaryText style={styles.title}>{title}</PrimaryText>
        <P small>{primaryDescription}</P>
        {secondaryDescription ? <P small>{secondaryDescription}</P> : null}
        {config?.messageKey && <Message type={config.status}>{itemMessages[config.messageKey]}</Message>}
      </Wrapper>
    </CustomItem>
  );
};
