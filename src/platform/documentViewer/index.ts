import {File, Paths} from 'expo-file-system';
import {startActivityAsync} from 'expo-intent-launcher';
import {Platform} from 'react-native';
import Share from 'react-native-share';
import {inPhoneWindow} from '../presence';
import type {OpenPdf} from './types';

const PDF = 'application/pdf';
/** An Android flag: the app that opens the file may read this one file of ours. */
const GRANT_READ_URI_PERMISSION = 1;

export const openPdf: OpenPdf = async path => {
  const {uri, contentUri} = new File(Paths.cache, path);
  if (Platform.OS === 'android')
    await inPhoneWindow(() =>
      startActivityAsync('android.intent.action.VIEW', {
        data: contentUri,
        type: PDF,
        flags: GRANT_READ_URI_PERMISSION,
      }),
    );
  // An iPhone shows a document in its share sheet.
  else await Share.open({url: uri, type: PDF, failOnCancel: false});
};
