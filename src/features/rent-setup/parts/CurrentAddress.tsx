import { useState } from 'react';
import picture from '@/assets/pictures/rent-setup/current-home.png';
import { CTA } from '@/core/texts/CTA';
import { Button } from '@/ui/Button';
import { AddressChoice, asHistory } from '@/ui/address/AddressChoice';
import type { AddressOption } from '@/ui/address/AddressChoice';
import { address as texts } from '../texts';
import { SetupPage } from './SetupPage';
import type { Frame, Load } from './SetupPage';

type Props = Frame & {
  load: Load;
  /** The address history, newest first. */
  options: readonly AddressOption[];
  initialId?: string | null;
  add: { text: string; onPress: () => unknown };
  onContinue: (id: string) => unknown;
};

/** Asks to confirm the current address, the only one whose rent can be tracked. */
export const CurrentAddress = ({ options, initialId, add, onContinue, ...page }: Props) => {
  const [id, setId] = useState(initialId ?? '');
  const isChosen = id === options.at(0)?.id;
  return (
    <SetupPage
      {...page}
      title={texts.selectPropertyTitle}
      message={{ text: texts.onlyCurrent }}
      picture={picture}
      footer={
        <Button text={CTA.continue} testID="continue-button" disabled={!isChosen} onPress={() => onContinue(id)} />
      }
    >
      <AddressChoice
        label={texts.selectPropertyTitle}
        options={asHistory(options.slice(0, 1))}
        value={id}
        onChange={setId}
        add={add}
        cardTestID="current-address"
      />
    </SetupPage>
  );
};
