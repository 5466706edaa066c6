import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {toSearchText} from '../../util/texts';
import {CustomTextInput} from '../inputs/CustomTextInput';

interface ListSearchProps {
  placeholder?: string;
  /** Gets Persian letters and ASCII digits, whatever the keyboard typed; nothing when the field is empty. */
  onSearch: (text: string | undefined) => void;
}

/** Stands above a list and searches it as the customer types. */
export const ListSearch = ({placeholder = i18n('general.search'), onSearch}: ListSearchProps) => {
  const [text, setText] = useState('');
  const search = (typed: string) => {
    setText(typed);
    onSearch(toSearchText(typed).trim() || undefined);
  };
  return (
    <View style={styles.place}>
      <CustomTextInput
        displayLabel={false}
        number
        icon={Icons.search}
        placeholder={placeholder}
        value={text}
        clearButton
        onClearButtonPress={() => search('')}
        onChangeText={search}
      />
    </View>
  );
};

const styles = StyleSheet.create({place: {paddingTop: Spacing.cards, paddingHorizontal: Spacing.edge}});
