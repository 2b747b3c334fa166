export const isArrayWithValue = (value: unknown): value is [unknown, ...unknown[]] =>
  Array.isArray(value) && value.length > 0;
