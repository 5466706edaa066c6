/*
 * Shows the offered texts in a list, with a row of buttons above it that narrows them to one
 * category. The category picked is kept here, while the chosen text belongs to the caller, who is
 * told of each press. Both the buttons and the list are derived from `categoryList` on every
 * render.
 */
import {useState} from 'react';
import {FlatList, ScrollView, StyleSheet, View} from 'react-native';
import {SuggestButton} from '../../components/inputs/SuggestButton';
import {OptionRow} from '../../components/pickers/OptionRow';
import {i18n} from '../../i18n/i18n';
import type {GiftCardTextCategory} from '../../server/services/giftCards';
import {Colors} from '../../theme/Colors';
import {Spacing} from '../../theme/Spacing';

interface TextListProps {
  categoryList: readonly GiftCardTextCategory[];
  chosen?: string;
  onSelectText: (text: string) => void;
}

/** The bank's texts for gift cards, all of them or those of one occasion. */
export const TextList = ({categoryList, chosen, onSelectText}: TextListProps) => {
  // `undefined` stands for all categories, which is also how the list opens.
  const [selected, setSelected] = useState<string>();
  // Categories without texts get no button, as pressing it would only show an empty list.
  const categories = categoryList.filter(({giftCardCategoriesWithTexts: texts}) => texts.length > 0);
  // With nothing selected, `undefined` is found in each pair and all categories stay. With
  // 'Birthday' selected, only the category of that title has it in its pair.
  const shown = categories.filter(({categoryTitle}) => [undefined, categoryTitle].includes(selected));
  // The same text may occur in two categories and is then listed twice. That is why the list's
  // keys include the index, and why both rows are marked when it is chosen.
  const texts = shown.flatMap(({giftCardCategoriesWithTexts}) => giftCardCategoriesWithTexts);
  return (
    <>
      <View style={styles.occasions}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          <SuggestButton
            text={i18n('giftCard.allTextsCategory')}
            isChosen={selected === undefined}
            onPress={() => setSelected(undefined)}
          />
          {categories.map(({categoryTitle}) => (
            <SuggestButton
              key={categoryTitle}
              text={categoryTitle}
              isChosen={categoryTitle === selected}
              onPress={() => setSelected(categoryTitle)}
            />
          ))}
        </ScrollView>
      </View>
      <FlatList
        role="radiogroup"
        aria-label={i18n('giftCard.chooseText')}
        style={styles.texts}
        data={texts}
        keyExtractor={({text}, index) => `${index} ${text}`}
        ItemSeparatorComponent={Hairline}
        renderItem={({item: {text}}) => (
          <OptionRow text={text} isChosen={text === chosen} onPress={() => onSelectText(text)} />
        )}
      />
    </>
  );
};

/**
 * Defined outside `TextList` so that it stays the same component between renders; one created
 * inside would be mounted anew each time.
 */
const Hairline = () => <View style={styles.hairline} />;

/**
 * The fixed height of `texts` keeps the sheet from jumping when a category with fewer texts is
 * picked, and `flexShrink` lets the list give way where there is less room.
 */
const styles = StyleSheet.create({
  occasions: {borderBottomWidth: 1, borderBottomColor: Colors.lightDivider},
  chips: {gap: Spacing.cards, padding: Spacing.cards, paddingHorizontal: Spacing.edge},
  texts: {height: 300, flexGrow: 0, flexShrink: 1},
  hairline: {height: 1, marginHorizontal: Spacing.edge, backgroundColor: Colors.lightDivider},
});
