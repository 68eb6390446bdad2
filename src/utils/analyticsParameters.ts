export const analyticsParameter = (propData: unknown, propName: string) => ({ propData, propName });

/** Adds those optional fields to an event's data that have a value. */
export function anayliticsParameterMapper(
  base: Readonly<Record<string, unknown>>,
  parameters: readonly ReturnType<typeof analyticsParameter>[],
): Record<string, unknown> {
  if (!Array.isArray(parameters)) throw new Error('parameterObjects must be an array');
  const filled = parameters.filter(({ propData }) => propData).map(({ propData, propName }) => [propName, propData]);
  return { ...base, ...Object.fromEntries(filled) };
}
