/** Purchases with Ana's card: shop, day of the month, and amount in reais. A refund is negative. */
const purchases = [
  ['Supermercado Central', 14, 382.35],
  ['Saludra Paulista', 12, 58.9],
  ['Supermercado Central', 11, -39.9],
  ['Posto da Serra', 9, 220],
  ['Casalto Móveis e Decoração', 7, 549.15],
  ['Padaria da Esquina', 3, 80],
] as const;

/**
 * The purchases above fall on days 3 to 14, before this day, so a purchase and the closing of its
 * statement share a month.
 */
const CLOSING_DAY = 15;
const DUE_DAY = 25;
const MONTHS = 6;

/**
 * Takes the local date parts, because toISOString could shift the day by the time zone. Months
 * count from 0, hence the + 1: new Date(2025, 2, 3) gives "2025-03-03".
 */
const textOf = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map((part) => String(part).padStart(2, '0')).join('-');

export interface Statement {
  id: string;
  closing_date: string;
  due_date: string;
  payment_status: string;
  total_amount: number;
  minimum_amount: number;
  barcode: string | null;
  pdf_url: string | null;
}

/** Statements of the last months, the latest still unpaid. */
export function cardStatements(today = new Date()) {
  // Before the 15th, the latest closing was last month. Day 1 exists in every month, so nothing
  // rolls over; on 10 January 2025 the month is -1, which Date reads as December 2024.
  const lastClosing = new Date(today.getFullYear(), today.getMonth() - (today.getDate() < CLOSING_DAY ? 1 : 0), 1);
  return Array.from({ length: MONTHS }, (_, back) => {
    const month = new Date(lastClosing.getFullYear(), lastClosing.getMonth() - back, 1);
    const on = (day: number) => textOf(new Date(month.getFullYear(), month.getMonth(), day));
    // Varies the purchases by month; the oldest month has none.
    const bought = back === MONTHS - 1 ? [] : purchases.filter((_one, at) => back === 0 || at % (back + 1) !== 0);
    // Rounds a sum in cents to drop float errors. The latest month keeps all purchases: 1250.50 in
    // total, so the minimum of 15 percent is Math.round(18757.5) / 100 = 187.58.
    const total = Math.round(bought.reduce((sum, [, , amount]) => sum + amount * 100, 0)) / 100;
    const isOpen = back === 0;
    const cents = String(Math.round(total * 100)).padStart(14, '0');
    const statement: Statement = {
      id: `fatura-${on(CLOSING_DAY)}`,
      closing_date: on(CLOSING_DAY),
      due_date: on(DUE_DAY),
      payment_status: isOpen ? 'fechada' : 'paga',
      total_amount: total,
      minimum_amount: Math.round(total * 15) / 100,
      barcode: isOpen ? `99990.00009 01043.510047 91020.150008 5 ${cents}` : null,
      pdf_url: isOpen ? `{origin}/web/banco/fatura/${on(CLOSING_DAY)}` : null,
    };
    return { statement, transactions: bought.map(([name, day, brl_amount]) => ({ name, brl_amount, date: on(day) })) };
  });
}
