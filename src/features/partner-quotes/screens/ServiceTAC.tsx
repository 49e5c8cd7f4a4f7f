/*
 * Shows the partner's terms as titled sections, with a button that leads on to the consent page.
 * The sections, the button's text and the path come from useThemeData.
 */
import { Fragment } from 'react';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/Button';
import { Divider } from '@/ui/Divider';
import { Heading } from '@/ui/Heading';
import { P } from '@/ui/Text';
import { useThemeData } from '../partners';
import { QuotePage } from '../parts/QuotePage';

/** The terms of a partner's offer. */
export default function ServiceTAC() {
  const dispatch = useAppDispatch();
  const { dataContent, buttonText, infoPagePath } = useThemeData();
  // QuotePage gets no title here, so the first section supplies the level 1 heading. Titles serve
  // as keys and must differ.
  return (
    <QuotePage footer={<Button text={buttonText} onPress={() => dispatch(push(infoPagePath))} />}>
      {dataContent.map(({ title, subTitle }, index) => (
        <Fragment key={title}>
          {index > 0 && <Divider />}
          <Heading level={index === 0 ? 1 : 2} as={P} bold>
            {title}
          </Heading>
          <P small>{subTitle}</P>
        </Fragment>
      ))}
    </QuotePage>
  );
}
