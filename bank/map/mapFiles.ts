import express from 'express';
import path from 'node:path';
import {mapStyle} from './mapStyle';

/** What the app's map is drawn from. The map's own code fetches it, without a session. */
export const mapFiles = express.Router();

mapFiles.get('/style', ({query, headers}, response) => {
  const language = query.language === 'en_us' ? 'en_us' : 'fa_ir';
  response.json(mapStyle(language, `http://${headers.host}/map/font`));
});

mapFiles.get('/font', (_request, response) =>
  response.sendFile(path.resolve(__dirname, '../../src/theme/fonts/Vazir-Regular.ttf')),
);
