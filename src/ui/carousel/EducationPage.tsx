import { StatusBar, View } from 'react-native';
import { goBack } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { createStyles } from '@/ui/theme';
import { Slider } from './Slider';
import type { SliderProps } from './Slider';
import { ButtonBar } from './slideBoxes';

type Props = SliderProps & {
  /** False when the renter reopens the slides: every exit then goes back. */
  isFirstShowing: boolean;
  btnText: string;
  onPress: () => unknown;
  btnTestID?: string;
  /** Under the main button. */
  secondButton?: { text: string; onPress: () => unknown; testID?: string };
  closeBtnTestId?: string;
  showButtonBar?: boolean;
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1, width: '100%', backgroundColor: theme.white },
  buttons: { flex: 1 },
  second: { marginVertical: 0 },
}));

/** A full page of slides with a button under them. */
export const EducationPage = (props: Props) => {
  const { isFirstShowing, btnText, onPress, btnTestID, secondButton, closeBtnTestId, showButtonBar = true } = props;
  const { onClosePress, ...slider } = props;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const leave = () => dispatch(goBack());
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <Slider {...slider} onClosePress={isFirstShowing ? onClosePress : leave} />
      {showButtonBar && (
        <ButtonBar>
          <View style={styles.buttons}>
            {isFirstShowing ? (
              <>
                <Button text={btnText} onPress={onPress} testID={btnTestID} />
                {secondButton && <Button {...secondButton} type="tertiary" height="small" style={styles.second} />}
              </>
            ) : (
              <Button text={CTA.close} onPress={leave} testID={closeBtnTestId} />
            )}
          </View>
        </ButtonBar>
      )}
    </View>
  );
};
