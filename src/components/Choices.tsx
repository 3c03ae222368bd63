import {createContext, useContext} from 'react';
import {View, type ViewProps} from 'react-native';
import {arrowKeys} from './arrowKeys';
import {Button, type ButtonProps} from './Button';

interface ChoicesProps extends ViewProps {
  /** Tabs change what is shown below or above them; radio buttons set a value. */
  role: 'tablist' | 'radiogroup';
}

const InTabs = createContext(false);

/** Holds some `Choice`s, of which one is chosen. */
export function Choices({role, ...rest}: ChoicesProps) {
  return (
    <InTabs.Provider value={role === 'tablist'}>
      <View role={role} {...arrowKeys} {...rest} />
    </InTabs.Provider>
  );
}

export interface ChoiceProps extends ButtonProps {
  isChosen: boolean;
}

/** A tab or a radio button, by the `Choices` that it stands in. */
export function Choice({isChosen, ...rest}: ChoiceProps) {
  const isTab = useContext(InTabs);
  const state = isTab
    ? ({role: 'tab', 'aria-selected': isChosen} as const)
    : ({role: 'radio', 'aria-checked': isChosen} as const);
  return <Button {...state} {...rest} />;
}
