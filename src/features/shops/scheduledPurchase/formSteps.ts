/** Titles of the form's steps. Only the first step has content so far. */
export const formSteps = [
  'scheduled-purchase:form-screen:step-1',
  'scheduled-purchase:form-screen:step-2',
  'scheduled-purchase:form-screen:step-3',
  'scheduled-purchase:form-screen:step-4',
  'scheduled-purchase:form-screen:step-5',
] as const;
