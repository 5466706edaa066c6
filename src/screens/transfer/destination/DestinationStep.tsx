/*
 * Lays out one tab for each kind of destination that can receive the amount, and joins the parts
 * that the tabs share. The lists come from useDestinationLists and reach the tabs deferred; a
 * typed number or a chosen row goes through useChoice, whose waiting covers the whole step with a
 * loader. Search text and sorting belong to the caller, which gets only the presses.
 */
import {useCallback, useDeferredValue, useEffect, useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import {Later} from '../../../components/basics/Later';
import {CustomTab} from '../../../components/frame/CustomTab';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {getAllowableDestinations} from '../../../domain/transfers/rails';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';
import {Constants} from '../../../theme/Constants';
import {KIND_TEXTS} from '../kindTexts';
import type {DestinationStepInputs} from '../steps';
import {DestinationTab} from './DestinationTab';
import {useChoice, type ChoiceHandlers} from './useChoice';
import {useDestinationLists} from './useDestinationLists';

interface DestinationStepProps extends DestinationStepInputs, ChoiceHandlers {
  /** The search text; absent while the customer doesn't search. */
  search?: string;
  onSearchPress: () => unknown;
  /**
   * The caller must call onSorted once the new order is saved: it makes the lists load again.
   */
  onSortPress: (kind: DestinationKind, onSorted: () => unknown) => unknown;
}

/** Asks for the destination: a card, a deposit or an IBAN, whichever can receive this amount. */
export const DestinationStep = ({
  search,
  onSearchPress,
  onSortPress,
  onAnswer,
  onDestination,
  ...inputs
}: DestinationStepProps) => {
  // Worked out once, so the tabs and their order stay fixed while the step is mounted.
  const [kinds] = useState(() => getAllowableDestinations(inputs.amount));
  const {typed, onTyped} = inputs;
  // Whoever comes back finds the tab of the number typed before. If the new amount rules that kind
  // out, the first tab opens instead.
  const [inView, setInView] = useState(kinds.find(kind => kind === typed?.kind) ?? kinds[0]);
  const lists = useDestinationLists(kinds);
  const {choose, isAsking} = useChoice(inputs, {onAnswer, onDestination});
  // Taken out by itself so that sort depends on this function alone and not on the whole lists
  // object.
  const {show} = lists;
  // Drawing the lists takes long: this way it stops for every press.
  const shown = useDeferredValue(lists.data);
  const sort = useCallback((kind: DestinationKind) => onSortPress(kind, show), [onSortPress, show]);

  const tabs = useRef<CustomTab>(null);
  const isSearching = search !== undefined;
  // The header is hidden during a search, which keeps the customer in the tab where it began. The
  // ref may still be empty, as Later puts off the tabs.
  useEffect(() => tabs.current?.setTabHeaderVisibility(!isSearching), [isSearching]);

  return (
    <>
      {/* The screen begins to move in before its content is drawn, and is hardly in sight until then. */}
      <Later>
        <CustomTab
          ref={tabs}
          activeTab={kinds.findIndex(kind => kind === inView)}
          tabContainerWidth={Constants.screenWidth * 0.9}
          onTabPress={index => {
            Keyboard.dismiss();
            // The index fits because the tabs are drawn from `kinds` in the same order.
            setInView(kinds[index]);
          }}
        >
          {kinds.map(kind => (
            <DestinationTab
              key={kind}
              title={i18n(KIND_TEXTS[kind]).trim()}
              kind={kind}
              typed={typed}
              onTyped={onTyped}
              isInView={kind === inView}
              list={shown?.items[kind]}
              onRetry={shown?.incomplete.includes(kind) ? lists.retry : undefined}
              search={search}
              onSearchPress={onSearchPress}
              onSortPress={sort}
              onChoose={choose}
            />
          ))}
        </CustomTab>
      </Later>
      <ScreenLoader loading={isAsking} />
    </>
  );
};
