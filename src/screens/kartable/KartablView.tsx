/*
 * Shows one request in full, with the actions open to the customer in a bar at the bottom. `item`
 * comes from the list, the rest from `details`, which is observed: until it has data there is a
 * loader or an error with a retry, and no action. A press runs `begin`, which first asks what
 * proofs are demanded, except for cancelling, and then opens the action sheet. The sheet gets
 * `onDone` and `onOutdated` to report back. `Everything` draws the content both on the screen and
 * for the shared picture.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Icon} from '../../components/basics/Icon';
import {Loader} from '../../components/basics/Loader';
import {Touchable} from '../../components/basics/Touchable';
import {ScreenLoader} from '../../components/frame/ScreenLoader';
import {colouredTop} from '../../components/frame/screenView/colouredTop';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {CustomShare} from '../../components/share/CustomShare';
import {KeptDraft} from '../../core/KeptDraft';
import type {Loadable} from '../../core/Loadable';
import {useInquiry} from '../../core/useInquiry';
import {readDemands} from '../../domain/payment/demands';
import {i18n} from '../../i18n/i18n';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {KartablDetail, KartablItem} from '../../server/services/kartabl';
import type {PreviewConstraints} from '../../server/services/secondFactors';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {showActionSheet, type KartablAction, type TypedAction} from './ActionSheet';
import {RequestFacts} from './RequestFacts';
import {ServiceFacts} from './ServiceFacts';
import {UserGroups} from './UserGroups';

interface KartablViewProps {
  item: KartablItem;
  title?: string;
  details: Loadable<KartablDetail>;
  onRetry: () => void;
  /**
   * Handed on to the action sheet, like `onOutdated`: this view neither closes itself nor loads
   * the list again.
   */
  onDone: (action: KartablAction) => void;
  onOutdated: () => void;
}

/**
 * `item` is spread after the service name of the detail, so its own name wins and the other only
 * fills in where the item has no such key.
 */
const Everything = ({
  item,
  detail,
  isPicture,
}: {
  item: KartablItem;
  detail: KartablDetail;
  /**
   * Goes to the two boxes that contain something to press; the user groups have nothing to leave
   * out.
   */
  isPicture?: boolean;
}) => (
  <View style={styles.page}>
    <View style={styles.box}>
      <RequestFacts
        item={{serviceName: detail.serviceName, ...item}}
        errorDetails={detail.errorDetails}
        isPicture={isPicture}
      />
    </View>
    <View style={styles.box}>
      <ServiceFacts detail={detail} isPicture={isPicture} />
    </View>
    <UserGroups detail={detail} />
  </View>
);

/**
 * The order here is the order of the buttons. `approvable` brings two at once, so a request that
 * is approvable and cancellable gives approve, deny, cancel. With no flag set the array is empty
 * and the bar disappears.
 */
const actionsOf = ({approvable, executable, cancellable}: KartablItem): KartablAction[] => [
  ...(approvable ? (['approve', 'deny'] as const) : []),
  ...(executable ? (['execute'] as const) : []),
  ...(cancellable ? (['cancel'] as const) : []),
];

export const KartablView = ({item, title, details, onRetry, onDone, onOutdated}: KartablViewProps) => {
  const {data: detail, error, loading} = useObservable(details);
  const {isAsking, ask} = useInquiry();
  // Made once for each mounted view, by the initializer of `useState`. A plain `new` in the body
  // would make an empty one at every render and lose what was typed.
  const [typed] = useState(() => new KeptDraft<TypedAction>());
  const share = useRef<CustomShare>(null);
  const {kartablId, amount, currency} = item;
  // Nothing can be decided before the detail is there to be read. The flags come from `item`, so
  // the buttons follow when the list learns that others have decided.
  const actions = detail ? actionsOf(item) : [];

  const begin = (action: KartablAction) => {
    // The draft is looked up by the action and the constraints, joined with spaces: approving
    // under constraints A and B gives "approve A B", cancelling just "cancel". Approving and
    // denying thus never ask for the same draft.
    const open = (preview: PreviewConstraints = {}) => {
      // Whoever wants to read the request once more finds their note again, unless the bank wants other proofs by now.
      const draft = typed.about([action, ...(preview.constraints ?? [])].join(' '));
      showActionSheet({action, kartablId, preview, draft, onDone, onOutdated});
    };
    // Cancelling needs no inquiry: the sheet opens at once with an empty preview, hence the
    // default of `open`.
    if (action === 'cancel') return open();
    // Only `execute` has a preview of its own. By this point the rest is `approve` or `deny`, and
    // both use the one for approving.
    const preview = action === 'execute' ? Services.previewExecuteKartabl : Services.previewApproveKartabl;
    // `open` is passed on as the step that takes the demands read from the answer. `isAsking`
    // drives the loader over the screen.
    return ask(async () => requireAnswer(readDemands((await preview({amount, currency})).data)), open);
  };

  // The area below the content is white only while the action bar is there, to continue its
  // background. Sharing is disabled until the detail exists, because the picture is drawn from it.
  return (
    <ScreenView
      title={title}
      hasMargin={false}
      paddingHorizontal={0}
      {...colouredTop(CustomerColors.primary)}
      contentBackgroundColor={Colors.grayBackGround}
      safeAreaBottomColor={actions.length > 0 ? Colors.white : undefined}
      topBarActionButtons={[
        {
          icon: Icons.share,
          tooltip: i18n('share.share'),
          disabled: !detail,
          // The ref is null until `CustomShare` is mounted, hence the `?.`.
          onPress: () => share.current?.show(),
        },
      ]}
    >
      {detail ? (
        <ScrollView>
          <Everything item={item} detail={detail} />
        </ScrollView>
      ) : (
        <View style={styles.middle}>
          <Loader loading={loading} height={60} />
          {error !== undefined && <ErrorMessage error={error} onTrayAgainPress={onRetry} />}
        </View>
      )}
      {actions.length > 0 && (
        <View style={styles.actions}>
          {actions.map(action => (
            <Touchable key={action} style={styles.action} onPress={() => begin(action)}>
              <Icon
                icon={Icons.kartabl.bottomActions[action]}
                size={22}
                color={Colors.kartabl.actions[action]}
              />
              <CustomText style={styles.actionText}>{i18n(`kartabl.actionItems.${action}`)}</CustomText>
            </Touchable>
          ))}
        </View>
      )}
      <ScreenLoader loading={isAsking} />
      <CustomShare
        ref={share}
        imageContent={() => detail && <Everything item={item} detail={detail} isPicture />}
      />
    </ScreenView>
  );
};

/**
 * Up to four actions share one row. `flexShrink` on the button and on its text lets long labels
 * give way instead of pushing their neighbours out.
 */
const styles = StyleSheet.create({
  page: {padding: Spacing.edge, gap: Spacing.cards},
  box: {padding: Spacing.edge, borderRadius: 4, backgroundColor: Colors.white},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  actions: {
    flexDirection: 'row',
    justifyContent: 'space-around',
    borderTopWidth: 1,
    borderTopColor: Colors.lightDivider,
    backgroundColor: Colors.white,
  },
  action: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.tight,
    minHeight: 50,
    paddingHorizontal: Spacing.tight,
  },
  actionText: {...Typography.choice, flexShrink: 1, color: Colors.textDark},
});
