/** Validates a postal code and reports the error message; an empty one for a valid code. */
export function isValidCep(
  text: string | undefined,
  _current: string,
  report: (message: string, isError: boolean) => void,
) {
  if (!text) report('O campo CEP é obrigatório', true);
  else if (/^(\d)\1{4}-\1{3}$/.test(text)) report('O CEP informado é inválido. Por favor, preencha novamente', true);
  else report('', false);
}
