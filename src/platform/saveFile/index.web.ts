import {download} from '../browserDownload';
import type {SaveFile} from './types';

export const saveFile: SaveFile = ({name, content}) => {
  download(`data:application/octet-stream;base64,${content}`, name);
  return Promise.resolve(true);
};
