/*
 * Checks which loyalty records block a customer under which settings, by matching a part of the
 * message.
 */
import { findBlock } from './findBlock';

const all = { canUseCRMInfo: true, serasa_motivo_status_validation: true };
const canceled = { statusorigem: '2', motivoStatus: 'ZC8' };

// Status 4 passes despite `ZC8` and `E`, because the status is tested before any reason; status 3
// passes here only because the settings are empty.
test.each([
  [canceled, all, /Faça seu cadastro/],
  [canceled, { canUseCRMInfo: true }, /para zure informações/],
  [{ ...canceled, idretorno: 'E' }, { canUseCRMInfo: true }, /Para reativar.*Ruvena/],
  [{ statusorigem: '5', idretorno: 'E' }, all, /Por motivo de segurança/],
  [{ statusorigem: '4', motivoStatus: 'ZC8', idretorno: 'E' }, all, undefined],
  [{ statusorigem: '3' }, {}, undefined],
  [null, all, undefined],
])('the loyalty record %o with %o', (record, settings, reason) => {
  const block = findBlock(record, settings);
  if (reason) expect(block).toMatch(reason);
  else expect(block).toBeUndefined();
});
