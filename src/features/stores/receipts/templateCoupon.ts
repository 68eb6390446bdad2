/*
 * Builds the receipt as one HTML string: sections are filled with the receipt's values, joined in
 * printing order and placed in a page with its own styles. `row` and `centred` insert their
 * content unchanged, so names and other free text have to pass through `text` first.
 */
import settings from '#settings';
import type { Coupon } from '@/core/models/Coupon';
import type { ProductCoupon } from '@/core/models/ProductCoupon';
import { dayjs } from '@/utils/dayjs';
import { cnpjMask, cpfMask } from '@/utils/masks';

import { amount } from './amount';
import { receiptStyle } from './receiptStyle';

/**
 * The titles are already HTML and must not go through `text`, which would print their entities and
 * `<br>` literally.
 */
const documents: Readonly<Record<string, { readonly title: string; readonly shortName: string } | undefined>> = {
  '59': { title: 'CUPOM FISCAL ELETR&Ocirc;NICO - SAT', shortName: 'SAT' },
  '65': { title: 'DANFE NFC-e', shortName: 'NFCe' },
  '00': { title: 'DEMONSTRATIVO<br>N&Atilde;O &Eacute; DOCUMENTO FISCAL', shortName: 'ECF' },
};

/**
 * Must hold each sign in the pattern of `text`, whose lookup is asserted with `!`. The replacement
 * is a single pass, so `<` becomes `&lt;` and its new `&` is not escaped again.
 */
const references: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
/** Escapes HTML: names of stores and customers must not become markup. */
const text = (value: unknown) =>
  (typeof value === 'string' || typeof value === 'number' ? `${value}` : '').replace(
    /[&<>"']/g,
    (sign) => references[sign]!,
  );

/**
 * Fills the width exactly: 71% and 21%, plus four side margins of 2%, make 100%. Anything wider
 * would push the right column below the left.
 */
const row = (left: string, right: string, look = '') =>
  `<div class="row ${look}"><div class="c9">${left}</div><div class="c3">${right}</div></div>`;
const centred = (content: string) => `<div class="row middle"><div class="c12">${content}</div></div>`;

/**
 * Leaves out cancelled items and those with neither `plu` nor `description`. Comparing with null
 * keeps a `plu` of 0.
 */
const isPrinted = ({ cancelled, plu, description }: ProductCoupon) => !cancelled && (plu ?? description) != null;

function itemRow({ seq, plu, description, quantity, unitType, unitPrice, subTotal, discount }: ProductCoupon) {
  const item = [plu, description, quantity, unitType].map(text).join(' ');
  // The subtotal appears twice, unformatted in brackets and formatted in the right column: 7.5
  // prints as (7.5) and 7,50.
  const left = `${text(seq)} &nbsp;&nbsp; ${item} x ${amount(unitPrice)} (${text(subTotal)})`;
  const line = row(left, amount(subTotal));
  // Gets its own row, so that the label stays beside its amount even if the product's text wraps.
  return Number(discount) ? line + row('&nbsp;&nbsp;&nbsp;&nbsp;Desconto', `- ${amount(discount)}`) : line;
}

/**
 * The style forbids breaks within a caption; `<wbr>` allows one between captions, so a narrow
 * screen doesn't split a name.
 */
const captions = ['#', 'COD', 'DESC', 'QTD', 'UN', 'VL UN R$', '(VLTR R$)*']
  .map((caption) => `<span>${caption}&nbsp;&nbsp;|&nbsp;&nbsp;</span><wbr>`)
  .join('');

/** Returns the receipt as an HTML page that looks like the till's paper. */
export function templateCoupon(receipt: Coupon, brand: string) {
  const { store, client, products, taxInfo, total, charge, taxes, ticketId } = receipt;
  // A missing or unknown model finds no entry, and the defaults leave the title and short name
  // blank.
  const { title = '', shortName = '' } = documents[receipt.model ?? ''] ?? {};
  // Without a date the library would use the current time.
  const authorized = taxInfo.authorizationDate ? dayjs(taxInfo.authorizationDate) : undefined;
  // The label disappears together with a missing date. The final space separates it from `Loja:`,
  // as in `Datalov: 20240531 Loja:`.
  const day = authorized ? `Datalov: ${authorized.format('YYYYMMDD')} ` : '';
  const sections = [
    `<div class="row bold">
      <div class="c4"><img src="${settings.URL_STATIC_FILES}/${brand}/receipt-logo.png" alt=""></div>
      <div class="c8">${text(store.name)}<br>
        CNPJ ${cnpjMask(text(store.cnpj))} IE ${text(store.stateRegistration)}<br>
        ${text(store.company)}<br>${text(store.address)}<br>${text(store.city)} - ${text(store.uf)}</div>
    </div>`,
    centred(`<b>${title}</b>`),
    `<div class="row bold"><div class="c12">CPF/CNPJ do Consumidor: ${cpfMask(text(client.cpf))}<br>
      Raz&atilde;o Social/Nome: ${text(client.name)}</div></div>`,
    row(`<span class="captions">${captions}</span>`, 'VL ITEM R$'),
    `<div class="items">${products.filter(isPrinted).map(itemRow).join('')}</div>
      ${row('TOTAL R$', amount(total), 'bold')}${row('Troco R$', amount(charge ?? 0))}`,
    `${centred(`<b>OBSERVA&Ccedil;&Otilde;ES DO CONTRIBUINTE</b><br>
      ${day}Loja: ${text(store.id)} Terminal: ${text(store.terminal)} NCupon: ${text(ticketId)}`)}
      ${row('Valor aproximado dos tributos deste cupom R$', amount(taxes))}
      ${centred('(conforme Lei Fed. 12.741/2012)')}`,
    `${centred(`${shortName} No. <b>${text(taxInfo.serialNumber)}</b>
      ${authorized ? `<br>${authorized.format('DD/MM/YYYY HH:mm:ss')}` : ''}`)}
      ${centred(`<b class="key">${text(taxInfo.key)}</b>`)}`,
  ];
  return `<!doctype html><html lang="pt-BR"><head><meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no">
    <title>Cupom Fiscal Digital</title><style>${receiptStyle}</style></head>
    <body><main>${sections.map((section) => `<section>${section}</section>`).join('')}</main></body></html>`;
}
