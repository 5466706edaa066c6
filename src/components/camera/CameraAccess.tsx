import {i18n} from '../../i18n/i18n';
import type {CameraPermission} from '../../platform/codeCamera';
import {Icons} from '../../theme/Icons';
import {AndroidPermissionDenyView} from '../overlays/AndroidPermissionDenyView';

interface CameraAccessProps {
  permission: CameraPermission;
  onBack: () => void;
}

/** Covers the camera's place if the customer hasn't allowed its use, and says how to allow it. */
export const CameraAccess = ({permission: {isGranted, isFinal, askAgain}, onBack}: CameraAccessProps) =>
  isGranted === false && (
    <AndroidPermissionDenyView
      noAccessImg={Icons.camera}
      accessInfoText={i18n(isFinal ? 'billPaymentScreen.neverAskAgain' : 'billPaymentScreen.accessToCamera')}
      onBackClick={onBack}
      allowAccessText={i18n('billPaymentScreen.allowCameraAccess')}
      onCheckPermissionClick={askAgain}
    />
  );
