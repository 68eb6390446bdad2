const rules = `
input:-webkit-autofill { transition: background-color 1000000s; }
input:-webkit-autofill + [aria-hidden] { top: 0 !important; font-size: 16px !important; }`;

export function dressAutofill() {
  const id = 'autofill';
  if (document.getElementById(id)) return;
  const element = document.createElement('style');
  element.id = id;
  element.textContent = rules;
  document.head.append(element);
}
