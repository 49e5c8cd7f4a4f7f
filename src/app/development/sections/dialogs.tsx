import { useState } from 'react';
import type { ReactNode } from 'react';
import { TextInput, View } from 'react-native';
import { ToastController } from '@/core/toasts';
import { Button } from '@/ui/Button';
import { SuccessContent } from '@/ui/page/SuccessContent';
import { P } from '@/ui/Text';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { ConfirmationDialog } from '@/ui/dialogs/ConfirmationDialog';
import { Dialog } from '@/ui/dialogs/Dialog';
import { FullpageDialog } from '@/ui/dialogs/FullpageDialog';
import { confirm } from '@/ui/dialogs/confirm';
import type { Section } from '../section';

type Switch = { isVisible: boolean; close: () => void };

/** A button that opens a dialog. */
const Opener = ({ text = 'Open', children }: { text?: string; children: (dialog: Switch) => ReactNode }) => {
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      <Button height="medium" type="secondary" text={text} onPress={() => setVisible(true)} />
      {children({ isVisible, close: () => setVisible(false) })}
    </>
  );
};

const long = Array.from({ length: 12 }, (_, index) => (
  <P key={index}>
    {index + 1}. A reference tells your next landlord that you pay on time and look after the place. It takes a few
    minutes.
  </P>
));

const DeleteQuestion = ({ isVisible, close, coverScreen }: Switch & { coverScreen?: boolean }) => (
  <ConfirmationDialog
    isVisible={isVisible}
    coverScreen={coverScreen}
    onBackdropPress={close}
    onBackButtonPress={close}
    title="Are you sure you want to delete this address?"
    text="3 or more years of address history will give you a more accurate (and usually higher) credit indicator."
    withDivider
    buttons={[
      { text: 'Yes, Delete it', onPress: close },
      { text: 'Cancel', type: 'tertiary', onPress: close },
    ]}
  />
);

const AddressForm = ({ isVisible, close }: Switch) => (
  <FullpageDialog
    isVisible={isVisible}
    onClose={close}
    pageTitle="Address history"
    content={
      <View style={{ gap: 16 }}>
        <P>The address form asks before it deletes.</P>
        <TextInput aria-label="Postcode" autoFocus style={{ borderWidth: 1, borderColor: '#d8d8e2', padding: 12 }} />
        <Opener text="Delete this address">{(dialog) => <DeleteQuestion {...dialog} />}</Opener>
      </View>
    }
    pageFooter={<Button text="Save" onPress={close} />}
  />
);

const Queue = () => {
  const [due, setDue] = useState<string[]>([]);
  const close = (name: string) => setDue((all) => all.filter((other) => other !== name));
  return (
    <>
      <Button
        height="medium"
        type="secondary"
        text="Three fall due at once"
        onPress={() => setDue(['Rate the app', 'An offer', 'News'])}
      />
      {['Rate the app', 'An offer', 'News'].map((name) => (
        <ConfirmationDialog
          key={name}
          isQueued
          isVisible={due.includes(name)}
          title={name}
          buttons={[{ text: 'Got it', onPress: () => close(name) }]}
        />
      ))}
    </>
  );
};

const Question = () => {
  const [answer, setAnswer] = useState('not asked yet');
  const ask = async () => setAnswer((await confirm({ title: 'Remove this rent?' })) ? 'yes' : 'no');
  return (
    <>
      <Button height="medium" type="secondary" text="Ask" onPress={ask} />
      <P>Answer: {answer}</P>
    </>
  );
};

const saveSlowly = () =>
  new Promise((resolve) => {
    setTimeout(resolve, 1500);
  });

const Toasts = () => (
  <>
    {(
      [
        ['Success', () => ToastController.showSuccess({ title: 'Saved', subTitle: 'Address was successfully added.' })],
        ['Normal', () => ToastController.showNormal({ title: 'Your reference is ready', onPress: () => {} })],
        ['Warning', () => ToastController.showWarn({ title: 'Your bank connection ends tomorrow' })],
        ['Error', () => ToastController.showError({ title: 'Something went wrong!' })],
      ] as const
    ).map(([text, onPress]) => (
      <Button key={text} height="medium" type="secondary" text={text} onPress={onPress} />
    ))}
  </>
);

export const section: Section = {
  title: 'Dialogs and toasts',
  samples: {
    Sheet: () => (
      <Opener>
        {({ close, ...dialog }) => (
          <Dialog {...dialog} label="A sheet" onBackdropPress={close} onBackButtonPress={close}>
            <P>Whatever the screen puts here, on a white sheet.</P>
            <Button text="Close" onPress={close} />
          </Dialog>
        )}
      </Opener>
    ),
    Confirmation: () => <Opener>{(dialog) => <DeleteQuestion {...dialog} />}</Opener>,
    'Confirmation that scrolls': () => (
      <Opener>
        {({ close, ...dialog }) => (
          <ConfirmationDialog {...dialog} title="References" buttons={[{ text: 'Got it', onPress: close }]}>
            {long}
          </ConfirmationDialog>
        )}
      </Opener>
    ),
    'Question that is awaited': Question,
    'Full page': () => (
      <Opener>
        {({ close, ...dialog }) => (
          <FullpageDialog
            {...dialog}
            onClose={close}
            pageTitle="Connect bank"
            content={<SuccessContent title="All done!" text="Your bank account is connected." />}
            actions={<Button text="Done" onPress={close} />}
          />
        )}
      </Opener>
    ),
    'Full page that scrolls': () => (
      <Opener>
        {({ close, ...dialog }) => (
          <FullpageDialog
            {...dialog}
            onClose={close}
            pageTitle="References"
            content={long}
            pageFooter={<Button text="Got it" onPress={close} />}
          />
        )}
      </Opener>
    ),
    'Dialog in a dialog': () => <Opener>{(dialog) => <AddressForm {...dialog} />}</Opener>,
    Card: () => (
      <Opener>
        {({ close, ...dialog }) => (
          <CentrallyLocatedDialog
            {...dialog}
            title="Reference Request"
            onClosePress={close}
            onBackdropPress={close}
            subHeaderContent={<P style={{ paddingVertical: 12 }}>Hillside Lettings</P>}
            content={<P style={{ paddingTop: 16 }}>They would like to see your Leasecard.</P>}
            primaryBtnText="Connect"
            onPrimaryBtnPress={async () => {
              await saveSlowly();
              close();
            }}
            secondaryBtnText="Not now"
            onSecondaryBtnPress={close}
          />
        )}
      </Opener>
    ),
    'Card that loads': () => (
      <Opener>
        {({ close, ...dialog }) => (
          <CentrallyLocatedDialog {...dialog} label="Loading" isLoading onClosePress={close} onBackdropPress={close} />
        )}
      </Opener>
    ),
    'Dialogs that nobody tapped for': Queue,
    Toasts,
  },
};
