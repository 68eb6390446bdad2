interface Reason {
  /** Also sent to the back-end. The last one is replaced by the member's own text. */
  readonly text: string;
  readonly code: string;
  readonly label: string;
}

const OTHER = 'LOY_VOUC_CANC_OUTROS';

export const reasons: readonly Reason[] = [
  { text: 'Fiz a troca por engano.', code: 'LOY_VOUC_CANC_ENGANO', label: 'engano' },
  {
    text: 'Não encontrei / não tinha o produto na loja.',
    code: 'LOY_VOUC_CANC_NAO_ENCONTROU',
    label: 'indisponibilidade',
  },
  { text: 'O item não era totalmente gratuito.', code: 'LOY_VOUC_CANC_PRECO', label: 'cobranca' },
  { text: 'Outro motivo. Qual?', code: OTHER, label: 'outro' },
];

/** Also recognises an entered text that equals one of the listed reasons. */
export const codeOf = (text: string) => reasons.find((reason) => reason.text === text)?.code ?? OTHER;
