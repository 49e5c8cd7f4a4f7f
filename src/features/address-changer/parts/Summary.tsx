import type { ReactNode } from 'react';
import { View } from 'react-native';
import { formatDateDashToSlash } from '@/core/dates';
import { CTA } from '@/core/texts/CTA';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { stepPaths } from '../paths';
import { describeHome } from '../request';
import type { CompleteMove } from '../request';
import { texts } from '../texts';
import { ServicePicture } from './ServicePicture';

const useStyles = createStyles((theme) => ({
  cards: { gap: 12 },
  card: { gap: 12, padding: 16, ...cardFrame(theme) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, color: theme.black },
  lines: { gap: 4 },
  services: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  service: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  serviceName: { flexShrink: 1 },
}));

const DetailsCard = ({ title, editUrl, children }: { title: string; editUrl: string; children: ReactNode }) => {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Heading level={2} as={P} bold style={styles.title}>
          {title}
        </Heading>
        <TouchableIcon
          label={`${CTA.edit}: ${title}`}
          icon="edit"
          iconSize={20}
          iconColor={theme.primary}
          hitSlop={12}
          href={editUrl}
        />
      </View>
      <Divider />
      <View style={styles.lines}>{children}</View>
    </View>
  );
};

/** The answers, each with a link to its step. */
export const Summary = ({ move }: { move: CompleteMove }) => {
  const { slotMoveSourceAddress: from, slotMoveDestinationAddress: to, slotMoveUserData: person } = move;
  const styles = useStyles();
  const column = useTextColumn();
  const oldHomeUrl = from.id ? stepPaths.addressList('edit') : stepPaths.addressForm('sourceAddress', 'manual', 'edit');
  return (
    <View style={styles.cards}>
      <DetailsCard title={texts.confirm.services} editUrl={stepPaths.services('edit')}>
        <View style={styles.services}>
          {move.slotMoveServices.map((service) => (
            <View key={service} style={[styles.service, column(115)]}>
              <ServicePicture service={service} size={24} />
              <P small style={styles.serviceName}>
                {service}
              </P>
            </View>
          ))}
        </View>
      </DetailsCard>
      <DetailsCard title={texts.confirm.oldHome} editUrl={oldHomeUrl}>
        <P>{describeHome(from)}</P>
      </DetailsCard>
      <DetailsCard
        title={texts.confirm.newHome}
        editUrl={stepPaths.addressForm('destinationAddress', 'manual', 'edit')}
      >
        <P>{describeHome(to)}</P>
      </DetailsCard>
      <DetailsCard title={texts.confirm.moveDate} editUrl={stepPaths.moveDate('edit')}>
        <P>{formatDateDashToSlash(move.slotMoveMoveInDate)}</P>
      </DetailsCard>
      <DetailsCard title={texts.confirm.aboutYou} editUrl={stepPaths.aboutYou('edit')}>
        <P>{`${person.firstName} ${person.lastName}`}</P>
        <P>{formatDateDashToSlash(person.dob)}</P>
        <P>{person.email}</P>
        <P>{person.mobile}</P>
      </DetailsCard>
    </View>
  );
};
