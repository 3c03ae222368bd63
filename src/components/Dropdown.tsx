import {useState} from 'react';
import {ScrollView, type StyleProp, type TextStyle, type ViewStyle} from 'react-native';
import {s} from '@/theme/styles';
import {Button} from './Button';
import {Choice, Choices} from './Choices';
import {ModalBox} from './ModalBox';
import {Text} from './Text';

interface DropdownProps {
  options: readonly string[];
  value?: string;
  onSelect?: (index: number, option: string) => void;
  /** Rows to show before the list scrolls. */
  minDropDownItemCount?: number;
  dropdownStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** As high as a button is at least. */
const ROW = 44;

export function Dropdown(props: DropdownProps) {
  const {options, value, onSelect, minDropDownItemCount = 4, dropdownStyle, textStyle} = props;
  const [isOpen, setOpen] = useState(false);
  const height = ROW * Math.min(options.length, minDropDownItemCount);
  const choose = (option: string, index: number) => {
    setOpen(false);
    onSelect?.(index, option);
  };
  return (
    <>
      <Button onPress={() => setOpen(true)}>
        <Text style={textStyle}>{value}</Text>
      </Button>
      <ModalBox
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        aria-label={value}
        style={[s.bg_primary, {height, minWidth: '60%'}, dropdownStyle]}
      >
        <ScrollView>
          <Choices role="radiogroup">
            {options.map((option, index) => (
              <Choice key={option} isChosen={option === value} onPress={() => choose(option, index)}>
                <Text style={[s.white, {fontSize: 15, paddingHorizontal: 6, paddingVertical: 10}]}>{option}</Text>
              </Choice>
            ))}
          </Choices>
        </ScrollView>
      </ModalBox>
    </>
  );
}
