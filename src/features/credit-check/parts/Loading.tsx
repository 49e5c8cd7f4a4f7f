import { View } from 'react-native';
import { P } from '@/ui/Text';
import { WaitingPage } from '@/ui/page/WaitingPage';
import { ExperianLogo, ResultTitle } from './PageContainer';

const foot = (
  <View style={{ paddingVertical: 40 }}>
    <ExperianLogo />
  </View>
);

/** The wait for the agency. */
export const Loading = ({ title, description }: { title: string; description: string }) => (
  <WaitingPage loaderSize={72} foot={foot}>
    <ResultTitle>{title}</ResultTitle>
    <P align="center">{description}</P>
  </WaitingPage>
);
