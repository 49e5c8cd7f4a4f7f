import { StyleSheet } from 'react-native';
import type { ColorName } from '@/core/theme';
import { Loader } from '@/ui/loading/Loader';
import { ArrowIcon, MainAllBorderWrapper, MainWrapper, StatusText, Title, TitleStatusWrapper } from './parts';
import type { StatusType } from './parts';

export type DefaultHeaderProps = {
  title: string;
  /** Shown after the title. */
  status?: string;
  statusType?: StatusType;
  /** Bold even while the section is closed. */
  boldText?: boolean;
  /** A small loader in place of the status. */
  isLoading?: boolean;
  isOpen: boolean;
  /** Top and bottom borders instead of a box. The props below apply only to this variant. */
  allBordered?: boolean;
  borderColor?: ColorName;
  withBorderBottom?: boolean;
  withPH?: boolean;
  mb?: number;
};

const styles = StyleSheet.create({ loader: { marginLeft: 10 } });

type StatusProps = Pick<DefaultHeaderProps, 'isLoading' | 'status' | 'statusType' | 'boldText' | 'isOpen'>;

const Status = ({ isLoading, status, statusType, boldText, isOpen }: StatusProps) => {
  if (isLoading) return <Loader size={20} style={styles.loader} />;
  return status ? <StatusText statusType={statusType} bold={isOpen || boldText}>{` ${status}`}</StatusText> : null;
};

/** The default header of a section: title, status and arrow. */
export const DefaultHeader = (props: DefaultHeaderProps) => {
  const { title, status, statusType, boldText, isLoading, isOpen, allBordered, borderColor, ...lines } = props;
  const content = (
    <>
      <TitleStatusWrapper>
        <Title bold={isOpen || boldText}>{title}</Title>
        <Status {...{ isLoading, status, statusType, boldText, isOpen }} />
      </TitleStatusWrapper>
      <ArrowIcon isOpen={isOpen} />
    </>
  );
  return allBordered ? (
    <MainAllBorderWrapper borderColor={borderColor} {...lines}>
      {content}
    </MainAllBorderWrapper>
  ) : (
    <MainWrapper borderColor={borderColor}>{content}</MainWrapper>
  );
};
