import type {SaveFile} from './types';

export const saveFile: SaveFile = ({name, content}) => {
  const link = document.createElement('a');
  link.href = `data:application/octet-stream;base64,${content}`;
  link.download = name;
  link.click();
  return Promise.resolve(true);
};
