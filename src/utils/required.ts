/** Default value for a parameter that must be given. */
export function required(name: string): never {
  throw new Error(`Param ${name} is required`);
}
