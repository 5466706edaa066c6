/*
 * Serves small HTML pages to browsers: a store where a customer picks widgets, and a page for each
 * widget. A posted token goes into a cookie, a redirect leads to the store, and the store's forms
 * post the token again together with the id of the wanted widget. The store and the widget pages
 * both look the token up in `widgetStore`, and both answer 403 with the same page if it finds
 * nobody. The visitor it finds also decides the language of the page.
 */
import express, {type Request, type Response, type Router} from 'express';
import type {Bank} from './Bank';
import {WIDGET_STORE_CLIENT, widgets, type Widget} from './data/widgets';
import {cookieIn} from './sessions';
import {words, type Words} from './words';

const COOKIE = 'STOREVISITOR';

interface StoreForm {
  ssoJwt: string;
}

const texts = {
  get: words('افزودن', 'Get'),
  chosen: words('در برنامه شماست', 'In your app'),
  scan: words('اسکن کد', 'Scan a code'),
  unknown: words('مشتری شناخته نشد', 'We don’t know you'),
};

/**
 * `lang` takes the first two letters, so `fa_ir` becomes `fa`. Persian alone is laid out from
 * right to left.
 */
const page = (language: keyof Words, content: string) => `<!DOCTYPE html>
<html lang="${language.slice(0, 2)}" dir="${language === 'fa_ir' ? 'rtl' : 'ltr'}"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body {margin: 0; padding: 16px; font: 14px/1.8 Vazirmatn, sans-serif; color: #222}
  h1 {font-size: 18px} h2 {font-size: 15px; margin: 0}
  section {padding: 12px 0; border-top: 1px solid #ddd}
  button {width: 100%; min-height: 48px; border: 0; border-radius: 10px; background: #23418b; color: #fff; font: inherit}
  output {display: block; margin-top: 16px; overflow-wrap: anywhere; white-space: pre-wrap; font-weight: bold}
</style></head><body>${content}</body></html>`;

/**
 * The form brings the token in a hidden field because `POST /store/:clientId` reads it from the
 * body, not from the cookie. A chosen widget shows a text where the button was.
 */
const offer = ({clientId, title, about}: Widget, isChosen: boolean, token: string, language: keyof Words) =>
  `<section><h2>${title[language]}</h2><p>${about[language]}</p>${
    isChosen
      ? texts.chosen[language]
      : `<form method="post" action="/widgets/store/${clientId}"><input type="hidden" name="ssoJwt" value="${token}">
<button aria-label="${texts.get[language]}: ${title[language]}">${texts.get[language]}</button></form>`
  }</section>`;

/** In a browser the app can't add `ReactNativeWebView` to the page, so the page talks to its parent window. */
const BRIDGE = `
  const app = window.ReactNativeWebView ??= {postMessage: text => parent.postMessage(text, '*')};
  addEventListener('message', ({source, data}) => source === parent && app.onMessage(data));`;

const widgetPage = ({title, about}: Widget, language: keyof Words) =>
  page(
    language,
    `<h1>${title[language]}</h1><p>${about[language]}</p>
<button onclick="app.postMessage('scan')">${texts.scan[language]}</button><output></output>
<script>${BRIDGE}
  app.onMessage = text => { document.querySelector('output').textContent = text; };
</script>`,
  );

/** The address of another company's page, which the sandbox plays too. */
export const widgetAddress = ({headers}: Request, path: string): string =>
  `http://${headers.host}/widgets/${path}`;

/** These pages don't know the bank's sessions. They recognise the customer by the token. */
export const widgetPages = ({widgetStore}: Bank): Router => {
  const router = express.Router();
  router.use(express.urlencoded({extended: false}));

  const stranger = page('en_us', texts.unknown.en_us);
  // `wanted` is added before the offers are drawn, so the answer already shows it as chosen. An id
  // that fits no widget leaves `wanted` undefined, and the store appears unchanged.
  const showStore = (response: Response, token = '', wanted?: Widget) => {
    const visitor = widgetStore.find(token, WIDGET_STORE_CLIENT);
    if (!visitor) return void response.status(403).send(stranger);
    const chosen = widgetStore.widgetsOf(visitor.cif);
    if (wanted) chosen.add(wanted);
    const offers = widgets.map(widget => offer(widget, chosen.has(widget), token, visitor.language));
    response.send(page(visitor.language, offers.join('')));
  };

  // As single sign-ons do, it keeps who has come in a cookie, and leads on to the store itself.
  router.post('/store', ({body}, response) => {
    const {ssoJwt} = body as StoreForm;
    // After a 303 the browser goes on with a GET, so reloading the store doesn't post the token
    // again.
    response.cookie(COOKIE, ssoJwt, {httpOnly: true, path: '/widgets'}).redirect(303, '/widgets/store');
  });
  router.get('/store', ({headers}, response) => showStore(response, cookieIn(headers.cookie, COOKIE)));
  router.post('/store/:clientId', ({body, params}, response) => {
    const wanted = widgets.find(({clientId}) => clientId === params.clientId);
    showStore(response, (body as StoreForm).ssoJwt, wanted);
  });
  // This has to come after `/store`: Express takes the first route that fits, and `:clientId`
  // would match that word, too.
  router.get('/:clientId', ({params, query}, response) => {
    const widget = widgets.find(({clientId}) => clientId === params.clientId);
    // Here the token is looked up for the widget's own client id, whereas the store looks it up
    // for `WIDGET_STORE_CLIENT`.
    const visitor = widgetStore.find(query.ssoJwt, params.clientId);
    if (!widget || !visitor) return void response.status(403).send(stranger);
    response.send(widgetPage(widget, visitor.language));
  });
  return router;
};
