/** Union of the actions that a module's creators return: `ActionsOf<typeof import('./actions')>`. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...args: never[]) => infer Made
    ? Made extends { readonly type: string }
      ? Made
      : never
    : never;
}[keyof Module];
